import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { addPoints } from '../membership/book.ts';
import { friendRewards, upgradeForFriend } from '../membership/levels.ts';
import { review } from '../reviews.ts';
import { customerByCode } from './codes.ts';
import { promotionOf } from './promotion.ts';

/** How far a friend has come. */
export const statuses = ['pending', 'registered', 'verified_email', 'kyc', 'deposit', 'borrow'] as const;
export type Status = (typeof statuses)[number];
const hasReached = ({ status }: Invitee, wanted: Status) => statuses.indexOf(status) >= statuses.indexOf(wanted);

/** What a friend does for the first time, and their referrer is rewarded for. */
type Deed = 'deposit' | 'loan';

/** Somebody whom a customer has invited, or who came by their code. */
export interface Invitee {
  id: number;
  referrerID: number;
  /** An e-mail address, or the digits of a phone number. */
  contact: string;
  /** Once they have signed up here. */
  customerID?: number;
  status: Status;
  updatedAt: number;
  joinedAt?: number;
  mailedAt?: number;
  /** When they were first worth a reward. */
  qualifiedAt?: number;
  /** What was rewarded already. */
  rewarded?: Deed[];
  /** Dollars that were paid for them: once, and as a share of their interest. */
  bonus: number;
  shared: number;
  /** Their interest so far, and what of the share is still less than a cent. */
  interest: BigNumber;
  owed: BigNumber;
  /** Dollars that they have invested, where nothing else is known of them. */
  invested?: number;
  /** Brought a milestone already. */
  isCounted?: boolean;
}

export const inviteesOf = (world: World) => world.keep<Invitee[]>('invitees', () => []);
/** Who came last stands first. */
export const friendsOf = (world: World, { ID }: Customer) =>
  inviteesOf(world)
    .filter(({ referrerID }) => referrerID === ID)
    .sort((one, other) => other.updatedAt - one.updatedAt || other.id - one.id);

export const isAffiliate = ({ profile }: Customer) => profile.AffiliateUser === true;

/** What affiliates get, and when they get more. */
export const affiliateTerms = { reward: 20, share: 0.2, milestone: 100, count: 10, days: 30 };
const rewardsOf = (world: World, referrer: Customer) => {
  const { reward: deposit, share } = affiliateTerms;
  return isAffiliate(referrer) ? { deposit, borrow: deposit, share } : friendRewards(world, referrer);
};

const idle = { bonus: 0, shared: 0, interest: new BigNumber(0), owed: new BigNumber(0) };

/** Remembers an invitation; who was invited before or is a customer stays as they are. */
export function invite(world: World, { ID }: Customer, contact: string): Invitee | undefined {
  const all = inviteesOf(world);
  const known = all.find((one) => one.referrerID === ID && one.contact.toLowerCase() === contact.toLowerCase());
  if (known) return known;
  if (world.customerByEmail(contact)) return undefined;
  const invitee: Invitee = {
    ...idle,
    id: all.length + 1,
    referrerID: ID,
    contact,
    status: 'pending',
    updatedAt: world.clock.now(),
  };
  all.push(invitee);
  return invitee;
}

/** Somebody new came by a code: they belong to its owner for good. */
export function joinByCode(world: World, friend: Customer, code: unknown) {
  const referrer = customerByCode(world, code);
  if (!referrer || referrer === friend) return;
  const all = inviteesOf(world);
  const invited = all.find(
    (one) => one.referrerID === referrer.ID && one.contact.toLowerCase() === friend.Email.toLowerCase(),
  );
  const now = world.clock.now();
  const joined = { customerID: friend.ID, status: 'registered' as const, updatedAt: now, joinedAt: now };
  if (invited) Object.assign(invited, joined);
  else all.push({ ...idle, id: all.length + 1, referrerID: referrer.ID, contact: friend.Email, ...joined });
}

/** Who came by a code gets a first loan without interest. */
export const cameByCode = (world: World, { ID }: Customer) =>
  inviteesOf(world).some(({ customerID }) => customerID === ID);

/** Dollars that came in, of one kind. */
const sumOf = (world: World, { ID }: Customer, kind: string, [from, to] = [0, Number.POSITIVE_INFINITY]) =>
  BigNumber.sum(
    0,
    ...world.ledger
      .of(ID, { asset: 'USD', kind })
      .filter(({ at, amount }) => at > from && at <= to && Number(amount) > 0)
      .map(({ amount }) => amount),
  );

const least = { deposit: 10, loan: 500 };
const hasDone = (world: World, friend: Customer, deed: Deed) => sumOf(world, friend, deed).gte(least[deed]);

function statusOf(world: World, friend: Customer): Status {
  const level = Number(friend.profile.VerifiedLevel ?? 0);
  if (level < 6) return level > 0 ? 'verified_email' : 'registered';
  if (hasDone(world, friend, 'loan')) return 'borrow';
  return hasDone(world, friend, 'deposit') ? 'deposit' : 'kyc';
}

function pay(world: World, referrer: Customer, invitee: Invitee, kind: string, amount: BigNumber.Value) {
  const entry = { customerID: referrer.ID, asset: 'USD', account: 'available', reference: `friend-${invitee.id}` };
  world.ledger.post({ ...entry, kind, amount });
}

