/*
 * Serves the badges over the API: the list of them, a customer's progress, claims, reminders,
 * totals and history. Progress is worked out from `deedsOf` on request, while awards, news and
 * recent actions are kept in the customer's book, which the routes share. A claim goes one of
 * three ways, by the badge's type: the daily login, an answer in the course, or a proof that is
 * handed in. Badges that are measured by deeds can't be claimed; `badgeRewards` adds `settle` to
 * the world's `passing` list for them.
 */
import { type Area, type Call, paged } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { pointsFor } from '../membership/book.ts';
import {
  answer,
  badgeRecord,
  beginningOf,
  bookOf,
  canClaim,
  claimDay,
  handInProof,
  invalid,
  settle,
  trialAmount,
  wonBy,
} from './book.ts';
import { parts } from './course.ts';
import { deedsOf } from './deeds.ts';
import { course, type Programme, programmeBy, programmes, rewardTypes } from './programmes.ts';

const daily = 'activity_daily_login';

/** The badges that a question names; all of them when it names none. */
function asked({ badgeType }: Call['query']): Programme[] {
  // Without a question this is the shared list itself, not a copy, so callers must not change it.
  if (!badgeType) return programmes;
  const types = badgeType.split(',');
  // Keeps the order of the question and drops types that nobody knows, because `flatMap` makes
  // nothing of an empty list.
  return types.flatMap((type) => programmeBy(type) ?? []);
}

/**
 * Takes out `done` and `isRepeated`, which serve the backend alone. Where a condition is false,
 * the spread adds no field at all.
 */
const programmeRecord = (world: World, { done: _done, isRepeated: _isRepeated, ...programme }: Programme) => ({
  ...programme,
  Name: programme.Title,
  ...(programme.Type === 'getting_started_kyc_us' && { TrialRewardAmount: trialAmount(world) }),
  KYCEnabled: programme.Type === course.Type,
  ...(programme.Type === course.Type && { Extra: parts }),
});

/** Badges that were won again and again, with the points that they have brought. */
function addPast(world: World, customer: Customer) {
  const book = bookOf(world, customer);
  for (const { amount, at } of pointsFor(world, customer, 'user_badge_result')) {
    // The amount alone tells which badge it was: 1000 points mean the missed order, 2500 the three
    // months of deposits. Two repeated badges with the same amount would both be booked as the
    // first in the list.
    const programme = programmes.find(({ isRepeated, RewardAmount }) => isRepeated && RewardAmount === amount);
    if (programme) book.awards.push({ type: programme.Type, at, amount, tickets: 0 });
  }
}

/**
 * Each list runs from the first step to the last. The order matters, because the reminder route
 * takes the first badge that is still open.
 */
const reminders: Record<string, [type: string, reminder: string][]> = {
  deposit: [['getting_started_first_deposit', '1st_deposit_reminder']],
  invest: [
    ['warming_up_invest_first_time', '1st_invest_reminder'],
    ['warming_up_invest_monthly_quarter', '2nd_invest_reminder'],
    ['warming_up_invest_monthly_year', '3rd_invest_reminder'],
  ],
  borrow: [
    ['warming_up_borrow_first_time', '1st_borrow_reminder'],
    ['warming_up_borrow_monthly_quarter', '2nd_borrow_reminder'],
    ['warming_up_borrow_monthly_year', '3rd_borrow_reminder'],
    ['winning_borrow', '10k_borrow_reminder'],
  ],
};

