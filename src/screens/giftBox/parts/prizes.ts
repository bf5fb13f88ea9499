import { GIFT_TYPE, type GiftReward } from '../../../api';
import { type TextKey, t } from '../../../i18n';
import { Utils } from '../../../utils';

const cash: (number | undefined)[] = [GIFT_TYPE.CASH, GIFT_TYPE.CASH_2, GIFT_TYPE.CASH_3];
const isCash = ({ Type }: Pick<GiftReward, 'Type'>) => cash.includes(Type);

/** What stands on the wheel: "$1,000". */
export function getDescFromValue(reward: GiftReward): string {
  if (isCash(reward)) return Utils.formatDollars(reward.Reward);
  return reward.Reward === 0 ? (reward.Description ?? '') : Utils.formatMoneyByLocale(reward.Reward);
}

/** What a prize is, behind its amount. */
export interface PrizeTitle {
  amount: string;
  color: string;
  label: TextKey;
}

/** What was won, as it is told: never more than it is. */
export function titleOf(prize: GiftReward): PrizeTitle {
  const { Type, Reward } = prize;
  const amount = `+${Utils.formatCurrencyByLocale(Reward, 0)}`;
  if (isCash(prize))
    return { amount: `+${getDescFromValue(prize)}`, color: '#2C7A00', label: 'gift_box.history.cash_back' };
  if (Type === GIFT_TYPE.POINT_X2) return { amount: '+1', color: '#2F7A53', label: 'gift_box.history.point_x2' };
  if (Type === GIFT_TYPE.TICKET)
    return {
      amount,
      color: '#C22B40',
      label: (Reward ?? 0) > 1 ? 'gift_box.history.ticket' : 'gift_box.history.one_ticket',
    };
  if (Type === GIFT_TYPE.LOTTERY) return { amount, color: '#090088', label: 'gift_box.history.ticket_lending' };
  return { amount, color: '#8F5400', label: 'gift_box.history.point' };
}

/** A prize of the wheel for those who hear it. */
export function nameOf(prize: GiftReward): string {
  const { amount, label } = titleOf(prize);
  return prize.Reward === 0 ? getDescFromValue(prize) : `${amount.slice(1)} ${t(label)}`;
}

const words: Partial<Record<number, TextKey>> = {
  [GIFT_TYPE.CASH]: 'gift_box.history.cash_back',
  [GIFT_TYPE.CASH_2]: 'gift_box.history.cash_back',
  [GIFT_TYPE.CASH_3]: 'gift_box.history.cash_back',
  [GIFT_TYPE.POINT]: 'gift_box.history.point',
  [GIFT_TYPE.POINT_X2]: 'gift_box.history.point_x2',
  [GIFT_TYPE.TICKET]: 'gift_box.history.ticket',
  [GIFT_TYPE.FOOD]: 'gift_box.history.food',
  [GIFT_TYPE.LOTTERY]: 'gift_box.history.ticket_lending',
};
/** What somebody else has won; nothing for a kind that isn't known. */
export const wordOf = ({ Type = 0 }: GiftReward): TextKey | undefined => words[Type];
