/*
 * Shows the total that came in, a pie of what became of it, and a card with a bar for each of the
 * three parts. Each part is worked out once, with its amount, colour and shares, and then feeds
 * both the pie and its card, so the colours match and the cards serve as the pie's legend.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { InOutSummary } from '../../../api';
import { Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { Pie } from './Pie';
import { shareOf } from './shares';

const { buttercup, caribbeanGreen, torchRed } = Colors;
/**
 * The upper limit for the pie's width and height.
 */
const widest = 250;

/** All that came in, and what has become of it. */
export function Totals({ summary }: { summary: InOutSummary }) {
  const { TotalIn, Balance, Holding, TotalOut } = summary;
  const wrapping = useWrapping();
  // On a narrow window the pie shrinks to what is left between the side margins.
  const size = Math.min(widest, useWindowDimensions().width - 2 * MainHorizontal);
  // For 25 out of 200 this gives a percent of 12.5 and a ratio of 0.13: the label and the pie use
  // the finer figure, the bar the rounded ratio. When nothing came in, both are 0.
  const part = (amount: number, color: string) => ({ amount, color, ...shareOf(amount, TotalIn) });
  // Balance, holding and out keep this order in the cards, while the pie starts with holding.
  const [balance, holding, out] = [part(Balance, caribbeanGreen), part(Holding, buttercup), part(TotalOut, torchRed)];
  // The label doubles as the React key, and its text takes the percent as a parameter.
  const cards = [
    { label: 'account_activity.overview_balance', ...balance },
    { label: 'account_activity.overview_holding', ...holding },
    { label: 'account_activity.overview_total_out', ...out },
  ];
  // The bar's ratio is held between 0 and 1 before it becomes a width: a negative part leaves the
  // bar empty, and one larger than the total fills it without spilling over. The amount beside it
  // is still shown as it is.
  return (
    <View style={styles.totals}>
      <View style={[styles.total, wrapping]}>
        <Text value="account_activity.overview_total_in" style={styles.totalLabel} />
        <Text
          originalValue={Utils.formatDollars(TotalIn)}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.totalAmount}
        />
      </View>
      <Pie size={size} slices={[holding, balance, out].map(({ percent, color }) => ({ value: percent, color }))} />
      {cards.map(({ label, amount, percent, ratio, color }) => (
        <View key={label} style={styles.card}>
          <View style={styles.line}>
            <Text value={label} i18nParams={{ value: percent }} style={styles.label} />
            <Text originalValue={Utils.formatDollars(amount)} style={styles.amount} />
          </View>
          <View aria-hidden style={styles.bar}>
            <View
              style={[styles.filled, { width: `${Math.min(Math.max(ratio, 0), 1) * 100}%`, backgroundColor: color }]}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { paddingHorizontal: MainHorizontal, rowGap: 10 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  totalLabel: { fontSize: 15, color: Colors.doveGray },
  totalAmount: { flexShrink: 1, fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 30 },
  card: { padding: 14, borderRadius: 8, borderWidth: 1, borderColor: Colors.gallery, backgroundColor: Colors.white },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, marginBottom: 10 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.doveGray },
  amount: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  bar: { height: 5, borderRadius: 2.5, overflow: 'hidden', backgroundColor: Colors.gallery },
  filled: { height: 5, borderRadius: 2.5 },
});
