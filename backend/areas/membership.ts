import BigNumber from 'bignumber.js';
import { type Area, pagedLower, refuseLower } from '../api.ts';
import { day, minute } from '../time.ts';
import type { Customer, World } from '../world.ts';

const halfYear = 180 * day;
const diamond = 3;

/** Points from which a level is reached. */
const levels = { 1: 25_000, 2: 50_000, 3: 100_000 } as const;
type Level = keyof typeof levels;
const levelOf = (points: number) => Object.values(levels).filter((from) => points >= from).length;

/** Why somebody got points or lost them: the application has a text for each. */
export type PointReason =
  | 'collateral_loan_matched'
  | 'lo_investment_investment'
  | 'saving_termdeposit'
  | 'saving_lottery_term'
  | 'saving_userquizanswer'
  | 'user_badge_result'
  | 'users__referee'
  | 'user_referral_kyc_passed'
  | 'user_tickets'
  | 'gift_reward'
  | 'gift_ticket_transaction'
  | 'reward_membershiphistory';

interface Movement {
  id: string;
  reason: PointReason;
  /** Whole points, negative when they were taken. */
  amount: number;
  at: number;
  /** What they were earned with: selling it takes only these back. */
  source?: string;
}

/** Points that came together: what is left of them goes half a year later. */
interface Lot {
  movement: Movement;
  left: number;
  ends: number;
}

/**
 * Dollars that bring points once they have bought something or were borrowed, and take them back when they return before
 * their end. What waits for a borrower or in a pool can still be cancelled, and brings none.
 */
const earning: { kinds: string[]; accounts: string[]; reason: PointReason }[] = [
  { kinds: ['match', 'termSale'], accounts: ['invested'], reason: 'saving_termdeposit' },
  { kinds: ['loInvest', 'loSale'], accounts: ['originator'], reason: 'lo_investment_investment' },
  { kinds: ['lottery', 'lotteryCancel'], accounts: ['lottery'], reason: 'saving_lottery_term' },
  { kinds: ['loan'], accounts: ['available', 'holding'], reason: 'collateral_loan_matched' },
];

/** A point for each whole dollar; what is left of one counts with the next part of the same order. */
function movementsOfMoney(world: World, { ID }: Customer): Movement[] {
  const dollars = new Map<string, BigNumber>();
  const found = new Map<string, Movement>();
  for (const { id, account, kind, amount, at, reference = id } of world.ledger.of(ID, { asset: 'USD' })) {
    const reason = earning.find(({ kinds, accounts }) => kinds.includes(kind) && accounts.includes(account))?.reason;
    if (!reason) continue;
    const source = `${reason} ${reference}`;
    const before = dollars.get(source) ?? new BigNumber(0);
    const after = before.plus(amount);
    dollars.set(source, after);
    const [from, to] = [before, after].map((sum) => sum.integerValue(BigNumber.ROUND_DOWN).toNumber()) as [
      number,
      number,
    ];
    const key = `${source} ${at}`;
    const movement = found.get(key) ?? { id: `${id}`, reason, amount: 0, at, source };
    found.set(key, { ...movement, amount: movement.amount + to - from });
  }
  return [...found.values()].filter(({ amount }) => amount !== 0);
}

const givenTo = (world: World, { ID }: Customer) => world.keep<Movement[]>(`points.${ID}`, () => []);

/** When a customer was given points for this, and how many. */
export const pointsFor = (world: World, customer: Customer, reason: PointReason) =>
  givenTo(world, customer).filter((movement) => movement.reason === reason);

/** Points that the last so many milliseconds have brought, whatever was spent since. */
export const pointsSince = (world: World, customer: Customer, span: number): number =>
  [...movementsOfMoney(world, customer), ...givenTo(world, customer)]
    .filter(({ at, amount }) => at > world.clock.now() - span && amount > 0)
    .reduce((sum, { amount }) => sum + amount, 0);

