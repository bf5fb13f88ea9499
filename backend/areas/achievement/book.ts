import BigNumber from 'bignumber.js';
import { refuse } from '../../api.ts';
import { minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { giveTickets } from '../lottery/book.ts';
import { addPoints } from '../membership/book.ts';
import { dayFor } from '../outside.ts';
import { review } from '../reviews.ts';
import { settingsOf } from '../system.ts';
import { solutions } from './course.ts';
import { deedsOf, monthOf } from './deeds.ts';
import { course, type Programme, programmeBy, programmes, rewardTypes } from './programmes.ts';

/** A reward that a customer has got. */
interface Award {
  type: string;
  at: number;
  /** Cents or points. */
  amount: number;
  tickets: number;
  /** For what was done before there were badges: it brings the badge alone. */
  isHonorary?: boolean;
}

interface Proof {
  text: string;
  state: 'waiting' | 'refused' | 'approved';
  /** The months in which one was approved. */
  months: number[];
}

interface Book {
  awards: Award[];
  proofs: Map<string, Proof>;
  course: { answered: number; right: number };
  /** The last day whose points were claimed. */
  day?: string;
  /** The latest first: what the customer does, by the name that the application reports. */
  actions: string[];
  /** Won, and not told by the application yet: since when. */
  news: Map<string, number>;
  /** How often each had been earned before badges were rewarded, and how often it had been won: known at the first look. */
  before?: Map<string, { earned: number; won: number }>;
}

export const bookOf = (world: World, { ID }: Customer) =>
  world.keep<Book>(`achievement.${ID}`, () => ({
    awards: [],
    proofs: new Map(),
    course: { answered: 0, right: 0 },
    actions: [],
    news: new Map(),
  }));

/** Since when badges are rewarded, and who was here by then. */
export const beginningOf = (world: World) =>
  world.keep('achievement begins', () => ({ at: world.clock.now(), customers: new Set(world.customers) }));

/** Beside those that are won again and again. */
const hasWon = ({ awards }: Book, { Type }: Programme) => awards.some(({ type }) => type === Type);

const written = (amount: number) => new BigNumber(amount).toFormat();

function rewardText({ RewardType, RewardName, RewardLotteryTicketsNum }: Programme, amount: number): string {
  const main =
    RewardType === rewardTypes.points ? `${written(amount)} points` : RewardName || `$${written(amount / 100)}`;
  return RewardLotteryTicketsNum ? `${main} and ${RewardLotteryTicketsNum} lottery tickets` : main;
}

/** Pays what a badge brings, and tells the customer. */
function award(world: World, customer: Customer, programme: Programme, amount = programme.RewardAmount) {
  const { Type, Title, RewardType, RewardLotteryTicketsNum: tickets } = programme;
  const book = bookOf(world, customer);
  const at = world.clock.now();
  book.awards.push({ type: Type, at, amount, tickets });
  book.news.set(Type, at);
  if (RewardType === rewardTypes.points && amount) addPoints(world, customer, amount, 'user_badge_result');
  if (RewardType === rewardTypes.dollars && amount) {
    const entry = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'badgeReward' };
    world.ledger.post({ ...entry, amount: new BigNumber(amount).div(100), reference: `badge-${Type}`, note: Title });
  }
  if (tickets) giveTickets(world, customer, tickets, 'badge');
  if (Type === 'activity_daily_login') return;
  const isTrial = Type === 'getting_started_kyc_us';
  tell(world, customer.ID, {
    about: 'reward',
    title: `You’ve won the ${Title} badge`,
    text: isTrial
      ? 'Your trial bonus earns interest, which is yours to keep. The bonus itself can’t be withdrawn.'
      : `It has brought you ${rewardText(programme, amount)}.`,
    link: `tarvelle://badges?type=${Type}&show=1&link=${encodeURIComponent('tarvelle://badges')}`,
    at,
  });
}

/** How often a repeated badge has been won by what was done; once is enough for the others. */
const timesOf = ({ isRepeated, Quantity }: Programme, count: number) =>
  isRepeated ? Math.floor(count / Quantity) : Number(count >= Quantity);

/** What made-up customers had done before badges were rewarded brings them the badge alone. */
function lookBack(world: World, customer: Customer, book: Book) {
  const beginning = beginningOf(world);
  const deeds = beginning.customers.has(customer) ? deedsOf(world, customer, beginning.at) : undefined;
  const before = new Map<string, { earned: number; won: number }>();
  for (const programme of programmes) {
    const { Type: type, done, isRepeated } = programme;
    const earned = deeds && done ? timesOf(programme, done(deeds)) : 0;
    if (earned && !isRepeated) {
      book.awards.push({ type, at: beginning.at, amount: 0, tickets: 0, isHonorary: true });
    }
    before.set(type, { earned, won: book.awards.filter((one) => one.type === type).length });
  }
  return before;
}

/** Gives the customer the badges that they have earned. Who isn't verified yet gets them afterwards. */
export function settle(world: World, customer: Customer) {
  if (world.clock.now() < beginningOf(world).at) return;
  const book = bookOf(world, customer);
  const deeds = deedsOf(world, customer);
  book.before ??= deeds.isVerified ? lookBack(world, customer, book) : new Map();
  if (!deeds.isVerified) return;
  for (const programme of programmes) {
    const { earned = 0, won = 0 } = book.before.get(programme.Type) ?? {};
    const due = programme.done ? won + timesOf(programme, programme.done(deeds)) - earned : 0;
    while (book.awards.filter(({ type }) => type === programme.Type).length < due) award(world, customer, programme);
  }
  const champion = programmeBy('winning_champion');
  if (champion && !hasWon(book, champion) && wonBy(book).length >= champion.Quantity) award(world, customer, champion);
}

