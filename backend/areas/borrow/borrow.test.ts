import BigNumber from 'bignumber.js';
import { backendForTests, takeEveryCaptcha } from '../../forTests';
import { receiveCoins } from '../coinDeposits';
import { addressOf, balanceOf, coinBySymbol } from '../coins';

const backend = backendForTests();
const minute = 60_000;
const day = 1440 * minute;
let token: string;
let email: string;

/** The people of this backend are shared by all tests: each one borrows for somebody new. */
let people = 0;
beforeEach(async () => {
  const { world, url } = backend;
  takeEveryCaptcha(world);
  world.clock.stop();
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
  ({ token } = await answer.json());
});
const customer = () => backend.world.customerByEmail(email)!;
const give = (asset: string, amount: number) =>
  backend.world.ledger.post({ customerID: customer().ID, asset, account: 'available', amount, kind: 'gift' });
const held = (symbol: string, account = 'available') =>
  balanceOf(backend.world, customer(), coinBySymbol(symbol)!, account).toNumber();
const dollars = () => backend.world.ledger.balance(customer().ID).toNumber();

// biome-ignore lint/suspicious/noExplicitAny: answers are looked into by hand
async function ask(method: string, path: string, body?: object): Promise<any> {
  const answer = await fetch(`${backend.url}api/collateral-loan/${path}`, {
    method,
    headers: { authorization: `Bearer ${token}`, ...(body && { 'content-type': 'application/json' }) },
    body: body && JSON.stringify(body),
  });
  const { Result, Error: error, Count } = await answer.json();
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
const only = async (ID: number) => {
  const loan = await ask('GET', `detail/${ID}`);
  return { loan, match: loan.CollateralLoanMatcheds[0] };
};

test('a loan waits for its coins, is lent by two, and gives the coins back when it is paid', async () => {
  const { world } = backend;
  give('SOL', 7);
  const made = await create();
  expect(made).toMatchObject({ Status: 0, CollateralRequired: 17e8, CollateralBalance: 7e8, CollateralAmount: 10e8 });
  expect([held('SOL'), held('SOL', 'pledged'), dollars()]).toEqual([0, 7, 0]);

  const address = addressOf(world, customer(), coinBySymbol('SOL')!);
  receiveCoins(world, address, 4);
  expect((await only(made.ID)).loan.Status).toBe(0);
  receiveCoins(world, address, 6.5);
  const { loan } = await only(made.ID);
  expect(loan).toMatchObject({ Status: 2, MatchedAmount: 50_000 });
  expect([held('SOL'), held('SOL', 'pledged'), dollars()]).toEqual([0.5, 17, 500]);
  world.clock.move(minute);
  const { CollateralLoanMatcheds: matches } = await ask('GET', `detail/${made.ID}`);
  expect(matches.map((one: { Collateral: number }) => one.Collateral)).toEqual([8.5e8, 8.5e8]);
  expect(dollars()).toBe(1000);

  give('USD', 100);
  world.clock.move(30 * day);
  for (const { ID } of matches) await ask('POST', `matched/pay/${ID}`, { payMethod: 1 });
  expect((await only(made.ID)).loan.Status).toBe(4);
  expect([held('SOL'), held('SOL', 'pledged')]).toEqual([17.5, 0]);
  // 30 days of 8.5 %, 15 more as notice, one percent for the match; and what the balance has earned meanwhile.
  const earned = world.ledger.of(customer().ID, { kind: 'interest' }).map(({ amount }) => amount);
  const paid = new BigNumber(1100).plus(BigNumber.sum(0, ...earned)).minus(dollars());
  expect(paid.toNumber()).toBe(1000 + 7.08 + 3.54 + 10);
});
