import BigNumber from 'bignumber.js';
import { checkAmount, roundUpShown } from './amount';
import { firstPair, handleChangeCollateralType, renew, type SwapCoin, sortedData } from './coins';
import { calcExchangeCollateral, readQuote } from './quote';

const stable = ['USDT', 'USDC'];
const coin = (symbol: string, Balance = 0): SwapCoin => ({
  ID: `id-${symbol}`,
  Symbol: symbol,
  Balance,
  IsStablecoin: stable.includes(symbol),
});
const coins = ['BTC', 'ETH', 'USDT', 'USDC', 'ADA'].map((symbol) => coin(symbol));
const of = (symbol: string) => coins.find((one) => one.Symbol === symbol)!;
const names = ({ pay, receive }: { pay?: SwapCoin; receive?: SwapCoin }) => `${pay?.Symbol} ${receive?.Symbol}`;

test('held coins come first by amount, the others by name', () => {
  const balances = [
    { ID: 'id-ETH', Balance: '5' },
    { ID: 'id-ADA', Balance: 40 },
    { ID: 'id-USDC', Balance: 5 },
    { ID: 'id-DOGE', Balance: 900 },
    { ID: 'id-BTC', Balance: 0 },
  ];
  const ordered = sortedData(coins, balances);
  expect(ordered.map((one) => `${one.Symbol} ${one.Balance}`)).toEqual([
    'ADA 40',
    'USDC 5',
    'ETH 5',
    'BTC 0',
    'USDT 0',
  ]);
  expect(renew(ordered, { pay: coin('ADA', 7), receive: coin('XRP') })).toEqual({ pay: ordered[0] });
});

test.each([
  [['ADA', 'BTC', 'USDC', 'USDT'], 'ADA USDT'],
  [['ADA', 'BTC', 'USDC'], 'ADA USDC'],
  [['USDT', 'ADA', 'BTC'], 'USDT BTC'],
  [['BTC', 'ETH'], 'BTC ETH'],
  [['ETH'], 'ETH undefined'],
  [[], 'undefined undefined'],
])('%j begins with %s', (symbols, pair) => {
  expect(names(firstPair(symbols.map((symbol) => coin(symbol))))).toBe(pair);
});

test.each([
  ['ADA USDT', 'receive', 'ETH', 'ADA ETH'],
  ['ADA USDT', 'pay', 'USDT', 'USDT BTC'],
  ['ADA USDT', 'pay', 'USDC', 'USDC BTC'],
  ['BTC ETH', 'receive', 'BTC', 'ETH BTC'],
  ['BTC ETH', 'pay', 'ETH', 'ETH BTC'],
] as const)('from %s, choosing to %s %s leads to %s', (from, side, symbol, pair) => {
  const [pay, receive] = from.split(' ').map(of);
  expect(names(handleChangeCollateralType(coins, { pay, receive }, side, of(symbol)))).toBe(pair);
});

const config = {
  API_COLLATERAL_SWAP_BUFFER_PRICE_RATE: '0.5',
  API_COLLATERAL_SWAP_FEE_RATE: '0.2',
  API_COLLATERAL_SWAP_MIN_USD_AMOUNT: '10',
  API_COLLATERAL_SWAP_MAX_USD_AMOUNT: '50000',
};

test('what is received follows from both prices, less buffer and fee', () => {
  const quote = readQuote('BTC,USDT', { BTC: '40000', USDT: 1 });
  expect([1, '0.01', '', '0'].map((amount) => calcExchangeCollateral(amount, quote, config).toFixed())).toEqual([
    '39720.4',
    '397.204',
    '0',
    '0',
  ]);
  // Three at a third each are one, not a little less.
  expect(calcExchangeCollateral(3, readQuote('A,B', { A: 1, B: 3 })).toFixed()).toBe('1');
  for (const prices of [undefined, { BTC: 40_000 }, { BTC: 0, USDT: 1 }, { BTC: '', USDT: 1 }, { BTC: 'x', USDT: 1 }]) {
    expect(readQuote('BTC,USDT', prices)).toBeUndefined();
  }
});

test.each([
  ['', 'required'],
  ['0.00', 'required'],
  ['2.00000001', 'balance'],
  ['1.25', undefined],
  ['0.00024999', '0.00025 1.25'],
  ['0.00025', undefined],
])('%s bitcoins of two at 40,000 dollars: %s', (amount, fault) => {
  const found = checkAmount(amount, coin('BTC', 2e8), new BigNumber(40_000), config);
  expect(typeof found === 'object' ? `${found.min} ${found.max}` : found).toBe(fault);
});
test('the range counts once there is a price', () => {
  expect(checkAmount('0.00000001', coin('BTC', 2e8), undefined, config)).toBeUndefined();
  expect(checkAmount('1.3', coin('BTC', 2e8), new BigNumber(40_000), config)).toBeInstanceOf(Object);
});

// Ten characters are shown.
test.each([
  ['0.000155636', '0.00015564'],
  ['21.92501644', '21.9250165'],
  ['1234.56781', '1234.5679'],
  ['123456789.1', '123456790'],
  ['25', '25'],
])('a least amount of %s reads %s', (amount, shown) => {
  expect(roundUpShown(new BigNumber(amount)).toFixed()).toBe(shown);
});
