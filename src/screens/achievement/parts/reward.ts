import type { Badge, UserBadge } from '../../../api';
import { t } from '../../../i18n';
import { BADGE_LINKS, BADGE_STATUS } from '../../../tables';
import { Utils } from '../../../utils';

export const miniCourse = 'activity_take_mini_course';
/** Badges that can be won again and again. */
const repeated = ['activity_secondary_miss', 'activity_deposit_3_months_consecutive'];

const isWon = (record?: UserBadge | null) => record?.Status === BADGE_STATUS[2];

export function isDone({ Type, Quantity, your }: Badge): boolean {
  return Type === miniCourse ? your?.ApplyNumber !== undefined && your.ApplyNumber === Quantity : isWon(your);
}

const figure = (value?: number) => Utils.formatMoneyByLocale(value ?? 0);
const dollars = (cents?: number) => Utils.formatDollars((cents ?? 0) / 100);
export const points = (count?: number) => t('achievement.points', { count: figure(count) });

/** What a badge brings, or has brought. */
export function getValueReward(badge: Badge): string {
  const { your } = badge;
  const source = your ?? badge;
  const amount = (your && isDone(badge) ? your : badge).RewardAmount;
  const hasNone = your?.RewardAmount === 0 || badge.RewardAmount === 0;
  if (hasNone && (your?.RewardName || badge.RewardName)) return your?.RewardName || badge.RewardName || '';
  const tickets = source.RewardLotteryTicketsNum
    ? t('achievement.tickets', { count: source.RewardLotteryTicketsNum })
    : '';
  if (source.RewardType === 2) return points(amount) + tickets;
  if (source.RewardType === 3) return `${source.RewardName ?? ''}${tickets}`;
  return dollars(amount) + tickets;
}

/** Who is told of a bonus that is lent for them. */
export interface Resident {
  /** Where the device seems to be. */
  country?: string;
  taxCountry?: string;
}

/** The same, with the bonus for proving an identity in the US. */
export function rewardText(badge: Badge, { country, taxCountry }: Resident): string {
  const trial = badge.your?.TrialRewardAmount || badge.TrialRewardAmount;
  const isTold = country === 'US' || (isDone(badge) && taxCountry === 'US');
  return badge.Type === 'getting_started_kyc_us' && trial && isTold ? trialText(trial) : getValueReward(badge);
}
export const trialText = (cents: number) => t('achievement.trial', { amount: dollars(cents) });

/** What a badge that isn't won yet has brought so far. */
export function redeemedText(badge: Badge): string | undefined {
  const { Type, RewardType, your } = badge;
  if (![miniCourse, ...repeated].includes(Type) || isDone(badge)) return undefined;
  const amount = your?.RewardAmount;
  return t('achievement.redeemed') + (RewardType === 2 ? points(amount) : dollars(amount));
}

/** How often it has been won: "3x". */
export const repeatText = ({ Type, your }: Badge) =>
  repeated.includes(Type) && your?.RewardNumber ? `${your.RewardNumber}x` : undefined;

/** How far the customer has come. A badge without a goal has an empty bar. */
export function progressOf({ Type, Quantity = 0, QuantityType, your }: Badge) {
  const count = (Type === miniCourse ? your?.ApplyNumber : your?.Quantity) ?? 0;
  const write = QuantityType === 2 ? dollars : figure;
  return { share: Quantity > 0 ? Math.min(count / Quantity, 1) : 0, text: `${write(count)} / ${write(Quantity)}` };
}

/** The platform writes links of its web site into some texts: here they are read, not pressed. */
export function plainText(type: string, text = ''): string {
  const link = BADGE_LINKS[type];
  const plain = (link ? text.replace(link.key, () => link.replaced) : text).replace(/<\/?a\b[^>]*>/g, '');
  return plain.charAt(0).toUpperCase() + plain.slice(1);
}

/** The section of a badge. */
export const sectionOf = (type: string) => {
  const [first = ''] = type.split('_');
  return first === 'activity' ? 'warming' : first;
};
