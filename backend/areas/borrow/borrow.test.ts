/*
 * Drives a running test backend over HTTP as a borrower and checks what becomes of loans, coins
 * and dollars. A fresh customer is signed in before each test; coins are put straight into the
 * ledger or received as deposits, a loan is requested, and then time or prices are changed by
 * hand. Answers from the API are compared with ledger balances. The two use different scales: on
 * the wire dollars are cents and coins are units of 1e-8, while the balance helpers count whole
 * dollars and coins. World and clock are shared by the tests, so their steps depend on order.
 */
import BigNumber from 'bignumber.js';
import { backendForTests, takeEveryCaptcha } from '../../forTests';
import { day, minute } from '../../time.ts';
import { receiveCoins } from '../coinDeposits';
import { addressOf, balanceOf, coinBySymbol } from '../coins';

const backend = backendForTests();
let token: string;
let email: string;

/** The people of this backend are shared by all tests: each one borrows for somebody new. */
let people = 0;
beforeEach(async () => {
  const { world, url } = backend;
  takeEveryCaptcha(world);
  world.clock.stop();
  // Both prices are set again here because tests lower the one of Solana, and the world outlives
  // them.
  world.prices.set('SOL', 100);
  world.prices.set('LINK', 10);
  people += 1;
  email = `borrower${people}@example.com`;
  world.customers.push({
    ID: 5000 + people,
    Email: email,
    password: 'Savings2027!',
    profile: { VerifiedLevel: 7, TaxCountry: 'US' },
  });
  const answer = await fetch(`${url}sdk-api/account/app-authenticate`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, password: 'Savings2027!' }),
  });
  // The outer parentheses are needed: without them the line would start a block instead of
  // assigning to the outer variable.
  ({ token } = await answer.json());
});
/**
 * Looked up at each call, since the email changes from test to test.
 */
const customer = () => backend.world.customerByEmail(email)!;
const give = (asset: string, amount: number) =>
  backend.world.ledger.post({ customerID: customer().ID, asset, account: 'available', amount, kind: 'gift' });
const held = (symbol: string, account = 'available') =>
  balanceOf(backend.world, customer(), coinBySymbol(symbol)!, account).toNumber();
const dollars = () => backend.world.ledger.balance(customer().ID).toNumber();

// biome-ignore lint/suspicious/noExplicitAny: answers are looked into by hand
async function ask(method: string, path: string, body?: object): Promise<any> {
  // The path is resolved like any URL, so one that starts with "../" leaves collateral-loan and
  // reaches a neighbouring area of the API.
  const answer = await fetch(`${backend.url}api/collateral-loan/${path}`, {
    method,
    headers: { authorization: `Bearer ${token}`, ...(body && { 'content-type': 'application/json' }) },
    body: body && JSON.stringify(body),
  });
  const { Result, Error: error, Count } = await answer.json();
  // A refusal comes back as a value instead of being thrown, so tests can match its Code. An
  // answer with a Count is a list, and its Result is handed over as it is.
  return Count === undefined ? (Result ?? error) : Result;
}

/** Solana (6) at 100 dollars, 170 % of the loan: 17 of them secure 1,000 dollars. */
const create = (more: object = {}) =>
  ask('POST', 'create', {
    Amount: 100_000,
    Collateral: 17e8,
    CollateralID: 6,
    FiatCurrency: 'USD',
    InterestRate: 850,
    Period: 3,
    IsIsolated: true,
    ...more,
  });
/**
 * Reads the loan anew and picks its first match; a loan lent by several has more. After a change
 * of price or time, tests call this before they look at balances.
 */
const only = async (ID: number) => {
  const loan = await ask('GET', `detail/${ID}`);
  return { loan, match: loan.CollateralLoanMatcheds[0] };
};

