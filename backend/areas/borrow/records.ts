/*
 * Turns loans and their matches into the records that go over the wire. loanRecord builds the
 * outer record and runs matchRecord over each match, while statusOf folds the states of all
 * matches into one number. Nothing here changes a loan: the time-dependent fields come from
 * comparing due times with the world's clock at the moment of the call. Dollar amounts leave as
 * whole cents and rates as whole hundredths.
 */
import type BigNumber from 'bignumber.js';
import type { Call } from '../../api.ts';
import { day, iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { coinRecord, liquidationOf, toUnits } from '../coins.ts';
import { interestOf, isOpen, isRunning, type Loan, type Match, matchedOf, missingOf, pledgedFor } from './book.ts';
import { priceOf, rateOf } from './creditLine.ts';

/**
 * Mode 1 of bignumber.js rounds toward zero, so a part of a cent is dropped: 12.349 dollars become
 * 1234.
 */
export const cents = (dollars: BigNumber) => dollars.times(100).integerValue(1).toNumber();
/** Rates go over the wire in hundredths of a percent. */
export const hundredths = (rate: number) => Math.round(rate * 100);

/**
 * The order of the checks matters: a timeout or cancellation wins over whatever the matches say.
 */
export function statusOf(world: World, loan: Loan): number {
  if (loan.state === 'timeout') return 9;
  if (loan.state === 'cancelled') return 7;
  // Has to precede the check for 4, since a loan without matches has no running ones either.
  if (loan.matches.length === 0) return loan.state === 'waiting' ? 0 : 1;
  const running = loan.matches.filter(isRunning);
  if (running.length === 0 && !isOpen(loan)) return 4;
  // One overdue match is enough for 3, and a match counts as due at the very millisecond of dueAt.
  // An open loan whose matches have all ended also gets here and yields 2, because some() is false
  // for an empty list.
  return running.some(({ dueAt }) => dueAt <= world.clock.now()) ? 3 : 2;
}

const matchStatus = { running: 1, repaid: 16, liquidated: 23 };

function matchRecord(world: World, loan: Loan, one: Match, headers: Call['headers']) {
  const { coin } = one;
  const isOn = isRunning(one);
  // While a match runs, this decides between CanPay and CanPayOff, so exactly one of them is true.
  const isDue = one.dueAt <= world.clock.now();
  // Stays undefined without a coin or once the match has ended; Collateral and LiquidationPrice
  // are then 0.
  const pledged = coin && isOn ? pledgedFor(world, loan, one) : undefined;
  // Of a coin's price that much of a fall sells it.
  const fall = coin && liquidationOf(coin) / rateOf(world, loan, one);
  return {
    ID: one.id,
    Status: matchStatus[one.state],
    Amount: cents(one.amount),
    InterestRate: hundredths(loan.rate),
    InterestAmount: cents(interestOf(loan, one, one.dueAt)),
    created_at: iso(one.at),
    TermEnd: iso(one.dueAt),
    PayAt: iso(one.dueAt),
    CryptoID: coin?.ID ?? 0,
    Crypto: coin ? coinRecord(world, coin, headers) : null,
    Collateral: pledged ? toUnits(pledged) : 0,
    LiquidateCollateral: toUnits(one.sold),
    ReturnCollateral: toUnits(one.returned),
    CollateralAmountRate: rateOf(world, loan, one),
    LiquidationPrice: pledged && coin && fall ? Number((priceOf(world, coin) * fall).toFixed(8)) : 0,
    CanIsolated: isOn && !coin && !isDue,
    CanRecall: isOn && Boolean(coin) && !isDue,
    CanTopup: isOn,
    CanPay: isOn && isDue,
    CanPayOff: isOn && !isDue,
    // An isolated loan has one switch for all of its matches.
    CanAutoTopup: isOn && Boolean(coin) && !loan.isIsolated,
    IsAutoTopup: one.isToppedUp,
  };
}

/** A loan as lists and its detail have it. */
export function loanRecord(world: World, loan: Loan, headers: Call['headers']) {
  const { purchase, reward } = loan;
  // Undefined until something is matched; FinishAt then counts from createdAt. A month is 30 days,
  // so 3 months end 90 days after the start.
  const first = loan.matches[0];
  const isOn = loan.matches.some(isRunning);
  const status = statusOf(world, loan);
  return {
    ID: loan.id,
    Type: purchase ? 1 : 0,
    Status: status,
    Amount: cents(loan.amount),
    InitAmount: cents(loan.amount),
    MatchedAmount: cents(matchedOf(loan)),
    FiatCurrency: 'USD',
    FiatAmount: cents(loan.amount),
    InterestRate: hundredths(loan.rate),
    ExtraRate: hundredths(reward?.rate ?? 0),
    RewardAt: reward ? iso(reward.at) : null,
    Period: loan.months,
    FinishAt: iso((first?.at ?? loan.createdAt) + loan.months * 30 * day),
    TermEnd: null,
    CreatedAt: iso(loan.createdAt),
    UpdatedAt: iso(loan.createdAt),
    IsIsolated: loan.isIsolated,
    Collateral: coinRecord(world, loan.coin, headers),
    CollateralAmount: toUnits(missingOf(world, loan)),
    CollateralLoanMatcheds: loan.matches.map((one) => matchRecord(world, loan, one, headers)),
    CollateralLoanExchange: purchase
      ? {
          ID: purchase.id,
          Status: { done: 1, pending: 2, cancelled: 4 }[purchase.state],
          MatchedAmount: cents(purchase.borrowed),
          FilledAmount: cents(purchase.spent),
          Price: purchase.price || priceOf(world, purchase.coin),
          FilledCollateralAmount: toUnits(purchase.bought),
        }
      : null,
    ExchangeCollateral: purchase ? coinRecord(world, purchase.coin, headers) : null,
    ExchangeMaxAmount: purchase ? toUnits(purchase.most) : 0,
    CanAutoTopup: isOn && loan.isIsolated,
    IsAutoTopup: loan.isToppedUp,
    CanDelete: status === 7 || status === 9,
    CanRedeem: isOn && !reward && loan.rate > 0,
  };
}
