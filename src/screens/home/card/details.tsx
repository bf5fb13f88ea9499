/*
 * Explains the card's balances in an alert, one row for each part. The two exported functions
 * choose the rows, from partsOfBalance or from a Wealth, and `show` lays them out and opens the
 * alert.
 */
import type { BigNumber } from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { setAlert } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { inCents, type partsOfBalance, type Wealth } from './wealth';

/** Without an amount it isn't known. */
type Row = [label: TextKey, dollars: BigNumber | undefined];

/**
 * Labels serve as keys, so a label may stand only once in a list.
 */
const show = (title: TextKey, rows: Row[]) => {
  // A zero is a BigNumber and so still shown as money; only undefined reads as not known.
  const body = (
    <View style={styles.rows}>
      {rows.map(([label, dollars]) => (
        <View key={label} style={styles.row}>
          <Text value={label} style={styles.label} />
          <Text
            originalValue={dollars && Utils.formatDollars(dollars, { isFull: true })}
            value="home.not_known"
            style={[styles.amount, !dollars && styles.missing]}
          />
        </View>
      ))}
    </View>
  );
  setAlert(title, body, [{ text: 'common.button.close', style: 'cancel' }], true);
};

/**
 * The trial is already taken out of `available`, so its own row doesn't count it twice; at zero
 * the row is left out.
 */
export const onShowAvailableBalanceDetail = (parts: ReturnType<typeof partsOfBalance>) =>
  show('home.available_balance_detail', [
    ['home.available_balance', parts.available],
    ['home.instant_credit', parts.instantCredit],
    ...(parts.trial.gt(0) ? [['home.trial_balance', parts.trial] satisfies Row] : []),
  ]);

/**
 * Cut to cents together, so that the rows add up to the total on the card: 1.006 and 1.006 make
 * 2.01 and are told as 1.01 and 1.00.
 */
export function onShowDetailTotalBalance(wealth: Wealth) {
  const { available, holding, matched, originators, lottery } = inCents(wealth);
  show('home.total_balance_detail', [
    ['home.available_balance', available],
    ['home.holding_balance', holding],
    ['home.investment_amount', matched],
    ['home.lo_investment_amount', originators],
    ['home.lottery_investment_amount', lottery],
  ]);
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.doveGray2 },
  amount: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  missing: { fontFamily: fontFamily.primary.regular, color: Colors.doveGray2 },
});
