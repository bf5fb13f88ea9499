import BigNumber from 'bignumber.js';
import type { Entry } from '../ledger.ts';
import { day, minute, second, startOfDay } from '../time.ts';
import type { Customer, World } from '../world.ts';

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
      at: now - daysAgo * day - (((daysAgo * 7919) % 600) + 60) * minute,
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

/** What a dollar grows by in so much time: interest compounds every second, as customers see it. A year has 360 days. */
export const growth = (milliseconds: number) =>
  Math.expm1((milliseconds / second) * Math.log1p((interestRate / 100 / (360 * day)) * second));

/** How often interest is paid, in milliseconds. A test that counts every fraction of a cent has it paid once a day. */
export const interestRhythm = (world: World) => world.keep('interestRhythm', () => ({ every: 1000 }));

interface Paid {
  until: number;
  /** The payment of the day that runs: it grows until the day is over. */
  today?: Entry;
}

const paidOf = (world: World, { ID }: Customer) =>
  world.keep<Paid>(`interest.${ID}`, () => ({ until: Number.NEGATIVE_INFINITY }));

export const lastInterestTime = (world: World, customer: Customer) => paidOf(world, customer).until;

/** Whether the balance is lent to borrowers, and earns. Otherwise it lies with the custodian. */
export const isLent = ({ profile }: Customer) => profile.FlexOrPrimetrust !== false;
/** Money that was advanced on a deposit earns as well, and the bonus to begin with does so for everybody. */
export const earningOf = (customer: Customer) =>
  isLent(customer) ? ['available', 'instantCredit', 'trial'] : ['trial'];

/**
 * Pays the dollar balance its interest on what was there at each moment: whoever spends keeps what the money has earned
 * until then. A day is one entry, which grows.
 */
export function payInterest(world: World, customer: Customer) {
  const { every } = interestRhythm(world);
  const now = Math.floor(world.clock.now() / every) * every;
  const paid = paidOf(world, customer);
  if (paid.until >= now) return;
  const earning = earningOf(customer);
  const entries = world.ledger
    .of(customer.ID, { asset: 'USD' })
    .filter(({ account }) => earning.includes(account))
    .sort((one, other) => one.at - other.at);
  let at = Math.max(paid.until, Math.min(entries[0]?.at ?? now, now));
  let balance = new BigNumber(0);
  let interest = new BigNumber(0);
  let next = 0;
  while (at < now) {
    for (; (entries[next]?.at ?? now) <= at; next += 1) balance = balance.plus(entries[next]?.amount ?? 0);
    const endOfDay = startOfDay(at) + day;
    const to = Math.min(entries[next]?.at ?? now, endOfDay, now);
    if (balance.gt(0)) interest = interest.plus(balance.plus(interest).times(growth(to - at)));
    at = to;
    if (at < endOfDay && at < now) continue;
    const earned = post(world, customer, paid, interest, at);
    if (isLent(customer)) balance = balance.plus(earned);
    interest = new BigNumber(0);
    if (at === endOfDay) paid.today = undefined;
  }
  paid.until = now;
}

/** Adds to the payment of the day; says how much. */
function post(world: World, { ID }: Customer, paid: Paid, earned: BigNumber, at: number): BigNumber {
  const amount = earned.decimalPlaces(16, BigNumber.ROUND_DOWN);
  if (amount.isZero()) return amount;
  if (paid.today) Object.assign(paid.today, { amount: amount.plus(paid.today.amount).toFixed(), at });
  else {
    const entry = { customerID: ID, asset: 'USD', account: 'available', kind: 'interest' };
    paid.today = world.ledger.post({ ...entry, amount, at });
  }
  return amount;
}
