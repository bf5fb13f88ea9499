/*
 * Turns a reminder key from the platform into the badge it is about, and tells whether the review
 * badge is still open. Both loaders look badges up through `first` and are handed to `useShared`,
 * under a text that refreshing and reloading must repeat exactly.
 */
import { BADGE_STATUS } from '../../tables';
import { knownRecords, recordOf } from '../answers';
import type { UserBadge } from '../auth/types';
import { fetchTool } from '../fetchTool';
import { refresh, reload, useShared } from '../useShared';
import { badgeOf, badgeUrls } from '.';
import type { Badge } from './types';

const { badges: badgesUrl, own: ownUrl } = badgeUrls;

/** The badge that each reminder is about. */
const remindedBadges: Partial<Record<string, string>> = {
  '1st_deposit_reminder': 'getting_started_first_deposit',
  '3_consecutive_months_deposit_reminder': 'activity_deposit_3_months_consecutive',
  '1st_invest_reminder': 'warming_up_invest_first_time',
  '2nd_invest_reminder': 'warming_up_invest_monthly_quarter',
  '3rd_invest_reminder': 'warming_up_invest_monthly_year',
  '1st_borrow_reminder': 'warming_up_borrow_first_time',
  '2nd_borrow_reminder': 'warming_up_borrow_monthly_quarter',
  '3rd_borrow_reminder': 'warming_up_borrow_monthly_year',
  '10k_borrow_reminder': 'winning_borrow',
};

/**
 * The first row for this type, or undefined for an empty list; an answer that is no list rejects.
 * `Found` is only a cast, so the fields are still unchecked.
 */
const first = async <Found extends object>(url: string, badgeType: string): Promise<Found | undefined> =>
  knownRecords<Found>(await fetchTool.get(url, { params: { badgeType } }), url)[0];

interface BadgeReminder {
  key: string;
  badge?: Badge;
}

async function loadReminder(url: string): Promise<BadgeReminder | undefined> {
  const key = await fetchTool.get<unknown>(url);
  const badgeType = typeof key === 'string' && Object.hasOwn(remindedBadges, key) && remindedBadges[key];
  // A key outside the table ends here, without a second request. `Object.hasOwn` keeps inherited
  // names such as "constructor" from counting as reminders.
  if (!badgeType) return undefined;
  // Without its badge the reminder still stands, with the key alone; a failed request for the key
  // itself rejects.
  const badge = await first(badgesUrl, badgeType).catch(() => undefined);
  return { key: key as string, badge: badge ? badgeOf(recordOf(badge)) : undefined };
}
/** What to do next for a badge of this programme, if the platform knows anything. */
export function useBadgeReminder(programme: 'deposit' | 'invest' | 'borrow') {
  const url = `api/auth/badge-reminder/${programme}`;
  return useShared(url, () => loadReminder(url));
}

const reviewing = 'warming_up_review_trustpilot';
/**
 * This is a key for two requests, and is not fetched itself.
 */
const reviewUrls = `${ownUrl}?${reviewing} ${badgesUrl}`;

async function loadReviewBadge(): Promise<Pick<Badge, 'Type' | 'Title'> | undefined> {
  const [own, badge] = await Promise.all([first<UserBadge>(ownUrl, reviewing), first<Badge>(badgesUrl, reviewing)]);
  // No own record counts as open too.
  const isOpen = !own || own.Status === BADGE_STATUS[0] || own.Status === BADGE_STATUS[3];
  // The later spread wins: a `Title` from `badgesUrl` replaces the one in the customer's own
  // record.
  return isOpen ? { Type: reviewing, ...own, ...badge } : undefined;
}
/** The badge for a review of the platform, as long as it can still be asked for. */
export const useReviewBadge = () => useShared(reviewUrls, loadReviewBadge);
export const refreshReviewBadge = () => refresh(reviewUrls);
export const reloadReviewBadge = () => reload(reviewUrls);
