/*
 * Takes a loan from its order to its end: offers, creation, lists, cancelling, deleting and
 * rewards. Creation runs judge and then borrow, and answers with the collateral that still has to
 * arrive. Routes for one loan find it among the customer's own loans, check its state and only
 * then change it. History and summary read through the same filter, so the same query covers the
 * same loans in both.
 */
import { type Area, type Call, paged, refuse } from '../../api.ts';
import { iso, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { announce } from '../coinDeposits.ts';
import { coinRecord, coins, toUnits } from '../coins.ts';
import { group } from './asked.ts';
import { borrow, borrowTerms, cancelPurchase, giveUp, type Loan, loansOf, missingOf, poolOf, remove } from './book.ts';
import { judge } from './judge.ts';
import { firstLoan, isFirstLoan, takeStar } from './offers.ts';
import { loanRecord, statusOf } from './records.ts';

/** The loan of this number. */
function loanOf(world: World, { customer, params }: Call): Loan {
  // Numbers are compared as text, so '12abc' doesn't find loan 12. A loan of somebody else gets
  // the same 404 as one that doesn't exist.
  const found = loansOf(world, customer).find(({ id }) => String(id) === params.id);
  if (!found) throw refuse(-9000, 'This loan doesn’t exist.', 404);
  return found;
}

/** The loans that a list asks for. */
function listed(world: World, { customer, query }: Call): Loan[] {
  // Builds a test from a list such as '2,3'. Without the parameter the test accepts every number.
  const asked = (values: string | undefined) => {
    const numbers = values?.split(',').map(Number);
    return (number: number) => !numbers || numbers.includes(number);
  };
  const [isType, isStatus] = [asked(query.type), asked(query.status)];
  // Type 1 is a loan with a purchase, 0 one without. The newest come first, and of two made at the
  // same moment the one with the higher number. Sorting works on the filtered copy, so the stored
  // order stays.
  return loansOf(world, customer)
    .filter((loan) => isType(loan.purchase ? 1 : 0) && isStatus(statusOf(world, loan)))
    .filter(({ isIsolated }) => query.isolated === undefined || String(isIsolated) === query.isolated)
    .sort((one, other) => other.createdAt - one.createdAt || other.id - one.id);
}

/** Loans in dollars, or in a coin that is bought with them. */
export const loans: Area = (api, world) => {
  api.get('api/system/reserve-borrow-coins', ({ headers }) =>
    coins
      .filter(({ isFixed }) => !isFixed)
      .map((coin) => {
        // ID is taken out because the outer record calls it CollateralID; the inner one gets it
        // back, but goes without IconURL.
        const { ID, Symbol: symbol, Name, IconURL, ...rest } = coinRecord(world, coin, headers);
        return { Symbol: symbol, Name, IconURL, CollateralID: ID, Collateral: { ID, Symbol: symbol, Name, ...rest } };
      }),
  );
  // Terms for coins are left out, since judge accepts those just with a purchase. The balance is
  // in dollars, the same figure that limits an order.
  api.get('saving-api/saving/term-deposit-reserves/', () =>
    borrowTerms
      .filter(({ isForCoins }) => !isForCoins)
      .map(({ terms, rate }) => ({ terms, rate, balance: poolOf(world, terms).toNumber() })),
  );
  api.get(`${group}/check-referee-first-borrow`, ({ customer }) => ({
    FreeRate: { Valid: isFirstLoan(world, customer), Terms: [firstLoan.months], TagImage: '' },
    Reward: { Amount: firstLoan.reward },
  }));

  api.post(`${group}/create`, (call) => {
    // judge throws before borrow is called, so a refused order leaves no loan behind.
    const loan = borrow(world, call.customer, judge(world, call));
    // With 0.5 asked for and 0.3 missing, the answer says 0.5 required and 0.2 there. Once nothing
    // is missing, required is 0.
    const missing = missingOf(world, loan);
    const { coin } = loan;
    // Whoever sends just what is asked for has told it already.
    if (coin.isFixed && missing.gt(0)) announce(world, call.customer, coin, coin.networks[0], missing);
    return {
      ...loanRecord(world, loan, call.headers),
      CollateralRequired: missing.gt(0) ? toUnits(loan.collateral) : 0,
      CollateralBalance: toUnits(loan.collateral.minus(missing)),
    };
  });

  api.get(`${group}/history`, (call) =>
    paged(
      listed(world, call).map((loan) => loanRecord(world, loan, call.headers)),
      call.query,
    ),
  );
  api.get(`${group}/summary`, (call) => {
    // Statuses 2 and 3 are counted together; one that stands in none of these arrays is counted
    // nowhere.
    const groups = { Pending: [0], Accepted: [2, 3], Done: [4], Timeout: [9], Cancelled: [7] };
    const all = listed(world, call);
    return Object.fromEntries(
      Object.entries(groups).map(([name, statuses]) => {
        const found = all.filter((loan) => statuses.includes(statusOf(world, loan)));
        // The leading 0 keeps an empty group from giving -Infinity, and then stands for no date.
        const last = Math.max(0, ...found.map(({ createdAt }) => createdAt));
        return [name, { Count: found.length, LastUpdated: last ? iso(last) : '' }];
      }),
    );
  });
  api.get(`${group}/detail/:id`, (call) => loanRecord(world, loanOf(world, call), call.headers));
  api.post(`${group}/cancel/:id`, (call) => {
    const loan = loanOf(world, call);
    // Statuses 0 and 1 can still be given up; anything later is refused.
    if (statusOf(world, loan) > 1) throw refuse(-9000, 'This loan can’t be cancelled any more.');
    giveUp(world, loan, 'cancelled');
    return true;
  });
  api.delete(`${group}/delete/:id`, (call) => {
    const loan = loanOf(world, call);
    if (!loanRecord(world, loan, call.headers).CanDelete) throw refuse(-9000, 'This loan can’t be deleted.');
    remove(world, loan);
    return true;
  });
  api.put(`${group}/auto-topup/:id`, (call) => {
    // The switch comes in the query, where values are text, hence the comparison with 'true'.
    loanOf(world, call).isToppedUp = call.query.isAutoTopup === 'true';
    return true;
  });
  api.post(`${group}/exchange/cancel/:id`, ({ customer, params }) => {
    // The number in the path is that of the purchase, not of the loan. No match and a purchase no
    // longer pending end in the same refusal.
    const loan = loansOf(world, customer).find(({ purchase }) => String(purchase?.id) === params.id);
    if (loan?.purchase?.state !== 'pending') throw refuse(-9000, 'The coin has been bought already.');
    // The exchange has it in its hands at first.
    const isNew = world.clock.now() < loan.purchase.startedAt + 10 * minute;
    // A purchase started at 12:00 can be cancelled from 12:10 on, provided that the loan has a
    // match by then.
    if (isNew || loan.matches.length === 0) throw refuse(-10_017, 'This order can’t be cancelled at the moment.');
    cancelPurchase(world, loan, loan.purchase);
    return true;
  });
  // STAR takes its number off the rate, once for each loan.
  api.post(`${group}/reward-redeem/:id`, (call) => {
    const loan = loanOf(world, call);
    // Checked before takeStar, which posts to the ledger: a refusal here costs no STAR.
    if (!loanRecord(world, loan, call.headers).CanRedeem)
      throw refuse(-9000, 'A reward has been redeemed on this loan.');
    const rate = takeStar(world, call, `loan-${loan.id}`);
    if (!rate) throw refuse(-9000, 'You can’t redeem that much STAR.');
    // The reward is capped at the loan's rate, as it is subtracted from it: 3 STAR on a rate of 2
    // count as 2, leaving 0 and not -1.
    loan.reward = { rate: Math.min(rate, loan.rate), at: world.clock.now() };
    return true;
  });
};
