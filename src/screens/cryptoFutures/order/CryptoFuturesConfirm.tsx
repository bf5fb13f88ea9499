import { StyleSheet } from 'react-native';
import { Text } from '../../../components';
import { useCryptoFuturesCoinBinance } from '../../../features';
import { Utils } from '../../../utils';
import { Figure } from '../parts/Figure';
import { OrderConfirm } from '../parts/OrderConfirm';
import { CryptoFuturesFormBadges } from './CryptoFuturesFormBadges';
import type { Confirmed } from './usePlaceOrder';

interface CryptoFuturesConfirmProps {
  order: Omit<Confirmed, 'trial'>;
  onConfirm: () => void;
}

/** What is about to be opened, at the price of this very moment. */
export function CryptoFuturesConfirm({ order, onConfirm }: CryptoFuturesConfirmProps) {
  const { coin, type, stake } = order;
  const { price } = useCryptoFuturesCoinBinance(Utils.getCoinAsset(coin));
  return (
    <OrderConfirm
      title="crypto_futures.confirm_order.title"
      coin={coin}
      type={type}
      note="crypto_futures.confirm_order.desc"
      onConfirm={onConfirm}
      figures={
        <>
          <Figure label="crypto_futures.form_amount" value={Utils.formatPrice(stake)} />
          <Figure
            label="crypto_futures.order_current_price"
            value={price ? `~${Utils.formatPrice(price)}` : '---'}
            style={styles.wide}
          />
          <Figure label="crypto_futures.form_amount_fee" value={`${Utils.percentOf(coin.fee_rate)}%`}>
            {/* Of the whole position: much more than the rate makes one think. */}
            <Text originalValue={`(${Utils.formatPrice(Utils.getFee(stake, coin))})`} style={styles.fee} />
          </Figure>
        </>
      }
    >
      <CryptoFuturesFormBadges coin={coin} orderType={type} amount={stake} style={styles.badges} />
    </OrderConfirm>
  );
}

const styles = StyleSheet.create({
  wide: { flex: 1.6 },
  fee: { fontSize: 12, lineHeight: 17 },
  badges: { marginTop: 14 },
});
