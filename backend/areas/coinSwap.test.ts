/*
 * Orders swaps over HTTP from a running backend and checks which are refused and why. The setup
 * signs in once and fixes the balance and two prices, on which the numbers of all cases rest. A
 * refused order must also leave the ledger's swap entries as they were. The last test adds an
 * authenticator that stays, so it has to run after the case that needs its absence.
 */
import BigNumber from 'bignumber.js';
import { backendForTests } from '../forTests';
import { authenticatorsOf } from './secondFactor';

const backend = backendForTests();
const email = 'ada@example.com';
let token: string;

beforeAll(async () => {
  const { world, url } = backend;
  world.clock.stop();
  const credentials = { email, password: 'Savings2027!' };
  const answer = await fetch(`${url}sdk-api/account/app-authenticate`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(credentials),
  });
  ({ token } = await answer.json());
  world.ledger.post({ customerID: ada().ID, asset: 'SOL', account: 'available', amount: 1000, kind: 'deposit' });
  // At this price 26 coins are worth 2,600 dollars, just above the 2,500 that need an
  // authenticator.
  world.prices.set('SOL', 100);
  world.prices.set('QOX', 0.01);
});
/**
 * Counts entries, not swaps: one swap that went through would add two.
 */
const swaps = () => backend.world.ledger.of(ada().ID, { kind: 'swap' }).length;
const ada = () => backend.world.customerByEmail(email)!;

/** Solana (6) for another coin, at a share of its price. */
async function swap(coins: number, { to = 3, price = 1, share = 0.985 } = {}) {
  // Ten coins at 100 dollars, for a coin at 1, give 985. The fee of 0.5 percent on that is 4.925,
  // together still below 1,000.
  const received = new BigNumber(coins).times(100).div(price).times(share).dp(8);
  const body = {
    FromCollateralID: 6,
    FromCollateralAmount: coins * 1e8,
    ToCollateralID: to,
    ToCollateralAmount: received.times(1e8).toNumber(),
    ToCollateralFeeAmount: received.times(0.005).times(1e8).dp(0, BigNumber.ROUND_HALF_UP).toNumber(),
  };
  const answer = await fetch(`${backend.url}api/collateral-loan/collateral-swap/create`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  // Gives true for a swap that went through, otherwise the text of the refusal.
  const { Result, Error: refusal } = await answer.json();
  return Result ?? refusal.Message;
}

test.each([
  ['more than there is', 1001, {}, 'Not enough balance'],
  ['too little', 0.05, {}, /too small/],
  ['more than the coins are worth', 10, { share: 0.999 }, /price has changed/],
  ['much without an authenticator', 26, {}, 'require 2fa'],
  ['more of a rare coin than there is', 24, { to: 14, price: 0.01 }, /don’t have that much %s/],
  ['a coin for itself', 10, { to: 6, price: 100 }, 'invalid argument'],
])('%s is refused', async (_case, coins, quote, message) => {
  const before = swaps();
  expect(await swap(coins, quote)).toMatch(message);
  expect(swaps()).toBe(before);
});

test('with an authenticator much can be swapped', async () => {
  authenticatorsOf(backend.world).set(ada().ID, 'TARVELLETESTS234');
  expect(await swap(26)).toBe(true);
});