/** Money for a friend's first deposit, and for their first loan. Affiliates get it for one of them. */
function payBonus(world: World, referrer: Customer, friend: Customer, invitee: Invitee, deed: Deed) {
  const { deposit, borrow } = rewardsOf(world, referrer);
  const amount = deed === 'loan' ? borrow : deposit;
  const { rewarded = [], bonus } = invitee;
  const isOver = rewarded.includes(deed) || (isAffiliate(referrer) && rewarded.length > 0);
  if (isOver || !amount || !hasReached(invitee, 'deposit') || !hasDone(world, friend, deed)) return;
  invitee.rewarded = [...rewarded, deed];
  invitee.qualifiedAt ??= world.clock.now();
  invitee.bonus = bonus + amount;
  pay(world, referrer, invitee, 'referralBonus', amount);
  tell(world, referrer.ID, {
    about: 'referral',
    title: `You’ve earned $${amount}`,
    text: `${invitee.contact} has ${deed === 'loan' ? 'taken out a first loan' : 'made a first deposit'}. Your bonus is in your balance.`,
    // Affiliates have a page of their own, which no link names.
    link: isAffiliate(referrer) ? 'tarvelle://activity' : 'tarvelle://referral',
  });
  if (isAffiliate(referrer)) countMilestone(world, referrer);
}

/** Friends who were worth a reward lately, and haven't brought a milestone yet. */
export const countedFor = (world: World, referrer: Customer) =>
  friendsOf(world, referrer).filter(
    ({ qualifiedAt = 0, isCounted }) => !isCounted && qualifiedAt > world.clock.now() - affiliateTerms.days * day,
  );

/** Somebody at the platform looks at each milestone before it is paid. */
function countMilestone(world: World, referrer: Customer) {
  const counted = countedFor(world, referrer);
  if (counted.length < affiliateTerms.count) return;
  for (const invitee of counted) invitee.isCounted = true;
  review(world, {
    customer: referrer,
    subject: 'milestone',
    which: counted[0]?.id,
    judge: (note) => {
      if (!note && counted[0]) pay(world, referrer, counted[0], 'referralMilestone', affiliateTerms.milestone);
    },
  });
}

/** A share of what the friend's balance earns in the first year, in whole cents. */
function payShare(world: World, referrer: Customer, friend: Customer, invitee: Invitee) {
  const { joinedAt = world.clock.now() } = invitee;
  const interest = sumOf(world, friend, 'interest', [joinedAt, joinedAt + 365 * day]);
  invitee.owed = invitee.owed.plus(interest.minus(invitee.interest).times(rewardsOf(world, referrer).share));
  invitee.interest = interest;
  const cents = invitee.owed.decimalPlaces(2, BigNumber.ROUND_DOWN);
  if (cents.lte(0)) return;
  invitee.owed = invitee.owed.minus(cents);
  invitee.shared = cents.plus(invitee.shared).toNumber();
  pay(world, referrer, invitee, 'referralInterest', cents);
}

function follow(world: World, invitee: Invitee) {
  const [referrer, friend] = [world.customer(invitee.referrerID), world.customer(invitee.customerID ?? -1)];
  if (!referrer || !friend) return;
  const before = { ...invitee };
  const status = statusOf(world, friend);
  // Nobody goes back, even if their documents are looked at again.
  if (statuses.indexOf(status) > statuses.indexOf(invitee.status)) {
    Object.assign(invitee, { status, updatedAt: world.clock.now() });
  }
  if (hasReached(invitee, 'kyc') && !hasReached(before, 'kyc')) {
    addPoints(world, referrer, 200, 'user_referral_kyc_passed');
    tell(world, referrer.ID, {
      about: 'referral',
      title: 'You’ve earned 200 membership points',
      text: `${invitee.contact} has passed the identity check.`,
      link: 'tarvelle://membership',
    });
  }
  for (const deed of ['deposit', 'loan'] as const) payBonus(world, referrer, friend, invitee, deed);
  const { from_date, to_date } = promotionOf(world);
  const now = world.clock.now();
  const isRunning = Date.parse(from_date) <= now && now < Date.parse(to_date);
  if (invitee.qualifiedAt && !before.qualifiedAt && isRunning && sumOf(world, friend, 'deposit').gte(50)) {
    upgradeForFriend(world, referrer);
    tell(world, referrer.ID, {
      about: 'membership',
      title: 'You’re a Diamond member for 30 days',
      text: `${invitee.contact} has made a deposit. Enjoy the benefits of our highest level.`,
      link: 'tarvelle://membership',
    });
  }
  payShare(world, referrer, friend, invitee);
}

/** What has become of a customer's friends by now, and of the customer as somebody's friend. */
export function followFriends(world: World, { ID }: Customer) {
  const friends = world.keep('followingFriends', () => ({ isUnderway: false }));
  // Each friend's time passes here too, and leads back to their friends.
  if (friends.isUnderway) return;
  friends.isUnderway = true;
  for (const invitee of inviteesOf(world)) {
    const friend = invitee.referrerID === ID ? world.customer(invitee.customerID ?? -1) : undefined;
    if (friend) for (const pass of world.passing) pass(friend);
    if (friend || invitee.customerID === ID) follow(world, invitee);
  }
  friends.isUnderway = false;
}

/** What friends who have signed up would still bring with their first deposit. */
export const pendingOf = (world: World, referrer: Customer) =>
  friendsOf(world, referrer).filter((one) => hasReached(one, 'registered') && !one.qualifiedAt).length *
  (rewardsOf(world, referrer).deposit || rewardsOf(world, referrer).borrow);
