import type { StablecoinCurrency, WithdrawNetwork, WithdrawnCoin } from '../../../api';
import { type CoinWithdrawal, completeParams, confirmRows, orderOf } from './order';

const network = { ID: 103, Network: 'TRX', Name: 'Tron (TRC20)', WithdrawFee: 100_000, MinWithdrawAmount: 0 };
const coin = { ID: 7, Symbol: 'XRP', Balance: 1e10 } as WithdrawnCoin;
const dollars = { Symbol: 'USDT', Type: 'stablecoin', BinanceEnabled: true, Networks: [] } as StablecoinCurrency;

const withdrawal = (given: Partial<CoinWithdrawal>, values = {}): CoinWithdrawal => ({
  currency: coin,
  fee: network as WithdrawNetwork,
  values: { address: 'rAda', amount: '0.5', ...values },
  ...given,
});
const values = (one: CoinWithdrawal) => confirmRows(one).map(({ value }) => value);

const sent = (one: CoinWithdrawal) => orderOf(one).params as Record<string, unknown>;

test('a coin with one network goes out without naming it', () => {
  const one = withdrawal({});
  expect(values(one)).toEqual(['0.499 XRP', 'rAda', 'Tron (TRC20)', '0.5 XRP', '0.001 XRP']);
  const params = sent(one);
  expect(params).toMatchObject({ receiver: 'rAda', amount: 50_000_000, collateralId: 7, symbol: 'XRP' });
  expect(Object.keys(params)).not.toContain('bneNetwork');
  expect(Object.keys(params)).not.toContain('bep2Memo');
});

test('a memo is shown, sent and kept where the coin needs one, and nowhere else', () => {
  const typed = { bep2Memo: '12', network };
  const needed = withdrawal({ currency: { ...coin, Collateral: { ...coin, AddressTagEnabled: true } } }, typed);
  expect(values(needed)).toContain('12');
  expect(sent(needed)).toMatchObject({ bep2Memo: '12', bneNetwork: 'TRX' });
  const answer = { Status: 5, Collateral: { ID: 7 } };
  expect(completeParams(needed, answer)).toMatchObject({ memo: '12', status: 5, id: 7, isCollateral: true });
  const left = withdrawal({}, typed);
  expect([values(left).includes('12'), sent(left).bep2Memo]).toEqual([false, undefined]);
});

test('dollars go out in cents, as the coin of one network', () => {
  const one = withdrawal({ currency: dollars }, { amount: '25.5', network });
  expect(orderOf(one)).toMatchObject({ data: { Amount: 2550, To: 'rAda', Type: 7, SysCoinID: 103 } });
  expect(completeParams(one, { Status: 15, SysCoin: { ID: 103 } })).toEqual({
    amount: '25.5',
    fee: 0.001,
    address: 'rAda',
    network: 'TRX',
    symbol: 'USDT',
    status: 15,
    id: 103,
    activeTabKey: 'fiat',
  });
});