test('a loan waits for its coins, is lent by two, and gives the coins back when it is paid', async () => {
  const { world } = backend;
  give('SOL', 7);
  const made = await create();
  // 17 coins are required and 7 are there, so those are pledged at once and CollateralAmount asks
  // for the other 10.
  expect(made).toMatchObject({ Status: 0, CollateralRequired: 17e8, CollateralBalance: 7e8, CollateralAmount: 10e8 });
  expect([held('SOL'), held('SOL', 'pledged'), dollars()]).toEqual([0, 7, 0]);

  const address = addressOf(world, customer(), coinBySymbol('SOL')!);
  receiveCoins(world, address, 4);
  // What has come is counted: nobody is asked for all of it again.
  expect((await only(made.ID)).loan).toMatchObject({ Status: 0, CollateralAmount: 6e8 });
  // With 7 and 4 already counted, 6.5 more make 17.5: 17 are pledged and half a coin stays
  // available. Only the first lender's 500 dollars have arrived by then.
  receiveCoins(world, address, 6.5);
  const { loan } = await only(made.ID);
  expect(loan).toMatchObject({ Status: 2, MatchedAmount: 50_000 });
  expect([held('SOL'), held('SOL', 'pledged'), dollars()]).toEqual([0.5, 17, 500]);
  // The second lender follows within this minute, and the 17 coins are split evenly, 8.5 for each
  // match.
  world.clock.move(minute);
  const { CollateralLoanMatcheds: matches } = await ask('GET', `detail/${made.ID}`);
  expect(matches.map((one: { Collateral: number }) => one.Collateral)).toEqual([8.5e8, 8.5e8]);
  expect(dollars()).toBe(1000);

  // The loan brought 1,000 dollars, which can't cover interest and fees as well.
  give('USD', 100);
  world.clock.move(30 * day);
  for (const { ID } of matches) await ask('POST', `matched/pay/${ID}`, { payMethod: 1 });
  expect((await only(made.ID)).loan.Status).toBe(4);
  expect([held('SOL'), held('SOL', 'pledged')]).toEqual([17.5, 0]);
  // 30 days of 8.5 %, 15 more as notice, one percent for the match; and what the balance has earned meanwhile.
  const earned = world.ledger.of(customer().ID, { kind: 'interest' }).map(({ amount }) => amount);
  // Interest credited to the dollar balance would make the payment look smaller, so it is added
  // back. The leading 0 keeps the sum a number when nothing was earned.
  const paid = new BigNumber(1100).plus(BigNumber.sum(0, ...earned)).minus(dollars());
  // Each match of 500 dollars is rounded by itself: 500 × 8.5 % × 30 / 360 gives 3.54, and 15 days
  // give 1.77. Two of each make 7.08 and 3.54.
  expect(paid.toNumber()).toBe(1000 + 7.08 + 3.54 + 10);
});

/** An isolated loan that is matched at once: 500 dollars with 20 Solana, 400 % of it. */
async function isolated() {
  // Ten more than the loan takes, so that some stay available for topping up.
  give('SOL', 30);
  const { ID } = await create({ Amount: 50_000, Collateral: 20e8 });
  const { match } = await only(ID);
  return { loan: ID, match: match.ID as number };
}
test('who never pays loses what the coins were worth two weeks after the end, whenever somebody looks', async () => {
  const { loan } = await isolated();
  // The clock moves on by more than 160 days below, and the same token has to work afterwards.
  Object.assign(backend.world.sessions.get(token)!, { expires: Number.POSITIVE_INFINITY });
  // Three months count as 90 days, and an unpaid loan waits 14 more. The extra minute matters
  // because the sale needs a time later than that limit, not equal to it.
  backend.world.clock.move((90 + 14) * day + minute);
  // Halved only after the limit has passed. The sale must still use the price at the limit: at 50
  // dollars it would take about 10.4 coins instead of 5.2.
  backend.world.prices.set('SOL', 50);
  backend.world.clock.move(60 * day);
  const { match } = await only(loan);
  // 510.63 dollars and two percent, at 100 dollars a coin.
  expect(match).toMatchObject({ Status: 23, LiquidateCollateral: 5.208426e8, ReturnCollateral: 14.791574e8 });
  const [told] = await ask('GET', '../auth/notification?category=0');
  expect(told.ViewingContent).toContain('sold collateral to repay your loan of $500.00');
});

/** The credit line: 10 Solana secure up to 588.23 dollars, of which 500 are borrowed. */
async function onLine() {
  give('SOL', 30);
  await ask('POST', 'collateral-credit/topup/6', { Amount: 10e8 });
  // No collateral of its own is named, because the coins moved to the collateral account secure
  // this loan.
  const { ID } = await create({ Amount: 50_000, Collateral: 0, IsIsolated: false });
  const { match } = await only(ID);
  return { loan: ID, match: match.ID as number };
}
const available = () => ask('GET', 'collateral-credit/available');

