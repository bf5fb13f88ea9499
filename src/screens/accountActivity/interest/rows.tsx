/*
 * Draws the three kinds of interest rows. Each one first turns the raw item into a typed record
 * with a reader from the API, then lays it out on a shared card.
 */
import { StyleSheet, View } from 'react-native';
import { readFlexInterest, readReserveRecord } from '../../../api';
import { HistoryItemStyles, Text } from '../../../components';
import { Utils } from '../../../utils';
import { CoinCard } from '../parts/CoinCard';
import { Cell, RowCard } from '../parts/RowCard';
import type { ActivityRowProps } from '../parts/types';

/**
 * The amount is formatted first and then given its currency, so both dollar rows read alike.
 */
const dollars = (cents: Parameters<typeof Utils.formatAmount>[0]) =>
  Utils.formatCoins(Utils.formatAmount(cents), 'USD');

/**
 * The rate is a fixed text and does not come from the record. No press handler is accepted, so the
 * row opens nothing.
 */
export function AccountActivityInterestFlex({ item }: Pick<ActivityRowProps, 'item'>) {
  const record = readReserveRecord(item);
  return (
    <RowCard
      right={
        <View style={[HistoryItemStyles.itemRateView, styles.rate]}>
          <Text originalValue="4%" style={HistoryItemStyles.itemRate} />
        </View>
      }
    >
      <Text value="account_activity.instant_access" style={HistoryItemStyles.itemTitle} />
      <Cell isAmount value={dollars(record.Amount)} date={record.locale_date} />
    </RowCard>
  );
}

/**
 * The Reference shown on the right is also what the tab loads the detail by when this row is
 * pressed.
 */
export function AccountActivityInterestInvestment({ item, onPress }: ActivityRowProps) {
  const record = readReserveRecord(item);
  return (
    <RowCard onPress={onPress} right={<Cell header="account_activity.invest_id" value={record.Reference} />}>
      <Cell isAmount header="common.amount" value={dollars(record.Amount)} date={record.locale_date} />
    </RowCard>
  );
}

/**
 * This item has a reader of its own, unlike the two rows above. The amount is formatted here
 * because the card shows it unchanged.
 */
export function AccountActivityInterestCrypto({ item }: Pick<ActivityRowProps, 'item'>) {
  const record = readFlexInterest(item);
  return (
    <CoinCard coin={record} amount={Utils.formatCollateralAmountDisplay(record.CollateralAmount, 8)}>
      <Text value="account_activity.lend_crypto" style={HistoryItemStyles.itemDate} />
    </CoinCard>
  );
}

const styles = StyleSheet.create({
  rate: { alignSelf: 'flex-end', paddingHorizontal: 8 },
});
