/*
 * Fills a world with past points for one customer and past upgrades for another, and does nothing
 * unless both exist. It adds everything again on each call, so it should run once for a world.
 */
import { day, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { addPoints, type PointReason } from './book.ts';
import { upgradeForFriend } from './levels.ts';

/** Points of several kinds, and friends who joined. */
export function addPast(world: World) {
  const [ada, alexandrina] = [world.customer(1001), world.customer(1082)];
  if (!ada || !alexandrina) return;
  const now = world.clock.now();
  // Oldest first, as each upgrade extends the one before: from nothing, the ends are 31 days ago,
  // 1 day ago and 29 days ahead.
  for (const daysAgo of [61, 40, 12]) upgradeForFriend(world, alexandrina, now - daysAgo * day);
  const past: [amount: number, reason: PointReason][] = [
    [1000, 'user_badge_result'],
    [300, 'saving_userquizanswer'],
    [-50, 'gift_ticket_transaction'],
    [500, 'gift_reward'],
    [200, 'user_referral_kyc_passed'],
    [2500, 'user_badge_result'],
    [150, 'saving_userquizanswer'],
  ];
  for (let turn = 0; turn < 34; turn += 1) {
    const [amount, reason] = past[turn % past.length] as (typeof past)[number];
    // Runs from 171 to 9.3 days ago, so no lot has ended yet. The minutes scatter the times by
    // less than ten hours, which keeps their order.
    addPoints(world, ada, amount, reason, now - (171 - turn * 4.9) * day - ((turn * 7919) % 600) * minute);
  }
}
