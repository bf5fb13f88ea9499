/*
 * Shows a customer's dollar movements as totals, as a paged list and as a spreadsheet. The list
 * and the export share one selection by date and group, so they agree for the same query.
 * Movements stay in whole cents until a response is built.
 */
import { type Area, type Call, paged, refuse } from '../../api.ts';
import { spreadsheet } from '../../spreadsheet.ts';
import { iso } from '../../time.ts';
import { centsOf, groups, isWithin, type Movement, movementsOf } from './movements.ts';

const dollars = (cents: number) => cents / 100;

const row = ({ ID, cents, name, description = '', at }: Movement) => ({
  ID,
  Amount: dollars(cents),
  CreatedAt: iso(at),
  ReserveTypeView: name,
  ReserveTypeDescription: description,
});

/** What came in, what went out, and what is there. */
export const overview: Area = (api, world) => {
  const listed = ({ customer, query }: Call) => {
    // Splitting an empty text leaves one empty string. Dropping it keeps the list empty, which
    // below means that no group was asked for and all of them are shown.
    const asked = (query.reserve_groups ?? '').split(',').filter(Boolean);
    const isAsked = isWithin(query);
    return movementsOf(world, customer).filter(
      ({ group, at }) => isAsked(at) && (asked.length === 0 || asked.includes(group)),
    );
  };
  api.get('api/reserve/get-latest-in-out', ({ customer }) => {
    // Multiplying by the sign turns the unwanted direction negative, and the maximum makes it 0.
    // Movements of 500 and -200 cents give 5 in and 2 out.
    const sum = (sign: 1 | -1) =>
      movementsOf(world, customer).reduce((all, one) => all + Math.max(one.cents * sign, 0), 0);
    const { balance, holding } = centsOf(world, customer);
    return {
      TotalIn: dollars(sum(1)),
      TotalOut: dollars(sum(-1)),
      Balance: dollars(balance),
      Holding: dollars(holding),
    };
  });
  api.get('api/reserve/get-latest-in-out-list', (call) => paged(listed(call).map(row), call.query));
  api.get('api/reserve/get-reserve-type-group', () => Object.entries(groups).map(([Value, Name]) => ({ Name, Value })));
  api.get('api/reserve/export-latest-in-out', (call) => {
    const rows = listed(call).map(row);
    if (rows.length === 0) throw refuse(-9000, 'Nothing to export.', 404);
    return spreadsheet('Transactions', [
      ['Date', 'Type', 'Amount (USD)'],
      ...rows.map((one) => [one.CreatedAt, one.ReserveTypeView, one.Amount]),
    ]);
  });
};
