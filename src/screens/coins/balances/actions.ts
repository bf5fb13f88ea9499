/*
 * Starts a deposit or a withdrawal for one coin. A deposit passes on a few picked fields beside
 * the coin, while a withdrawal has to get through the named guards before its form opens with the
 * whole coin.
 */
import type { CollateralBalance } from '../../../api';
import { openGuarded } from '../../../features';
import { NavigationEnumTypes as Route } from '../../../tables';
import { openDeposit } from '../openDeposit';

export function deposit(coin: CollateralBalance) {
  const { ID, Name, Display, Symbol: symbol, Collateral } = coin;
  // A coin that was never held says it only of itself.
  const DepositMinAmount = Collateral?.DepositMinAmount ?? coin.DepositMinAmount;
  openDeposit(coin, { ID, Name, Display, DepositMinAmount, Symbol: symbol });
}

export function withdraw(crypto: CollateralBalance) {
  openGuarded(['identity', 'secondFactor', 'withdrawals'], Route.WITHDRAW_CRYPTO_FORM, { crypto });
}
