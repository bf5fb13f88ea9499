import BigNumber from 'bignumber.js';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollateralPair } from '../../../api';
import { BottomSheetModal, FilledButton, NewOrderItem, SheetClose } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';
import { type Amount, ShortSellingCalc, Utils } from '../../../utils';

/** What is about to be ordered. */
export interface ConfirmedShort {
  pair: CollateralPair;
  /** Coins. */
  borrowAmount: Amount;
  /** What the customer has typed; else it is what the coins need. */
  collateral?: Amount;
  stopPrice?: Amount;
  profitPrice?: Amount;
  /** 0 or nothing: at once. */
  expectedPrice?: Amount;
}

interface ShortSellingConfirmProps {
  values?: ConfirmedShort;
  /** Of the collateral, and of the borrowed coin. */
  price1?: Amount;
  price2?: Amount;
  onSubmit: () => void;
  ref?: Ref<BottomSheetModalHandle>;
}

/** Says once more what a short sale is about, and sends it. */
export function ShortSellingConfirm({ values, price1, price2, onSubmit, ref }: ShortSellingConfirmProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  /** The button can still be pressed while the sheet leaves. */
  const isSent = useRef(false);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    open: () => {
      isSent.current = false;
      sheet.current?.open();
    },
    close,
  }));
  const confirm = () => {
    if (isSent.current) return;
    isSent.current = true;
    close();
    onSubmit();
  };

  const rows = () => {
    if (!values) return null;
    const { pair, borrowAmount, collateral, stopPrice, profitPrice, expectedPrice } = values;
    const money = (price: Amount) => `${Utils.formatMoneyByLocale(price || 0)} ${pair.Collateral.Symbol}`;
    const coins = (amount: BigNumber.Value) => Utils.formatCoins(amount, pair.BorrowCollateral.Symbol, 8);
    const amount = new BigNumber(borrowAmount || 0);
    const fee = amount.times(pair.BorrowFeeRate ?? Number.NaN).div(100);
    const lines: [string, string][][] = [
      [
        [t('short_selling.pair'), pair.Symbol ?? ShortSellingCalc.getPairName(pair)],
        ...(Number(expectedPrice) > 0
          ? [[t('short_selling.expected_price'), money(expectedPrice)] satisfies [string, string]]
          : []),
      ],
      [
        [t('common.amount'), coins(amount)],
        [t('short_selling.interest_rate'), `${Utils.formatPercent(pair.InterestRate)} APR`],
        [t('short_selling.fee'), coins(fee)],
      ],
      [
        [
          t('short_selling.collateral'),
          money(collateral || ShortSellingCalc.getCollateralRequired(pair, price1, price2, borrowAmount)),
        ],
        [t('short_selling.stop_loss'), money(stopPrice)],
        [t('short_selling.take_profit'), Number(profitPrice) > 0 ? money(profitPrice) : t('short_selling.unset')],
      ],
    ];
    return lines.map((line) => (
      <View key={line[0]?.[0]} style={styles.line}>
        {line.map(([label, value]) => (
          <NewOrderItem key={label} horizontal label={label} value={value} containerStyle={styles.row} />
        ))}
      </View>
    ));
  };

  return (
    <BottomSheetModal
      ref={sheet}
      isHeader
      titleHeader="short_selling.confirm_title"
      backdropOpacity={0.7}
      isHeaderRight={<SheetClose onPress={close} />}
    >
      <View style={styles.content}>
        {rows()}
        <FilledButton title="common.button.confirm" onPress={confirm} style={styles.button} testID="btnConfirmShort" />
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 4 },
  line: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.gallery },
  button: { marginTop: 14 },
  row: { paddingHorizontal: 0, paddingVertical: 5, borderBottomWidth: 0 },
});
