import BigNumber from 'bignumber.js';
import { hasExponent } from './typedNumber';

/** An amount as it reaches us: computed, typed, or sent by a server that may leave it out. */
export type Amount = BigNumber.Value | null | undefined;

/** What is no amount is NaN, and reads "--" on the screen: a wrong figure would be worse. */
export const decimal = (value: Amount) => new BigNumber(value as BigNumber.Value);

/** Null and an empty text count as nothing; a field that is missing altogether does not. */
export const decimalOrZero = (value: Amount) =>
  decimal(value === null || (typeof value === 'string' && value.trim() === '') ? 0 : value);

/** Stands where an amount would. */
export const UNKNOWN = '--';

/** Reads like a text that somebody typed. */
export const withoutExponent = (text: string) => (hasExponent(text) ? decimal(text).toFixed() : text);

export const sum = (...amounts: Amount[]) => BigNumber.sum(...amounts.map(decimal));
export const sumOrZero = (...amounts: Amount[]) => BigNumber.sum(...amounts.map(decimalOrZero));

export const DOWN = BigNumber.ROUND_DOWN;
export const HALF_UP = BigNumber.ROUND_HALF_UP;
/** One coin, in the units that the server counts. */
export const COIN = 1e8;