test('excess collateral can be taken back, and no more', async () => {
  const { match } = await isolated();
  const path = `matched/recall/${match}`;
  expect(await ask('GET', path)).toMatchObject({ CanRecall: true, RequireCollateral: 8.5e8, CurrentCollateral: 20e8 });
  // 500 dollars need 8.5 coins at 170 %, so 11.5 of the 20 are free; a hundredth more is refused.
  expect(await ask('POST', path, { Amount: 11.51e8 })).toMatchObject({ Code: -2003 });
  expect(await ask('POST', path, { Amount: 11.5e8 })).toBe(true);
  expect([held('SOL'), held('SOL', 'pledged')]).toEqual([21.5, 8.5]);
  expect(await ask('GET', path)).toMatchObject({ CanRecall: false, CurrentCollateralRate: 170 });
});

test('the credit line is one number everywhere, and can do without what it lends nothing for', async () => {
  const { match } = await onLine();
  const summary = await ask('GET', 'collateral-credit/summary');
  // 1,000 dollars of coins divided by 1.7 are 588.23, less 500 owed: 88.23 dollars, in cents.
  expect([await available(), summary.CreditAvailableAmount, summary.CollateralAmount]).toEqual([8823, 8823, 8823]);
  expect(summary).toMatchObject({ SumAmount: 50_000, CollateralRate: 200, RecallRate: 170, LiquidateRate: 128 });
  expect(await ask('GET', 'collateral-credit/recall/6')).toBe(1.5e8);
  // Alone it needs what the line would lack.
  expect((await ask('GET', `matched/isolated/${match}`)).IsolatedCollaterals).toMatchObject([
    { Symbol: 'SOL', MinCollateral: 8.5e8, MaxCollateral: 10e8 },
  ]);
  expect(await ask('POST', `matched/isolated/${match}`, { CollateralID: 6, Amount: 9e8 })).toBe(true);
  // One coin stays in the line, with no debt left against it: 100 / 1.7 is 58.82 dollars.
  expect([await available(), held('SOL', 'collateral'), held('SOL', 'pledged')]).toEqual([5882, 1, 9]);
  // The loan stays in its list, and so does its debt.
  expect((await ask('GET', 'history?isolated=false')).map((loan: { Amount: number }) => loan.Amount)).toEqual([50_000]);
  expect((await ask('GET', 'collateral-credit/summary')).SumAmount).toBe(50_000);
  expect((await ask('GET', 'collateral-isolated/summary')).SumAmount).toBe(0);
});

test.each([
  ['sold where nobody wanted it topped up', false, 23],
  ['topped up where somebody did', true, 1],
])('when its price falls, collateral is %s', async (_case, isToppedUp, status) => {
  const { loan } = await isolated();
  if (isToppedUp) await ask('PUT', `auto-topup/${loan}?isAutoTopup=true`);
  // 20 of them are worth 600 dollars then, 120 % of the loan.
  backend.world.prices.set('SOL', 30);
  const { match } = await only(loan);
  expect(match.Status).toBe(status);
  if (isToppedUp) {
    expect(match.CollateralAmountRate).toBe(170);
    // Reaching 170 % again takes 28.33 coins, so 8.33 of the 10 available ones are added. That
    // amount is rounded up to eight decimals, hence the tolerance.
    expect(held('SOL')).toBeCloseTo(30 - (500 * 1.7) / 30, 6);
  } else {
    // 500 dollars and two percent for the sale; the rest comes back.
    expect([match.LiquidateCollateral, match.ReturnCollateral]).toEqual([17e8, 3e8]);
    // The 10 that were never pledged and the 3 left over from the sale.
    expect(held('SOL')).toBe(13);
  }
});

test('the credit line sells its coins when they are worth too little, and not before', async () => {
  const { loan } = await onLine();
  // Ten coins are worth 650 dollars now, 130 % of the debt and just above the 128 % at which they
  // are sold.
  backend.world.prices.set('SOL', 65);
  expect((await only(loan)).match.Status).toBe(1);
  // 640 / 1.28 is exactly the 500 owed, and reaching the limit already counts as too low.
  backend.world.prices.set('SOL', 64);
  expect((await only(loan)).match.Status).toBe(23);
  expect(await available()).toBeGreaterThan(0);
});