const daily = 'activity_daily_login';
const isComplete = ({ course: { answered } }: Book) => answered >= solutions.length;

/** The badges that the customer has for good. */
export const wonBy = (book: Book): Programme[] =>
  programmes.filter(
    (programme) =>
      programme.Type !== daily &&
      !programme.isRepeated &&
      (programme === course ? isComplete(book) : hasWon(book, programme)),
  );

/** The customer's record of a badge. */
export function badgeRecord(world: World, customer: Customer, programme: Programme, deeds = deedsOf(world, customer)) {
  const book = bookOf(world, customer);
  const { Type, Title, Quantity, done } = programme;
  const awards = book.awards.filter(({ type }) => type === Type);
  const proof = book.proofs.get(Type);
  const isCourse = programme === course;
  const isWon = wonBy(book).includes(programme);
  const sum = awards.reduce((total, { amount }) => total + amount, 0);
  const isHonorary = awards.length > 0 && awards.every((one) => one.isHonorary);
  const count = () => {
    if (Type === 'winning_champion') return wonBy(book).length;
    if (isCourse) return book.course.answered;
    if (!done) return proof?.months.length ?? 0;
    // Each time begins anew.
    return programme.isRepeated ? done(deeds) % Quantity : done(deeds);
  };
  const states = { waiting: 1, refused: 3, approved: 0 } as const;
  return {
    ID: `${customer.ID}-${programmes.indexOf(programme) + 1}`,
    UserID: customer.ID,
    Type,
    Status: isWon ? 2 : proof ? states[proof.state] : 0,
    Quantity: count(),
    RewardAmount: sum,
    RewardType: isHonorary ? rewardTypes.named : programme.RewardType,
    RewardName: isHonorary ? 'Badge of honor' : programme.RewardName,
    RewardLotteryTicketsNum: awards.length
      ? awards.reduce((total, { tickets }) => total + tickets, 0)
      : programme.RewardLotteryTicketsNum,
    ...(Type === 'getting_started_kyc_us' && { TrialRewardAmount: trialAmount(world) }),
    ApplyNumber: isCourse ? book.course.answered : 0,
    RewardNumber: isCourse ? book.course.right : awards.length,
    // What was approved of several doesn't stand in the way of the next one.
    Proof: proof && (isWon || proof.state !== 'approved') ? proof.text : '',
    // Who has just come looks around first.
    IsPopup: (book.news.get(Type) ?? Infinity) <= world.clock.now() - minute,
    Title,
    ProgramTitle: Title,
  };
}

/** Cents that are lent for whoever has just proved their identity. */
export const trialAmount = (world: World) => Number(settingsOf(world).USER_KYC_US_TRIAL_AMOUNT ?? 0);

export const invalid = () => refuse(-9000, 'invalid argument');

/** Somebody looks at each proof: a second one has to wait. */
export function handInProof(world: World, customer: Customer, programme: Programme, text: string) {
  const { proofs } = bookOf(world, customer);
  const { Type, Quantity } = programme;
  const before = proofs.get(Type);
  if (before?.state === 'waiting' || wonBy(bookOf(world, customer)).includes(programme)) throw invalid();
  const proof: Proof = { text, state: 'waiting', months: before?.months ?? [] };
  proofs.set(Type, proof);
  review(world, {
    customer,
    subject: 'badge',
    which: Type,
    judge: (note) => {
      proof.state = note ? 'refused' : 'approved';
      if (note) {
        const link = `tarvelle://badges` as const;
        const title = `Your request for the ${programme.Title} badge`;
        tell(world, customer.ID, { about: 'reward', title, text: `${note} You can send another one.`, link });
        return;
      }
      const month = monthOf(world.clock.now());
      const last = proof.months.at(-1);
      if (last !== month) proof.months = last === month - 1 ? [...proof.months, month] : [month];
      if (proof.months.length >= Quantity) award(world, customer, programme);
    },
  });
}

/** Judges an answer of the course, and pays for it. One that was given before counts no second time. */
export function answer(world: World, customer: Customer, number: number, given: string) {
  const book = bookOf(world, customer);
  const { course: standing } = book;
  const solution = solutions[number - 1];
  if (!solution || number > standing.answered + 1) throw invalid();
  if (number <= standing.answered) return solution;
  standing.answered = number;
  const reward = book.awards.find(({ type }) => type === course.Type);
  if (given === solution.Answer) {
    standing.right += 1;
    addPoints(world, customer, course.RewardAmount, 'user_badge_result');
    const at = world.clock.now();
    if (reward) Object.assign(reward, { at, amount: reward.amount + course.RewardAmount });
    else book.awards.push({ type: course.Type, at, amount: course.RewardAmount, tickets: 0 });
  }
  return solution;
}

export const canClaim = (world: World, customer: Customer) =>
  Number(customer.profile.VerifiedLevel ?? 0) >= 6 && bookOf(world, customer).day !== dayFor(world);

/** The points of a day, once. */
export function claimDay(world: World, customer: Customer) {
  if (!canClaim(world, customer)) throw invalid();
  bookOf(world, customer).day = dayFor(world);
  award(world, customer, programmeBy(daily) as Programme);
}
