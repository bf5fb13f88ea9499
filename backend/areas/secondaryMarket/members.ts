import type { Member, Offer } from './market.ts';

/** When the others come, in rounds from the first one's beginning, and their level: one is there for each sale. */
const others = [
  { after: 0.15, membership: 1 },
  { after: 0.45, membership: 0 },
  { after: 1.2, membership: 2 },
  { after: 1.6, membership: 0 },
];
const goodRate = 7;

/** Who else wants it. Only what strangers sell is ever taken by a Diamond member, as soon as the first round ends. */
export function crowdOf({ id, at, rate, roundLength, sellerID }: Offer): Omit<Member, 'id'>[] {
  const isTaken = !sellerID && rate >= goodRate;
  const crowd = [...others.slice(0, 1 + (id % others.length)), ...(isTaken ? [{ after: 0.7, membership: 3 }] : [])];
  return crowd.map(({ after, membership }) => ({ membership, at: at + roundLength * (0.1 + after) }));
}

/** What strangers sell: dollars, percent a year, days that are left, and for how many rounds it has been there. */
export const goods: [amount: number, rate: number, days: number, age: number][] = [
  [250, 6.5, 118, 0.35],
  [1000, 7, 204, 0.6],
  [75.5, 6.25, 41, 1.25],
  [12_500, 8, 333, 0.05],
  [500, 6.75, 92, 0.8],
  [3200, 6.9, 160, 1.5],
  [1_250_000, 7.5, 271, 0.2],
  [100, 6, 12, 0.5],
];

/** What they sold to each other before: dollars, percent a year, and how many hours ago. */
export const soldBefore: [amount: number, rate: number, hoursAgo: number][] = [
  [700, 6.5, 27],
  [1500, 6.25, 22],
  [420, 7.5, 15],
  [8000, 6, 9],
  [250.5, 7, 4],
  [1800, 6.75, 0.4],
];
