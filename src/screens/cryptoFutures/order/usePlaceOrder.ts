import { useRef } from 'react';
import {
  askRunningFutures,
  type CaptchaHandle,
  type CryptoFutureSetting,
  CryptoFuturesServices,
  type OrderOutcome,
  type Retries,
  useOrder,
} from '../../../api';
import { MarketPriceCache, tellLostAnswer } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { setToast, tellDone } from '../../../store';
import { LIMIT_RETRY_TIME, type OrderType, NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { followOpening } from '../running/follow';
import { runningOn } from './stake';

/** A position as it was confirmed. Nothing that loads meanwhile changes it. */
export interface Confirmed {
  coin: CryptoFutureSetting;
  type: OrderType;
  stake: number;
  trial: boolean;
}

/** Opens a position. */
export function usePlaceOrder() {
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef<Retries>({ left: LIMIT_RETRY_TIME });
  const { busy, send } = useOrder();
  const renewRetries = () => {
    retries.current = { left: LIMIT_RETRY_TIME };
  };

  const tell = async ({ coin, trial }: Confirmed, outcome: OrderOutcome<unknown>) => {
    const running = await askRunningFutures(trial, true).catch(() => undefined);
    // Only one position runs on a coin: if there is one now, it is this one.
    const opened = outcome.result === 'refused' ? undefined : runningOn(coin, running);
    if (opened) void followOpening(opened);
    if (outcome.result === 'done' || opened) {
      renewRetries();
      tellDone();
      return;
    }
    if (outcome.result === 'refused') {
      setToast({ message: outcome.message });
      return;
    }
    tellLostAnswer({
      des: 'crypto_futures.no_answer',
      see: 'crypto_futures.see_positions',
      open: () => navigate(Route.CRYPTO_FUTURES_HISTORY, { trial }),
    });
  };

  const place = (confirmed: Confirmed) => {
    const { coin, type, stake, trial } = confirmed;
    const order = async () => {
      const client_price = (await MarketPriceCache.read(Utils.getCoinAsset(coin))) ?? null;
      const data = { setting_id: coin.id, order_type: type, fiat_amount: stake, client_price, trial };
      return CryptoFuturesServices.place(data, captcha.current, retries.current);
    };
    return send(order, (outcome) => tell(confirmed, outcome));
  };

  return { busy, captcha, place, renewRetries };
}
