import type { MembershipHistoryEntry, RewardPart } from '../../../api';
import { isRecord, jsonIn } from '../../../api/answers';
import { t } from '../../../i18n';
import { Utils } from '../../../utils';

const texts = 'membership_history.rewards';

function partText({ reward_type, reward = 0 }: RewardPart, isVoided: boolean): string | undefined {
  if (reward_type === 'fiat') return `${isVoided ? '- ' : ''}${Utils.formatDollars(reward)}`;
  if (reward_type === 'reward') return isVoided ? undefined : t(`${texts}.star`, { star: reward });
  return reward_type === 'membership' ? t(`${texts}.points`, { points: Utils.formatMoneyByLocale(reward) }) : undefined;
}

export function getReward(entry: MembershipHistoryEntry): string {
  const unknown = t(`${texts}.unknown`);
  if (entry.reward_type === 'fiat' || entry.reward_type === 'reward') return partText(entry, false) ?? unknown;
  if (entry.reward_type !== 'mixed') return unknown;
  const parts = jsonIn(entry.reward_extra || '[]');
  if (!Array.isArray(parts) || !parts.every(isRecord)) return unknown;
  return (parts as RewardPart[])
    .flatMap((part) => partText(part, entry.status === 'voided') ?? [])
    .join(t(`${texts}.and`));
}
