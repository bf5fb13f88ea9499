/*
 * Lists the months a card can have statements for, and hands out short-lived addresses that lead
 * to a PDF of one month. Asking for a statement only stores who and which month under a random
 * key; the document is built from the ledger when the address is opened. All month borders are in
 * UTC.
 */
import { randomUUID } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Area, Content, refuse, refuseFlat } from '../../api.ts';
import { pdf } from '../../pdf.ts';
import { isoDay } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { programmeOf } from './programme.ts';

interface Month {
  year: number;
  month: number;
}
const monthOf = (time: number): Month => {
  const date = new Date(time);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1 };
};
/**
 * Months count from 1 here but from 0 in Date.UTC. The end is the first instant of the next month
 * and lies outside: December 2024 ends at Date.UTC(2024, 12), which is 1 January 2025.
 */
const startOf = ({ year, month }: Month) => Date.UTC(year, month - 1);
const endOf = ({ year, month }: Month) => Date.UTC(year, month);

function document(world: World, customer: Customer, month: Month): Buffer {
  const entries = world.ledger.of(customer.ID, { account: 'card' }).sort((one, other) => one.at - other.at);
  // Adds up everything before a moment, so the end balance is the start balance plus the rows
  // between. The leading 0 covers a card without entries.
  const sum = (until: number) =>
    BigNumber.sum(0, ...entries.filter(({ at }) => at < until).map(({ amount }) => amount)).toFormat(2);
  const { card } = programmeOf(world, customer);
  return pdf(
    `Card statement, ${isoDay(startOf(month)).slice(0, 7)}`,
    [
      [String(customer.profile.FullName), '', `Card ending in ${card?.last_four}`],
      [],
      ['', 'Balance at the start', `${sum(startOf(month))} USD`],
      ...entries
        .filter(({ at }) => at >= startOf(month) && at < endOf(month))
        .map(({ at, note, amount }) => [isoDay(at), note ?? 'Money added', `${new BigNumber(amount).toFormat(2)} USD`]),
      ['', 'Balance at the end', `${sum(endOf(month))} USD`],
    ],
    [0, 90, 340],
  );
}

/** What happened on a card, month by month. */
export const statements: Area = (api, world) => {
  const cards = 'spending-api/debit/cards';
  /** Addresses that whoever has them can read, for a while. */
  const links = world.keep(
    'cardStatements',
    () => new Map<string, { customer: Customer; month: Month; until: number }>(),
  );

  api.get(`${cards}/statement-period/`, ({ customer }) => {
    const { card } = programmeOf(world, customer);
    if (!card) throw refuseFlat('card_not_found', 'There is no card.', 404);
    return { start: monthOf(card.issuedAt), end: monthOf(world.clock.now()) };
  });

  api.post(`${cards}/statement/`, ({ customer, query, headers }) => {
    const month = { year: Number(query.year), month: Number(query.month) };
    const { card } = programmeOf(world, customer);
    // Only months that are over and ended after the card was issued have a statement. The negated
    // comparison also turns away a missing year or month, since comparisons with NaN are false.
    if (!card || !(endOf(month) <= world.clock.now()) || endOf(month) <= card.issuedAt) return null;
    const key = randomUUID();
    links.set(key, { customer, month, until: world.clock.now() + 600_000 });
    return { type: 'statement', ...month, download_url: `http://${headers.host}/outside/card/statements/${key}` };
  });

  // The key alone tells whose statement this is, for ten minutes after it was made.
  api.open.get('outside/card/statements/:key', ({ params }) => {
    const link = links.get(params.key ?? '');
    if (!link || link.until <= world.clock.now()) throw refuse(-403, 'This address has expired.', 403);
    return new Content(document(world, link.customer, link.month), 'application/pdf');
  });
};
