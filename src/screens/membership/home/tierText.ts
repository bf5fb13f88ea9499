/*
 * Turns the membership record into the sentences of the membership screen: what lapses or is
 * missing, what keeps the level, and the recent activity. The functions are independent of each
 * other and share the formatting of points and the summary from Utils.getMembershipPoint. Dates or
 * amounts that can't be used lead to a general sentence, an empty string or an empty list.
 */
import { t } from '../../../i18n';
import type { Membership, UserProfile } from '../../../store';
import { DATE_FORMAT, MembershipLevel, MembershipTypes } from '../../../tables';
import { Utils } from '../../../utils';

const ll = 'MMM D, YYYY';
/**
 * Anything that isn't a number is written as 0.
 */
const points = (amount: unknown) => Utils.formatMoneyByLocale(Number(amount) || 0);

/** When the next points go, or how many are missing for the first level. */
export function lapseText(profile: UserProfile | undefined, membership: Membership): string {
  const { amount_to_keep_level, amount_to_1_level, level_expired_date } = Utils.getMembershipPoint(membership);
  if (!profile?.Membership) {
    const level = MembershipTypes[MembershipLevel.GOLD].title;
    return t('membership.need_get_lv', { point: points(amount_to_1_level), level });
  }
  const date = Utils.formatDate(level_expired_date, ll);
  // Nothing to keep or no date gives an empty string, and the line stays blank.
  return date && Number(amount_to_keep_level) > 0
    ? t('membership.expired', { point: points(amount_to_keep_level), date })
    : '';
}

/** The same time of day, some calendar days later: the clock may change in between. */
function later(time: number, days: number): Date {
  const date = new Date(time);
  // setDate carries over the end of a month: 30 days after 31 January is 2 March, or 1 March in a
  // leap year.
  date.setDate(date.getDate() + days);
  return date;
}

/** What keeps the customer's level. */
export function tierText(profile: UserProfile | undefined, membership: Membership): string {
  const summary = Utils.getMembershipPoint(membership);
  const { amount = 0, next_level = 0, amount_to_keep_level, level_expired_date } = summary;
  const { referral_membership_expired, referral_membership_remain = 0 } = summary;
  if (!Utils.isDiamondByReferral(profile, summary)) {
    const date = Utils.formatDate(level_expired_date, ll);
    // A customer at the bottom, without points or without an end date has no level to keep, and
    // gets the general text.
    if (next_level <= 1 || amount <= 0 || !date) return t('membership.tier_progress_member_detail');
    const level = Utils.getCurrentLevel(membership) as MembershipLevel;
    return t('membership.tier_progress_detail', {
      amount: points(amount_to_keep_level),
      date,
      level: MembershipTypes[level].title_short,
    });
  }
  // The comparison also drops NaN, so one unusable date doesn't spoil the minimum below.
  const ends = [level_expired_date, referral_membership_expired].map(Utils.timeOf).filter((time) => time > 0);
  if (ends.length === 0) return t('membership.tier_progress_member_detail');
  // The earlier of the two ends counts.
  const end = Math.min(...ends);
  const end_date = Utils.formatDate(end, DATE_FORMAT);
  if (referral_membership_remain <= 0) {
    return t('membership.tier_progress_member_diamond_fake_out', { start_date_promotion: end_date });
  }
  // Each upgrade left adds 30 days: with 2 left, the extended end is 60 days after the first one.
  return t('membership.tier_progress_member_diamond_fake', {
    end_date,
    number_upgrades_left: referral_membership_remain,
    extend_end_date: Utils.formatDate(later(end, referral_membership_remain * 30), DATE_FORMAT),
  });
}

const day = 86_400_000;

/** What was invested and borrowed lately, line by line. */
export function activityLines({ invest, borrow }: Membership, now = Date.now()): string[] {
  // One positive total is enough to go on; each line must then pass its own check.
  if (![invest, borrow].some((one) => Number(one?.amount_total) > 0)) return [];
  return (
    [
      ['membership.get_invest', invest],
      ['membership.get_borrow', borrow],
    ] as const
  ).flatMap(([key, volume]) => {
    const since = Utils.timeOf(volume?.level_from);
    // Written as a negated comparison so that an amount that is NaN is skipped too.
    if (!(Number(volume?.amount) > 0) || Number.isNaN(since)) return [];
    // The day that has begun counts: 36 hours are 1.5 days, cut to 1, plus 1 makes 2.
    return t(key, { amount: points(volume?.amount), days: Math.trunc((now - since) / day) + 1 });
  });
}
