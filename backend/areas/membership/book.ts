import BigNumber from 'bignumber.js';
import { refuseLower } from '../../api.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';

/** So long points last. */
export const halfYear = 180 * day;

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
export interface Lot {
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

export interface Step {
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
export function pointsOf(world: World, customer: Customer) {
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
