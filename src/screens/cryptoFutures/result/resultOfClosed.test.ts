/*
 * Checks what resultOfClosed makes of a win, a loss and a result of nothing.
 */
import type { CryptoFutureOrder } from '../../../api';
import { COLOR_UP } from '../../../tables';
import { resultOfClosed } from './resultOfClosed';

// The stake is 10, so 2.9 is 29 percent and -5 is 50. The loss leaves out its colour, which
// toMatchObject then doesn't compare.
test.each([
  ['future_up', 101, 2.9, { isWin: true, sign: '+', amount: '$2.9', percent: '29', color: COLOR_UP }],
  ['future_down', 101, -5, { isWin: false, sign: '-', amount: '$5', percent: '50' }],
  ['future_down', 100, 0, { isWin: false, sign: '', amount: '$0', percent: '0', color: '#FFFFFF' }],
] as const)('a stake on %s from 100 to %d is told as what it brought', (order_type, sold_real_price, pnl, result) => {
  const order = { order_type, sold_real_price, pnl_fiat_amount: pnl, order_amount: 10, real_price: 100 };
  const position = { ...order, future_crypto_amount: 5, tp_rate: 0.03, sl_rate: 0.02 };
  expect(resultOfClosed(position as CryptoFutureOrder)).toMatchObject(result);
});
