/*
 * Leads one customer through random orders over simulated time and checks that what the areas
 * answer agrees with the ledger. Each test gets a fresh backend with a fixed day and fixed
 * chances; `orders` makes requests from what is there, `ask` sends them over HTTP, and `audit`
 * compares answers with balances. A refused order must leave the customer's entries alone, and one
 * repeated with the same key must add nothing. The last test sends orders at the same time that
 * together cost more than there is.
 */
import BigNumber from 'bignumber.js';
import { coins } from './areas/coins.ts';
import { issueCard } from './areas/debitCard/programme.ts';
import { bookOf as wheelBook, wheelOf } from './areas/giftBox/book.ts';
import { investmentsOf } from './areas/loInvest/book.ts';
import { lotteryOf } from './areas/lottery/book.ts';
import { addPoints, pointsFor } from './areas/membership/book.ts';
import { joinByCode } from './areas/referral/book.ts';
import { marketOf } from './areas/secondaryMarket/market.ts';
import { type Backend, startBackend } from './server.ts';
import { day } from './time.ts';

const customer = { ID: 8001, Email: 'anybody@example.com', password: '' };
const friend = 'ada@example.com';
/** Large enough to be lent when their own money is short. */
const bonus = 3000;
let backend: Backend;

/** Somebody who may do everything, with money of every kind. */
beforeEach(async () => {
  // Always the same day, with the same prices: whatever goes wrong once does so again.
  const today = jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2027, 0, 4, 10));
  // Started while `Date.now` is mocked, and the clock is stopped before the real time comes back,
  // so that the world stays on the chosen day.
  backend = await startBackend();
  const { world } = backend;
  world.log = () => undefined;
  world.clock.stop();
  today.mockRestore();
  // Draws are fixed too. Lottery and wheel have separate rows of numbers, so that using one
  // doesn't shift the other.
  marketOf(world).draw = ([first]) => first;
  lotteryOf(world).chance = chanceOf(3);
  wheelOf(world).chance = chanceOf(4);
  const profile = {
    FullName: 'Robin Vale',
    VerifiedLevel: 7,
    TaxCountry: 'SE',
    ProSavingUser: true,
    ReferralCode: 'ROBIN',
  };
  // The spread leaves the shared `customer` without a profile, so nothing of it is carried into
  // the next test.
  world.customers.push({ ...customer, profile });
  addPoints(world, { ...customer, profile }, 25_000, 'gift_reward');
  // What their balance earns brings something to whoever brought them.
  joinByCode(world, world.customerByEmail('grace@example.com')!, 'ROBIN');
  // `ask` sends this key. It doesn't expire, since the tests move the clock by weeks at a time.
  world.sessions.set('key', { customerID: customer.ID, expires: Number.POSITIVE_INFINITY });
  for (const [asset, amount] of Object.entries({ USD: 20_000, SOL: 90, USDT: 900 })) {
    world.ledger.post({ customerID: customer.ID, asset, account: 'available', amount, kind: 'deposit' });
  }
  // In an account of its own, so that `bonusOf` can tell it from their own money.
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'trial', amount: bonus, kind: 'trialBonus' });
  issueCard(world, { ...customer, profile });
});
afterEach(() => backend.close());

type Request = [method: string, path: string, body?: object];

// biome-ignore lint/suspicious/noExplicitAny: answers are looked into by hand
async function ask([method, path, body]: Request, key = ''): Promise<{ isDone: boolean; answer: any }> {
  const headers = { authorization: 'Bearer key', 'content-type': 'application/json', 'idempotency-key': key };
  const response = await fetch(backend.url + path, { method, headers, body: body && JSON.stringify(body) });
  const answer = await response.json();
  // Areas wrap their results in `Result`, in `result` or not at all. The body of a refusal may
  // come back whole, so `isDone` is what tells success.
  return { isDone: response.ok, answer: answer.Result ?? answer.result ?? answer };
}
const look = async (path: string) => (await ask(['GET', path])).answer;

