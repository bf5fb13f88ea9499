/*
 * Plays the outside exchange: a socket that sends a coin's ticker when its price changes, and a
 * chart script with the candles it draws. Both work from the world's prices and clock and store no
 * history, so past values are asked for anew each time.
 */
import { type Area, Content } from '../api.ts';
import type { Prices } from '../prices.ts';
import { day, minute } from '../time.ts';
import { chartScript } from './chartScript.ts';

/**
 * Fifteen minutes.
 */
const quarter = day / 96;
const decimal = (value: number) => value.toFixed(8);

/** A coin's last 24 hours in the exchange's own words. The short kind lacks the change. */
function tickerOf(prices: Prices, coin: string, now: number, short: boolean) {
  // 97 samples make 96 gaps of a quarter hour, exactly one day, from now backwards. High and low
  // come from these samples alone.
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

/** What a price did in each of the last 64 stretches of so many minutes. */
function candlesOf(prices: Prices, coin: string, now: number, minutes: number) {
  const length = minutes * minute;
  const begin = Math.floor(now / length) * length;
  if (prices.of(coin, now) === undefined) return [];
  return Array.from({ length: 64 }, (_, index) => {
    // The last candle is the one still running. With 15 minutes at 10:07 it begins at 10:00, and
    // the first begins 63 stretches earlier.
    const time = begin - (63 - index) * length;
    // Nine moments include both ends, so a finished candle closes at the price where the next one
    // opens. Moments still to come are cut back to now.
    const moments = Array.from({ length: 9 }, (_, part) => Math.min(time + (part * length) / 8, now));
    const values = moments.map((at) => prices.of(coin, at) ?? 0);
    return { time, open: values[0], close: values.at(-1), high: Math.max(...values), low: Math.min(...values) };
  });
}

/** The chart's page belongs to no site. */
const forAll = { 'access-control-allow-origin': '*' };

/** An outside exchange tells of every new price: "btcusdt@ticker" names the pair and the kind. */
export const market: Area = (api, world) => {
  api.line('outside/exchange/ws/', (socket, stream) => {
    const [, coin = '', kind] = /^(\w+)usdt@(ticker|miniTicker)$/.exec(stream) ?? [];
    const symbol = coin.toUpperCase();
    let told: number | undefined;
    const tell = () => {
      const now = world.clock.now();
      const price = world.prices.of(symbol, now);
      // Starts out undefined, so a coin without a price sends nothing.
      if (price === told) return;
      told = price;
      socket.send(JSON.stringify(tickerOf(world.prices, symbol, now, kind === 'miniTicker')));
    };
    const often = setInterval(tell, 200);
    // Without this the timer would go on after the socket has closed.
    socket.on('close', () => clearInterval(often));
    tell();
  });

  api.open.get('outside/chart/widget.js', () => new Content(chartScript, 'text/javascript; charset=utf-8', forAll));
  api.open.get('outside/chart/candles', ({ query: { symbol = '', interval = '' } }) => {
    const minutes = Number(interval) || 15;
    const candles = candlesOf(world.prices, symbol.replace(/USDT$/, ''), world.clock.now(), minutes);
    return new Content(JSON.stringify(candles), 'application/json', forAll);
  });
};
