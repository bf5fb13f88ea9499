import BigNumber from 'bignumber.js';
import { t } from '../../i18n';
import { navigate } from '../../navigation/navigationRef';
import type { FieldError, SystemConfig } from '../../store';
import { NavigationEnumTypes as Route } from '../../tables';
import { fontFamily } from '../../theme';
import { Utils } from '../../utils';
import type { SwapCoin } from './coins';

export type AmountFault = 'required' | 'balance' | { min: BigNumber; max: BigNumber };

/** Up to the last digit that is shown, so that whoever types the least amount as it reads has typed enough. */
export function roundUpShown(amount: BigNumber): BigNumber {
  const whole = amount.integerValue(BigNumber.ROUND_DOWN).toFormat();
  return amount.dp(Math.min(Math.max(9 - whole.length, 0), 8), BigNumber.ROUND_UP);
}

/** What forbids an amount, with the price of the coin in dollars. Before there is one, only the balance counts. */
export function checkAmount(
  amount: BigNumber.Value,
  coin: SwapCoin | undefined,
  price: BigNumber | undefined,
  config: SystemConfig = {},
): AmountFault | undefined {
  const paid = new BigNumber(amount || 0);
  if (!paid.gt(0)) return 'required';
  if (!paid.lte(new BigNumber(coin?.Balance ?? 0).div(1e8))) return 'balance';
  if (!price) return undefined;
  const min = new BigNumber(config.API_COLLATERAL_SWAP_MIN_USD_AMOUNT || 0).div(price);
  const max = new BigNumber(config.API_COLLATERAL_SWAP_MAX_USD_AMOUNT || 0).div(price);
  return paid.lt(min) || paid.gt(max) ? { min, max } : undefined;
}

/** The same in words. Whoever has too little can go and deposit some. */
export function validateAmount(...facts: Parameters<typeof checkAmount>): FieldError | undefined {
  const fault = checkAmount(...facts);
  if (fault === undefined) return undefined;
  if (fault === 'required') return 'validator.required';
  if (fault === 'balance') {
    const action = t('crypto_swap.deposit_here');
    const style = { fontFamily: fontFamily.primary.medium, textDecorationLine: 'underline' };
    return {
      text: t('validator.over_max_balance_action', { action }),
      parse: [{ pattern: action, style, onPress: () => navigate(Route.DEPOSIT_CRYPTO) }],
    };
  }
  const written = (amount: BigNumber) => `${Utils.formatAmountCoin(amount, 8)} ${facts[1]?.Symbol ?? ''}`;
  return t('validator.between', { min: written(roundUpShown(fault.min)), max: written(fault.max) });
}