/** Always the same numbers between 0 and 1. */
function chanceOf(seed: number) {
  let state = seed;
  return () => {
    // The product stays far below 2 ** 53, so no digit is lost, and the modulus is prime, so a
    // seed between 1 and 2147483646 never leads to 0. Seed 1 gives 48271 / 2147483647 first, about
    // 0.00002.
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** Everything that can be ordered, for so many dollars: one of what is there, where it is about something that is. */
const orders: ((dollars: number, chance: () => number) => Promise<Request | undefined> | Request)[] = [
  (dollars) => ['POST', 'exchange-api/exchange/buy-orders/', { payment_type: 'primetrust', fiat_amount: dollars + 10 }],
  (dollars) => ['POST', 'api/reserve/transfer', { Type: 0, To: friend, Amount: dollars * 100 }],
  (dollars) => ['POST', 'saving-api/saving/app-term-deposits/', { amount: dollars, term_days: 90, term_rate: 6.25 }],
  (dollars) => ['POST', 'lo-api/lo-loan/loans/505/invest/', { amount: dollars }],
  (amount) => ['POST', `spending-api/debit/cards/crd_${customer.ID}/add-fund/`, { amount }],
  (amount) => ['POST', `spending-api/debit/cards/crd_${customer.ID}/add-fund/`, { amount, use_credit: true }],
  (amount) => ['POST', 'spending-api/credit/credits/pay/', { amount }],
  () => ['POST', 'spending-api/spending/create-order/', { variation: 3001, quantity: 1, amount: 25 }],
  (_, chance) => {
    const order = { setting_id: 1 + Math.floor(chance() * 3), order_type: 'future_up', fiat_amount: 100 };
    return ['POST', 'crypto-future-api/orders', order];
  },
  (dollars, chance) => {
    // Cents on one side and hundred-millionths of a coin on the other: 500.25 becomes 50025 and
    // 50025000000.
    const order = { CollateralPairID: 1, FiatAmount: Math.round(dollars * 100), CollateralAmount: dollars * 1e8 };
    const way = chance() < 0.5 ? 'convert-fiat2crypto-and-transfer' : 'recall-and-convert-crypto2fiat';
    return ['POST', `api/collateral-pairs/${way}`, order];
  },
  (dollars, chance) => {
    const terms = { CollateralID: 6, InterestRate: 850, Period: 3, IsIsolated: chance() < 0.5 };
    return ['POST', 'api/collateral-loan/create', { ...terms, Amount: dollars * 100, Collateral: 9e8 }];
  },
  async (_, chance) => {
    const loans = await look('api/collateral-loan/history?status=2,3');
    const match = loans[0]?.CollateralLoanMatcheds.find(({ Status }: { Status: number }) => Status === 1);
    const payMethod = [1, 2, 4, 6][Math.floor(chance() * 4)];
    // Without a matched loan to pay this is undefined, and the test goes on to its next step.
    return match && ['POST', `api/collateral-loan/matched/pay/${match.ID}`, { payMethod }];
  },
  (_, chance) => ['PUT', 'api/auth/flex-or-primetrust', { FlexOrPrimetrust: chance() < 0.7 }],
  (amount) => ['POST', 'saving-lottery-api/auth/terms', { term_setting_id: 1, amount }],
  async () => {
    const [term] = await look('saving-lottery-api/auth/terms?status=created');
    return term && ['POST', `saving-lottery-api/auth/terms-void/${term.id}`];
  },
  async () => {
    const rewards: { id: number; can_review: boolean }[] = await look('saving-api/reward/membership-history/');
    const reward = rewards.find(({ can_review }) => can_review);
    return reward && ['POST', `saving-api/reward/membership-history/${reward.id}/review/`, { review_name: 'robin' }];
  },
  async () => {
    const [order] = await look('api/reserve/open');
    return order && ['PUT', `api/reserve/${order.ID}/reject`];
  },
  async (amount) => {
    const { results } = await look('saving-api/saving/paged-all-term-deposits/');
    // The first part is taken whatever its status. A refusal is a useful case too, as it must book
    // nothing.
    const part = results[0]?.matched_term_deposits[0];
    return part && ['POST', `saving-api/saving/term-deposits/${part.id}/cancel/`, { amount }];
  },
  async (amount) => {
    const { results } = await look('lo-api/lo-investment/investments/?status=active');
    return results[0] && ['POST', `lo-api/lo-investment/investments/${results[0].id}/void/`, { amount }];
  },
  () => ['POST', 'api/gift/redeem-ticket'],
  // All they have, and a part of the trial bonus.
  (dollars) => {
    // Whole dollars, rounded down: 1234.56 gives 1234, and the 50 to 100 added in the yearly test
    // take the order beyond their own money.
    const own = backend.world.ledger.balance(customer.ID).dp(0, BigNumber.ROUND_DOWN).toNumber();
    return ['POST', 'lo-api/lo-loan/loans/505/invest/', { amount: own + Math.min(dollars, 100) }];
  },
  () => ['POST', 'api/auth/badge', { BadgeType: 'activity_daily_login', Proof: '' }],
];

/** What has come of the trial bonus: it is there, or lent. */
const bonusOf = () =>
  sum([
    backend.world.ledger.balance(customer.ID, 'trial'),
    ...investmentsOf(backend.world, customer).map((one) => one.bonus ?? 0),
  ]);

/**
 * Added as decimals, so that 0.1 and 0.2 make 0.3 and totals can be compared exactly. The leading
 * 0 is the result for an empty list.
 */
const sum = (amounts: BigNumber.Value[]) => BigNumber.sum(0, ...amounts).toNumber();
/**
 * Kept as text, so that an entry changed in place shows up as well as an added one.
 */
const booked = () => {
  const { entries } = backend.world.ledger;
  return JSON.stringify(entries.filter(({ customerID }) => customerID === customer.ID));
};

/** Every area says what the ledger says, and nothing is spent that isn't there. */
async function audit() {
  const { ledger } = backend.world;
  const held = (account: string, asset = 'USD') => ledger.balance(customer.ID, account, asset).toNumber();
  // Account and asset are joined into one text because a set compares objects by identity; they
  // are split again below.
  const accounts = new Set(ledger.of(customer.ID).map(({ account, asset }) => `${account} ${asset}`));
  const overdrawn = [...accounts].filter((one) => {
    const [account = '', asset] = one.split(' ');
    // Debt is booked below zero, so this account has the opposite limit from the others.
    return account === 'cardDebt' ? held(account) > 0 : held(account, asset) < 0;
  });
  expect(overdrawn).toEqual([]);

  const { RewardAmount: cents, RewardMembershipPoint: points } = await look('api/auth/badge-summary');
  const won = (kind: string) => sum(ledger.of(customer.ID, { kind }).map(({ amount }) => amount));
  expect(cents / 100).toBe(won('badgeReward'));
  const rewards: { RewardType: number; RewardAmount: number }[] = await look('api/auth/badge-history?limit=999');
  const inPoints = rewards.filter(({ RewardType }) => RewardType === 2).map(({ RewardAmount }) => RewardAmount);
  const given = pointsFor(backend.world, customer as never, 'user_badge_result').map(({ amount }) => amount);
  // The summary, the badge history and the membership book each have a figure for the points, and
  // all three must agree.
  expect([sum(inPoints), sum(given)]).toEqual([points, points]);
  const wins = wheelBook(backend.world, customer as never).wins.filter(({ prize }) => prize.kind.startsWith('CASH'));
  expect(sum(wins.map(({ prize }) => prize.reward))).toBe(won('wheelPrize'));

  const home = await look('api/auth/profile-interest');
  const { TotalIn, TotalOut, Balance, Holding } = await look('api/reserve/get-latest-in-out');
  const { FlexOrPrimetrust: isLent, BankAccountBalance } = await look('api/auth/profile');
  // The profile shows no bank balance while the money is lent. Otherwise it is the balance from
  // `profile-interest`, turned from cents into dollars.
  expect(BankAccountBalance).toBe(isLent ? 0 : home.BrenmoorBalance / 100);
  // The large page sizes here and below keep the lists whole; entries on a second page would be
  // missing from the sums.
  const movements: { Amount: number }[] = await look('api/reserve/get-latest-in-out-list?page_size=9999');
  // Money on hold still belongs to them, so what came in less what went out has to equal balance
  // and holding together.
  const all = sum([Balance, Holding]);
  expect([home.BrenmoorBalance / 100, home.BrenmoorBalanceHolding / 100]).toEqual([Balance, Holding]);
  expect([sum([TotalIn, -TotalOut]), sum(movements.map(({ Amount }) => Amount))]).toEqual([all, all]);

  expect(bonusOf()).toBe(bonus);

  const { results: deposits } = await look('saving-api/saving/paged-all-term-deposits/?page_size=999');
  const parts: { status: string; amount: string }[] = deposits.flatMap(
    (deposit: { matched_term_deposits: object[] }) => deposit.matched_term_deposits,
  );
  // A part that is being voided still counts, as its amount must still be in `invested`.
  const lent = parts.filter(({ status }) => status === 'matched' || status === 'voiding');
  expect(sum(lent.map(({ amount }) => amount))).toBe(held('invested'));
  const terms: { amount: number }[] = await look('saving-lottery-api/auth/terms?status=created&limit=999');
  expect(sum(terms.map(({ amount }) => amount))).toBe(held('lottery'));
  const { total_balance } = await look(`spending-api/debit/cards/crd_${customer.ID}/balance/`);
  expect(Number(total_balance.amount)).toBe(held('card'));
  const debt = await look('spending-api/credit/credits/summary/');
  const paid = [-debt.paid_amount, -debt.paid_interest_amount];
  // `0 -` instead of a plain minus: negating a balance of 0 gives -0, which `toBe` does not take
  // for 0.
  expect(sum([debt.amount, debt.interest_amount, ...paid])).toBe(0 - held('cardDebt'));
  const wallet: Record<string, number>[] = await look('api/collateral-loan/collateral-balance');
  for (const { ID, Balance: units, HoldingBalance } of wallet) {
    const { Symbol: symbol = '' } = coins.find((coin) => coin.ID === ID) ?? {};
    const secured = new BigNumber(held('collateral', symbol)).plus(held('pledged', symbol)).times(1e8).toNumber();
    // The free balance can have finer fractions than the answer shows, so it is cut to whole
    // hundred-millionths before comparing.
    const free = ledger.balance(customer.ID, 'available', symbol).times(1e8).integerValue(BigNumber.ROUND_DOWN);
    expect([symbol, units, HoldingBalance]).toEqual([symbol, free.toNumber(), secured]);
  }
}

test.each([1, 2])('whatever a customer does in a year, every amount is where it belongs (%i)', async (seed) => {
  const chance = chanceOf(seed);
  let done = 0;
  for (let step = 0; step < 45; step += 1) {
    // The sixth power favours short waits: 0.5 gives 60 / 64 of a day, 0.9 about 32 days.
    backend.world.clock.move(Math.round(chance() ** 6 * 60 * day));
    // Either way something is read once the clock has moved, so that whatever reading books is
    // already in `before` and isn't put down to the order.
    if (step % 4 === 0) await audit();
    else await look('api/auth/profile');
    // Now and then with a part of a cent, which nobody can order.
    const dollars = Math.round(50 + chance() * 5000) + (step % 10 ? 0.25 : 0.255);
    // `chance` stays below 1, so the index stays within the list. Some entries look things up
    // first, hence the await.
    const order = await orders[Math.floor(chance() * orders.length)]?.(dollars, chance);
    if (!order) continue;
    const before = booked();
    const { isDone, answer } = await ask(order, `order ${step}`);
    // It can have earned a badge.
    await look('api/auth/profile');
    const after = booked();
    // The answer stands on both sides of the first check only to be shown when it fails. In the
    // second, the same key is sent again, as a client does that missed the answer: it must get the
    // same one, with nothing more booked.
    if (!isDone) expect([answer, after]).toEqual([answer, before]);
    else expect([(await ask(order, `order ${step}`)).answer, booked()]).toEqual([answer, after]);
    done += Number(isDone);
  }
  await audit();
  // If nearly all orders were refused, the checks above would prove little.
  expect(done).toBeGreaterThan(15);
});

test('orders that are each covered, and together are not, are never all carried out', async () => {
  const { ledger } = backend.world;
  // Of the 20000 paid in, one such order can be covered, but two would take 24000.50.
  const most = 12_000.25;
  // The first deposit has brought a badge.
  await look('api/auth/profile');
  const before = ledger.balance(customer.ID).toNumber();
  // The transfer, the term deposit, the loan and the first card order. These four return their
  // request directly, without a promise, so the slice depends on the order of the list.
  const spending = orders.slice(1, 5).map((order) => order(most, () => 0) as Request);
  const answers = await Promise.all(spending.map((order) => ask(order)));
  expect(answers.filter(({ isDone }) => isDone)).toHaveLength(1);
  expect(ledger.balance(customer.ID).toNumber()).toBeCloseTo(before - most, 2);
  await audit();
});
