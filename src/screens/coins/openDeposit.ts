import type { CollateralBalance, CryptoDepositParams } from '../../api';
import { passes } from '../../features';
import { navigate } from '../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../tables';

/** Shows where to send the coin, for the wallet that secures loans and earns interest. */
export function openDeposit(coin: CollateralBalance, detail: CryptoDepositParams['detail'] = coin) {
  if (passes(['identity'])) navigate(Route.CRYPTO_DEPOSIT, { detail, collateral: true, groupCurrency: coin.Chains });
}
