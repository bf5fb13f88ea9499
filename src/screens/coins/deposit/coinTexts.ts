import type { CryptoDepositParams } from '../../../api';
import { t } from '../../../i18n';
import { type Amount, Utils } from '../../../utils';

type Detail = CryptoDepositParams['detail'];

/** Dollars in another form. */
export const isDollarCoin = ({ Symbol: symbol }: Detail): boolean => symbol === 'USDT' || symbol === 'USDC';

/** Percent a year that the coin earns, 0 where it earns nothing. */
export const flexRateOf = ({ CollateralFlex: flex }: Detail): number => Number(flex?.ApyRate) || 0;

/** Four decimals, or all where these would leave nothing. */
function coins(units: Amount): string {
  const short = Utils.formatCollateralAmountDisplay(units);
  return short === '0' ? Utils.formatCollateralAmountDisplay(units, 8) : short;
}

/** What somebody is asked to send. */
export function requestOf(detail: Detail): string | undefined {
  const { Symbol: crypto, DepositMinAmount } = detail;
  if (flexRateOf(detail) <= 0) return undefined;
  if (Number(DepositMinAmount) > 0) return t('crypto_invest.detail_des', { amount: coins(DepositMinAmount), crypto });
  return t('crypto_invest.detail_des_any', { crypto });
}

/** How much more of the coin can be borrowed against, for those who deposit it to borrow. */
export function capWarningOf(detail: Detail, cap: number | undefined): string | undefined {
  if (cap === undefined || !detail.IsBorrow || flexRateOf(detail) > 0) return undefined;
  const crypto = detail.Name;
  if (cap > 0) return t('crypto_invest.remain_cap_than_0', { crypto, amount: coins(cap) });
  return t('crypto_invest.remain_cap_0', { crypto });
}

/** So much of the coin earns interest. */
export function interestCapOf(detail: Detail): string | undefined {
  const { FlexMaxAmount, Symbol: symbol } = detail;
  if (flexRateOf(detail) <= 0 || !FlexMaxAmount) return undefined;
  return t('deposit_crypto.warning', { limit_crypto: `${coins(FlexMaxAmount)} ${symbol}` });
}
