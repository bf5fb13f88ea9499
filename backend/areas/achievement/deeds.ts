/*
 * Turns a customer's ledger entries, profile, market offers and friends into the plain figures
 * that badges are measured by. `deedsOf` groups matching entries into orders, then counts them,
 * adds up their amounts in whole cents and finds their longest run of months. `until` cuts off
 * ledger entries, offers and the months since joining; banks, friends, cards and the profile's
 * flags are read without it.
 */
import BigNumber from 'bignumber.js';
import type { Customer, World } from '../../world.ts';
import { allLinkedBanksOf } from '../bank.ts';
import { programmeOf } from '../debitCard/programme.ts';
import { friendsOf, statuses } from '../referral/book.ts';
import { marketOf } from '../secondaryMarket/market.ts';

/** Friends who have passed the identity check. */
const provedFriends = (world: World, customer: Customer) =>
  friendsOf(world, customer).filter(({ status }) => statuses.indexOf(status) >= statuses.indexOf('kyc')).length;

/**
 * Ties each kind of purchase to the one account whose entry counts. Entries of the same kind on
 * other accounts are left out.
 */
const buys: Partial<Record<string, string>> = { match: 'invested', loInvest: 'originator' };

/**
 * Adds before it rounds down, so fractions of a cent aren't lost one by one: 0.005 and 0.005
 * dollars give 1 cent, not 0. The leading 0 makes an empty list come to 0.
 */
const cents = (dollars: BigNumber.Value[]) =>
  BigNumber.sum(0, ...dollars)
    .times(100)
    .integerValue(BigNumber.ROUND_DOWN)
    .toNumber();

/** Cents that friends have invested. */
const investedByFriends = (world: World, customer: Customer) =>
  cents(
    friendsOf(world, customer).flatMap(({ customerID, invested: before = 0 }) => [
      before,
      ...(customerID ? world.ledger.of(customerID, { asset: 'USD' }) : [])
        .filter(({ kind, account }) => buys[kind] === account)
        .map(({ amount }) => amount),
    ]),
  );

/** Things done, by the order that each belongs to. */
type Done = { at: number; amount: BigNumber }[];

const paidOut = ['available', 'holding'];

/**
 * Numbers the calendar months in UTC without a jump at New Year: December 2024 is 24299 and
 * January 2025 is 24300.
 */
export const monthOf = (at: number) => {
  const date = new Date(at);
  return date.getUTCFullYear() * 12 + date.getUTCMonth();
};

/** The longest row of months without a gap in which something was done. */
function monthsInARow(done: Done): number {
  // Without the set, a month listed twice would put the row back to 1.
  const months = [...new Set(done.map(({ at }) => monthOf(at)))].sort((one, other) => one - other);
  let row = 0;
  let longest = 0;
  for (const [index, month] of months.entries()) {
    // Months 24299, 24300 and 24302 give rows of 1, 2 and 1, so the longest is 2. The first month
    // has none before it and starts at 1.
    row = month - 1 === months[index - 1] ? row + 1 : 1;
    longest = Math.max(longest, row);
  }
  return longest;
}

/** What a customer had done until a moment, as far as badges ask for it. */
export function deedsOf(world: World, customer: Customer, until = Number.POSITIVE_INFINITY) {
  const { ID, profile } = customer;
  const entries = world.ledger.of(ID).filter(({ at }) => at <= until);
  const done = (isMeant: (entry: (typeof entries)[number]) => boolean): Done => {
    const orders = new Map<string, Done[number]>();
    for (const entry of entries) {
      if (!isMeant(entry) || Number(entry.amount) <= 0) continue;
      // Entries that share a reference are one order: $30 and $70 become one of $100, dated by the
      // first of them. An entry without a reference stands alone under its own ID.
      const key = entry.reference ?? `${entry.id}`;
      const before = orders.get(key);
      orders.set(key, { at: before?.at ?? entry.at, amount: new BigNumber(entry.amount).plus(before?.amount ?? 0) });
    }
    return [...orders.values()];
  };
  const offers = marketOf(world).offers.filter(({ winner, at }) => winner && at <= until);
  const deposits = done(({ kind, asset }) => kind === 'deposit' && asset === 'USD');
  const investments = done(({ kind, account, asset }) => asset === 'USD' && buys[kind] === account);
  const loans = done(({ kind, account, asset }) => kind === 'loan' && asset === 'USD' && paidOut.includes(account));
  // A date that can't be read gives NaN, and `months` is then 0. Otherwise calendar months count:
  // who joined on 31 January has 1 month on 1 February.
  const joined = Date.parse(String(profile.CreatedAt ?? ''));
  const wins = (customerID: number | undefined) => customerID === ID;
  return {
    isVerified: Number(profile.VerifiedLevel ?? 0) >= 6,
    isAmerican: profile.TaxCountry === 'US',
    hasSecondFactor: profile.TwoFAOn === true,
    banks: allLinkedBanksOf(world, customer).length,
    deposits: deposits.length,
    depositMonths: monthsInARow(deposits),
    investments: investments.length,
    investmentMonths: monthsInARow(investments),
    investedCents: cents(investments.map(({ amount }) => amount)),
    loans: loans.length,
    loanMonths: monthsInARow(loans),
    borrowedCents: cents(loans.map(({ amount }) => amount)),
    months: Number.isFinite(joined) ? monthOf(Math.min(until, world.clock.now())) - monthOf(joined) : 0,
    friends: provedFriends(world, customer),
    friendsInvestedCents: investedByFriends(world, customer),
    sold: offers.filter(({ sellerID }) => wins(sellerID)).length,
    bought: offers.filter(({ winner }) => wins(winner?.customerID)).length,
    missed: offers.filter(
      ({ winner, members }) => !wins(winner?.customerID) && members.some(({ customerID }) => wins(customerID)),
    ).length,
    cards: Number(Boolean(programmeOf(world, customer).card)),
    cardFundings: done(({ kind, account }) => kind === 'cardFunding' && account === 'card').length,
    cardPurchases: entries.filter(({ kind, account }) => kind === 'cardPurchase' && account === 'card').length,
  };
}
export type Deeds = ReturnType<typeof deedsOf>;
