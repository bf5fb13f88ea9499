import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ListedSwap, type SwapCollateral, swapHistoryUrl, useSwapCoins } from '../../api';
import { CryptoSwapItemLabel, HistoryFilters, HorizontalHeader, ItemCrypto, Text, Wrapper } from '../../components';
import type { HistoryFilterSpec } from '../../components/lists/historyFilters';
import { HistoryList } from '../../features';
import type { HistoryListHandle } from '../../features/history/historyList';
import { DATE_FORMAT } from '../../tables';
import { Colors, fontFamily, MainHorizontal, useWrapping } from '../../theme';
import { type Amount, Utils } from '../../utils';
import { filterParams } from './filterParams';

const CoinRow = ({ item }: { item: SwapCollateral }) => <ItemCrypto crypto={item} noPadding />;
const ChosenCoin = ({ item }: { item?: SwapCollateral }) => (
  <CryptoSwapItemLabel item={item} label="crypto_swap.history.select_coin" labelStyle={styles.chosen} />
);
const symbolOf = (coin: SwapCollateral) => coin.Symbol;

const filtersOf = (coins: SwapCollateral[]): HistoryFilterSpec[] => [
  { type: 'date', key: 'from_date|to_date', label: 'crypto_swap.history.time' },
  {
    type: 'dropdown',
    key: 'symbol',
    label: 'crypto_swap.history.coin',
    options: coins,
    getValueOptions: symbolOf,
    getLabelOptions: symbolOf,
    ItemSelect: CoinRow,
    ItemLabel: ChosenCoin,
  },
];

const coinsOf = (units: Amount, symbol = '') => Utils.formatCoins(Utils.collateralAmount(units), symbol);

function CryptoSwapHistoryItem({ item }: { item: ListedSwap }) {
  const [from, to] = [item.FromCollateral?.Symbol, item.ToCollateral?.Symbol];
  const received = Number(item.ToCollateralAmount ?? Number.NaN) - Number(item.FeeCollateralAmount ?? 0);
  const rows = [
    ['crypto_swap.history.amount', coinsOf(item.FromCollateralAmount, from)],
    ['crypto_swap.history.price', coinsOf(received, to)],
    ['crypto_swap.history.fee', coinsOf(item.FeeCollateralAmount, to)],
  ] as const;
  const wrapping = useWrapping();
  return (
    <View style={styles.card}>
      <View style={[styles.row, wrapping]}>
        <Text originalValue={`${from ?? ''}/${to ?? ''}`} style={styles.pair} />
        <Text originalValue={Utils.formatDate(item.CreatedAt, `${DATE_FORMAT} hh:mm A`)} style={styles.label} />
      </View>
      {rows.map(([label, value]) => (
        <View key={label} style={[styles.row, wrapping]}>
          <Text value={label} style={styles.label} />
          <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
        </View>
      ))}
    </View>
  );
}

/** The swaps of the past. */
export function CryptoSwapHistory() {
  const list = useRef<HistoryListHandle>(null);
  const { data: coins } = useSwapCoins();
  const filters = useMemo(() => coins && filtersOf(coins), [coins]);
  return (
    <Wrapper bgImage={false} scrollEnabled={false} style={styles.page}>
      <HorizontalHeader
        title="crypto_swap.history.title"
        right={
          <HistoryFilters
            title="crypto_swap.history.title"
            filters={filters}
            onFilter={(values) => void list.current?.onFilter(undefined, filterParams(values))}
          />
        }
      />
      <HistoryList ref={list} url={swapHistoryUrl} ItemComponent={CryptoSwapHistoryItem} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  chosen: { color: Colors.black },
  card: {
    marginHorizontal: MainHorizontal,
    marginBottom: 10,
    padding: 16,
    rowGap: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.gallery,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', columnGap: 12 },
  pair: { fontSize: 13, letterSpacing: 1.5, textTransform: 'uppercase', fontFamily: fontFamily.primary.semiBold },
  label: { fontSize: 13, color: '#6B6F7E' },
  value: { flexShrink: 1, minWidth: 0, marginLeft: 'auto', textAlign: 'right', fontFamily: fontFamily.primary.medium },
});
