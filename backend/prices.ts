import type { Clock } from './clock.ts';
import { day, second } from './time.ts';

/** Dollars a coin when the backend starts, and by how many percent it moves on a common day. */
const listed: Record<string, [dollars: number, restless: number]> = {
  BTC: [64_250, 2.5],
  ETH: [3180.5, 3.2],
  // A dollar coin is not quite a dollar.
  USDT: [1.0004, 0.02],
  USDC: [0.9998, 0.01],
  ADA: [0.4561, 4],
  SOL: [142.75, 4.5],
  XRP: [0.5234, 3.5],
  DOT: [6.42, 4],
  LINK: [14.86, 4.5],
  LTC: [72.3, 3.5],
  BCH: [398.2, 4],
  AAVE: [96.4, 5],
  DOGE: [0.1243, 5],
  QOX: [0.031, 6],
};

const coin = (symbol: string) => (Object.hasOwn(listed, symbol) ? listed[symbol] : undefined);

/** A number between -1 and 1 for each place: always the same one, and nothing to do with its neighbours. */
function chance(seed: number, place: number): number {
  let mixed = Math.imul(seed ^ Math.imul(place, 0x9e3779b1), 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 31 - 1;
}

/** Waves from some seconds to two months long; four times the length is twice the height, as markets have it. */
const waves = Array.from({ length: 11 }, (_, index) => 5 * second * 4 ** index);

/** How far the price is from its usual height, as a power of e. */
function mood(symbol: string, restless: number, at: number): number {
  const moment = Math.floor(at / second) * second;
  const name = [...symbol].reduce((seed, letter) => Math.imul(seed, 31) + letter.charCodeAt(0), 7);
  const heights = waves.map((length, index) => {
    const place = Math.floor(moment / length);
    const way = moment / length - place;
    const [from, to] = [chance(name + index, place), chance(name + index, place + 1)];
    return (from + (to - from) * way * way * (3 - 2 * way)) * Math.sqrt(length / day);
  });
  return (restless / 100) * heights.reduce((sum, height) => sum + height, 0);
}

/** As exchanges write it: cents for what is dear, more places for what is cheap. */
const placesOf = (dollars: number) => (dollars >= 10 ? 2 : dollars >= 0.1 ? 4 : 6);

/**
 * What coins are worth. A price follows from the moment alone, so that every answer, stream and chart agrees, and the
 * past can be asked for too. It moves once a second.
 */
export class Prices {
  private readonly start: number;
  private readonly leaps: { symbol: string; at: number; factor: number }[] = [];
  private readonly pauses: { from: number; until: number }[] = [];

  constructor(private readonly clock: Clock) {
    this.start = clock.now();
  }

  /** Dollars; nothing for a coin that is not traded. */
  of(symbol: string, at: number = this.clock.now()): number | undefined {
    const [dollars] = coin(symbol) ?? [];
    return dollars && Number(this.exact(symbol, at).toFixed(placesOf(dollars)));
  }

  private exact(symbol: string, at: number): number {
    const [dollars = Number.NaN, restless = 0] = coin(symbol) ?? [];
    const paused = this.pauses.reduce((sum, { from, until }) => sum + Math.max(Math.min(at, until) - from, 0), 0);
    const drift = mood(symbol, restless, at - paused) - mood(symbol, restless, this.start);
    const leaps = this.leaps.filter((leap) => leap.symbol === symbol && leap.at <= at);
    return leaps.reduce((price, { factor }) => price * factor, dollars * Math.exp(drift));
  }

  /** From now on the coin is worth this, and moves on from there. */
  set(symbol: string, dollars: number) {
    if (!coin(symbol)) throw new Error(`${symbol} is not traded.`);
    const at = this.clock.now();
    this.leaps.push({ symbol, at, factor: dollars / this.exact(symbol, at) });
  }

  /** Up or down at once, by so many percent. */
  move(symbol: string, percent: number) {
    this.set(symbol, this.exact(symbol, this.clock.now()) * (1 + percent / 100));
  }

  /** Every price stands still, whatever the clock does. */
  stop() {
    this.run();
    this.pauses.push({ from: this.clock.now(), until: Number.POSITIVE_INFINITY });
  }

  /** They move again, from where they stood. */
  run() {
    const last = this.pauses.at(-1);
    if (last) last.until = Math.min(last.until, this.clock.now());
  }
}
