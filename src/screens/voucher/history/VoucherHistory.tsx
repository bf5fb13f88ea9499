/*
 * Shows the customer's voucher orders as a list of tappable rows. `HistoryList` is given the
 * `voucherOrders` url and draws what it gets through `ItemHistory`, so this code neither fetches
 * nor keeps state. The wrapper's own scrolling is switched off, which leaves the scrolling to the
 * list. Tapping a row leads on to the screen of that one order.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type VoucherOrderRow, voucherOrders } from '../../../api';
import { HorizontalHeader, Image, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { HistoryList } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

/**
 * Hands on nothing but the order's `id`, so the next screen can't count on the logo, name or
 * amounts of the row. A row without a `commission_amount` reads as 0 in the discount text, instead
 * of leaving its placeholder unfilled. The name takes two lines at most and is cut after that.
 */
function ItemHistory({ item }: { item: VoucherOrderRow }) {
  return (
    <Pressable
      role="button"
      onPress={() => navigate(Route.VOUCHER_COMPLETE, { data: { id: item.id } })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Image source={item.logo} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <Text originalValue={item.product_name} numberOfLines={2} style={styles.name} />
        <Text
          value="voucher.form_amount_discount"
          i18nParams={{ cash_back: item.commission_amount ?? 0 }}
          style={styles.hint}
        />
      </View>
      <View style={styles.right}>
        <Text originalValue={Utils.formatCoins(item.amount, 'USD')} style={styles.amount} />
        <Text originalValue={Utils.formatDate(item.original_created_at, 'HH:mm A')} style={styles.hint} />
      </View>
    </Pressable>
  );
}

/** The gift cards that were bought. */
export const VoucherHistory = (_props: ScreenProps) => (
  <Wrapper bgImage={false} scrollEnabled={false}>
    <HorizontalHeader title="voucher.history.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
    <HistoryList url={voucherOrders} ItemComponent={ItemHistory} />
  </Wrapper>
);

/**
 * `texts` takes the width that the logo and the right column leave, so a long name wraps instead
 * of pushing the amount off the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 74,
    paddingVertical: 12,
    paddingHorizontal: MainHorizontal,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gallery,
  },
  pressed: { opacity: 0.6 },
  logo: { width: 83.5, height: 50, borderRadius: 8 },
  texts: { flex: 1 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20 },
  hint: { fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  right: { alignItems: 'flex-end' },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 14, lineHeight: 20 },
});
