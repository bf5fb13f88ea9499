/*
 * Lists the futures coins as pressable cards, with a page of its own for waiting, failing and
 * having none.
 */
import { type CryptoFutureSetting, useFuturesCoins } from '../../../api';
import { LoadFailed, LoadingPage } from '../../../components';
import { NoCards } from '../../../components/pages/cryptoTabBar';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { CryptoFutureCollateralItem } from './CryptoFutureCollateralItem';

interface CryptoFutureCollateralProps {
  isFocus?: boolean;
  isTrial: boolean;
}

/** The coins on whose price dollars can be staked. */
export function CryptoFutureCollateral({ isFocus, isTrial }: CryptoFutureCollateralProps) {
  const { data, failed, reload } = useFuturesCoins();
  // The trial mode travels with the coin, so the next screen opens in the mode chosen here.
  const open = ({ asset }: CryptoFutureSetting) => navigate(Route.CRYPTO_FUTURES, { trial: isTrial, crypto: asset });
  // A failure counts only while there is no data: coins that are at hand stay on show.
  if (!data) return failed ? <LoadFailed theme="dark" onRetry={reload} /> : <LoadingPage />;
  if (data.length === 0) return <NoCards />;
  return data.map((coin) => <CryptoFutureCollateralItem key={coin.id} item={coin} isFocus={isFocus} onPress={open} />);
}
