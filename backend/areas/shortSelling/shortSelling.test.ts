/*
 * Drives the short selling endpoints over HTTP against one backend that all tests share, while
 * prices, clock and ledger are changed directly in its world. Each test signs in as a new
 * customer, so positions of earlier tests don't show up. Nothing tells the backend to act on a new
 * price or time: the next request makes it catch up, which is why many tests ask for something
 * before they look at balances. Amounts on the wire are hundred-millionths, except FiatAmount,
 * which is in cents.
 */
import BigNumber from 'bignumber.js';
import { backendForTests, takeEveryCaptcha } from '../../forTests';
import { day, second } from '../../time.ts';

const backend = backendForTests();

/** Everybody is new, has 2,000 dollars and lives abroad; Bitcoin stands at 50,000. */
let people = 0;
let token: string;
const me = () => ({ ID: 7000 + people, email: `short${people}@example.com` });
beforeEach(async () => {
  const { world, url } = backend;
  takeEveryCaptcha(world);
  // With the clock standing still, no interest grows between two requests, and the exact figures
  // below hold. Time passes only through clock.move, and what one test has moved is not turned
  // back for the next.
  world.clock.stop();
  world.prices.set('BTC', 50_000);
  world.prices.set('USDT', 1);
  // Has to come before me(), which derives the ID and the address from this count.
  people += 1;
  const { ID, email } = me();
  world.customers.push({ ID, Email: email, password: 'Savings2027!', profile: { VerifiedLevel: 7, TaxCountry: 'SE' } });
  world.ledger.post({ customerID: ID, asset: 'USD', account: 'available', amount: 2000, kind: 'gift' });
  const answer = await fetch(`${url}sdk-api/account/app-authenticate`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, password: 'Savings2027!' }),
  });
  ({ token } = await answer.json());
});

// biome-ignore lint/suspicious/noExplicitAny: answers are looked into by hand
async function ask(path: string, body?: object, headers = {}): Promise<any> {
  // A body makes it a POST. The extra headers come last, so a test can add to the usual ones or
  // replace them.
  const answer = await fetch(`${backend.url}api/collateral-pairs/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${token}`, ...(body && { 'content-type': 'application/json' }), ...headers },
    body: body && JSON.stringify(body),
  });
  const { Result, Error: error } = await answer.json();
  // A refusal is returned, not thrown, so that tests can read its Code. Only a null or absent
  // Result gives way to the error; false would come through.
  return Result ?? error;
}
/**
 * Reads the ledger without a request, so it doesn't make the backend catch up with prices or time.
 */
const dollars = () => backend.world.ledger.balance(me().ID).toNumber();
const practice = async () => (await ask('trials')).TrialBalance / 100;

/** 500 dollars secure 0.02 Bitcoin at 50,000. */
const order = {
  CollateralPairID: 1,
  CollateralAmount: 1000e8,
  BorrowAmount: 0.02e8,
  BorrowFeeAmount: 0.00004e8,
  FiatCollateralAmount: 500e8,
  StopPrice: 60_000,
  ProfitPrice: 0,
  TradeType: 0,
  Trial: false,
};
interface Owing {
  BorrowBalance: number;
  InterestBalance: number;
}
/** What closing all of it costs at a price. */
const bill = ({ BorrowBalance, InterestBalance }: Owing, price: number, base = 0.02e8) => {
  // The fee is 0.2% of base. A simple order pays it on what was first borrowed, hence the default;
  // for a pair, the amount paid back has to be passed. Right after opening, 0.02004 owed plus
  // 0.00004 makes 0.02008 coins, or 1,004 dollars at 50,000.
  const BorrowFeeAmount = new BigNumber(base).times(0.002).toNumber();
  const coins = BigNumber.sum(BorrowBalance, InterestBalance, BorrowFeeAmount).div(1e8);
  const CollateralAmount = coins.times(price).dp(2).times(1e8).toNumber();
  return { CollateralAmount, BorrowAmount: BorrowBalance, BorrowFeeAmount, InterestAmount: InterestBalance };
};

