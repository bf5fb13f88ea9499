/*
 * Checks the query text built from a filter, the toggling of a choice and the name given to an
 * order.
 */
import { type LoLoanFilter, orderingOf, originalValues, queryOf, toggled } from './filter';

/**
 * Untouched ranges are sent too, so the expected queries all end with this. The numbers must match
 * `LOAN_TERM` and `LOAN_RATE`; a change to those tables needs one here.
 */
const bounds = '&min_term=6&max_term=15&min_rate=8&max_rate=13';
test.each<[string, Partial<LoLoanFilter>, string]>([
  ['nothing chosen', {}, `?${bounds}`],
  [
    'choices in the order in which they were made',
    { lo_id: [{ value: 7, label: 'Seven' }], loan_type: ['car'], lo_rating: ['b2', 'b1'] },
    `?&lo_id=7&loan_type=car&lo_rating=b2&lo_rating=b1${bounds}`,
  ],
  [
    'a zero that was typed bounds nothing',
    { min_available_amount: '0', max_available_amount: '0.5', from_date: '2026-05-01' },
    `?&max_available_amount=0.5&min_issued_date=2026-05-01${bounds}`,
  ],
])('%s', (_name, change, query) => {
  // Each case lists only what differs from the original values.
  expect(queryOf({ ...originalValues, ...change })).toBe(query);
});

test('a second press takes a choice back; popular loans come first when they ascend', () => {
  expect(toggled(['a', 'b'], 'a')).toEqual(['b']);
  expect(toggled(['a'], 'b')).toEqual(['a', 'b']);
  expect([orderingOf('invest_count', 'ACS'), orderingOf('invest_count', 'DSC')]).toEqual([
    '-invest_count',
    'invest_count',
  ]);
  // For other fields the minus means descending, the reverse of the pair above.
  expect([orderingOf('rate', 'ACS'), orderingOf('rate', 'DSC')]).toEqual(['rate', '-rate']);
});
