import { FIAT_CURRENCY } from '../tables/amounts';
import { type Amount, COIN, DOWN, decimal, decimalOrZero, HALF_UP, UNKNOWN, withoutExponent } from './decimal';

export { convertStringNumber } from './typedNumber';

const magnitudes = ['', 'k', 'M', 'G', 'T', 'P', 'E'];

/** "1.5k" */
export function abbreviateNumber(value: Amount): string {
  const number = decimalOrZero(value);
  const magnitude = Math.max(magnitudes.filter((_, index) => number.gte(1000 ** index)).length - 1, 0);
  return (
    number
      .div(1000 ** magnitude)
      .dp(2, HALF_UP)
      .toFixed() + magnitudes[magnitude]
  );
}

interface DollarStyle {
  decimals?: number;
  /** With all its decimals: $5.00. */
  isFull?: boolean;
  /** As short as it can be: $1.5k. */
  isShort?: boolean;
  sign?: string;
}

/** A sum in dollars, as people read it: $1,234.5, and -$5 for what is missing. Only a short one is rounded up. */
export function formatDollars(value: Amount, style: DollarStyle = {}) {
  const { decimals = 2, isFull = false, isShort = false, sign = '$' } = style;
  const dollars = decimal(value).dp(decimals, DOWN);
  if (dollars.isNaN()) return UNKNOWN;
  const size = dollars.abs();
  const figure = isShort ? abbreviateNumber(size) : size.toFormat(isFull ? decimals : undefined);
  return `${dollars.lt(0) ? '-' : ''}${sign}${figure}`;
}

/** An amount with its coin or currency: 0.0123 BTC, 5 USD. Every unit of a coin counts, of a currency its cents. */
export const formatCoins = (
  value: Amount,
  symbol: string,
  decimals = Object.hasOwn(FIAT_CURRENCY, symbol) ? 2 : 8,
): string => `${formatMoneyByLocale(value, symbol, decimals)} ${symbol}`;

/**
 * The bare figure of dollars and coins, for texts that name the currency themselves: 1,234.5. It never rounds up and
 * adds no zeros. All currencies are written alike.
 */
export function formatMoneyByLocale(value: Amount, _currency = 'USD', decimals = 2): string {
  const number = decimal(value).dp(decimals, DOWN);
  return number.isNaN() ? UNKNOWN : number.toFormat();
}

/** Always with all its decimals: 1,234.50. Only the number zero is a bare 0. */
export function formatCurrencyByLocale(value: Amount, decimals = 2): string {
  const number = decimal(value).dp(decimals, HALF_UP);
  if (number.isNaN()) return UNKNOWN;
  return value === 0 ? '0' : number.toFormat(decimals);
}

/** Every third digit from the right, as in 1,234,567; zeros in front fall away. */
const grouped = (digits: string) => digits.replace(/^0+(?=\d)/, '').replace(/\B(?=(\d{3})+$)/g, ',');

/** The text of an amount while somebody types it: grouped, cut to its decimals, the point kept. */
export function formatCurrency(input: Amount, maxDecimals = 2, group = true): string {
  const clean = withoutExponent(String(input ?? '')).replace(/[^\d.]/g, '');
  const [, whole, point = '', fraction = ''] = /^(\d+)(\.?)(\d*)/.exec(clean) ?? [];
  if (whole === undefined) return '';
  return (group && Number(whole) >= 1000 ? grouped(whole) : whole) + point + fraction.slice(0, maxDecimals);
}

/** The text of a coin amount that is kept in units of 10^-8. */
export function formatCollateralAmountDisplay(amount: Amount, decimals = 4): string {
  return formatMoneyByLocale(decimal(amount).div(COIN), undefined, decimals);
}

/** Coins of an amount in units of 10^-8. */
export const collateralAmount = (amount: Amount): number => decimalOrZero(amount).div(COIN).toNumber();

/** Hundredths, such as those of a percentage, as a plain decimal text. */
export function formatNumber(value: Amount): string {
  const number = decimal(value).div(100);
  return number.isNaN() ? UNKNOWN : number.toFixed();
}

/** Percent: 6.50 is 6.5%. It never rounds up. */
export function formatPercent(rate: Amount, decimals = 8): string {
  const number = decimal(rate).dp(decimals, DOWN);
  return number.isNaN() ? UNKNOWN : `${number.toFixed()}%`;
}

/** Cents as a plain decimal text in dollars. */
export const formatAmount = (cents: Amount): string => decimalOrZero(cents).div(100).toFixed();

/** Cents as dollars: the text, or the number for computing on. */
export function getAvailableBalance(cents?: Amount, format?: true): string;
export function getAvailableBalance(cents: Amount, format: false): number;
export function getAvailableBalance(cents: Amount, format = true): string | number {
  const dollars = decimal(cents).div(100).dp(6, HALF_UP);
  return format ? formatMoneyByLocale(dollars) : dollars.toNumber();
}

/** Whole cents for the server; whole dong, as these have no cents. */
export function formatAmountToServer(amount: Amount, currency = ''): number {
  const units = currency.toUpperCase() === 'VND' ? 1 : 100;
  return decimalOrZero(amount).times(units).dp(0, DOWN).toNumber() + 0;
}

/** Whole units of 10^-8 coin for the server. */
export const formatCollateralToServer = (coins: Amount): number =>
  decimalOrZero(coins).times(COIN).dp(0, HALF_UP).toNumber() + 0;
