/*
 * Checks the figures of a futures position against one rising and one falling order at a price of
 * 100: its gain or loss, the prices at which it closes, and its fee. The closing prices and the
 * percents agree: a result reaches 100 percent just where the position would close.
 */
import { COLOR_DOWN, COLOR_UP } from '../tables/futures';
import { Utils } from '.';

const coin = { asset: 'BTC', fiat_asset: 'USDT', fee_rate: 0.002, multiple_rate: 50, tp_rate: 0.03, sl_rate: 0.02 };
const order = {
  order_type: 'future_up',
  real_price: 100,
  future_crypto_amount: 5,
  order_amount: 10,
  tp_rate: 0.03,
  sl_rate: 0.02,
};
const fall = { ...order, order_type: 'future_down' };

test.each([
  [order, 101, '+', 5, '33.33'],
  [order, 99, '-', 5, '50'],
  [order, 100, '', 0, '0'],
  [order, undefined, '', 0, '0'],
  [fall, 101, '-', -5, '-50'],
  [fall, 98.5, '+', 7.5, '50'],
  // Doubles would make it 28.999999999999996.
  [{ ...order, future_crypto_amount: 1 }, 97.1, '-', 2.9, '29'],
])('%j at %s', (position, price, symbol, amountPnL, percent) => {
  const status = Utils.getPlayStatus({ order: position, price });
  expect(status).toMatchObject({ symbol, amountPnL });
  expect(Utils.formatAmountCoin(status.percent, 2)).toBe(percent);
});

test('a position closes above and below its price', () => {
  expect(Utils.calcPriceTPSL({ price: 100, orderType: 'future_up', coin })).toMatchObject({
    lossPrice: 98,
    winPrice: 103,
    lossBadgeColor: COLOR_DOWN,
    winBadgeArrow: 'up',
  });
  // For a falling order the two rates swap sides: the loss lies at 100 × 1.02, the win at 100 ×
  // 0.97.
  expect(Utils.calcPriceTPSL({ price: 100, orderType: 'future_down', coin })).toMatchObject({
    lossPrice: 102,
    winPrice: 97,
    lossBadgeColor: COLOR_UP,
    winBadgeArrow: 'down',
  });
});

test('the fee is taken of the whole position', () => {
  expect([0, 10, 12.5].map((stake) => Utils.getFee(stake, coin))).toEqual(['0.00', '1.00', '1.25']);
});
