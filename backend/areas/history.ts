import BigNumber from 'bignumber.js';
import type { Entry } from '../ledger.ts';
import type { Customer, World } from '../world.ts';

const day = 86_400_000;
const startOfDay = (time: number) => time - (time % day);

/** Percent a year that the dollar balance earns. */
export const interestRate = 4;

type Move = [daysAgo: number, amount: number, kind: string, note?: string, asset?: string];

const ada: Move[] = [
  [364, 3000, 'deposit', 'Bank transfer'],
  ...Array.from({ length: 11 }, (_, month): Move => [332 - month * 30, 850, 'deposit', 'Bank transfer']),
  [341, 0.0825, 'deposit', undefined, 'BTC'],
  [287, 1.4, 'deposit', undefined, 'ETH'],
  [262, 1500, 'deposit', undefined, 'USDT'],
  [201, 640, 'deposit', undefined, 'ADA'],
  [176, -1200, 'withdrawal', 'Bank transfer'],
  [88, 0.4, 'deposit', undefined, 'ETH'],
  [61, -250, 'withdrawal', 'Bank transfer'],
  [24, -300, 'withdrawal', undefined, 'USDT'],
  [3, 500, 'deposit', 'Bank transfer'],
];

const grace: Move[] = [
  [240, 1200, 'deposit', 'Bank transfer'],
  [130, 700, 'deposit', 'Bank transfer'],
  [77, 0.02, 'deposit', undefined, 'BTC'],
];

const rich: Move[] = [
  [364, 98_765_432.1, 'deposit', 'Wire transfer'],
  [188, 24_691_357.89, 'deposit', 'Wire transfer'],
  [300, 1234.56789012, 'deposit', undefined, 'BTC'],
  [299, 98_765.43210987, 'deposit', undefined, 'ETH'],
  [298, 123_456_789.123456, 'deposit', undefined, 'ADA'],
];

/** Who takes money out with an authenticator, and who can't. */
const others: Record<number, Move[]> = {
  1005: [
    [150, 2400, 'deposit', 'Wire transfer'],
    [90, 0.05, 'deposit', undefined, 'BTC'],
    [85, 800, 'deposit', undefined, 'XRP'],
    [60, 900, 'deposit', undefined, 'USDT'],
    [45, -100, 'withdrawal', 'Wire transfer'],
  ],
  1061: [[40, 900, 'deposit', 'Wire transfer']],
  1062: [
    [40, 300, 'deposit', 'Wire transfer'],
    [5, 50, 'bonus', 'Welcome gift'],
  ],
  1063: [[40, 1800, 'deposit', 'Wire transfer']],
  1064: [[40, 500, 'deposit', 'Wire transfer']],
  1065: [[40, 500, 'deposit', 'Wire transfer']],
};

/** From Ada's side; Grace's is the other half of each. */
const transfers: [daysAgo: number, amount: number, note: string][] = [
  [212, -60, 'Concert tickets'],
  [154, 45.5, 'Dinner'],
  [97, -120, 'Birthday present'],
  [41, -18.75, 'Taxi'],
  [12, 200, 'Rent share'],
];

/** The year that lies behind the first customers. */
export function addHistory(world: World) {
  const now = world.clock.now();
  const post = (customerID: number, [daysAgo, amount, kind, note, asset = 'USD']: Move, reference?: string) =>
    // Everything at a time of day of its own, and always the same one.
    world.ledger.post({
      customerID,
      asset,
      account: 'available',
      amount,
      kind,
      note,
      reference,
      at: now - daysAgo * day - (((daysAgo * 7919) % 600) + 60) * 60_000,
    });

  for (const move of ada) post(1001, move);
  for (const move of grace) post(1002, move);
  for (const move of rich) post(1004, move);
  for (const [ID, moves] of Object.entries(others)) for (const move of moves) post(Number(ID), move);
  for (const [daysAgo, amount, note] of transfers) {
    const reference = `transfer-${daysAgo}`;
    post(1001, [daysAgo, amount, 'transfer', note], reference);
    post(1002, [daysAgo, -amount, 'transfer', note], reference);
  }
}

/** What a balance grows by in a day: interest compounds every second, as customers see it. A year has 360 days. */
const dayGrowth = new BigNumber(Math.expm1(86_400 * Math.log1p(interestRate / 100 / (360 * 86_400))).toPrecision(15));

/** Until when each customer's interest has been paid. */
const paidUntil = (world: World) => world.keep('interest', () => new Map<number, number>());

export const lastInterestTime = (world: World, { ID }: Customer) => paidUntil(world).get(ID) ?? world.clock.now();

/** Money that was advanced on a deposit earns interest as well. */
const earning = ['available', 'instantCredit'];

/** Pays the dollar balance its interest, once for each day that has ended. */
export function payInterest(world: World, { ID }: Customer) {
  const today = startOfDay(world.clock.now());
  const paid = paidUntil(world).get(ID);
  if (paid === today) return;
  const entries: Entry[] = world.ledger
    .of(ID, { asset: 'USD' })
    .filter(({ account }) => earning.includes(account))
    .sort((one, other) => one.at - other.at);
  let at = paid ?? startOfDay(entries[0]?.at ?? today);
  let balance = new BigNumber(0);
  while (at < today) {
    at += day;
    while (entries[0] && entries[0].at < at) balance = balance.plus(entries.shift()?.amount ?? 0);
    const interest = balance.times(dayGrowth).decimalPlaces(8, BigNumber.ROUND_DOWN);
    if (!interest.gt(0)) continue;
    world.ledger.post({ customerID: ID, asset: 'USD', account: 'available', amount: interest, kind: 'interest', at });
    balance = balance.plus(interest);
  }
  paidUntil(world).set(ID, today);
}