interface Step {
  at: number;
  total: number;
  /** What happened; nothing when points went because their time was over. */
  movement?: Movement;
}

/** The life of a customer's points, from the first one to the end of the last. */
function lifeOf(world: World, customer: Customer) {
  const movements = [...movementsOfMoney(world, customer), ...givenTo(world, customer)].sort(
    (one, other) => one.at - other.at,
  );
  const lots: Lot[] = [];
  const steps: Step[] = [];
  let total = 0;
  let next = 0;
  const passTo = (time: number) => {
    for (let lot = lots[next]; lot && lot.ends <= time; lot = lots[next]) {
      next += 1;
      total -= lot.left;
      if (lot.left) steps.push({ at: lot.ends, total });
    }
  };
  for (const one of movements) {
    const { at, source } = one;
    passTo(at);
    let movement = one;
    if (one.amount >= 0) lots.push({ movement, left: one.amount, ends: at + halfYear });
    else {
      let rest = -one.amount;
      for (const lot of lots.slice(next).filter((held) => !source || held.movement.source === source)) {
        const taken = Math.min(lot.left, rest);
        lot.left -= taken;
        rest -= taken;
      }
      movement = { ...one, amount: one.amount + rest };
      if (!movement.amount) continue;
    }
    total += movement.amount;
    steps.push({ at, total, movement });
  }
  passTo(Number.POSITIVE_INFINITY);
  return { steps, lots };
}

/** What a customer holds now, and what became of it and will. */
function pointsOf(world: World, customer: Customer) {
  const now = world.clock.now();
  const { steps, lots } = lifeOf(world, customer);
  const past = steps.filter(({ at }) => at <= now);
  return { amount: past.at(-1)?.total ?? 0, past, coming: steps.slice(past.length), lots };
}

/** Gives points, or takes them when the amount is negative: nobody can spend more than there are. */
export function addPoints(
  world: World,
  customer: Customer,
  amount: number,
  reason: PointReason,
  at = world.clock.now(),
): void {
  if (!Number.isInteger(amount)) throw new Error(`No number of points: ${amount}`);
  if (amount < 0 && pointsOf(world, customer).amount < -amount) {
    throw refuseLower('not_enough_points', 'You don’t have enough points.');
  }
  const given = givenTo(world, customer);
  given.push({ id: `p${given.length + 1}`, reason, amount, at });
}

/** The highest level for a while, for friends who joined. */
const upgrade = { length: 30 * day, most: 6 };
const upgradeOf = (world: World, { ID }: Customer) => world.keep(`upgrade.${ID}`, () => ({ until: 0, count: 0 }));

/** A friend's deposit makes the customer Diamond for another thirty days, six times at most. */
export function upgradeForFriend(world: World, customer: Customer, at = world.clock.now()): void {
  const held = upgradeOf(world, customer);
  if (held.count >= upgrade.most) return;
  held.until = Math.max(held.until, at) + upgrade.length;
  held.count += 1;
  addPoints(world, customer, 0, 'users__referee', at);
}

/** The one answer to what level somebody has: by their points, or by friends who joined. */
export const membershipLevel = (world: World, customer: Customer): number =>
  upgradeOf(world, customer).until > world.clock.now() ? diamond : levelOf(pointsOf(world, customer).amount);

/** Since when each level that the customer has now was held without a break. */
function reachedOf(past: Step[]) {
  const reached: Partial<Record<Level, { date: string }>> = {};
  for (const { at, total } of past) {
    for (const level of [1, 2, 3] as const) {
      if (total < levels[level]) delete reached[level];
      else reached[level] ??= { date: new Date(at).toISOString() };
    }
  }
  return reached;
}

/** What a level brings once, in dollars, STAR and points, and how many times the usual reward each friend brings. */
export const gifts = {
  1: [
    { reward_type: 'fiat', reward: 10 },
    { reward_type: 'membership', reward: 1000 },
  ],
  2: [{ reward_type: 'fiat', reward: 50 }],
  3: [
    { reward_type: 'fiat', reward: 100 },
    { reward_type: 'reward', reward: 1 },
  ],
} as const;
const factors = [1, 1.5, 1.75, 2] as const;