test('a simple order leaves its stake, plus what the price fell, less fees and interest', async () => {
  const { ID, ...opened } = await ask('orders/create', order);
  expect(opened).toMatchObject({ CollateralBalance: 1500e8, BorrowBalance: 0.02004e8, RequestPrice: 50_000 });
  expect(dollars()).toBe(1500);
  expect(await ask(`orders/top-up/${ID}`, { CollateralAmount: 100e8 })).toBe(true);
  expect(await ask(`orders/recall/${ID}`, { CollateralAmount: 80e8, StopPrice: 61_000, ProfitPrice: 0 })).toBe(true);
  expect(dollars()).toBe(1480);

  backend.world.clock.move(30 * day);
  backend.world.prices.set('BTC', 45_000);
  const grown = await ask(`orders/info/${ID}`);
  // Interest runs at 8% a year on the debt including its fee, and part units are dropped:
  // 13,176.98 becomes 13,176.
  const interest = Math.floor((0.02004e8 * 0.08 * 30) / 365);
  expect(grown).toMatchObject({ StopPrice: 61_000, InterestBalance: interest });
  // Taken only now because free dollars earn as well while the clock moves, and just the effect of
  // the sale is to be measured.
  const before = dollars();
  const { CollateralAmount, ...parts } = bill(grown, 45_000);
  expect(await ask(`orders/sell/${ID}`, { CollateralAmount, ...parts })).toBe(true);
  // The order holds 1,500 + 100 - 80 = 1,520. Buying back 0.02021176 coins at 45,000 costs 909.53,
  // so 610.47 comes back, and the result is 1,000 - 909.53 = 90.47.
  expect(dollars() - before).toBeCloseTo(1520 - CollateralAmount / 1e8, 8);
  expect(await ask(`orders/info/${ID}`)).toMatchObject({ Status: 3, PnlCollateralAmount: 1000e8 - CollateralAmount });
  expect((await ask(`orders/sell/${ID}`, { CollateralAmount, ...parts })).Code).toBe(-9000);
});

test('practice has money of its own', async () => {
  const { ID } = await ask('orders/create', { ...order, Trial: true });
  // Practice starts with 10,000, of which 500 is now the stake; the real dollars stay untouched.
  expect([dollars(), await practice()]).toEqual([2000, 9500]);
  expect(await ask('orders/list?status=1&trial=false')).toEqual([]);
  expect(await ask('orders/list?status=1&trial=true')).toMatchObject([{ ID }]);
  await ask('convert-fiat2crypto-and-transfer', {
    CollateralPairID: 1,
    FiatAmount: 20_000,
    CollateralAmount: 200e8,
    Trial: true,
  });
  expect([dollars(), await practice()]).toEqual([2000, 9300]);
  expect(await ask('users?trial=true')).toMatchObject([{ CollateralBalance: 200e8 }]);
});

// Closing happens at the price found, not at the limit: 0.02008 coins cost 1,124.48 at 56,000 and
// 943.76 at 47,000, against the 1,000 that the sale brought. An undefined result stands for an
// order that stays open, with its stake of 500 still tied up.
test.each([
  ['the price rose past the stop loss', { StopPrice: 55_000 }, 56_000, -124.48],
  ['the price fell to the take profit', { ProfitPrice: 48_000 }, 47_000, 56.24],
  ['nothing has been reached', { ProfitPrice: 40_000 }, 47_000, undefined],
])('a position is closed by itself: %s', async (_, prices, price, result) => {
  const { ID } = await ask('orders/create', { ...order, ...prices });
  backend.world.prices.set('BTC', price);
  const { Status, PnlCollateralAmount } = await ask(`orders/info/${ID}`);
  expect(Status).toBe(result === undefined ? 1 : 3);
  expect(PnlCollateralAmount / 1e8).toBeCloseTo(result ?? 0, 2);
  expect(dollars()).toBeCloseTo(result === undefined ? 1500 : 2000 + result, 2);
});

test('whoever comes back late finds a position closed in its moment, and what it left has earned since', async () => {
  const { world } = backend;
  await ask('orders/create', { ...order, StopPrice: 55_000 });
  world.clock.move(5 * second);
  world.prices.set('BTC', 56_000);
  world.clock.move(60 * second);
  world.prices.set('BTC', 70_000);
  // One look now has to cover a month, in steps of hours. The first step already lands on 70,000,
  // so the backend must search back to the second in which 56,000 was reached.
  world.clock.move(30 * day);
  await ask('orders/list');
  // 4% a year for a month.
  expect(dollars()).toBeCloseTo((2000 - 124.48) * (1 + 0.04 / 12), 0);
});

