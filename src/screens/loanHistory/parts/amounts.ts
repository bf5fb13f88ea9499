import type { TextKey } from '../../../i18n';
import { type Amount, Utils } from '../../../utils';

/** Cents: "1,234.5 USD". */
export const dollars = (cents: Amount) => Utils.formatCoins(Utils.formatAmount(cents), 'USD');

/** Units of 10^-8 of a coin: "0.0123 BTC". */
export const coins = (units: Amount, symbol = '', decimals = 4) =>
  Utils.formatCoins(Utils.collateralAmount(units), symbol, decimals).trim();

/** Hundredths of a percent: "8.5%". */
export const percent = (rate: Amount) => Utils.formatPercent(Utils.formatNumber(rate));

/** "Matched", or nothing for a state that nobody knows. */
export const statusText = (group: 'status' | 'matched_status', name: string | undefined) =>
  name ? (`account_history_detail.loan.${group}.${name}` as TextKey) : undefined;
