import { Pressable, StyleSheet, View } from 'react-native';
import { shownStatus } from '../../../api';
import { HistoryItemStyles, Text } from '../../../components';
import type { TermRowProps } from '../../../features/history/termHistory';
import { tText } from '../../../i18n';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';

/** A term that was bought: how it stands, how much, until when, and at which rate. */
export function SecondaryMarketHistoryItem({ item, onPress }: TermRowProps) {
  const { amount, term, due_date, rate, extra_rate } = item;
  const status = shownStatus(item);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [HistoryItemStyles.itemContainer, pressed && styles.pressed]}
    >
      <View style={HistoryItemStyles.itemContentLeft}>
        <Text
          originalValue={tText(`account_history_detail.invest.status.${status}`, { defaultValue: status })}
          style={HistoryItemStyles.itemTitle}
        />
        <Text originalValue={Utils.formatCoins(amount || 0, 'USD')} style={HistoryItemStyles.itemLabel} />
        <Text
          originalValue={`${Utils.calculateTerm(term || 0)} ⋅ Ends ${Utils.calculateTermEnd(due_date)}`}
          style={[HistoryItemStyles.itemDate, styles.time]}
        />
      </View>
      <View style={[HistoryItemStyles.itemRateView, styles.rate]}>
        <Text
          originalValue={Utils.calculateRate(rate || 0, extra_rate || 0).trim()}
          style={HistoryItemStyles.itemRate}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { backgroundColor: Colors.wildSand },
  time: { fontSize: 12, lineHeight: 18 },
  rate: { flexShrink: 1, maxWidth: '45%', marginLeft: 8, paddingHorizontal: 8 },
});
