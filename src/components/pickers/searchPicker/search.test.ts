import { popularOf, search } from './search';

const coins = [
  { value: 'ETH', label: 'Ethereum', Symbol: 'ETH' },
  { value: 'USDT', label: 'Tether', Symbol: 'USDT' },
  { value: null, label: undefined, Symbol: 'BTC' },
];

test.each([
  ['  eTh ', ['ETH', 'USDT']],
  ['usd', ['USDT']],
  ['null', []],
  ['   ', []],
  [undefined, []],
])('%j finds %j', (text, found) => {
  expect(search(coins, text, {}).map((coin) => coin.Symbol)).toEqual(found);
});

test('popular coins that nobody offers are left out', () => {
  expect(popularOf(coins).map((coin) => coin.Symbol)).toEqual(['BTC', 'ETH']);
});
