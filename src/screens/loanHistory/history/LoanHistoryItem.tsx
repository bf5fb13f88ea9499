/*
 * Draws one loan as a row to press, with amount, term and end first and its standing after them.
 * The standing has two faces: the rate, or, for an isolated loan that is accepted, the value of
 * its collateral with the status. Both parts rearrange themselves when room is short. What a press
 * does is left to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type CollateralLoan, loanAmountOf, loanStatusName } from '../../../api';
import { HistoryItemStyles, Status, Text } from '../../../components';
import { t } from '../../../i18n';
import { CRYPTO_LOAN_STATUS } from '../../../tables';
import { Colors, useNarrow, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { dollars, percent, statusText } from '../parts/amounts';

interface LoanHistoryItemProps {
  item: CollateralLoan;
  onPress: () => void;
}

/** What a loan costs, or, once it is isolated, how well it is secured. */
function Standing({ item }: { item: CollateralLoan }) {
  const { IsIsolated, Status: status, InterestRate, ExtraRate, CollateralLoanMatcheds: matches } = item;
  const isBelow = useNarrow();
  // Both conditions must hold for the view of the collateral: an isolated loan with another status
  // still shows its rate.
  if (!IsIsolated || status !== CRYPTO_LOAN_STATUS.accepted) {
    return (
      <View style={[HistoryItemStyles.itemRateView, styles.rate, isBelow && styles.below]}>
        <Text
          originalValue={`${percent(InterestRate)}${ExtraRate > 0 ? ` (-${percent(ExtraRate)}) APR` : ''}`}
          style={HistoryItemStyles.itemRate}
        />
      </View>
    );
  }
  const name = statusText('status', loanStatusName(item));
  // Only the first match is read. If there is none, the percentage is left out and its label
  // stays.
  return (
    <View style={[styles.worth, isBelow && styles.below]}>
      <Text value="account_history_detail.loan.collateral_value" style={HistoryItemStyles.itemDate} />
      {matches[0] && (
        <Text
          originalValue={Utils.formatPercent(matches[0].CollateralAmountRate)}
          style={HistoryItemStyles.itemLabel}
        />
      )}
      {name && <Status label={name} />}
    </View>
  );
}

/** One loan of the list: how much, for how long, at which rate. */
export function LoanHistoryItem({ item, onPress }: LoanHistoryItemProps) {
  // Term and end go into one translated sentence, so each language can order them in its own way.
  const { Period, FinishAt } = item;
  // If set, it joins the style of the row and gives the first part the full width, which leaves
  // the standing no room beside it.
  const wrapping = useWrapping();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [HistoryItemStyles.itemContainer, wrapping, pressed && styles.pressed]}
    >
      <View style={[HistoryItemStyles.itemContentLeft, wrapping && styles.whole]}>
        <Text value="common.amount" style={HistoryItemStyles.itemTitle} />
        <Text originalValue={dollars(loanAmountOf(item))} style={HistoryItemStyles.itemLabel} />
        <Text
          originalValue={t('account_history_detail.ends', {
            term: Utils.calculateTerm(Period),
            date: Utils.calculateTermEnd(FinishAt),
          })}
          style={[HistoryItemStyles.itemDate, styles.time]}
        />
      </View>
      <Standing item={item} />
    </Pressable>
  );
}

/**
 * In the style arrays `below` has to come last, because later entries win: it takes back the
 * margin of `rate` and both the margin and the alignment of `worth`.
 */
const styles = StyleSheet.create({
  pressed: { backgroundColor: Colors.wildSand },
  whole: { flexBasis: '100%' },
  time: { fontSize: 12, lineHeight: 18 },
  rate: { marginLeft: 8, paddingHorizontal: 8 },
  worth: { marginLeft: 8, alignItems: 'flex-end' },
  below: { marginLeft: 0, alignItems: 'flex-start' },
});