test('collateral secures one sale at a time: an order whose collateral is gone is cancelled at its price', async () => {
  const pair = { CollateralPairID: 1, Trial: false, StopPrice: null, ProfitPrice: null };
  const all = { ...pair, FiatAmount: 30_000, CollateralAmount: 300e8 };
  // A cent more each way would make money out of nothing.
  expect(await ask('convert-fiat2crypto-and-transfer', { ...all, CollateralAmount: 302e8 })).toMatchObject({
    Code: -9000,
  });
  await ask('convert-fiat2crypto-and-transfer', all);
  const sale = { ...pair, BorrowAmount: 0.01e8, BorrowFeeAmount: 0.00002e8, StopPrice: 60_000, ProfitPrice: 0 };
  // Selling 0.01 coins for 520 and 530 means expected prices of 52,000 and 53,000. Both orders are
  // accepted, since waiting ones are checked against the collateral again when their price comes.
  for (const price of [520, 530]) {
    expect(await ask('borrow', { ...sale, CollateralAmount: price * 1e8, TradeType: 1 })).toBe(true);
  }
  // Reaches both prices at once. The first order filled uses up the collateral, so the other one
  // fails its check and is cancelled.
  backend.world.prices.set('BTC', 53_000);
  expect(await ask('users')).toMatchObject([{ BorrowBalance: 0.01002e8, BorrowPendingBalance: 0 }]);
  const states = await ask('user-transactions?types=3');
  // Sorted, because the test only asks that one is done (1) and one cancelled (2), not which.
  expect(states.map((one: { Status: number }) => one.Status).sort()).toEqual([1, 2]);
});

test('orders that rest on something old, or on too little, change nothing', async () => {
  const code = async (path: string, body: object, headers?: object) => (await ask(path, body, headers)).Code;
  // 1,011 dollars for 0.02 coins is a price of 50,550, about 1% away from the real one.
  expect(await code('orders/create', { ...order, CollateralAmount: 1011e8 })).toBe(-9036);
  expect(await code('orders/create', { ...order, BorrowFeeAmount: 0 })).toBe(-9000);
  expect(await code('orders/create', order, { country: 'US' })).toBe(-9040);
  // Leaves 400 dollars, less than the stake of 500. The amount is given back below, so that the
  // same order can then succeed.
  backend.world.ledger.post({ customerID: me().ID, asset: 'USD', account: 'available', amount: -1600, kind: 'gift' });
  expect(await code('orders/create', order)).toBe(-2003);
  backend.world.ledger.post({ customerID: me().ID, asset: 'USD', account: 'available', amount: 1600, kind: 'gift' });
  expect(await ask('orders/list?status=1')).toEqual([]);

  const { ID, ...opened } = await ask('orders/create', order);
  const asked = bill(opened, 50_000);
  expect(await code(`orders/sell/${ID}`, bill(opened, 50_600))).toBe(-9036);
  backend.world.clock.move(day);
  // The bill was made a day ago with no interest in it, and some has grown since.
  expect(await code(`orders/sell/${ID}`, asked)).toBe(-9035);
  // A stop loss below the current 50,000 would be reached at once.
  expect(await code(`orders/price/${ID}`, { StopPrice: 49_000 })).toBe(-9036);
  expect(await ask(`orders/info/${ID}`)).toMatchObject({ Status: 1, StopPrice: 60_000 });
});

test('a pair takes dollars, sells at the expected price, is repaid in parts and gives the rest back', async () => {
  const pair = { CollateralPairID: 1, Trial: false };
  await ask('convert-fiat2crypto-and-transfer', { ...pair, FiatAmount: 60_000, CollateralAmount: 600e8 });
  const sale = { ...pair, BorrowAmount: 0.01e8, BorrowFeeAmount: 0.00002e8, StopPrice: 65_000, ProfitPrice: 0 };
  expect(await ask('borrow', { ...sale, CollateralAmount: 500e8, TradeType: 0 })).toBe(true);
  expect(await ask('borrow', { ...sale, CollateralAmount: 520e8, TradeType: 1 })).toBe(true);
  // The pair holds its 600 plus the 500 of the first sale. The debt of 0.01002 coins is worth 501
  // against those 500, hence a loss of 1.
  expect(await ask('users')).toMatchObject([
    { CollateralBalance: 1100e8, BorrowBalance: 0.01002e8, BorrowPendingBalance: 0.01002e8, PNLAmount: -1e8 },
  ]);
  expect(await ask('user-transactions?types=3&status=0')).toMatchObject([{ RequestBorrowPrice: 52_000 }]);

  // The waiting order is filled at its expected 52,000 and not at 52,500, so the collateral grows
  // by 520 to 1,620.
  backend.world.prices.set('BTC', 52_500);
  expect(await ask('user-transactions?types=3&status=0')).toEqual([]);
  expect(await ask('user-transactions?types=3&status=1')).toHaveLength(2);
  const half = bill({ BorrowBalance: 0.01002e8, InterestBalance: 0 }, 52_500, 0.01002e8);
  expect(await ask('sell', { ...pair, ...half, StopPrice: 70_000, ProfitPrice: 45_000 })).toBe(true);
  // repay takes the coins from the customer's own balance: 0.01002 plus a fee of 0.00002004, which
  // 0.0101 covers.
  backend.world.ledger.post({ customerID: me().ID, asset: 'BTC', account: 'available', amount: 0.0101, kind: 'gift' });
  const { CollateralAmount: _, ...rest } = half;
  expect(await ask('repay', { ...pair, ...rest, StopPrice: 0, ProfitPrice: 0 })).toBe(true);

  // Only the sale from the pair cost collateral, 527.10, so 1,092.90 is left; the repayment with
  // own coins took none.
  const left = 1620 - half.CollateralAmount / 1e8;
  const [{ CollateralBalance, BorrowBalance }] = await ask('users');
  expect([CollateralBalance / 1e8, BorrowBalance]).toEqual([left, 0]);
  const all = {
    ...pair,
    FiatAmount: Math.round(left * 100),
    CollateralAmount: Math.round(left * 1e8),
    StopPrice: null,
    ProfitPrice: null,
  };
  expect(await ask('recall-and-convert-crypto2fiat', all)).toBe(true);
  expect(dollars()).toBeCloseTo(1400 + left, 8);
  expect((await ask('recall-and-convert-crypto2fiat', all)).Code).toBe(-2003);
});

