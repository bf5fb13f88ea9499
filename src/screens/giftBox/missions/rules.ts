import { type GiftEarnRule, GiftRuleType } from '../../../api';
import { t } from '../../../i18n';
import { DATE_FORMAT } from '../../../tables';
import { Utils } from '../../../utils';

/** Done, and it can't be done again yet. */
export const isDisabled = ({ IsDone, IsAllowed }: GiftEarnRule) => IsDone && !IsAllowed;

/** "1 spin", "1,000 spins" */
export function spinText(count = 0): string {
  return t('gift_box.spins', { count: Utils.formatCurrencyByLocale(count, 0), s: count > 1 ? 's' : '' });
}

/** All that stands on a task, for those who hear it. */
export function nameOf(rule: GiftEarnRule, spins = rule.NumTicket): string {
  const again = againAt(rule);
  return [rule.Name, spinText(spins), rule.Description, again && againText(again)].filter(Boolean).join(', ');
}

export const againText = (date: string) => t('gift_box.mission.again', { date });

/** When the next wish earns a spin. */
export function againAt(rule: GiftEarnRule): string | undefined {
  if (rule.Type !== GiftRuleType.SEND_BIRTH_DAY || !isDisabled(rule) || !rule.LastTime) return undefined;
  return Utils.formatDate(Utils.timeOf(rule.LastTime) + 86_400_000, `${DATE_FORMAT} HH:mm A`);
}
