import { StyleSheet, View } from 'react-native';
import type { VoucherProduct, VoucherVariation } from '../../../api';
import { Image } from '../../../components/display/image';
import { Text } from '../../../components/display/text';
import { Colors, fontFamily, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';

interface RetailerRowProps {
  retailer: VoucherProduct;
  variation: VoucherVariation;
  /** White, for a coloured ground. */
  isActive?: boolean;
  /** The amount once more at the right, as in the list. */
  hasAmount?: boolean;
}

/** A gift card that can be had. */
export function RetailerRow({ retailer, variation, isActive, hasAmount }: RetailerRowProps) {
  const color = isActive && styles.active;
  const wrapping = useWrapping();
  return (
    <View style={[styles.row, hasAmount && styles.listed, wrapping]}>
      <Image source={retailer.logo} resizeMode="contain" style={[styles.logo, !hasAmount && styles.smallLogo]} />
      <View style={[styles.texts, wrapping && styles.whole]}>
        <Text originalValue={Utils.formatCoins(variation.amount, 'USD')} style={[styles.amount, color]} />
        <Text
          value="voucher.form_amount_discount"
          i18nParams={{ cash_back: retailer.commission ?? 0 }}
          style={[styles.cashBack, color]}
        />
      </View>
      {hasAmount && <Text originalValue={`${variation.amount} USD`} style={[styles.amount, color]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, paddingTop: 6 },
  listed: { columnGap: 12, paddingVertical: 10 },
  logo: { width: 83.5, height: 50, borderRadius: 8 },
  smallLogo: { width: 60, height: 36, borderRadius: 6 },
  texts: { flex: 1 },
  whole: { flexBasis: 'auto' },
  amount: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20 },
  cashBack: { fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  active: { color: Colors.white },
});
