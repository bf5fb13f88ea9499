/*
 * Fills the confirmation sheet with what closing a position would bring now. The live price goes
 * through resultOf, and its amount, percentage and colour become figures that keep moving while
 * the sheet is open.
 */
import { StyleSheet } from 'react-native';
import type { CryptoFutureOrder } from '../../../api';
import { Text } from '../../../components';
import { useCryptoFuturesCoinBinance } from '../../../features';
import { Utils } from '../../../utils';
import { Figure } from '../parts/Figure';
import { OrderConfirm } from '../parts/OrderConfirm';
import { resultOf } from './resultOf';

interface AlertCancelProps {
  order: CryptoFutureOrder;
  /**
   * Gets no price from here: the figures inform the user and are not part of what is confirmed.
   */
  onEndOrder: () => void;
}

/** Asks whether a position is to be closed, at the price of this very moment. */
export function AlertCancel({ order, onEndOrder }: AlertCancelProps) {
  // Without a price yet, the current price reads as dashes and the sheet can be confirmed all the
  // same.
  const { price } = useCryptoFuturesCoinBinance(Utils.getCoinAsset(order));
  const { amount, percent, color } = resultOf(order, price);
  return (
    <OrderConfirm
      title="crypto_futures.end_confirm_order.title"
      coin={order}
      type={order.order_type}
      note="crypto_futures.end_confirm_order.desc"
      noteValues={{ crypto: order.asset }}
      onConfirm={onEndOrder}
      figures={
        <>
          <Figure label="crypto_futures.form_amount" value={Utils.formatPrice(order.order_amount)} />
          <Figure label="crypto_futures.order_current_price" value={price ? Utils.formatPrice(price) : '---'} />
          <Figure label="crypto_futures.order_current_pln" value={amount} valueStyle={{ color }}>
            {percent !== '' && <Text originalValue={`(${percent})`} style={[styles.percent, { color }]} />}
          </Figure>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ percent: { fontSize: 12, lineHeight: 17 } });