/** What can be won, how far somebody has come, and what it has brought them. */
export const achievement: Area = (api, world) => {
  beginningOf(world);
  const [ada] = world.customers;
  if (ada) addPast(world, ada);

  api.get('api/system/badges', ({ query }) => asked(query).map((programme) => programmeRecord(world, programme)));

  api.get('api/auth/badges', ({ customer, query }) => {
    // Worked out once and shared by all records of this answer.
    const deeds = deedsOf(world, customer);
    const records = asked(query).map((programme) => badgeRecord(world, customer, programme, deeds));
    // Each is announced once.
    const { news } = bookOf(world, customer);
    // Runs after the records are built, so this answer still carries the mark that it removes from
    // the news.
    if (query.program) for (const { Type, IsPopup } of records) if (IsPopup) news.delete(Type);
    return records;
  });

  api.post('api/auth/badge', ({ customer, body }) => {
    const programme = programmeBy(body.BadgeType);
    // A badge with `done` is won by deeds, so a claim for it is refused like one for an unknown
    // badge.
    if (!programme || programme.done) throw invalid();
    if (programme.Type === daily) claimDay(world, customer);
    else if (programme === course) {
      if (!deedsOf(world, customer).isVerified) throw invalid();
      // Passes on what `answer` returns, where the other two ways just say true.
      return answer(world, customer, Number(body.ApplyNumber), String(body.Proof));
    } else handInProof(world, customer, programme, String(body.Proof ?? ''));
    return true;
  });
  api.get('api/auth/check-badge', ({ customer, query }) => query.badgeType === daily && canClaim(world, customer));

  api.post('api/auth/badge-action', ({ customer, body }) => {
    const book = bookOf(world, customer);
    const action = String(body.Action);
    // Puts the newest action in front and keeps each one once: after "a", "b", "a" the list is
    // "a", "b".
    book.actions = [action, ...book.actions.filter((one) => one !== action)];
    return true;
  });
  api.get('api/auth/badge-last-action', ({ customer }) =>
    bookOf(world, customer).actions.map((Action) => ({ Action })),
  );

  /** The next badge of a programme that isn't won yet. */
  api.get('api/auth/badge-reminder/:programme', ({ customer, params }) => {
    const deeds = deedsOf(world, customer);
    // With one investment so far, the first badge has 1 of 1 and is closed, the next has 1 of 3
    // months, and the route answers `2nd_invest_reminder`.
    const isOpen = ([type]: [string, string]) => {
      const programme = programmeBy(type);
      return programme?.done && programme.done(deeds) < programme.Quantity;
    };
    // Looks at own keys alone, so that a name such as `constructor` finds no steps.
    const steps = Object.hasOwn(reminders, params.programme ?? '') ? reminders[params.programme ?? ''] : undefined;
    return steps?.find(isOpen)?.[1] ?? '';
  });

  api.get('api/auth/badge-summary', ({ customer }) => {
    const book = bookOf(world, customer);
    // Dollars come out in cents. Rewards of the named type are in neither sum.
    const sumOf = (rewardType: number) =>
      book.awards
        .filter(({ type }) => programmeBy(type)?.RewardType === rewardType)
        .reduce((sum, { amount }) => sum + amount, 0);
    return {
      BadgeRewardNumber: wonBy(book).length,
      BadgeProgramNumber: programmes.length - 1,
      RewardAmount: sumOf(rewardTypes.dollars),
      RewardMembershipPoint: sumOf(rewardTypes.points),
    };
  });

  api.get('api/auth/badge-history', ({ customer, query }) => {
    const rewards = bookOf(world, customer).awards.filter(({ isHonorary }) => !isHonorary);
    // IDs are given in the order of the book, before the rows are sorted for display.
    const rows = rewards.map(({ type, at, amount, tickets }, index) => {
      const programme = programmeBy(type);
      return {
        ID: index + 1,
        Type: type,
        BadgeName: programme?.Title,
        RewardName: programme?.RewardName,
        RewardType: programme?.RewardType,
        RewardAmount: amount,
        RewardLotteryTicketsNum: tickets,
        TrialRewardAmount: type === 'getting_started_kyc_us' ? trialAmount(world) : 0,
        UpdatedAt: iso(at),
      };
    });
    // The sort keeps equal rows in place, so after the reversal the later of two awards with the
    // same time comes first.
    return paged(
      rows.reverse().sort((one, other) => other.UpdatedAt.localeCompare(one.UpdatedAt)),
      query,
      10,
    );
  });
};

/** What a badge brings is there as soon as it is earned, whatever its owner asks for first. */
export const badgeRewards: Area = (_api, world) => {
  world.passing.push((customer) => settle(world, customer));
};
