/*
 * Checks that loans read by readLoans can be recognised when a later page brings them again.
 */
import { append } from '../../../features/history/historyList/page';
import { readLoans } from './useLoans';

test('a loan that moved to the next page while others invested in it is listed once', () => {
  // Both pages hold loan 501 with the same issue date, but with 900.00 and then 850.00 open. The
  // changed amount must not make it a second row.
  const page = (available_amount: string) =>
    readLoans({ count: 7, results: [{ id: 501, issued_date: '2026-12-30T10:00:00Z', available_amount }] }, 5).rows;
  expect(append(page('900.00'), page('850.00'))).toHaveLength(1);
});
