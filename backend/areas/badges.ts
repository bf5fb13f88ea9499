/*
 * Answers two questions about badges: what there is to win, and how far one customer has come.
 * Both routes turn the query into badge names through `asked` and look them up in `badges`, whose
 * `countOf` works out progress anew from friends and the ledger at each request. Requests for
 * badges are the one thing kept in the world here, in a list for each customer.
 */
import BigNumber from 'bignumber.js';
import type { Area } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { friendsOf, statuses } from './referral/book.ts';

interface Badge {
  title: string;
  /** How much of it is needed, and what it brings: both in cents where they are dollars. */
  quantity?: number;
  reward?: number;
  /** How much of it the customer has. */
  countOf?: (world: World, customer: Customer) => number;
}

/** Friends who have passed the identity check. */
const friends = (world: World, customer: Customer) =>
  friendsOf(world, customer).filter(({ status }) => statuses.indexOf(status) >= statuses.indexOf('kyc')).length;

/**
 * A ledger entry counts only when its account is the one named here for its kind, so other
 * postings of the same kind are left out.
 */
const buys: Record<string, string> = { match: 'invested', loInvest: 'originator' };

/** Cents that friends have invested. */
const invested = (world: World, customer: Customer) => {
  // A friend without a customerID has no ledger entries to look up, so only the amount noted in
  // `invested` counts, or 0.
  const dollars = friendsOf(world, customer).flatMap(({ customerID, invested: before = 0 }) => [
    before,
    ...(customerID ? world.ledger.of(customerID, { asset: 'USD' }) : [])
      .filter(({ kind, account }) => buys[kind] === account)
      .map(({ amount }) => amount),
  ]);
  // The leading 0 gives a sum even without friends. Parts of a cent are dropped: 19.999 dollars
  // become 1999.
  return BigNumber.sum(0, ...dollars)
    .times(100)
    .integerValue(BigNumber.ROUND_DOWN)
    .toNumber();
};

/** Every badge, by the name that the application knows it by. */
const badges: Record<string, Badge> = {
  getting_started_first_deposit: { title: 'Icebreaker' },
  activity_deposit_3_months_consecutive: { title: 'Saver' },
  warming_up_invest_first_time: { title: 'Bronze Investor' },
  warming_up_invest_monthly_quarter: { title: 'Silver Investor' },
  warming_up_invest_monthly_year: { title: 'Gold Investor' },
  warming_up_borrow_first_time: { title: 'Bronze Borrower' },
  warming_up_borrow_monthly_quarter: { title: 'Silver Borrower' },
  warming_up_borrow_monthly_year: { title: 'Gold Borrower' },
  warming_up_review_trustpilot: { title: 'review us on Trustpilot' },
  winning_borrow: { title: 'Fundraiser' },
  referring_friend_10_referees: { title: 'Bronze Vorizediva', quantity: 10, reward: 100_00, countOf: friends },
  referring_friend_50_referees: { title: 'Silver Vorizediva', quantity: 50, reward: 500_00, countOf: friends },
  referring_friend_100_referees: { title: 'Gold Vorizediva', quantity: 100, reward: 1500_00, countOf: friends },
  referring_invest_100k: { title: 'Bronze Vazovore', quantity: 100_000_00, reward: 250_00, countOf: invested },
  referring_invest_200k: { title: 'Silver Vazovore', quantity: 200_000_00, reward: 750_00, countOf: invested },
  referring_invest_500k: { title: 'Gold Vazovore', quantity: 500_000_00, reward: 2000_00, countOf: invested },
};

/** What can be won, and how far somebody has come. */
export const badgeArea: Area = (api, world) => {
  // No badgeType, or an empty one, means every badge. Names are neither trimmed nor made unique,
  // so the answer follows the query's order.
  const asked = (types: string | undefined) => (types ? types.split(',') : Object.keys(badges));

  api.get('api/system/badges', ({ query }) =>
    asked(query.badgeType).flatMap((Type) => {
      // Only own keys count: a name such as "constructor" would otherwise find something that
      // every object inherits.
      const badge = Object.hasOwn(badges, Type) ? badges[Type] : undefined;
      if (!badge) return [];
      // A badge without a quantity is won by doing one thing once, and brings no money.
      const { title, quantity = 1, reward = 0 } = badge;
      return { Type, Title: title, Name: title, Quantity: quantity, RewardAmount: reward, RewardLotteryTicketsNum: 1 };
    }),
  );

  api.get('api/auth/badges', ({ customer, query }) => {
    const requests = world.keep<unknown[]>(`badgeRequests.${customer.ID}`, () => []);
    // Unlike the list above, this one keeps unknown names, with a Quantity of 0. Badges without a
    // `countOf` show 0 too.
    return asked(query.badgeType).map((Type) => ({
      Type,
      Status: Number(requests.includes(Type)),
      IsPopup: false,
      Title: '',
      Quantity: (Object.hasOwn(badges, Type) && badges[Type]?.countOf?.(world, customer)) || 0,
    }));
  });
  api.post('api/auth/badge-action', () => true);
};
