/*
 * Answers for the coins that secure loans together, and tops up single matches. Figures are worked
 * out on each request from creditLineOf and the running matches; what is written is the top-up
 * switch and moves of coins between accounts. Reading and moving share a helper (topUpOf aside,
 * recallable and toppedUp), so the limit of a move is found the same way as the number shown
 * before it. A match without a coin of its own leans on the credit line, and match.coin decides
 * which way is taken.
 */
import { type Area, type Call, refuse } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import type { Coin } from '../coins.ts';
import { amountOf, availableOf, coinOf, group, matchOf, needRecall } from './asked.ts';
import { type Loan, type Match, moveCoins, owedOf, pledgedFor, sum } from './book.ts';
import { coinsFor, creditLineOf, lackOf, lineOf, priceOf, runningOf, spareOf, units } from './creditLine.ts';
import { cents } from './records.ts';

function averageRate(all: { loan: Loan; match: Match }[]): number {
  const total = sum(all.map(({ match }) => match.amount));
  // Each rate weighs as much as its match: $1,000 at 9 and $3,000 at 7 give 7.5. Without this line
  // an empty list would divide zero by zero.
  if (!total.gt(0)) return 0;
  const rates = all.map(({ loan, match }) => match.amount.times(loan.rate - (loan.reward?.rate ?? 0)));
  return sum(rates).div(total).dp(2).toNumber();
}

/** Debts count where their loans are listed: one of the credit line stays there when a part of it is isolated. */
const listed = (world: World, customer: Customer, among: 'line' | 'isolated') =>
  runningOf(world, customer).filter(({ loan }) => loan.isIsolated === (among === 'isolated'));
/**
 * Adds the dollars first and converts the sum once, so the parts aren't converted one by one.
 */
const debtOf = (world: World, all: { loan: Loan; match: Match }[]) =>
  cents(sum(all.map(({ loan, match }) => owedOf(world, loan, match))));

/** The coins that secure all loans of the credit line together. */
export const line: Area = (api, world) => {
  api.get(`${group}/collateral-credit/available`, ({ customer }) => cents(creditLineOf(world, customer).available));
  api.get(`${group}/collateral-credit/summary`, ({ customer }) => {
    // The rates and the available amount describe the whole credit line, while SumAmount and
    // AvgRate cover the loans listed under it. An isolated part of such a loan therefore still
    // counts in the latter two.
    const now = creditLineOf(world, customer);
    const all = listed(world, customer, 'line');
    return {
      CreditAvailableAmount: cents(now.available),
      CollateralAmount: cents(now.available),
      SumAmount: debtOf(world, all),
      CollateralRate: now.rate,
      AvgRate: averageRate(all),
      IsAutoTopUp: lineOf(world, customer).isToppedUp,
      CreditRate: now.rate,
      RecallRate: now.securedRate,
      LiquidateRate: now.liquidateRate,
      AutoTopUpRate: now.securedRate,
    };
  });
  api.post(`${group}/collateral-credit/auto-topup`, ({ customer, body }) => {
    // Just a real true switches it on; the text 'true' or a missing field switches it off.
    lineOf(world, customer).isToppedUp = body.Enabled === true;
    return true;
  });
  api.get(`${group}/collateral-isolated/summary`, ({ customer }) => {
    const all = listed(world, customer, 'isolated');
    // A match without a coin of its own adds nothing, as there is no coin to price.
    const worth = all.map(({ loan, match }) =>
      pledgedFor(world, loan, match).times(match.coin ? priceOf(world, match.coin) : 0),
    );
    return {
      CollateralAmount: cents(sum(worth)),
      SumAmount: debtOf(world, all),
      AvgRate: averageRate(all),
    };
  });

  /** What brings the credit line back to the level at which it was secured. */
  const topUpOf = (customer: Customer, coin: Coin) => {
    // A negative free is the shortage in dollars: at -300 the advice is the coins needed to secure
    // $300, and from zero upwards it is 0.
    const { free, securedRate } = creditLineOf(world, customer);
    return {
      MaxCollateral: units(availableOf(world, customer, coin)),
      RecommendCollateral: free.lt(0) ? units(coinsFor(world, coin, free.negated())) : 0,
      SecuredCollateralRate: securedRate,
    };
  };

  api.get(`${group}/collateral-credit/topup/:id`, (call) => topUpOf(call.customer, coinOf(call)));
  api.post(`${group}/collateral-credit/topup/:id`, (call) => {
    const { customer } = call;
    const coin = coinOf(call);
    const amount = amountOf(call, availableOf(world, customer, coin));
    // These coins belong to the line and not to one loan, so the entry names the customer alone.
    moveCoins(world, { customerID: customer.ID }, coin, amount, ['available', 'collateral']);
    return true;
  });
  // needRecall runs before the sum, so a coin that it refuses stops both routes. The spare amount
  // depends on what the line has free at this moment, which is why the move works it out again.
  const recallable = (call: Call) => {
    const coin = coinOf(call);
    needRecall(coin);
    const most = spareOf(world, call.customer, coin, creditLineOf(world, call.customer).free);
    return { coin, most };
  };
  api.get(`${group}/collateral-credit/recall/:id`, (call) => {
    const { most } = recallable(call);
    if (!most.gt(0)) throw refuse(-9032, 'There is no excess collateral.');
    return units(most);
  });
  api.post(`${group}/collateral-credit/recall/:id`, (call) => {
    const { coin, most } = recallable(call);
    moveCoins(world, { customerID: call.customer.ID }, coin, amountOf(call, most), ['collateral', 'available']);
    return true;
  });

  // A match that the credit line secures is topped up there.
  const toppedUp = (call: Call) => {
    const { loan, match } = matchOf(world, call);
    return {
      loan,
      match,
      coin: match.coin ?? loan.coin,
      most: availableOf(world, call.customer, match.coin ?? loan.coin),
    };
  };
  api.get(`${group}/matched/topup/:id`, (call) => {
    const { loan, match, coin, most } = toppedUp(call);
    // Without its own coin the match has no shortage of its own to show, so the figures are those
    // of the line.
    if (!match.coin) return topUpOf(call.customer, coin);
    const lack = lackOf(world, loan, match, coin);
    return {
      MaxCollateral: units(most),
      RecommendCollateral: lack.gt(0) ? units(coinsFor(world, coin, lack)) : 0,
      SecuredCollateralRate: coin.LvtPer,
    };
  });
  api.post(`${group}/matched/topup/:id`, (call) => {
    const { loan, match, coin, most } = toppedUp(call);
    // The target follows the same choice as the coin: the account of the match if it has its own,
    // otherwise the shared collateral. Mixing the two would put the coins where the match isn't
    // measured.
    moveCoins(world, loan, coin, amountOf(call, most), ['available', match.coin ? match : 'collateral']);
    return true;
  });
};
