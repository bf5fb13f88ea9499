import type { InvestmentPackage } from '../../../api';
import type { Amount } from '../../../utils';

/** A bound as a whole number; nothing where there is none. */
const toFixed = (bound: Amount | null | undefined): string => (Number(bound) ? String(Math.round(Number(bound))) : '');

/** A range for a text. Without an upper bound the lower one stands for both. */
export const rangeOf = (from: Amount | null | undefined, to: Amount | null | undefined) => ({
  from: toFixed(from),
  to: toFixed(to) || toFixed(from),
});

const plain = (bound: Amount | null | undefined) => Number(bound) || '';

export const boundsOf = ({ from_rate, to_rate, from_term, to_term }: InvestmentPackage) => ({
  from_rate: plain(from_rate),
  to_rate: plain(to_rate) || plain(from_rate),
  from_term: plain(from_term),
  to_term: plain(to_term) || plain(from_term),
});
