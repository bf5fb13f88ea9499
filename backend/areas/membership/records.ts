/*
 * Turns the steps and lots that `pointsOf` computes into the two answers for the application: the
 * state of a membership and the history of its points. Nothing is stored here; both are worked out
 * anew from the same past, so a date or a status can change merely because time has passed.
 */
import { day, iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { halfYear, type Lot, type PointReason, pointsOf, type Step } from './book.ts';
import { diamond, factors, forFriends, gifts, type Level, levelOf, levels, upgrade, upgradeOf } from './levels.ts';

/** Since when each level that the customer has now was held without a break. */
function reachedOf(past: Step[]) {
  // Falling below a level deletes its date, and reaching it again sets a new one: with totals of
  // 26,000, 24,000 and 25,500, level 1 dates from the third step.
  const reached: Partial<Record<Level, { date: string }>> = {};
  for (const { at, total } of past) {
    for (const level of [1, 2, 3] as const) {
      if (total < levels[level]) delete reached[level];
      else reached[level] ??= { date: iso(at) };
    }
  }
  return reached;
}

/** All that the application shows of a membership. */
export function membershipOf(world: World, customer: Customer) {
  const now = world.clock.now();
  const { amount, past, coming, lots } = pointsOf(world, customer);
  // By points alone. A free upgrade changes the dates and the amount to keep below, not this
  // level.
  const level = levelOf(amount);
  const missing = (one: Level) => Math.max(levels[one] - amount, 0);
  const free = upgradeOf(world, customer);
  // Somebody who is Diamond by points gets the end of those points instead, even while an upgrade
  // runs.
  const isFree = free.until > now && level < diamond;
  /** When so many points have gone that the level goes too. */
  const lapse = coming.find(({ total }) => level > 0 && total < levels[level as Level]);
  // The half year is for level 0, which has nothing to lose. From level 1 on there is a lapse,
  // since every lot ends at some time and the total goes down to 0.
  const ends = isFree ? free.until : (lapse?.at ?? now + halfYear);
  /** Of a free upgrade, what goes until its end. */
  const left = coming.findLast(({ at }) => at <= free.until)?.total ?? amount;
  // During an upgrade, the points that will end before it does; otherwise what will be missing at
  // the lapse. With 30,000 points of which 10,000 go first, 20,000 are left and 5000 are needed
  // for level 1.
  const keep = isFree ? amount - left : lapse ? levels[level as Level] - lapse.total : 0;

  // The day that runs is the last of them.
  const since = now - halfYear + day / 2;
  const held = lots.filter(({ ends: end }) => end > now);
  const volume = (reasons: PointReason[]) => {
    // Adds what is left in the lots, so points that a sale took back or that were spent no longer
    // count.
    const dollars = held
      .filter(({ movement }) => reasons.includes(movement.reason))
      .reduce((sum, { left }) => sum + left, 0);
    return { amount: dollars, amount_total: dollars, level_from: iso(since) };
  };
  return {
    object_type: 'data',
    data: {
      amount,
      available_amount: amount,
      next_level: Math.min(level + 1, diamond),
      amount_to_next_level: level < diamond ? missing((level + 1) as Level) : 0,
      amount_to_1_level: missing(1),
      amount_to_2_level: missing(2),
      amount_to_3_level: missing(3),
      amount_to_keep_level: keep,
      level_expired_date: iso(ends),
      level_remaining_days: 180,
      referral_membership_expired: free.until ? iso(free.until) : null,
      referral_membership_remain: upgrade.most - free.count,
    },
    settings: {
      1: { REQUIREMENT: [levels[1], levels[2]], REFERRAL: factors[1], REWARDS: gifts[1] },
      2: { REQUIREMENT: [levels[2], levels[3]], REFERRAL: factors[2], REWARDS: gifts[2] },
      3: { REQUIREMENT: [levels[3], 1e12], REFERRAL: factors[3], REWARDS: gifts[3] },
    },
    levels: reachedOf(past),
    invest: volume(['saving_termdeposit', 'lo_investment_investment', 'saving_lottery_term']),
    borrow: volume(['collateral_loan_matched']),
    referral_reward: forFriends.deposit,
    referral_borrow_reward: forFriends.borrow,
    referral_flex_reward: forFriends.share,
  };
}

/** What became of the points of a movement. */
function statusOf({ movement, left, ends }: Lot, now: number) {
  // The end is checked first: a lot that was emptied before it ended is expired, not used. A
  // movement of 0 points, as a friend's upgrade adds, has nothing left from the start and still
  // counts as active until then.
  if (ends <= now) return 'expired';
  return left || !movement.amount ? 'active' : 'used';
}

/** Every movement of points, the last one first. */
export function pointRecords(world: World, customer: Customer) {
  const now = world.clock.now();
  const { past, lots } = pointsOf(world, customer);
  return past
    .flatMap(({ movement, total }) => {
      // A step without a movement is the end of a lot; it shows in the status of that lot's own
      // record.
      if (!movement) return [];
      // Compares objects, which works because steps and lots come from one call of `pointsOf`; a
      // second call would build new movements for money. Deductions have no lot.
      const lot = lots.find((one) => one.movement === movement);
      return {
        id: movement.id,
        created_at: iso(movement.at),
        ref_type: movement.reason,
        amount: movement.amount,
        point_status: lot ? statusOf(lot, now) : 'deducted',
        membership: levelOf(total),
      };
    })
    .reverse();
}
