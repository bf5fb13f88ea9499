/*
 * Turns the platform's answers into what the badge screen shows: sections, suggestions and totals.
 * arrange() first makes records for the membership levels, joins them to the customer's own, then
 * drops hidden badges and attaches record, section and group to the rest. renderData and
 * renderSuggestData both work on that prepared list, while the counts of won badges come from the
 * records and so include hidden ones. Nothing is stored, and the time comes in as an argument.
 */
import type { Badge, UserBadge } from '../../../api';
import type { InfoLocation, Membership, UserProfile } from '../../../store';
import {
  ALMOST_DONE_SUGGESTS,
  BADGE_BORROW,
  BADGE_INVEST,
  BADGE_STATUS,
  BADGES_SUGGEST_BORROW,
  BADGES_SUGGEST_INVEST,
  GROUP_TYPES,
  MEMBERSHIPS,
  SORT_TYPES,
} from '../../../tables';
import { Utils } from '../../../utils';
import { miniCourse, sectionOf } from '../parts/reward';

const day = 86_400_000;
const daily = 'activity_daily_login';
const champion = 'winning_champion';
/**
 * The status of a won badge; the comparisons below depend on it.
 */
const achieved = BADGE_STATUS[2];

/** What the platform has answered. */
export interface Answers {
  badges: Badge[];
  own: UserBadge[];
  actions: string[];
  membership: Membership;
  /**
   * Without it the badges for reviews stay hidden.
   */
  firstDeposit?: string;
}

/** A badge, or several that are shown as one. */
export type Entry = Badge | Badge[];
export interface Section {
  title: string;
  data: Entry[];
}

/** Badges for a level: the platform keeps the points only. */
function membershipLevel(membership: Membership, userID: UserProfile['ID'] | undefined): UserBadge[] {
  // An amount that isn't a number becomes 0, so no comparison meets NaN.
  const points = Number(Utils.getMembershipPoint(membership).amount) || 0;
  // Each level is judged by itself against the same points, so a high total passes several at
  // once. RewardAmount is read by its type: 5000 means 5,000 points for the first level and 5000
  // cents, $50, for the others.
  return MEMBERSHIPS.map(({ Type, Quantity }, index) => ({
    ID: `${userID}_${index + 1}`,
    Type,
    Status: points >= Quantity ? achieved : BADGE_STATUS[0],
    Quantity: points,
    RewardAmount: 5000,
    RewardType: index === 0 ? 2 : 1,
    Proof: '',
  }));
}

/** Reviews are asked of people who have had money here for a while. */
function checkGetStartedBadeComplete(firstDeposit: string | undefined, now: number): boolean {
  const time = Utils.timeOf(firstDeposit);
  // Compared in whole seconds and strictly: a deposit six days old passes, one of four days or
  // exactly five does not.
  return Math.floor(time / 1000) < Math.floor((now - 5 * day) / 1000);
}

function groupByType(badges: Badge[]): Entry[] {
  const entries: Entry[] = [];
  for (const badge of badges) {
    // A group stands where its first badge stood, and later ones join it there. A badge with a
    // grType opens an array even when it stays alone, so a group of one is still drawn as a group.
    const group = badge.grType && entries.find((entry) => Array.isArray(entry) && entry[0]?.grType === badge.grType);
    if (Array.isArray(group)) group.push(badge);
    else entries.push(badge.grType ? [badge] : badge);
  }
  return entries;
}

/** Badges in their sections, those of one kind together. */
function renderData(badges: Badge[]): Section[] {
  const sections = new Map<string, Badge[]>();
  for (const badge of badges) {
    const title = badge.reType ?? '';
    sections.set(title, [...(sections.get(title) ?? []), badge]);
  }
  // A section that the table doesn't know goes to the end. Sections of equal rank keep the order
  // in which their first badges came, because the sort is stable.
  const rank = ({ title }: Section) => SORT_TYPES[title] ?? Number.MAX_SAFE_INTEGER;
  return [...sections]
    .map(([title, data]) => ({ title, data: groupByType(data) }))
    .sort((one, other) => rank(one) - rank(other));
}

