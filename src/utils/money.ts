import BigNumber from 'bignumber.js';

/** An amount as it reaches us: computed, typed, or sent by a server that may leave it out. */
export type Amount = BigNumber.Value | null | undefined;

const coinUnits = 1e8;
const down = BigNumber.ROUND_DOWN;
const halfUp = BigNumber.ROUND_HALF_UP;

/** What is no amount is NaN, and says so on the screen: a wrong figure would be worse. */
const read = (value: Amount) => new BigNumber(value as BigNumber.Value);
/** Null and an empty text count as nothing; a field that is missing altogether does not. */
const readOrNothing = (value: Amount) =>
  read(value === null || (typeof value === 'string' && value.trim() === '') ? 0 : value);

/** A value that rounds to zero has no sign. */
const grouped = (value: BigNumber, decimals?: number) => {
  const shown = value.isZero() ? value.abs() : value;
  return decimals === undefined ? shown.toFormat() : shown.toFormat(decimals);
};

/**
 * The general text of dollars and coins: 1,234.5. It never rounds up and adds no zeros.
 * All currencies are written alike.
 */
export function formatMoneyByLocale(value: Amount = 0, _currency = 'USD', decimals = 2): string {
  return grouped(read(value).dp(decimals, down));
}

/** Always with all its decimals: 1,234.50. Only the number zero is a bare 0. */
export function formatCurrencyByLocale(value: Amount = 0, decimals = 2): string {
  return value === 0 ? '0' : grouped(read(value).dp(decimals, halfUp), decimals);
}

/** The text of an amount while somebody types it: grouped, cut to its decimals, the point kept. */
export function formatCurrency(input: Amount, maxDecimals = 2, group = true): string {
  // The text of a small number would be "5e-7".
  const text = typeof input === 'string' ? input : read(input).toFixed();
  const clean = text.replace(/[^\d.]/g, '');
  const [, whole, point = '', fraction = ''] = /^(\d+)(\.?)(\d*)/.exec(clean) ?? [];
  if (whole === undefined) return '';
  return (group && Number(whole) >= 1000 ? formatMoneyByLocale(whole) : whole) + point + fraction.slice(0, maxDecimals);
}

/** The text of a coin amount that is kept in units of 10^-8. */
export function formatCollateralAmountDisplay(amount: Amount = 0, decimals = 4): string {
  return formatMoneyByLocale(readOrNothing(amount).div(coinUnits), undefined, decimals);
}

/** Coins of an amount in units of 10^-8. */
export const collateralAmount = (amount: Amount): number => readOrNothing(amount).div(coinUnits).toNumber();

/** Hundredths, such as those of a percentage, as a plain decimal text. */
export const formatNumber = (value: Amount): string => read(value).div(100).toFixed();

/** Cents as a plain decimal text in dollars. */
export const formatAmount = (cents: Amount): string => readOrNothing(cents).div(100).toFixed();

/** Cents as dollars: the text, or the number for computing on. */
export function getAvailableBalance(cents?: Amount, format?: true): string;
export function getAvailableBalance(cents: Amount, format: false): number;
export function getAvailableBalance(cents: Amount = 0, format = true): string | number {
  const dollars = read(cents).div(100).dp(6, halfUp);
  return format ? formatMoneyByLocale(dollars) : dollars.toNumber();
}

/** The number in a text that people or `formatMoneyByLocale` wrote; anything but a text comes back as it is. */
export function convertStringNumber(value: string): number;
export function convertStringNumber<T>(value: T): T extends string ? number : T;
export function convertStringNumber(value: unknown): unknown {
  return typeof value === 'string' ? Number(value.replace(/[^\d.]/g, '')) : value;
}

/** Whole cents for the server; whole dong, as these have no cents. */
export function formatAmountToServer(amount: Amount, currency = ''): number {
  const units = currency.toUpperCase() === 'VND' ? 1 : 100;
  return readOrNothing(amount).times(units).dp(0, down).toNumber() + 0;
}

/** Whole units of 10^-8 coin for the server. */
export const formatCollateralToServer = (coins: Amount): number =>
  readOrNothing(coins).times(coinUnits).dp(0, halfUp).toNumber() + 0;
