import BigNumber from 'bignumber.js';
import { creditFor, loanNumber, loanText } from '../../../features';
import type { CreditValues } from './form';

/** What is chosen beside the amounts. */
export type Choice = Partial<Pick<CreditValues, 'fiatCurrency' | 'collateralType' | 'termRate' | 'isIsolated'>>;

const priceOf = ({ fiatCurrency }: Choice) => loanNumber(fiatCurrency?.Collateral?.Value);

/** How many dollars of collateral a borrowed dollar needs. Beyond a year the interest is secured as well. */
export function factorOf({ termRate, collateralType }: Choice): BigNumber {
  const { terms = 0, rate = 0 } = termRate ?? {};
  const extra = terms > 12 ? loanNumber(rate).div(12).times(terms).div(100).plus(1) : new BigNumber(1);
  return extra.times(collateralType?.LvtPer || 150).div(100);
}

/** What buying so many coins takes: the dollars, and the collateral for them. */
export function fromCoins(coins: string, choice: Choice, credit: number | undefined) {
  const dollars = loanNumber(coins).times(priceOf(choice));
  const missing = dollars.minus(creditFor(choice.isIsolated, credit));
  const collateral = missing.div(loanNumber(choice.collateralType?.Value)).times(factorOf(choice));
  return {
    brenmoorAmount: loanText(dollars),
    collateralAmount: (collateral.gt(0) && loanText(collateral)) || '0',
  };
}

/** What so much collateral buys. */
export function fromCollateral(collateral: string, choice: Choice, credit: number | undefined) {
  const secured = loanNumber(collateral || 0).times(loanNumber(choice.collateralType?.Value));
  const dollars = secured.div(factorOf(choice)).plus(creditFor(choice.isIsolated, credit));
  return { brenmoorAmount: loanText(dollars), exchangeMaxAmount: loanText(dollars.div(priceOf(choice))) };
}
