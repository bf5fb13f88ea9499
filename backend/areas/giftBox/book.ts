/*
 * Counts the spins a customer has earned, draws prizes by weight and credits what was won. One
 * wheel is shared by everybody, and each customer has a book of their own. `settle` turns
 * deposits, lottery loans and proved friends into spins through `earn`, while `spin` takes one,
 * draws, pays and writes to the feed. `spin` doesn't settle by itself, so its caller has to do
 * that first, or spins just earned are not there yet.
 */
import { refuse } from '../../api.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { postCard } from '../chatSupport/cards.ts';
import { tell } from '../inbox.ts';
import { giveTickets } from '../lottery/book.ts';
import { addPoints, pointsSince } from '../membership/book.ts';
import { friendsOf, statuses } from '../referral/book.ts';
import { write } from './feed.ts';
import { type Prize, prizes, type RuleType, rules } from './prizes.ts';

export interface Win {
  id: number;
  prize: Prize;
  at: number;
}

/** What a customer has to do with the wheel. */
interface Book {
  spins: number;
  wins: Win[];
  /** When each task was done last. */
  done: Partial<Record<RuleType, number>>;
  /** Spins that were given for deposits, friends and loans of the lottery. */
  earned: Partial<Record<RuleType, number>>;
  isReviewed?: boolean;
}

export const wheelOf = (world: World) =>
  world.keep('prize wheel', () => ({
    begins: world.clock.now(),
    lastWin: 7000,
    chance: Math.random,
    /** What comes next, whatever chance would say: ids of prizes. */
    coming: [] as number[],
    totals: { spins: 48_210, wishes: 12_904, points: 1_874_500 },
  }));

/**
 * Keeps the count of the first call and ignores later ones. With 2 proved friends at the first
 * settling, 2 - 2 gives no spin; a third friend later gives 3 - 2 = 1.
 */
const friendsAtFirst = (world: World, { ID }: Customer, count: number) =>
  world.keep(`friends before the wheel.${ID}`, () => ({ count })).count;

export const bookOf = (world: World, { ID }: Customer) =>
  world.keep<Book>(`wheel.${ID}`, () => ({ spins: 0, wins: [], done: {}, earned: {} }));

/**
 * Approval sets level 6 for people in the US and 7 for others, so both pass. A missing level
 * counts as 0.
 */
export const isVerified = ({ profile }: Customer) => Number(profile.VerifiedLevel ?? 0) >= 6;
const nameOf = ({ profile }: Customer) => String(profile.UserName || profile.FullName || 'Somebody');

/** Gives spins for a task, and tells everybody. */
export function earn(world: World, customer: Customer, type: RuleType, count: number = rules[type].spins) {
  // Checks no daily limit: callers ask first whether the task may be done. Buying spins has 0 in
  // the rules, so there the count must be passed.
  const book = bookOf(world, customer);
  book.spins += count;
  book.done[type] = world.clock.now();
  wheelOf(world).totals.spins += count;
  const data = { Type: type, Name: rules[type].name, NumTicket: count };
  write(world, { kind: 'spin', name: nameOf(customer), data });
}

/** What the other areas know of since the wheel began. */
export function settle(world: World, customer: Customer) {
  const { begins } = wheelOf(world);
  // An entry at the very moment the wheel began doesn't count, nor does money that goes out.
  const entries = world.ledger.of(customer.ID, { asset: 'USD' }).filter(({ at, amount }) => at > begins && +amount > 0);
  const deposits = entries.filter(({ kind, account }) => kind === 'deposit' && account === 'available');
  // What was taken back has earned nothing, and earns nothing when it is lent again.
  const cancelled = new Set(entries.filter(({ kind }) => kind === 'lotteryCancel').map(({ reference }) => reference));
  const loans = entries.filter(
    ({ kind, account, reference }) => kind === 'lottery' && account === 'lottery' && !cancelled.has(reference),
  );
  const proved = friendsOf(world, customer).filter(
    ({ status }) => statuses.indexOf(status) >= statuses.indexOf('kyc'),
  ).length;
  // These are totals since the beginning, not what is new. Each deposit is rounded up by itself:
  // 5001 gives 6, and two of 500 give 2.
  const due: [RuleType, number][] = [
    ['deposit_fiat', deposits.reduce((sum, { amount }) => sum + Math.ceil(+amount / 1000), 0)],
    ['lottery_created', new Set(loans.map(({ reference }) => reference)).size],
    ['refer_1_friend', proved - friendsAtFirst(world, customer, proved)],
  ];
  const { earned } = bookOf(world, customer);
  for (const [type, count] of due) {
    // Only what exceeds the mark is given. After a loan is cancelled the count falls to 0 while
    // the mark stays at 1, so the next loan brings 1 - 1 = 0.
    const more = count - (earned[type] ?? 0);
    if (more <= 0) continue;
    earned[type] = count;
    earn(world, customer, type, more);
  }
}

function draw(world: World): Prize {
  const { coming, chance } = wheelOf(world);
  // Takes the id off the queue even if no prize has it; then chance decides.
  const next = coming.shift();
  const known = prizes.find(({ id }) => id === next);
  if (known) return known;
  const weights = prizes.map(({ weight }) => weight);
  // The weights add up to 139.1. A chance of 0.5 gives 69.55, which is past 30 but below 30 + 40,
  // so prize 102 comes.
  const place = chance() * weights.reduce((sum, weight) => sum + weight, 0);
  const upTo = (index: number) => weights.slice(0, index + 1).reduce((sum, weight) => sum + weight, 0);
  return prizes.find((_, index) => place < upTo(index)) ?? (prizes[0] as Prize);
}

/** Credits what was won. */
function pay(world: World, customer: Customer, { id, prize: { kind, reward } }: Win) {
  if (kind === 'POINT') addPoints(world, customer, reward, 'gift_reward');
  // As many again as the last day has brought.
  else if (kind === 'POINT_X2') addPoints(world, customer, pointsSince(world, customer, day), 'gift_reward');
  else if (kind === 'TICKET') bookOf(world, customer).spins += reward;
  else if (kind === 'LOTTERY') giveTickets(world, customer, reward, 'prizeWheel');
  else {
    const entry = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'wheelPrize' };
    // The number of the win makes the reference its own, such as wheel-7001 for the first.
    world.ledger.post({ ...entry, amount: reward, reference: `wheel-${id}` });
    const text = `You’ve won $${reward} on the Prize Wheel. It’s in your balance.`;
    tell(world, customer.ID, {
      about: 'reward',
      title: 'You’ve won a cash prize',
      text,
      link: 'tarvelle://activity',
    });
  }
}

/** Takes a spin, and gives what it has won. */
export function spin(world: World, customer: Customer): Win {
  const book = bookOf(world, customer);
  // Both refusals come before anything changes, so a refused spin costs nothing.
  if (!isVerified(customer)) throw refuse(-9000, 'Please verify your identity first.');
  if (book.spins < 1) throw refuse(-9000, 'You don’t have any spins left.');
  book.spins -= 1;
  const wheel = wheelOf(world);
  wheel.lastWin += 1;
  const win = { id: wheel.lastWin, prize: draw(world), at: world.clock.now() };
  // The latest win stands first, and the history relies on that order.
  book.wins.unshift(win);
  pay(world, customer, win);
  const { kind, reward } = win.prize;
  if (kind === 'POINT') wheel.totals.points += reward;
  write(world, { kind: 'prize', name: nameOf(customer), prize: win.prize });
  // Others in the group want to try it, too.
  if (kind === 'CASH_3') postCard(world, 'prizeWheel');
  return win;
}