// Dollars are whole cents, rounded to the nearest: 100.02000399 coins at 0.9998 are worth
// 99.99999999 and bring 100, while 33.33 are worth 33.323334 and bring 33.32.
test.each([
  // A digit of the coins is missing, and nobody's cent.
  [100, 100.02000399, 0.9998],
  [33.32, 33.33, 0.9998],
])('%s dollars come back for %s coins of a pair', async (brought, coins, price) => {
  backend.world.prices.set('USDT', price);
  const pair = { CollateralPairID: 1, Trial: false, StopPrice: null, ProfitPrice: null };
  await ask('convert-fiat2crypto-and-transfer', {
    ...pair,
    FiatAmount: 500_00,
    CollateralAmount: Math.round(500e8 / price),
  });
  const before = dollars();
  const FiatAmount = new BigNumber(coins).times(price).times(100).toNumber();
  const CollateralAmount = new BigNumber(coins).times(1e8).toNumber();
  expect(await ask('recall-and-convert-crypto2fiat', { ...pair, FiatAmount, CollateralAmount })).toBe(true);
  // Compared exactly, so the difference is taken with BigNumber; plain subtraction could leave a
  // binary remainder.
  expect(new BigNumber(dollars()).minus(before).toNumber()).toBe(brought);
});

test('an order that waits keeps its stop loss when the position before it is closed', async () => {
  const pair = { CollateralPairID: 1, Trial: false };
  await ask('convert-fiat2crypto-and-transfer', { ...pair, FiatAmount: 100_000, CollateralAmount: 1000e8 });
  const sale = { ...pair, BorrowAmount: 0.01e8, BorrowFeeAmount: 0.00002e8, ProfitPrice: 0 };
  await ask('borrow', { ...sale, CollateralAmount: 500e8, TradeType: 0, StopPrice: 60_000 });
  await ask('borrow', { ...sale, CollateralAmount: 540e8, TradeType: 1, StopPrice: 62_000 });
  // Moves the stop of the open position only; the waiting order keeps the 62,000 that it was
  // placed with.
  await ask('price', { ...pair, StopPrice: 51_000, ProfitPrice: 0 });
  // Past the stop of 51,000 but short of the 54,000 that the other order waits for. Closing sets
  // the account's own stop to 0.
  backend.world.prices.set('BTC', 52_000);
  expect(await ask('users')).toMatchObject([{ BorrowBalance: 0, BorrowPendingBalance: 0.01002e8 }]);
  backend.world.prices.set('BTC', 55_000);
  // With no debt left, filling puts the order's own limits on the account, which is where 62,000
  // comes from.
  expect(await ask('users')).toMatchObject([{ BorrowBalance: 0.01002e8, StopPrice: 62_000 }]);
});

test('interest is told by the day', async () => {
  await ask('convert-fiat2crypto-and-transfer', {
    CollateralPairID: 1,
    FiatAmount: 100_000,
    CollateralAmount: 1000e8,
  });
  const sale = { CollateralPairID: 1, BorrowAmount: 0.02e8, BorrowFeeAmount: 0.00004e8, StopPrice: 80_000 };
  await ask('borrow', { ...sale, CollateralAmount: 1000e8, TradeType: 0 });
  backend.world.clock.move(3 * day);
  const days = await ask('user-transactions-by-date?types=4');
  // Three times 24 hours, begun in the middle of a day, touch four dates.
  expect(days).toHaveLength(4);
  const [{ InterestBalance }] = await ask('users');
  const told = days.reduce((sum: number, one: { InterestAmount: number }) => sum + one.InterestAmount, 0);
  // Each of the four entries may be off by a part of a unit through rounding, so the sum may
  // differ slightly from the balance.
  expect(Math.abs(InterestBalance - told)).toBeLessThan(4);
});
