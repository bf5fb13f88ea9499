import { createContext, type ReactNode, use } from 'react';
import type { LivePrice } from './priceFeed';
import { useMarketPrice } from './useLivePrice';

const Given = createContext<LivePrice>({ price: 0, previous: 0, change: 0 });

interface WithMarketPriceProps {
  /** Such as "BTCUSDT". */
  symbol: string | undefined;
  enabled?: boolean;
  children: ReactNode;
}

/** One live price for several texts: at a tick those that read it are drawn anew, and nothing around them. */
export const WithMarketPrice = ({ symbol, enabled, children }: WithMarketPriceProps) => (
  <Given value={useMarketPrice(symbol, enabled)}>{children}</Given>
);

/** The price of the `WithMarketPrice` around. */
export const useGivenPrice = () => use(Given);
