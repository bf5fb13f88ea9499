import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../../../assets/images';
import { Text, Tooltips } from '../../../components';
import { useAccount } from '../../../store';
import { PAYMENT_TYPE } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { type DepositPaymentMethod, getFeeAndAmountForWire } from '../methods';

/** On a light ground and on a dark one. */
const icons = {
  [PAYMENT_TYPE.EMAIL]: [Images.imgZelle, Images.imgZelleWhite],
  [PAYMENT_TYPE.PLAID]: [Images.ACHBank, Images.ACHBankWhite],
  [PAYMENT_TYPE.PRIMETRUST]: [Images.WireBank, Images.WireBankWhite],
} as const;

interface PaymentItemProps {
  method: DepositPaymentMethod;
  /** White, for a coloured ground. */
  isActive?: boolean;
  /** Its description can be asked what it means. */
  isExplained?: boolean;
  /** The button behind it has told its name. */
  isNamed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One way to pay, drawn as a row. Presses go through it to what lies behind, but for those on its explanation. */
export function PaymentItem(props: PaymentItemProps) {
  const { method, isActive = false, isExplained = false, isNamed = false, style } = props;
  const { fee, amount } = getFeeAndAmountForWire(useAccount('systemConfig'));
  const whole = (dollars: number | string = 0) => Utils.formatCurrencyByLocale(dollars, 0);
  const values = { limit: whole(method.limit), amount: whole(amount), fee: whole(fee) };
  const [icon, activeIcon] = icons[method.key];
  const Icon = isActive ? activeIcon : icon;
  const wrapping = useWrapping();
  return (
    <View pointerEvents="box-none" style={[styles.row, wrapping, style]}>
      {/* An option of a list tells the name as a part of its own. */}
      <View
        accessible={isExplained}
        aria-hidden={isNamed}
        pointerEvents="none"
        role="img"
        aria-label={method.name}
        style={styles.icon}
      >
        <Icon />
      </View>
      <View pointerEvents="box-none" style={[styles.texts, wrapping && styles.below]}>
        <View pointerEvents="none">
          <Text value={method.desc1} i18nParams={values} style={[styles.title, isActive && styles.active]} />
        </View>
        <View pointerEvents="box-none" style={styles.line}>
          <View pointerEvents="none" style={styles.shrink}>
            <Text value={method.desc2} i18nParams={values} style={[styles.description, isActive && styles.active]} />
          </View>
          {isExplained && method.desc3 && (
            <Tooltips
              label={method.desc2}
              labelValues={values}
              iconCustom={<Images.icQuestion width={14} height={14} fill={Colors.white70} />}
              des={method.desc3}
              desValues={values}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: MainHorizontal, paddingVertical: 10 },
  icon: { minWidth: 82 },
  texts: { flex: 1, marginLeft: 8 },
  below: { flexBasis: '100%', marginLeft: 0 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  shrink: { flexShrink: 1 },
  title: { fontFamily: fontFamily.primary.italic, fontSize: 11, lineHeight: 16, color: Colors.doveGray2 },
  description: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 18 },
  active: { color: Colors.white },
});
