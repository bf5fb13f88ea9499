/*
 * Feeds loan answers with gaps through the test backend into `BorrowServices` and looks at what
 * comes out. The readers turn a gap into 0, an empty list or NaN depending on the field, and
 * reject where a whole answer is needed. Each `answer` has to be set up before the question that
 * it is for.
 */
import { backendForTests } from '../../../backend/forTests';
import { BorrowServices, loanStatusName, matchedStatusName } from '..';
import { signIn } from '../forTests';

const backend = backendForTests();
/**
 * The kind is "refuse", but with status 200 the `Result` arrives like an ordinary answer.
 */
const answer = (path: string, Result: unknown) =>
  backend.world.faults.add({ path, kind: 'refuse', status: 200, body: { Result } });

test('what a loan leaves out is none, but an amount that nobody tells is unknown', async () => {
  await signIn('borrower@example.com');
  answer('detail', {
    ID: 7,
    Status: 7,
    Amount: 500,
    MatchedAmount: 200,
    CollateralLoanMatcheds: null,
    ExtraRate: null,
  });
  const loan = await BorrowServices.getLoan(7);
  expect(loan).toMatchObject({ CollateralLoanMatcheds: [], CollateralLoanExchange: null, ExtraRate: 0 });
  expect(loanStatusName(loan)).toBe('partiallyCancelled');

  // 99 is in no table of statuses, so the loan has no name, while its match with 16 still gets
  // one.
  answer('detail', { ID: 8, Status: 99, CollateralLoanMatcheds: [{ ID: 1, Status: 16, Amount: null }] });
  const other = await BorrowServices.getLoan(8);
  expect(other.CollateralLoanMatcheds[0]).toMatchObject({ Amount: Number.NaN, Collateral: 0 });
  expect([loanStatusName(other), matchedStatusName(other.CollateralLoanMatcheds[0]!)]).toEqual([
    undefined,
    'payoffDone',
  ]);

  answer('detail', null);
  await expect(BorrowServices.getLoan(9)).rejects.toBeTruthy();
  answer('collateral-credit/summary', { CreditAvailableAmount: null, CollateralAmount: 5, SumAmount: 5 });
  await expect(BorrowServices.getCreditSummary()).rejects.toBeTruthy();
  answer('available', null);
  await expect(BorrowServices.getAvailableCredit()).rejects.toBeTruthy();
  // Here null is no failure: a coin may have no address, and a recall of 0 is a real amount.
  answer('collateral-address', null);
  await expect(BorrowServices.getCollateralAddress(1)).resolves.toBeUndefined();
  answer('recall', 0);
  await expect(BorrowServices.getLineRecall(1)).resolves.toBe(0);
});
