import { Pressable, StyleSheet, View } from 'react-native';
import { findPromotionMatch, plainRate, type TermDeposit } from '../../../api';
import { Text } from '../../../components/display/text';
import { HistoryItemStyles } from '../../../components/lists/historyItem';
import { t } from '../../../i18n';
import { Colors, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';

/** The usual rate, after that of a promotion. */
function rateOf(item: Partial<TermDeposit>): string {
  const promoted = findPromotionMatch(item);
  return `${promoted ? `${plainRate(promoted.rate)}%* / ` : ''}${plainRate(item.rate)}%`;
}

interface InvestmentHistoryItemProps {
  item: Partial<TermDeposit>;
  /** What stands above the amount. */
  title?: string;
  apr?: string;
  onPress?: () => void;
}

/** One investment of a history: how much, for how long, at which rate. */
export function InvestmentHistoryItem(props: InvestmentHistoryItemProps) {
  const { item, title = t('account_history_detail.invest.investment'), apr = rateOf(item), onPress } = props;
  const { amount, term, due_date } = item;
  const time = t('account_history_detail.ends', {
    term: Utils.calculateTerm(term),
    date: Utils.calculateTermEnd(due_date),
  });
  const wrapping = useWrapping();
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [HistoryItemStyles.itemContainer, wrapping, pressed && styles.pressed]}
    >
      <View style={[HistoryItemStyles.itemContentLeft, wrapping && styles.whole]}>
        <Text originalValue={title} style={HistoryItemStyles.itemTitle} />
        <Text originalValue={Utils.formatCoins(amount, 'USD')} style={HistoryItemStyles.itemLabel} />
        <Text originalValue={time} style={[HistoryItemStyles.itemDate, styles.time]} />
      </View>
      <View style={[HistoryItemStyles.itemRateView, styles.rate, wrapping && styles.below]}>
        <Text originalValue={apr} style={HistoryItemStyles.itemRate} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: Colors.wildSand },
  whole: { flexBasis: '100%' },
  below: { maxWidth: '100%', marginLeft: 0 },
  time: { fontSize: 12, lineHeight: 18 },
  // The rates of a reward are a long text.
  rate: { flexShrink: 1, maxWidth: '45%', marginLeft: 8, paddingHorizontal: 8 },
});
