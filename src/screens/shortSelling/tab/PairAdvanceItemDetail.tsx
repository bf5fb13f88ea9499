/*
 * Shows one pair in full inside a sheet and offers the ways to borrow, repay, transfer or change
 * its closing prices. Every action closes the sheet first and then moves on with the same pair and
 * mode. Balances come straight from the pair, while the price and the result follow the market
 * through the surrounding WithMarketPrice.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CollateralPair } from '../../../api';
import { Images } from '../../../assets/images';
import { BalanceItem, CryptoItemStyles, checkCountry, FilledButton, Image, Text } from '../../../components';
import { LivePNLText, LivePriceText, WithMarketPrice } from '../../../features';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { setToast } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { ShortSellingCalc, Utils } from '../../../utils';
import { sumOrZero } from '../../../utils/decimal';
import { freeBalance } from './PairAdvanceItem';

interface PairAdvanceItemDetailProps {
  pair: CollateralPair;
  /**
   * Travels on to the next screen, so that an action begun on practice money stays there.
   */
  isTrial: boolean;
  /** Closes the sheet around. */
  onClose: () => void;
}

/** A pair in a sheet, with everything that can be done in it. */
export function PairAdvanceItemDetail({ pair, isTrial, onClose }: PairAdvanceItemDetailProps) {
  const { Collateral, BorrowCollateral, CollateralBalance, BorrowBalance, InterestBalance } = pair;
  const { CollateralPer, ProfitPrice, StopPrice } = pair;
  // Eight decimals keep small amounts visible: an interest of 0.00000439 would read as zero with
  // two. The type is taken from the formatter, so the helper accepts whatever that does, including
  // the result of sumOrZero.
  const coins = (units: Parameters<typeof Utils.formatCollateralAmountDisplay>[0]) =>
    `${Utils.formatCollateralAmountDisplay(units ?? 0, 8)} ${BorrowCollateral.Symbol}`;
  // A price of 0 means that none is set, so it is shown as dashes like a missing one.
  const price = (value?: number) => (value ? `${Utils.formatMoneyByLocale(value)} ${Collateral.Symbol}` : '---');

  const params = { pair, isTrial };
  const borrow = () => {
    // Comes before the country check, so the sheet is gone whatever the check says.
    onClose();
    if (checkCountry()) navigate(Route.SHORT_SELLING_ADVANCE, params);
  };
  const repay = () => {
    onClose();
    // With a balance of 0 or undefined there is nothing to repay, and a toast says so in place of
    // an empty form.
    if (BorrowBalance) navigate(Route.SHORT_SELLING_ADVANCE_REPAYMENT, params);
    else setToast({ message: 'short_selling.no_borrowed' });
  };
  // Returns the handler and does not navigate by itself, so it can be called while rendering. The
  // two routes it accepts take the same parameters.
  const open = (route: 'SHORT_SELLING_ADVANCE_TRANSFER' | 'SHORT_SELLING_SETTING') => () => {
    onClose();
    navigate(Route[route], params);
  };
  // The slash depends on the stop price: 40000 and 60000 give 40,000 USDT / 60,000 USDT, and a
  // stop price alone gives --- / 60,000 USDT. The same text is read out as the label of the
  // button.
  const prices = `${price(ProfitPrice)} ${StopPrice ? '/ ' : ''}${price(StopPrice)}`;
  // The conditions are wrapped in Boolean because a bare 0 would itself be rendered, and React
  // Native fails on text outside a Text. The collateral rate is left out when it is 0 or missing,
  // and the closing prices when neither is set, which also removes the way to their settings. The
  // total to repay adds interest to the debt: 0.02 and 0.00000439 make 0.02000439.
  return (
    <WithMarketPrice symbol={ShortSellingCalc.getPairStream(pair)}>
      <View style={styles.body}>
        <View style={styles.head}>
          <Image source={ShortSellingCalc.getPairIcon(pair)} style={styles.icon} />
          <Text role="heading" originalValue={ShortSellingCalc.getPairName(pair)} style={styles.name} />
          <LivePriceText theme="dark" style={styles.price} />
        </View>
        <View style={styles.row}>
          <BalanceItem label="crypto.short_selling_balance" value={freeBalance(pair)} />
          <BalanceItem
            label="crypto.collateral_balance"
            value={`${Utils.formatCollateralAmountDisplay(CollateralBalance ?? 0, 2)} ${Collateral.Symbol}`}
          />
        </View>
        <View style={styles.row}>
          <BalanceItem label="crypto.crypto_borrowed" value={coins(BorrowBalance)} />
          <BalanceItem label="crypto.interest_due" value={coins(InterestBalance)} />
        </View>
        <View style={styles.row}>
          {Boolean(CollateralPer) && (
            <BalanceItem
              label="crypto.collateral_rate"
              desc="crypto.collateral_rate_desc"
              value={`${CollateralPer}%`}
            />
          )}
          <BalanceItem
            label="crypto.total_repayable"
            value={coins(sumOrZero(BorrowBalance ?? 0, InterestBalance ?? 0))}
          />
        </View>
        <View style={[styles.row, styles.lastRow]}>
          {Boolean(ProfitPrice || StopPrice) && (
            <Pressable
              role="button"
              aria-label={`${t('crypto.tp_tl')}: ${prices}`}
              onPress={open('SHORT_SELLING_SETTING')}
              style={({ pressed }) => [styles.prices, pressed && styles.pressed]}
            >
              <Text value="crypto.tp_tl" style={CryptoItemStyles.itemLabel} />
              <View style={styles.setting}>
                <Text
                  originalValue={prices}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={[CryptoItemStyles.itemValue, styles.shrink]}
                />
                <Images.icSetting width={15} height={15} fill={Colors.white} color={Colors.white} />
              </View>
            </Pressable>
          )}
          <View style={styles.pnl}>
            <Text value="crypto.pnl" style={CryptoItemStyles.itemLabel} />
            <LivePNLText
              theme="dark"
              pnlAt={(now) => ShortSellingCalc.getPnL(pair, now)}
              style={CryptoItemStyles.pnlValue}
            />
          </View>
        </View>
        <View style={styles.buttons}>
          <FilledButton title="crypto.borrow" onPress={borrow} style={styles.button} />
          <FilledButton title="crypto.repay" btnType="secondary" onPress={repay} style={styles.button} />
          <FilledButton
            title="crypto.transfer"
            btnType="secondary"
            onPress={open('SHORT_SELLING_ADVANCE_TRANSFER')}
            style={styles.button}
          />
        </View>
      </View>
    </WithMarketPrice>
  );
}

/**
 * A radius of 12 makes the 24 wide icon round. The minimum of 48.5% leaves room for the gap
 * between two halves: on a line of 360, two of them take 349.2 and leave 10.8 for the gap of 10.
 * With flex 1 the three buttons share their row evenly.
 */
const styles = StyleSheet.create({
  body: { padding: MainHorizontal, rowGap: 15 },
  head: { alignItems: 'center', minHeight: 66 },
  icon: { width: 24, height: 24, borderRadius: 12 },
  name: { marginTop: 4, fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 21, color: Colors.white },
  price: { fontSize: 12, lineHeight: 17 },
  row: { flexDirection: 'row', columnGap: 10 },
  // Half of the line, like the figures above, unless the prices need more.
  lastRow: { flexWrap: 'wrap', rowGap: 15 },
  prices: { minWidth: '48.5%', maxWidth: '100%', minHeight: 44 },
  pressed: { opacity: 0.7 },
  setting: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  shrink: { flexShrink: 1 },
  pnl: { flexGrow: 1 },
  buttons: { flexDirection: 'row', columnGap: 5 },
  button: { flex: 1, width: 'auto', height: 45 },
});
