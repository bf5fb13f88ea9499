import { Pressable, StyleSheet, View } from 'react-native';
import { findPromotionMatch, plainRate, type TermDeposit } from '../../../api';
import { Text } from '../../../components/display/text';
import { HistoryItemStyles } from '../../../components/lists/historyItem';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';

interface InvestmentHistoryItemProps {
  item: Partial<TermDeposit>;
  onPress?: () => void;
}

/** One investment of a history: how much, for how long, at which rate. */
export function InvestmentHistoryItem({ item, onPress }: InvestmentHistoryItemProps) {
  const { amount, term, due_date, rate } = item;
  const promoted = findPromotionMatch(item);
  const time = `${Utils.calculateTerm(term || 0)} ⋅ Ends ${Utils.calculateTermEnd(due_date)}`;
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [HistoryItemStyles.itemContainer, pressed && styles.pressed]}
    >
      <View style={HistoryItemStyles.itemContentLeft}>
        <Text originalValue="investment" style={HistoryItemStyles.itemTitle} />
        <Text originalValue={Utils.formatCoins(amount || 0, 'USD')} style={HistoryItemStyles.itemLabel} />
        <Text originalValue={time} style={[HistoryItemStyles.itemDate, styles.time]} />
      </View>
      <View style={[HistoryItemStyles.itemRateView, styles.rate]}>
        <Text
          originalValue={`${promoted ? `${plainRate(promoted.rate)}%* / ` : ''}${plainRate(rate)}%`}
          style={HistoryItemStyles.itemRate}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: Colors.wildSand },
  time: { fontSize: 12, lineHeight: 18 },
  rate: { marginLeft: 8, paddingHorizontal: 8 },
});
