/*
 * Checks how currency records become a list of coins, and how one picked coin gets its networks
 * back. The same ticker may occur in several records, one for each chain.
 */
import type { ExchangeCurrency } from '../../../api';
import { depositable, depositParams } from './currencies';

const coin = (value: string, more: Partial<ExchangeCurrency> = {}): ExchangeCurrency => ({ value, ...more });
const values = (list: ExchangeCurrency[]) => list.map(({ value }) => value).join(' ');

test('each coin that may be deposited is listed once, by its ticker', () => {
  const all = [
    coin('USDC', { chain: 'deposit_trc20' }),
    coin('BTC'),
    coin('USDC', { chain: 'deposit_erc20' }),
    coin('ETH', { AllowDeposit: false }),
    coin('USD', { fiat: true }),
    coin('EUR', { fiat: true, AllowDeposit: true }),
    coin('wBTC', { Symbol: 'AAA' }),
  ];
  // ETH is closed outright and USD is fiat with no word on deposits, while EUR's own AllowDeposit
  // outweighs its being fiat. wBTC comes first because it is sorted by its Symbol, AAA.
  expect(values(depositable(all))).toBe('wBTC BTC EUR USDC');
});

test('a coin goes with its own networks, else with every open record of it', () => {
  const [erc, trc, closed] = [
    coin('USDC', { chain: 'deposit_erc20', label: 'USD Coin', collateral: false }),
    coin('USDC', { chain: 'deposit_trc20' }),
    coin('USDC', { chain: 'deposit_corvanel', AllowDeposit: false }),
  ];
  const all = [erc!, coin('BTC'), trc!, closed!];
  expect(depositParams(erc!, all)).toMatchObject({
    detail: { Name: 'USD Coin', Symbol: 'USDC', Chains: [] },
    collateral: false,
    groupCurrency: [erc, trc],
  });
  // A coin's own networks are handed on as the very same array. An empty one counts too: it isn't
  // replaced by a search through the records.
  const Chains = [{ ID: 7 }];
  expect(depositParams(coin('BTC', { Chains }), all).groupCurrency).toBe(Chains);
  expect(depositParams(coin('BTC', { Chains: [] }), all).groupCurrency).toEqual([]);
});
