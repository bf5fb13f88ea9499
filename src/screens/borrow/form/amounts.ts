import type { Collateral, ReserveBorrowCoin } from '../../../api';
import { creditFor, loanNumber, loanText } from '../../../features';

/** What the collateral of a loan depends on. */
export interface Security {
  coin?: Pick<Collateral, 'Value' | 'LvtPer'>;
  /** Cents that the credit line still has. */
  credit?: number;
  /** The credit line doesn't count: the coin secures the loan alone. */
  isIsolated: boolean;
}

/** The coins that a loan of so many dollars needs; none while the credit line is enough. */
export function collateralFor(amount: string, security: Security): string {
  const { Value, LvtPer } = security.coin ?? {};
  const coins = loanNumber(amount)
    .minus(creditFor(security.isIsolated, security.credit))
    .times(loanNumber(LvtPer))
    .div(100)
    .div(loanNumber(Value));
  return (coins.gt(0) && loanText(coins)) || '0';
}

/** The dollars that can be borrowed against so many coins. */
export function amountFor(collateral: string, security: Security): string {
  const { Value, LvtPer } = security.coin ?? {};
  const secured = loanNumber(collateral).times(loanNumber(Value)).times(100).div(loanNumber(LvtPer));
  return loanText(secured.plus(creditFor(security.isIsolated, security.credit)));
}

type Currency = Pick<ReserveBorrowCoin, 'Collateral'> | undefined;

/** What is paid out of a loan. Dollars have no price. */
export const receivedFor = (amount: string, currency: Currency): string =>
  loanText(currency?.Collateral ? loanNumber(amount).div(loanNumber(currency.Collateral.Value)) : loanNumber(amount));

/** The loan that pays out so much. */
export const amountOfReceived = (received: string, currency: Currency): string =>
  loanText(
    currency?.Collateral ? loanNumber(received).times(loanNumber(currency.Collateral.Value)) : loanNumber(received),
  );
