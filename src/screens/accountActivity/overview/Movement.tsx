import { readInOutRow } from '../../../api';
import { HistoryItemStyles, Text, Tooltips } from '../../../components';
import { Colors, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { RowCard } from '../parts/RowCard';

/** What reads 0 has no sign. */
export function signed(amount: number): string {
  const figure = Utils.formatMoneyByLocale(Math.abs(amount));
  if (figure === '0') return figure;
  return `${amount > 0 ? '+' : '-'}${figure}`;
}

/** Money that came or went, whatever moved it. */
export function Movement({ item }: { item: object }) {
  const { Amount, CreatedAt, ReserveTypeView, ReserveTypeDescription } = readInOutRow(item);
  return (
    <RowCard
      right={
        <>
          <Text value="account_activity.type" style={HistoryItemStyles.itemHeader} />
          <Tooltips
            label={ReserveTypeView}
            des={ReserveTypeDescription || undefined}
            labelStyle={[HistoryItemStyles.itemLabel, { color: Colors.black }]}
          />
        </>
      }
    >
      <Text value="common.amount" style={HistoryItemStyles.itemHeader} />
      <Text
        originalValue={signed(Amount)}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[HistoryItemStyles.itemLabel, { color: Amount < 0 ? Colors.persianRed : readable(Colors.oceanGreen) }]}
      />
      <Text originalValue={Utils.formatLocaleDate(CreatedAt)} style={HistoryItemStyles.itemDate} />
    </RowCard>
  );
}
