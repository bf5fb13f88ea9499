import BigNumber from 'bignumber.js';
import type { SystemConfig } from '../../store';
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
  if (paid.gt(new BigNumber(coin?.Balance ?? 0).div(1e8))) return 'balance';
  if (!price) return undefined;
  const min = new BigNumber(config.API_COLLATERAL_SWAP_MIN_USD_AMOUNT || 0).div(price);
  const max = new BigNumber(config.API_COLLATERAL_SWAP_MAX_USD_AMOUNT || 0).div(price);
  return paid.lt(min) || paid.gt(max) ? { min, max } : undefined;
}
