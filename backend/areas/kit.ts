/*
 * Lets customers change two fields of their profile, and serves generated records for the gallery,
 * as pages or as a spreadsheet.
 */
import { type Area, paged } from '../api.ts';
import { spreadsheet } from '../spreadsheet.ts';
import { iso } from '../time.ts';

const kinds = ['Deposit', 'Withdrawal', 'Transfer', 'Interest'];
const states = ['matched', 'pending', 'cancelled'];

/** What pieces ask for that stand on the screens of many areas, and the records of the gallery. */
export const kit: Area = (api, world) => {
  api.post('api/auth/update-basic-info', ({ customer, body }) => {
    // Other fields of the body are ignored. A missing one keeps its old value, but an empty string
    // replaces it.
    for (const field of ['PhoneNumber', 'MiddleName']) {
      if (typeof body[field] === 'string') customer.profile[field] = body[field];
    }
    return true;
  });

  // The count is part of the key, so lists of different lengths are kept apart. Numbers fall while
  // the records get older, by an hour and a half each.
  const records = (count: number) =>
    world.keep(`gallery.${count}`, () =>
      Array.from({ length: count }, (_, index) => ({
        id: count - index,
        type: kinds[index % kinds.length],
        status: states[index % states.length],
        amount: ((index * 7919) % 100_000) / 100,
        created_at: iso(world.clock.now() - index * 5_400_000),
      })),
    );
  api.open.get('gallery-api/records', ({ query }) => {
    // An empty status filters nothing. Filtering comes before paging, so pages are cut from the
    // matches.
    const found = records(Number(query.count ?? 45)).filter(({ status }) => !query.status || status === query.status);
    return paged(found, query);
  });
  api.open.get('gallery-api/export', () =>
    spreadsheet('Records', [
      ['Number', 'Type', 'Status', 'Amount', 'Date'],
      ...records(45).map(({ id, type, status, amount, created_at }) => [id, type, status, amount, created_at]),
    ]),
  );
};
