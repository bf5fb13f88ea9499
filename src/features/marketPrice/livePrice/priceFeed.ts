import { appState } from '../../../platform/appState';
import { signal } from '../../../utils/signal';
import { MarketPriceCache } from './marketPriceCache';
import { subscribe, type TickerMessage } from './subscribe';

export interface LivePrice {
  /** Dollars; 0 while nobody knows it. */
  price: number;
  /** The one before, 0 at first. */
  previous: number;
  /** Of the last 24 hours, in percent. */
  change: number;
}

export type StreamKind = 'ticker' | 'miniTicker';

/** Until a lost connection is tried again: each time twice as long, but never longer than a minute. */
const shortest = 3000;
const longest = 60_000;

const unknown: LivePrice = { price: 0, previous: 0, change: 0 };

/** The price of one symbol, from the device's memory first and then from the exchange. */
export function priceFeed(symbol: string, kind: StreamKind) {
  let held = unknown;
  const changed = signal();
  const hold = (next: LivePrice) => {
    held = next;
    changed.tell();
  };

  const hear = ({ c, P }: TickerMessage) => {
    const price = Number(c) || held.price;
    const change = (kind === 'ticker' && Math.round(Number(P) * 100) / 100) || held.change;
    if (price === held.price && change === held.change) return;
    if (price === held.price) return hold({ ...held, change });
    MarketPriceCache.write(symbol, price);
    hold({ price, previous: held.price || price, change });
  };

  const remember = async () => {
    const price = await MarketPriceCache.read(symbol);
    if (price && !held.price) hold({ ...held, price, previous: price });
  };

  /** Hears the exchange while the application is in front. Gives back how to stop that. */
  const follow = () => {
    let socket: WebSocket | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let pause = shortest;

    const close = () => {
      clearTimeout(timer);
      const left = socket;
      socket = undefined;
      left?.close();
    };
    const open = () => {
      close();
      const opened = subscribe(`${symbol.toLowerCase()}@${kind}`, (message) => {
        if (socket !== opened) return;
        pause = shortest;
        hear(message);
      });
      opened.onclose = () => {
        if (socket !== opened) return;
        timer = setTimeout(open, pause);
        pause = Math.min(pause * 2, longest);
      };
      socket = opened;
    };

    let isInFront = appState.current() === 'active';
    if (isInFront) open();
    const subscription = appState.subscribe((state) => {
      const wasInFront = isInFront;
      isInFront = state === 'active';
      if (isInFront === wasInFront) return;
      pause = shortest;
      if (isInFront) open();
      else close();
    });
    return () => {
      subscription.remove();
      close();
    };
  };

  return {
    remember,
    follow,
    current: () => held,
    listen: changed.subscribe,
  };
}
