import { useEffect, useState } from 'react';
import { checkShowFutures } from '../../api';
import type { ScreenProps } from '../../components/pages/screen';
import { isTrialOf } from '../../features';
import { CommonReducerEnums, store, tellPlainly, updateReduxAction } from '../../store';
import { CryptoFuturesTrading } from './order/CryptoFuturesTrading';

interface Params {
  /** The coin to begin with, such as "BTC". */
  crypto?: string;
  /** With demo money. A link gives a text. */
  trial?: boolean | string;
}

/** Futures, for those who may trade them. */
export function CryptoFutures({ navigation, route }: ScreenProps<Params | undefined>) {
  const { crypto, trial } = route.params ?? {};
  const [isOffered] = useState(checkShowFutures);
  const [isTrial, setTrial] = useState(() => isTrialOf(trial));
  useEffect(() => {
    store.dispatch(updateReduxAction(CommonReducerEnums.cryptoFutureTrialMode, isTrial));
  }, [isTrial]);
  useEffect(() => {
    if (isOffered) return;
    tellPlainly('crypto_futures.not_offered');
    navigation.goBack();
  }, [isOffered, navigation]);
  return isOffered ? <CryptoFuturesTrading asked={crypto} trial={isTrial} onTrial={setTrial} /> : null;
}