test.each([
  ['dollars', 1],
  ['collateral', 2],
  ['a new loan', 4],
  ['stablecoins', 6],
])('a loan is paid with %s', async (_case, payMethod) => {
  const { loan, match } = await isolated();
  give('USD', 10);
  give('USDT', 600);
  const { Amount, PayFee, MatchingFee, PayCollaterals } = await ask('GET', `matched/pay/${match}`);
  const total = (Amount + PayFee + MatchingFee) / 100;
  // Available and pledged coins are added up, so that merely releasing the pledge doesn't look
  // like a payment.
  const before = { dollars: dollars(), USDT: held('USDT'), SOL: held('SOL') + held('SOL', 'pledged') };
  expect(await ask('POST', `matched/pay/${match}`, { payMethod })).toBe(true);
  expect((await only(loan)).loan.Status).toBe(4);
  expect(await ask('POST', `matched/pay/${match}`, { payMethod })).toMatchObject({ Code: -9000 });
  const paid = {
    dollars: before.dollars - dollars(),
    USDT: before.USDT - held('USDT'),
    SOL: before.SOL - held('SOL') - held('SOL', 'pledged'),
  };
  expect(paid.dollars).toBeCloseTo(payMethod === 1 ? total : 0, 8);
  expect(paid.USDT).toBeCloseTo(payMethod === 6 ? total : 0, 8);
  expect(paid.SOL).toBeCloseTo(payMethod === 2 ? PayCollaterals[0].CapturedBalance / 1e8 : 0, 8);
  // A new loan takes over the security of the old one, so its 20 coins stay pledged; the other
  // ways release them.
  expect(held('SOL', 'pledged')).toBe(payMethod === 4 ? 20 : 0);
});

test('a coin whose deposits are announced needs no announcement beside the loan', async () => {
  backend.world.prices.set('BCH', 400);
  const { ID, CollateralAmount } = await create({ CollateralID: 11, Collateral: 4e8 });
  receiveCoins(backend.world, addressOf(backend.world, customer(), coinBySymbol('BCH')!), CollateralAmount / 1e8);
  expect((await only(ID)).loan.Status).toBe(2);
});

test('coins that come too late secure nothing, and are the customer’s as before', async () => {
  give('SOL', 7);
  const { ID } = await create();
  backend.world.clock.move(61 * minute);
  // Together with the first 7 this would be exactly enough, so only the delay can explain the
  // outcome.
  give('SOL', 10);
  expect((await only(ID)).loan.Status).toBe(9);
  expect([held('SOL'), held('SOL', 'pledged')]).toEqual([17, 0]);
});

// Each case changes the valid request just enough for one refusal. 16 coins secure only 941
// dollars; 10,200 do secure the 600,000 asked for, which leaves the lenders' funds as the
// obstacle; and 1,000 dollars buy 100 LINK at 10 dollars, not 103.
test.each([
  ['too little collateral', { Collateral: 16e8 }, -9000],
  ['a rate that nobody offers', { InterestRate: 100 }, -9000],
  ['a promotion of the other kind', { PromotionID: 32, InterestRate: 800 }, -9000],
  ['more than all lenders have', { Amount: 60_000_000, Collateral: 10_200e8 }, -9030],
  ['a coin at its cap', { CollateralID: 13, Collateral: 1e8 }, -9024],
  ['a price that has changed', { Type: 1, ExchangeCollateralID: 9, ExchangeMaxAmount: 103e8 }, -9041],
])('no loan is made for %s', async (_case, body, Code) => {
  expect(await create(body)).toMatchObject({ Code });
  expect(await ask('GET', 'history')).toEqual([]);
});

test('nobody borrows before they have proved who they are', async () => {
  customer().profile.VerifiedLevel = 1;
  expect(await create()).toMatchObject({ Code: -1086 });
});

test('a dear coin takes a while to be bought, and can be called off after ten minutes', async () => {
  give('SOL', 200);
  const buy = { Type: 1, ExchangeCollateralID: 9, ExchangeMaxAmount: 600e8 };
  // 102 coins secure exactly 6,000 dollars, which buy 600 LINK at 10 dollars.
  const { ID } = await create({ Amount: 600_000, Collateral: 102e8, ...buy });
  const purchase = async () => (await only(ID)).loan.CollateralLoanExchange;
  const cancel = async () => ask('POST', `exchange/cancel/${(await purchase()).ID}`);
  expect(await cancel()).toMatchObject({ Code: -10_017 });
  // While the purchase is pending the customer has neither the borrowed dollars nor the coins.
  expect([(await purchase()).Status, dollars(), held('LINK')]).toEqual([2, 0, 0]);
  backend.world.clock.move(11 * minute);
  expect(await cancel()).toBe(true);
  // A whole day passes to show that a cancelled purchase delivers nothing later.
  backend.world.clock.move(day);
  expect([(await purchase()).Status, held('LINK')]).toEqual([4, 0]);
  // At least, not exactly: the returned dollars may have earned interest during that day.
  expect(dollars()).toBeGreaterThanOrEqual(6000);
});
