/*
 * Handles one match of a loan: giving it collateral of its own, taking back what it doesn't need,
 * and paying it off in one of four ways. A match without a coin is measured against the credit
 * line, one with a coin against its own pledge, and setting match.coin moves it from the first
 * kind to the second. The routes that show figures and those that act share their helpers. An
 * action therefore goes by balances and prices at its own time, not by what was shown earlier.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse } from '../../api.ts';
import type { Customer } from '../../world.ts';
import { type Coin, coinByID, coinRecord, coins } from '../coins.ts';
import { settingsOf } from '../system.ts';
import { withdrawable } from '../withdrawals/holds.ts';
import { amountOf, availableOf, group, invalid, matchOf, needRecall, notEnough } from './asked.ts';
import { billOf, type Loan, type Match, moveCoins, owedOf, payBack, pledgedFor } from './book.ts';
import {
  coinsFor,
  creditLineOf,
  priceOf,
  rateOf,
  refinance,
  refinancingOf,
  saleFee,
  saleOf,
  sell,
  spareOf,
  units,
} from './creditLine.ts';
import { cents, hundredths } from './records.ts';

/** Collateral to debt, in percent, from which on a new loan can pay an old one. */
const refinancedFrom = 125;

/** What is done with one match. */
export const matches: Area = (api, world) => {
  /** The coins that can secure a match alone, without which the credit line still holds. */
  const choices = ({ customer }: Call, { loan, match }: { loan: Loan; match: Match }) => {
    // Once the match stands alone its debt leaves the line, so what it owes is added to the free
    // amount before the spare coins are found. A coin is offered if that covers the least needed,
    // rounded up to four decimals so that the rounded figure can really be moved.
    const line = creditLineOf(world, customer);
    const owed = owedOf(world, loan, match);
    const others = line.debt.minus(owed);
    return coins
      .map((coin) => ({
        coin,
        least: coinsFor(world, coin, owed),
        most: spareOf(world, customer, coin, line.free.plus(owed)),
      }))
      .filter(({ least, most }) => most.gt(0) && most.gte(least.dp(4, BigNumber.ROUND_UP)))
      .map(({ coin, least, most }) => {
        // The rate that the line keeps if the most is taken out. With coins worth $10,000, other
        // debts of $3,000 and $4,000 moved away, $6,000 is left and the rate is 200. Without other
        // debts there is nothing to divide by, and 1000 is given instead.
        const left = line.worth.minus(most.times(priceOf(world, coin)));
        const rate = others.gt(0) ? left.times(100).div(others).dp(2).toNumber() : 1000;
        return { coin, least, most, rate };
      });
  };
  const isolated = (call: Call) => {
    const found = matchOf(world, call);
    // Stands in the shared helper, so neither the list nor the move works on a match that has its
    // own coin.
    if (found.match.coin) throw refuse(-9000, 'This loan is isolated already.');
    return { ...found, options: choices(call, found) };
  };
  api.get(`${group}/matched/isolated/:id`, (call) => ({
    IsolatedCollaterals: isolated(call).options.map(({ coin, least, most, rate }) => ({
      ...coinRecord(world, coin, call.headers),
      MinCollateral: units(least),
      MaxCollateral: units(most),
      IsolatedCollateralMinRate: coin.LvtPer,
      CreditlineCollateralMinRate: rate,
    })),
  }));
  api.post(`${group}/matched/isolated/:id`, (call) => {
    const { loan, match, options } = isolated(call);
    // Coins are compared as objects. An unknown number gives undefined, which equals no option and
    // ends in the refusal below.
    const option = options.find(({ coin }) => coin === coinByID(call.body.CollateralID)?.coin);
    if (!option) throw invalid;
    const amount = amountOf(call, option.most);
    if (amount.lt(option.least)) throw refuse(-9000, 'This is too little collateral for the loan.');
    // The coins move before match.coin is set, so if the move throws, the match still counts as
    // part of the line. From the next line on, later sums look at its own account.
    moveCoins(world, loan, option.coin, amount, ['collateral', match]);
    match.coin = option.coin;
    return true;
  });

  const recalled = (call: Call) => {
    const { loan, match } = matchOf(world, call);
    const { coin } = match;
    if (!coin) throw refuse(-9000, 'This loan has no collateral of its own.');
    needRecall(coin);
    // What the match holds against what its present debt needs; both are in coins, so they can be
    // subtracted directly.
    const current = pledgedFor(world, loan, match);
    const required = coinsFor(world, coin, owedOf(world, loan, match));
    return { loan, match, coin, current, required };
  };
  api.get(`${group}/matched/recall/:id`, (call) => {
    const { loan, match, coin, current, required } = recalled(call);
    return {
      CanRecall: current.gt(required),
      RequireCollateralRate: coin.LvtPer,
      CurrentCollateralRate: rateOf(world, loan, match),
      CurrentCollateral: units(current),
      RequireCollateral: units(required),
      Symbol: coin.Symbol,
    };
  });
  api.post(`${group}/matched/recall/:id`, (call) => {
    const { loan, match, coin, current, required } = recalled(call);
    // Holding 2 with 1.5 required leaves 0.5 to take back. Holding 1 would give a negative limit,
    // which is raised to 0.
    const amount = amountOf(call, BigNumber.max(current.minus(required), 0));
    moveCoins(world, loan, coin, amount, [match, 'available']);
    return true;
  });
  api.put(`${group}/matched/isolated-auto-topup/:id`, (call) => {
    matchOf(world, call).match.isToppedUp = call.body.Enabled === true;
    return true;
  });

  // Built once when the routes are set up. Its order is also the order in which the coins are used
  // up for a payment.
  const stablecoins = coins.filter(({ isStable }) => isStable);
  /** The stablecoins that would pay so many dollars; none when there are too few. */
  const stablesFor = (customer: Customer, dollars: BigNumber) => {
    // Goes through the coins and takes what is there until nothing is left to pay, counting one
    // coin as one dollar: $1,000 from balances of 600 and 700 takes 600 and then 400. If something
    // remains, the partial list is dropped, so callers never see an incomplete payment.
    let left = dollars;
    const paid = stablecoins.flatMap((coin) => {
      const amount = BigNumber.min(availableOf(world, customer, coin), left);
      left = left.minus(amount);
      return amount.gt(0) ? [{ coin, amount }] : [];
    });
    return left.gt(0) ? [] : paid;
  };
  // Both are percentages of collateral to debt, so they can be held against refinancedFrom.
  const rateNow = (customer: Customer, loan: Loan, match: Match) =>
    match.coin ? rateOf(world, loan, match) : creditLineOf(world, customer).rate;
  /** A coin whose price leaps is not sold for somebody. */
  const collateralFor = (customer: Customer, loan: Loan, match: Match, dollars: BigNumber) => {
    // A single blocked coin among the sales rules out the whole sale, as does a sale that brings
    // too little.
    const { sales, isEnough } = saleOf(world, customer, loan, match, dollars);
    return isEnough && !sales.some(({ coin }) => coin.isRecallBlocked) ? sales : undefined;
  };

  api.get(`${group}/matched/pay/:id`, (call) => {
    const { customer, headers } = call;
    const { loan, match } = matchOf(world, call);
    const bill = billOf(world, loan, match);
    // The new loan is worked out for the whole bill with its interest and fees, not just for the
    // amount lent.
    const next = refinancingOf(loan, match, bill.total);
    // Each list names its amount differently, so the name of the field is passed in.
    const record = (coin: Coin, field: string, amount: BigNumber) => {
      const { ID, Name, Symbol: symbol, IconURL } = coinRecord(world, coin, headers);
      return { ID, Name, Symbol: symbol, Collateral: { IconURL }, [field]: units(amount) };
    };
    // The two ways to pay say no differently: PayCollaterals is null when no sale will do, while
    // PayStablecoins is an empty list.
    return {
      Amount: cents(bill.amount),
      Interest: cents(bill.interest),
      PayFee: cents(bill.early),
      OverDueFee: cents(bill.late),
      MatchingFee: cents(bill.fee),
      PayCollateralFeePer: saleFee,
      PayCollaterals:
        collateralFor(customer, loan, match, bill.total)?.map(({ coin, amount }) =>
          record(coin, 'CapturedBalance', amount),
        ) ?? null,
      PayStablecoins: stablesFor(customer, bill.total).map(({ coin, amount }) =>
        record(coin, 'PaymentBalance', amount),
      ),
      StablecoinBalances: stablecoins.map((coin) =>
        record(coin, 'AvailableBalance', availableOf(world, customer, coin)),
      ),
      ReBorrow: rateNow(customer, loan, match) >= refinancedFrom,
      ReBorrowAmount: cents(next.amount),
      ReBorrowTerm: next.months,
      ReBorrowRate: hundredths(next.rate),
      ReBorrowInterest: cents(next.interest),
      ReBorrowMatchingFeeRate: Number(settingsOf(world).API_BORROW_MATCHING_FEE_PERCENT),
    };
  });

  const pay = (customer: Customer, { loan, match }: { loan: Loan; match: Match }, method: unknown) => {
    // The bill is made anew, so the amount paid includes what is owed at this moment. The switch
    // compares strictly: the text '1' is no method and ends in invalid.
    const { total } = billOf(world, loan, match);
    switch (method) {
      case 1:
        // Measured by what could be withdrawn; a total exactly equal to it can be paid.
        if (total.gt(withdrawable(world, customer))) throw notEnough;
        return payBack(world, loan, match, total);
      case 2:
        // Used just as a check, its list is not passed on: sell receives the total and the match.
        if (!collateralFor(customer, loan, match, total)) throw refuse(-9000, 'Please repay this loan using USD.');
        return sell(world, customer, { loan, match }, total, 'repaid');
      case 4:
        // Exactly 125 is enough. The pay page shows ReBorrow by the same comparison.
        if (rateNow(customer, loan, match) < refinancedFrom)
          throw refuse(-9000, 'Please deposit more collateral first.');
        return refinance(world, customer, loan, match, total);
      case 6: {
        // Ledger entries name a coin by its symbol. The amounts add up to the total, since
        // stablesFor gives all of it or nothing.
        const paid = stablesFor(customer, total).map(({ coin, amount }) => ({ asset: coin.Symbol, amount }));
        if (paid.length === 0) throw notEnough;
        return payBack(world, loan, match, total, world.clock.now(), paid);
      }
      default:
        throw invalid;
    }
  };
  api.post(`${group}/matched/pay/:id`, (call) => {
    pay(call.customer, matchOf(world, call), call.body.payMethod);
    return true;
  });
};
