import type { CollateralBalance, CryptoDepositParams } from '../../api';
import { openGuarded } from '../../features';
import { NavigationEnumTypes as Route } from '../../tables';

/** Shows where to send the coin, for the wallet that secures loans and earns interest. */
export function openDeposit(coin: CollateralBalance, detail: CryptoDepositParams['detail'] = coin) {
  openGuarded(['identity'], Route.CRYPTO_DEPOSIT, { detail, collateral: true, groupCurrency: coin.Chains });
}