/** Up to three badges to try next, by what the customer does. */
function renderSuggestData(badges: Badge[], records: UserBadge[], actions: string[], isNewcomer: boolean): Badge[] {
  // The first record of a type decides, and the customer's own records stand before the levels.
  const isAchieved = (type: string) => records.find(({ Type }) => Type === type)?.Status === achieved;
  // The first action steers the choice. Without actions, or with one that the table doesn't know,
  // the lists for investing are used.
  const [steering = BADGE_INVEST] = actions;
  const isKnown = Object.hasOwn(ALMOST_DONE_SUGGESTS, steering);
  // Copied, because replace() assigns to places in this array and would otherwise change the
  // shared table for later calls.
  const lists: string[][] = [
    ...ALMOST_DONE_SUGGESTS[isKnown ? (steering as keyof typeof ALMOST_DONE_SUGGESTS) : BADGE_INVEST],
  ];
  /** Where everything of one kind is won, another kind that the customer knows comes in its place. */
  const replace = (index: number, known: string, types: string[]) => {
    // Both conditions count: the customer must know the other kind, and the whole list must be
    // won. One open badge keeps the list as it is.
    if (actions.includes(known) && lists[index]?.every(isAchieved)) lists[index] = types;
  };
  if (!isKnown || steering === BADGE_INVEST) replace(1, BADGE_BORROW, BADGES_SUGGEST_BORROW);
  else if (steering === BADGE_BORROW) replace(0, BADGE_INVEST, BADGES_SUGGEST_INVEST);
  else replace(2, BADGE_BORROW, BADGES_SUGGEST_BORROW);

  // Each list gives one badge at most. The order of the badges decides which, not the order within
  // the list, and a list with nothing open adds nothing.
  const found = lists.flatMap(
    (types) =>
      badges.find(
        ({ Type }) => types.includes(Type) && !isAchieved(Type) && (Type !== 'getting_started_kyc_us' || isNewcomer),
      ) ?? [],
  );
  // The champion is the last resort, and the result is empty if that badge isn't among them.
  return found.length > 0 ? found : badges.filter(({ Type }) => Type === champion);
}

interface Customer {
  profile: Pick<UserProfile, 'ID' | 'CreatedAt'> | undefined;
  location: Pick<InfoLocation, 'country_code'> | undefined;
  now: number;
}

/** All that the screen shows. */
export function arrange({ badges, own, actions, membership, firstDeposit }: Answers, customer: Customer) {
  const { profile, location, now } = customer;
  // These are left out of sections, suggestions and the sums over programmes, but dailyPoint still
  // reads the daily badge from the unfiltered answer.
  const hidden = [daily, 'membership_gold'];
  if (!checkGetStartedBadeComplete(firstDeposit, now))
    hidden.push('warming_up_review_trustpilot', 'warming_up_review_app');
  if (location?.country_code !== 'US') hidden.push('getting_started_link_bank');

  const levels = membershipLevel(membership, profile?.ID);
  const records = [...own, ...levels];
  const all: Badge[] = [...badges, ...MEMBERSHIPS.map((level) => ({ ...level, Membership: membership }))];
  const programmes = all
    .filter(({ Type }) => !hidden.includes(Type))
    .map((badge) => {
      // The mini course takes its goal from the number of questions, since isDone and progressOf
      // compare it with the answers given. For grType the first entry of GROUP_TYPES that is
      // similar enough wins, so the order of that table matters.
      const { Type, Extra, Quantity } = badge;
      return {
        ...badge,
        your: records.find((record) => record.Type === Type) ?? null,
        Quantity: Type === miniCourse && Extra ? Object.keys(Extra).length : Quantity,
        reType: sectionOf(Type),
        grType: GROUP_TYPES.find(({ prefix, percent }) => Utils.similar(prefix, Type) >= percent),
      };
    });

  // Somebody who joined 13 days ago is a newcomer; at exactly 14 days that is over.
  const isNewcomer = Utils.timeOf(profile?.CreatedAt) + 14 * day > now;
  const isWon = ({ Status }: UserBadge) => Status === achieved;
  return {
    sections: renderData(programmes),
    suggestions: renderSuggestData(programmes, records, actions, isNewcomer),
    youWin: records.some((record) => record.Type === champion && isWon(record)),
    currentReward: records.filter((record) => record.Type !== daily && isWon(record)).length,
    totalReward: programmes.length + 1,
    /** Dollars. */
    totalBalanceReward: programmes.reduce((cents, { RewardAmount = 0 }) => cents + RewardAmount, 0) / 100,
    /** Levels that have been reached. */
    yourPassed: levels.filter(isWon).length,
    dailyPoint: badges.find(({ Type }) => Type === daily)?.RewardAmount ?? 0,
  };
}
