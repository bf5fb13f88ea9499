import BigNumber from 'bignumber.js';
import { t } from '../../../i18n';
import type { ProfileInterest } from '../../../store';
import { MIN_DEPOSIT_AMOUNT, MIN_INVEST_AMOUNT } from '../../../tables';
import { Utils } from '../../../utils';
import { isFlexible, type Term } from '../terms';

const money = Utils.formatMoneyByLocale;

/** Dollars that can be lent; nothing while they aren't known. */
export const balanceOf = (record?: ProfileInterest): BigNumber | undefined =>
  record?.BrenmoorBalance === undefined ? undefined : new BigNumber(Utils.formatAmount(record.BrenmoorBalance));

const isLimit = (dollars?: number | null): dollars is number => dollars !== undefined && dollars !== null;

/** What is wrong with an amount, in words. An empty one is somebody else's matter. */
export function amountError(text: string, term: Term | undefined, balance: BigNumber | undefined): string | undefined {
  const amount = new BigNumber(text);
  if (!amount.isFinite()) return undefined;
  const isFlex = isFlexible(term);
  const least = (isFlex ? MIN_DEPOSIT_AMOUNT : MIN_INVEST_AMOUNT).USD;
  if (amount.lt(least)) return t('invest.min_amount_fiat', { amountFiat: money(least), currency: 'USD' });

  const missing = (limit: BigNumber) =>
    t('invest.not_enough_balance_promotion', { amountPromotion: money(amount.minus(limit)) });
  // Nothing left of a promotion is a limit too.
  const cap = term?.terms_code ? term.available_balance : undefined;
  if (isLimit(cap) && amount.gt(cap)) return missing(BigNumber.min(cap, balance ?? cap));
  if (!isFlex && balance && amount.gt(balance)) return missing(balance);

  const most = term?.referralReward?.condition?.amount;
  if (isLimit(most) && amount.gt(most))
    return t('invest.extra_maximum_balance_promotion', { extra_amount: money(most) });
  return undefined;
}
