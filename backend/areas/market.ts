import type { Area } from '../api.ts';
import type { Prices } from '../prices.ts';

const day = 86_400_000;
const quarter = day / 96;
const decimal = (value: number) => value.toFixed(8);

/** A coin's last 24 hours in the exchange's own words. The short kind lacks the change. */
function tickerOf(prices: Prices, coin: string, now: number, short: boolean) {
  const hours = Array.from({ length: 97 }, (_, index) => prices.of(coin, now - index * quarter) ?? 0);
  const [price = 0, before = 0] = [hours[0], hours.at(-1)];
  const change = { p: decimal(price - before), P: ((price / before - 1) * 100).toFixed(3), O: now - day, C: now };
  return {
    e: short ? '24hrMiniTicker' : '24hrTicker',
    E: now,
    s: `${coin}USDT`,
    c: decimal(price),
    o: decimal(before),
    h: decimal(Math.max(...hours)),
    l: decimal(Math.min(...hours)),
    ...(!short && change),
  };
}

/** An outside exchange tells of every new price: "btcusdt@ticker" names the pair and the kind. */
export const market: Area = (api, world) => {
  api.line('outside/exchange/ws/', (socket, stream) => {
    const [, coin = '', kind] = /^(\w+)usdt@(ticker|miniTicker)$/.exec(stream) ?? [];
    const symbol = coin.toUpperCase();
    let told: number | undefined;
    const tell = () => {
      const now = world.clock.now();
      const price = world.prices.of(symbol, now);
      if (price === told) return;
      told = price;
      socket.send(JSON.stringify(tickerOf(world.prices, symbol, now, kind === 'miniTicker')));
    };
    const often = setInterval(tell, 200);
    socket.on('close', () => clearInterval(often));
    tell();
  });
};
