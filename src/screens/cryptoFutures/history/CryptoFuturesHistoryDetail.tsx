/*
 * Shows one position in full, reached from a list that hands over the order or from a link that
 * has just an id. The order from the list fills the screen at once, and the loaded one replaces it
 * when it comes. Having no such order and failing to load it are kept apart, as only a failure can
 * be tried again.
 */
import { StyleSheet, View } from 'react-native';
import { type CryptoFutureOrder, useFuturesOrder } from '../../../api';
import { ConfirmOrderItem, HorizontalHeader, ListEmpty, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { AccountActivityDetailItem, isTrialOf } from '../../../features';
import { ORDER_STATUS, ORDER_STATUS_CLOSING, rowOf } from '../../../tables';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { DirectionBadge } from '../parts/DirectionBadge';
import { IconItem } from '../parts/IconItem';
import { ShowIconVirtual } from '../parts/ShowIconVirtual';
import { CryptoFuturesHistoryShare } from '../result/CryptoFuturesHistoryShare';
import { dollarsOrNone, pnlOf } from './closed';

/**
 * An empty text from `formatDate` turns into the sign too, as for a position that hasn't finished.
 */
const timeOf = (date?: string) => Utils.formatDate(date, 'MMM DD, YYYY hh:mm:ss A') || '♾';

function Details({ order }: { order: CryptoFutureOrder }) {
  const result = pnlOf(order);
  const symbol = (
    <View style={styles.symbol}>
      <IconItem coin={order} hidePrice />
      <DirectionBadge type={order.order_type} style={styles.badge} />
    </View>
  );
  // Each key is the end of a translation key and also the React key, so it must be unique. The
  // rows are drawn in this order.
  const rows = [
    ['created_at', timeOf(order.created_at)],
    ['finish_at', timeOf(order.finished_at)],
    ['symbol', symbol],
    ['amount', Utils.formatPrice(order.order_amount)],
    ['fee', Utils.formatPrice(order.order_fee_amount)],
    ['amount_pnl', result.text],
    ['future_down', Utils.formatPrice(order.down_price)],
    ['future_up', Utils.formatPrice(order.up_price)],
    ['open_price', Utils.formatPrice(order.real_price)],
    ['close_price', dollarsOrNone(order.sold_real_price)],
  ] as const;
  return (
    <>
      <AccountActivityDetailItem statusItem={rowOf(ORDER_STATUS, order.status)} />
      {rows.map(([key, value]) => (
        <ConfirmOrderItem
          key={key}
          item={{
            label: `crypto_futures.history.detail.${key}`,
            value,
            valueStyle: key === 'amount_pnl' && { color: result.color },
          }}
        />
      ))}
    </>
  );
}

interface Params {
  /** The position as a list had it. */
  item?: CryptoFutureOrder;
  /** A link gives texts. */
  trial?: boolean | string;
  /**
   * Left out when `item` is given, as its own id is taken then.
   */
  id?: number | string;
}

/** Everything about one position. */
export function CryptoFuturesHistoryDetail({ route }: ScreenProps<Params | undefined>) {
  const { item, trial, id = item?.id } = route.params ?? {};
  const { data, loading, failed, reload } = useFuturesOrder(id);
  // Without an id there is nothing to ask for. Otherwise null counts as "none" only after a load
  // that ended without failure, since it says nothing before that.
  const isNone = id === undefined || (data === null && !loading && !failed);
  // Loaded data goes first. The order from the list serves until then if it has the same id,
  // compared as texts because a link gives "12" where the order may have 12. It is dropped once
  // the answer is that there is none.
  const order = data ?? (item && !isNone && String(item.id) === String(id) ? item : undefined);
  // Sharing needs a result, so the position must be past closing and have a price at which it was
  // sold.
  const isClosed = order && order.status !== ORDER_STATUS_CLOSING && order.sold_real_price > 0;
  return (
    <Wrapper bgImage={false} onRefresh={reload} initLoading={!order && loading}>
      <HorizontalHeader
        mode="modal"
        title="crypto_futures.history.detail.title"
        right={isClosed && <CryptoFuturesHistoryShare order={order} />}
      />
      {isTrialOf(trial) && <ShowIconVirtual />}
      {!order && failed && <LoadFailed onRetry={reload} />}
      {isNone && <ListEmpty description="crypto_futures.history.detail.not_found" />}
      {order && (
        <View style={styles.content}>
          <Details order={order} />
        </View>
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() + 20 },
  symbol: { flexDirection: 'row', alignItems: 'center', columnGap: 10, marginTop: 6 },
  badge: { alignSelf: 'center' },
});
