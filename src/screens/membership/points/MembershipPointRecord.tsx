import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { membershipPointsUrl } from '../../../api';
import { ConfirmOrderItem1, HorizontalHeader, Wrapper } from '../../../components';
import { HistoryList } from '../../../features';
import type { HistoryItemProps } from '../../../features/history/historyList';
import { DATE_FORMAT, MembershipLevel, MembershipTypes } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal, readable, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { activityText, type MembershipPointEntry } from './activityText';

const ACTIVE = 'active';
const colorOf = (amount: number) => {
  if (amount < 0) return readable(Colors.torchRed);
  return amount > 0 ? readable(Colors.greenHaze) : undefined;
};

/** What it is at the left, and how much at the right: so several movements are in sight. */
function Line({ valueStyle, ...rest }: ComponentProps<typeof ConfirmOrderItem1>) {
  const isNarrow = useNarrow();
  if (isNarrow) return <ConfirmOrderItem1 {...rest} valueStyle={valueStyle} />;
  return (
    <ConfirmOrderItem1
      {...rest}
      contentWrapStyle={styles.line}
      labelStyle={styles.label}
      valueStyle={[styles.value, valueStyle]}
    />
  );
}

function Row({ item }: HistoryItemProps<MembershipPointEntry>) {
  const { created_at, amount = 0, point_status = '', membership = 0 } = item;
  const level = MembershipTypes[membership as MembershipLevel] ?? MembershipTypes[MembershipLevel.MEMBER];
  return (
    <View style={styles.row}>
      <Line
        label="membership_point_record.date_time"
        value={Utils.formatDate(created_at, `${DATE_FORMAT} | HH:mm\u00A0A`)}
      />
      <Line label="membership_point_record.activity" value={activityText(item)} />
      <Line
        label="membership_point_record.point_earn_deduct"
        value={`${amount > 0 ? '+' : ''}${Utils.formatMoneyByLocale(amount)}`}
        valueStyle={[styles.amount, { color: colorOf(amount) }]}
      />
      <Line
        label="membership_point_record.total_point"
        value={point_status}
        valueStyle={point_status === ACTIVE ? undefined : { color: readable(Colors.persianRed) }}
      />
      <Line
        label="membership_point_record.status"
        value={level.title_short}
        valueStyle={{ color: readable(level.color) }}
        containerStyle={styles.last}
      />
    </View>
  );
}

/** Every movement of the customer's points. */
export const MembershipPointRecord = () => (
  <Wrapper bgImage={null} scrollEnabled={false}>
    <HorizontalHeader title="membership_point_record.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
    <HistoryList url={membershipPointsUrl} limit={10} ItemComponent={Row} />
  </Wrapper>
);

const styles = StyleSheet.create({
  row: {
    marginHorizontal: MainHorizontal,
    marginBottom: 14,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: Colors.gallery,
  },
  line: { minHeight: 0, flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { minWidth: 100 },
  value: { flex: 1, marginTop: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  amount: { fontFamily: fontFamily.primary.medium },
  last: { borderBottomWidth: 0 },
});
