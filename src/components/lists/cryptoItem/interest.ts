import BigNumber from 'bignumber.js';
import type { CollateralBalance } from '../../../api/collateral';
import { ONE_YEAR_SECONDS } from '../../../tables';
import { type Amount, Utils } from '../../../utils';

/** The coin in which other coins pay their interest. */
export const BONUS_COIN = 'QOX';

const unit = 1e8;
const number = (value: Amount): BigNumber => {
  const found = new BigNumber(value || 0);
  return found.isFinite() ? found : new BigNumber(0);
};

/** What is there, with the interest below one unit. */
const balanceOf = ({ Balance, SmallBalance }: CollateralBalance) =>
  number(Balance)
    .div(unit)
    .plus(number(SmallBalance).div(unit * unit));

/** How much of it grows when it is above the cap, and nothing when it isn't. */
function cappedOf(coin: CollateralBalance): BigNumber | undefined {
  const cap = number(coin.Collateral?.FlexMaxAmount);
  if (number(coin.Balance).lte(cap)) return undefined;
  return cap.div(unit).plus(number(coin.SmallBalance).div(unit * unit));
}

/** What one coin earns on an amount, in coins, since a moment. */
function simpleInterest(amount: BigNumber, rate: Amount, since: number): BigNumber {
  const seconds = Math.max(0, Math.trunc((Date.now() - since) / 1000));
  return amount.times(seconds).times(number(rate)).div(100).div(ONE_YEAR_SECONDS);
}

/** Whether the coin's own balance grows: it is paid in itself. */
export function growsItself({ FlexEnabled, CollateralFlex: flex, Balance }: CollateralBalance): boolean {
  const isPaidInItself = flex !== undefined && flex.CollateralID === flex.PayCollateralID;
  return Boolean(FlexEnabled) && isPaidInItself && number(flex.Rate).gt(0) && number(Balance).gt(0);
}

/** A balance now that was loaded at `since`. It compounds every second, but above the cap only the cap earns. */
export function grownBalance(coin: CollateralBalance, since: number): number {
  const rate = coin.CollateralFlex?.Rate;
  const capped = cappedOf(coin);
  if (capped)
    return balanceOf(coin)
      .plus(simpleInterest(capped, rate, since))
      .toNumber();
  return Utils.calculateCollateralInterest({
    BrenmoorBalance: coin.Balance,
    SmallInterestAmount: coin.SmallBalance,
    CurrentInterestRate: rate || 0,
    LastInterestTime: new Date(since).toISOString(),
  }).toNumber();
}

/** The coins whose interest comes in the bonus coin. */
export const payersOf = (coins: CollateralBalance[]): CollateralBalance[] =>
  coins.filter((coin) => coin.CollateralFlex?.PayCollateral?.Symbol === BONUS_COIN && number(coin.Balance).gt(0));

const priceOf = ({ Value, ExchangeRate }: CollateralBalance) => number(Value || ExchangeRate);

/** The bonus coin's balance now, with what its payers have earned since they were loaded. */
export function bonusBalance(coin: CollateralBalance, payers: CollateralBalance[], since: number): number {
  const price = priceOf(coin);
  // Nobody can tell how many coins the interest buys.
  if (!price.gt(0)) return balanceOf(coin).toNumber();
  const interests = payers.map((payer) =>
    simpleInterest(cappedOf(payer) ?? balanceOf(payer), payer.CollateralFlex?.Rate, since)
      .times(priceOf(payer))
      .div(price),
  );
  return BigNumber.sum(balanceOf(coin), ...interests).toNumber();
}