/** Dollars for a friend's first deposit or loan, and the share of their interest. */
const forFriends = { deposit: 10, borrow: 20, share: 0.1 };

/** The same for this customer. Their level counts in the US only, and it counts by points. */
export function friendRewards(world: World, customer: Customer) {
  const isUS = customer.profile.TaxCountry === 'US';
  if (!isUS) return { ...forFriends, deposit: 0 };
  const factor = new BigNumber(factors[levelOf(pointsOf(world, customer).amount)] ?? 1);
  const deposit = factor.times(forFriends.deposit).toNumber();
  return {
    deposit,
    borrow: Math.max(deposit, forFriends.borrow),
    share: factor.times(forFriends.share).toNumber(),
  };
}

/** When each level was reached for the first time. */
export function levelsReached(world: World, customer: Customer) {
  const { past } = pointsOf(world, customer);
  return ([1, 2, 3] as const).flatMap((level) => {
    const first = past.find(({ total }) => total >= levels[level]);
    return first ? { level, at: first.at } : [];
  });
}

function membershipOf(world: World, customer: Customer) {
  const now = world.clock.now();
  const { amount, past, coming, lots } = pointsOf(world, customer);
  const level = levelOf(amount);
  const missing = (one: Level) => Math.max(levels[one] - amount, 0);
  const free = upgradeOf(world, customer);
  const isFree = free.until > now && level < diamond;
  /** When so many points have gone that the level goes too. */
  const lapse = coming.find(({ total }) => level > 0 && total < levels[level as Level]);
  const ends = isFree ? free.until : (lapse?.at ?? now + halfYear);
  /** Of a free upgrade, what goes until its end. */
  const left = coming.findLast(({ at }) => at <= free.until)?.total ?? amount;
  const keep = isFree ? amount - left : lapse ? levels[level as Level] - lapse.total : 0;

  // The day that runs is the last of them.
  const since = now - halfYear + day / 2;
  const held = lots.filter(({ ends: end }) => end > now);
  const volume = (reasons: PointReason[]) => {
    const dollars = held
      .filter(({ movement }) => reasons.includes(movement.reason))
      .reduce((sum, { left }) => sum + left, 0);
    return { amount: dollars, amount_total: dollars, level_from: new Date(since).toISOString() };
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
      level_expired_date: new Date(ends).toISOString(),
      level_remaining_days: 180,
      referral_membership_expired: free.until ? new Date(free.until).toISOString() : null,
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
  if (ends <= now) return 'expired';
  return left || !movement.amount ? 'active' : 'used';
}

/** Points of several kinds, and friends who joined. */
function addPast(world: World) {
  const [ada, alexandrina] = [world.customer(1001), world.customer(1082)];
  if (!ada || !alexandrina) return;
  const now = world.clock.now();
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
    addPoints(world, ada, amount, reason, now - (171 - turn * 4.9) * day - ((turn * 7919) % 600) * minute);
  }
}

/** Points, and the level that they bring. */
export const membership: Area = (api, world) => {
  addPast(world);

  api.get('saving-api/reward/membership/', ({ customer }) => membershipOf(world, customer));

  api.get('saving-api/reward/membership-point-history/', ({ customer, query }) => {
    const now = world.clock.now();
    const { past, lots } = pointsOf(world, customer);
    const rows = past.flatMap(({ movement, total }) => {
      if (!movement) return [];
      const lot = lots.find((one) => one.movement === movement);
      return {
        id: movement.id,
        created_at: new Date(movement.at).toISOString(),
        ref_type: movement.reason,
        amount: movement.amount,
        point_status: lot ? statusOf(lot, now) : 'deducted',
        membership: levelOf(total),
      };
    });
    return pagedLower(rows.reverse(), query, 10);
  });
};
