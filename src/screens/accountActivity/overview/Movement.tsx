/*
 * Draws one movement of the overview, with its signed amount and date on one side and its type,
 * with an explanation, on the other.
 */
import { StyleSheet } from 'react-native';
import { readInOutRow } from '../../../api';
import { HistoryItemStyles, Text, Tooltips } from '../../../components';
import { Colors, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { Cell, RowCard } from '../parts/RowCard';

/** What reads 0 has no sign. */
export function signed(amount: number): string {
  // The sign is left out of the formatting and put in front afterwards, so -5 becomes "-" and the
  // figure for 5.
  const figure = Utils.formatMoneyByLocale(Math.abs(amount));
  // Decided on the formatted text, not on the number: an amount so small that it reads "0" gets no
  // sign either.
  if (figure === '0') return figure;
  return `${amount > 0 ? '+' : '-'}${figure}`;
}

/** Money that came or went, whatever moved it. */
export function Movement({ item }: { item: object }) {
  // The colour goes by the raw amount, so exactly zero takes the green one. An empty description
  // is passed on as undefined.
  const { Amount, CreatedAt, ReserveTypeView, ReserveTypeDescription } = readInOutRow(item);
  return (
    <RowCard
      right={
        <>
          <Text value="account_activity.type" style={HistoryItemStyles.itemHeader} />
          <Tooltips
            label={ReserveTypeView}
            des={ReserveTypeDescription || undefined}
            labelStyle={[HistoryItemStyles.itemLabel, styles.type]}
          />
        </>
      }
    >
      <Cell
        isAmount
        header="common.amount"
        value={signed(Amount)}
        color={Amount < 0 ? Colors.persianRed : readable(Colors.oceanGreen)}
        date={Utils.formatLocaleDate(CreatedAt)}
      />
    </RowCard>
  );
}

// Names of two lines keep them together, and stand beside the amount.
const styles = StyleSheet.create({ type: { marginVertical: 2, lineHeight: 20, color: Colors.black } });
