import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { useIsScreenOpen } from '../../../components/pages/hooks';
import { type LivePrice, priceFeed, type StreamKind } from './priceFeed';

const none: LivePrice = { price: 0, previous: 0, change: 0 };
const nobody = { current: () => none, listen: () => () => undefined };

/**
 * Each price that is shown follows the exchange by itself, while its screen is the open one. Whoever holds one is drawn
 * again at every tick: let it be the text, not the screen.
 */
function useLivePrice(kind: StreamKind, symbol: string | undefined, enabled: boolean): LivePrice {
  const feed = useMemo(() => (symbol ? priceFeed(symbol, kind) : undefined), [symbol, kind]);
  useEffect(() => void feed?.remember(), [feed]);
  const isWanted = useIsScreenOpen() && enabled;
  useEffect(() => (isWanted ? feed?.follow() : undefined), [feed, isWanted]);
  const { listen, current } = feed ?? nobody;
  return useSyncExternalStore(listen, current, current);
}

/** The price of a futures coin, such as "BTCUSDT". */
export const useCryptoFuturesCoinBinance = (symbol: string | undefined) => useLivePrice('miniTicker', symbol, true);

/** The same with the change of the last 24 hours. While it isn't enabled, the last known price stands still. */
export const useMarketPrice = (symbol: string | undefined, enabled = true) => useLivePrice('ticker', symbol, enabled);
