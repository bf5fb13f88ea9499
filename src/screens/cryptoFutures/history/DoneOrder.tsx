/*
 * Draws a finished position as a card with its direction and coin, the closing price and the
 * result. A press opens the detail screen and hands over the order, so it has something to show
 * while it loads. Figures that aren't known yet appear as a sign, and a position without an end
 * gets a note that it is still being closed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CryptoFutureOrder } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { keepsWhole } from '../../../components/display/text';
import { navigate } from '../../../navigation/navigationRef';
import { DATE_FORMAT, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, readable, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { DirectionBadge } from '../parts/DirectionBadge';
import { Figure } from '../parts/Figure';
import { IconItem } from '../parts/IconItem';
import { dollarsOrNone, pnlOf } from './closed';

/** A position that is over. One that the platform is still closing has no end yet. */
export function DoneOrder({ order, trial }: { order: CryptoFutureOrder; trial: boolean }) {
  // `finished_at` decides between the two forms of the card: with it the time is shown, without it
  // the note on closing.
  const { id, order_type, order_amount, sold_real_price, finished_at } = order;
  // Amounts are cut to two decimals to fit the narrow column. The text already includes the sign
  // of the result, or is "♾" if it came to nothing.
  const { text, color } = pnlOf(order, 2);
  // Holds a style when the columns have to wrap, and is also used as a condition: coin and result
  // then take a full line each.
  const wrapping = useWrapping();
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        onPress={() => navigate(Route.CRYPTO_FUTURES_HISTORY_DETAIL, { item: order, trial, id })}
        style={({ pressed }) => [styles.row, wrapping, pressed && styles.pressed]}
      >
        <View style={[styles.coin, wrapping && styles.whole]}>
          <DirectionBadge type={order_type} />
          <IconItem coin={order} coinPrice={Utils.formatPrice(order_amount)} style={styles.symbol} />
        </View>
        <Figure label="crypto_futures.close_order_price_close" value={dollarsOrNone(sold_real_price)} />
        <View style={[styles.result, wrapping && styles.whole]}>
          <Text value="crypto_futures.order_current_pln" style={styles.label} />
          <Text originalValue={text} {...keepsWhole(text)} style={[styles.amount, { color }]} />
          {finished_at && (
            <Text originalValue={Utils.formatDate(finished_at, `${DATE_FORMAT} HH:mm:ss`)} style={styles.time} />
          )}
        </View>
      </Pressable>
      {!finished_at && (
        <View style={styles.closing}>
          <Tooltips
            label="crypto_futures.history.status.liquidating"
            des="crypto_futures.history.status.liquidating_des"
            labelStyle={styles.closingText}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The columns share the row by their `flex` values, and a `minWidth` of 0 lets them shrink below
 * their content. `whole` has to come after them in the style array, so that its basis of 100% wins
 * and the result moves to the left.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: MainHorizontal, marginBottom: 5, borderRadius: 12, backgroundColor: Colors.white },
  row: { flexDirection: 'row', columnGap: 10, padding: 14 },
  pressed: { opacity: 0.6 },
  coin: { flex: 1.35, minWidth: 0 },
  symbol: { marginTop: 8 },
  result: { flex: 1.1, minWidth: 0, alignItems: 'flex-end' },
  whole: { flexBasis: '100%', alignItems: 'flex-start' },
  label: { fontSize: 12, lineHeight: 16, color: Colors.fuscousGray },
  amount: { marginTop: 3, fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 19 },
  time: { marginTop: 3, fontSize: 11, lineHeight: 15, textAlign: 'right', color: Colors.fuscousGray },
  closing: { alignItems: 'flex-end', paddingHorizontal: 14, paddingBottom: 12 },
  closingText: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, color: readable(Colors.buttercup) },
});
