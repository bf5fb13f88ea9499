/*
 * Draws one row for an interest-earning coin, with two separate targets: the coin itself leads to
 * its deposit, and the button beside it asks the parent to change how interest is paid. It keeps
 * no state, so what it shows follows the item it is given. The page on the dark theme uses the
 * defaults, while the settings page turns the balance off and the theme to light.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CollateralBalance } from '../../../api';
import { Images } from '../../../assets/images';
import { CollateralFlex, Image, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, fontSize, MainHorizontal, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { flexName } from '../flexName';
import { openDeposit } from '../openDeposit';

interface CryptoInvestItemProps {
  item: CollateralBalance;
  /** Another coin shall pay its interest. */
  onChangeSetting: (item: CollateralBalance) => void;
  /**
   * Leaves out only the balance line. The line on how interest is paid depends on the item having
   * a CollateralFlex.
   */
  showBalance?: boolean;
  theme?: 'light' | 'dark';
}

/** A coin that earns interest: how much there is of it, and in which coin it is paid. */
export function CryptoInvestItem(props: CryptoInvestItemProps) {
  const { item, onChangeSetting, showBalance = true, theme = 'dark' } = props;
  // Each is optional in the layout: without an IconURL there is no picture, and without a
  // CollateralFlex no line on the paying coin. The settings button stays in either case.
  const { IconURL, Symbol: symbol, CollateralFlex: flex } = item;
  const isDark = theme === 'dark';
  // Does double duty: it is a style for the pressable row, and where it is set the texts also get
  // a basis of the full width.
  const wrapping = useWrapping();
  const text = [styles.text, isDark && styles.textOnDark];
  // The order matters, as later styles win: strong turns the grey of text to black, and
  // strongOnDark then turns that to white. With strongOnDark placed earlier, the words would be
  // black on the dark theme.
  const strong = [styles.text, styles.strong, isDark && styles.strongOnDark];
  return (
    <View style={[styles.row, isDark && styles.rowOnDark]}>
      <Pressable
        role="button"
        onPress={() => openDeposit(item)}
        style={({ pressed }) => [styles.coin, wrapping, pressed && styles.pressed]}
      >
        {Boolean(IconURL) && <Image source={IconURL} style={styles.icon} />}
        <View style={[styles.texts, wrapping && styles.whole]}>
          <Text originalValue={symbol} style={[styles.name, isDark && styles.strongOnDark]} />
          {showBalance && (
            <View style={styles.line}>
              <Text value="crypto_invest.your_balance" i18nParams={{ symbol }} style={text} />
              <CollateralFlex item={item} isFocus style={strong} />
            </View>
          )}
          {flex && (
            <View style={styles.line}>
              <Text value="crypto_invest.pay_collateral" style={text} />
              <Text originalValue={flexName(flex, Utils.formatCurrencyByLocale(String(flex.ApyRate)))} style={strong} />
            </View>
          )}
        </View>
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${t('bank_info.settings')}: ${symbol}`}
        onPress={() => onChangeSetting(item)}
        style={({ pressed }) => [styles.settings, pressed && styles.pressed]}
      >
        <Images.icEllipsis width={30} height={30} fill={isDark ? Colors.white : Colors.masala} />
      </Pressable>
    </View>
  );
}

/**
 * The settings button is 44 wide around an icon of 30, which leaves 7 on either side. Its right
 * margin of -7 takes that back, so the icon, not the button, lines up with the row's padding.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: MainHorizontal,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gallery,
  },
  rowOnDark: { borderBottomColor: Colors.modalBorderDark },
  coin: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 54, paddingVertical: 14 },
  pressed: { opacity: 0.6 },
  icon: { width: 30, height: 30, marginRight: 12 },
  texts: { flex: 1 },
  whole: { flexBasis: '100%' },
  name: { fontFamily: fontFamily.primary.bold, fontSize: fontSize.small, lineHeight: 20, color: Colors.black },
  line: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 2 },
  text: { fontSize: fontSize.smaller, lineHeight: 18, color: Colors.doveGray2 },
  textOnDark: { color: Colors.cadetBlue },
  strong: { fontFamily: fontFamily.primary.bold, color: Colors.black },
  strongOnDark: { color: Colors.white },
  settings: { width: 44, height: 44, marginRight: -7, alignItems: 'center', justifyContent: 'center' },
});
