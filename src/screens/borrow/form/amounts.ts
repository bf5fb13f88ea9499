import BigNumber from 'bignumber.js';
import type { Collateral, ReserveBorrowCoin } from '../../../api';

/** What the collateral of a loan depends on. */
export interface Security {
  coin?: Pick<Collateral, 'Value' | 'LvtPer'>;
  /** Cents that the credit line still has. */
  credit?: number;
  /** The credit line doesn't count: the coin secures the loan alone. */
  isIsolated: boolean;
}

/** What can't be computed leaves its field empty. */
const plain = (amount: BigNumber) => (amount.isFinite() ? amount.toFixed() : '');
const number = (value: unknown) => new BigNumber(String(value ?? ''));
const creditOf = ({ credit, isIsolated }: Security) =>
  new BigNumber(isIsolated || !Number.isFinite(credit) ? 0 : (credit ?? 0)).div(100);

/** The coins that a loan of so many dollars needs; none while the credit line is enough. */
export function collateralFor(amount: string, security: Security): string {
  const { Value, LvtPer } = security.coin ?? {};
  const coins = number(amount).minus(creditOf(security)).times(number(LvtPer)).div(100).div(number(Value));
  return coins.gt(0) && coins.isFinite() ? coins.toFixed() : '0';
}

/** The dollars that can be borrowed against so many coins. */
export function amountFor(collateral: string, security: Security): string {
  const { Value, LvtPer } = security.coin ?? {};
  const secured = number(collateral).times(number(Value)).times(100).div(number(LvtPer));
  return plain(secured.plus(creditOf(security)));
}

type Currency = Pick<ReserveBorrowCoin, 'Collateral'> | undefined;

/** What is paid out of a loan. Dollars have no price. */
export const receivedFor = (amount: string, currency: Currency): string =>
  plain(currency?.Collateral ? number(amount).div(number(currency.Collateral.Value)) : number(amount));

/** The loan that pays out so much. */
export const amountOfReceived = (received: string, currency: Currency): string =>
  plain(currency?.Collateral ? number(received).times(number(currency.Collateral.Value)) : number(received));

/** How much of its collateral a loan can be, in whole percent: 66 of a coin that has to be worth 150. */
export const ltvOf = (coin?: Pick<Collateral, 'LvtPer'>): number => Math.floor((100 / (coin?.LvtPer || 150)) * 100);
