/*
 * Turns coins and orders of the book into the records that clients get. An order carries its whole
 * coin record with it, so a client can show it without asking for the settings. Amounts leave as
 * plain numbers, with prices rounded to 8 places and the coin amount to 16.
 */
import type { Call } from '../../api.ts';
import { iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { coinBySymbol, coinRecord } from '../coins.ts';
import { type FuturesCoin, type FuturesOrder, feeRate, lossRate, resultAt, statusOf, winRate } from './book.ts';

export function coinOnWire(world: World, coin: FuturesCoin, headers: Call['headers']) {
  // The coin may be unknown here. Its name and picture are then undefined, and JSON leaves them
  // out.
  const known = coinBySymbol(coin.asset);
  return {
    id: coin.id,
    asset: coin.asset,
    asset_name: known?.Name,
    fiat_asset: 'USDT',
    symbol: `${coin.asset}USDT`,
    asset_url: known && coinRecord(world, known, headers).IconURL,
    price_values: coin.stakes,
    fee_rate: feeRate,
    multiple_rate: coin.multiple,
    tp_rate: winRate(coin).toNumber(),
    sl_rate: lossRate(coin).toNumber(),
    sl_gap_rate: 0.001,
    rise_enabled: coin.rise,
    fall_enabled: coin.fall,
  };
}

export function orderOnWire(world: World, order: FuturesOrder, headers: Call['headers']) {
  // A close can be there before the order is paid. Result, selling price and finishing time stay
  // null until then, even if the closing price is already known.
  const { coin, close, isPaid } = order;
  return {
    id: order.id,
    crypto_future_setting_id: coin.id,
    crypto_future_setting: coinOnWire(world, coin, headers),
    asset: coin.asset,
    fiat_asset: 'USDT',
    multiple_rate: coin.multiple,
    order_type: order.type,
    status: statusOf(order, world.clock.now()),
    order_amount: order.stake.toNumber(),
    order_fee_amount: order.fee.toNumber(),
    pnl_fiat_amount: isPaid && close ? resultAt(order, close.price).toNumber() : null,
    real_price: order.price.toNumber(),
    sold_real_price: isPaid ? close?.price.dp(8).toNumber() : null,
    future_crypto_amount: order.size.dp(16).toNumber(),
    tp_rate: winRate(coin).toNumber(),
    sl_rate: lossRate(coin).toNumber(),
    up_price: order.up.dp(8).toNumber(),
    down_price: order.down.dp(8).toNumber(),
    created_at: iso(order.openedAt),
    finished_at: isPaid && close ? iso(close.at) : null,
  };
}
