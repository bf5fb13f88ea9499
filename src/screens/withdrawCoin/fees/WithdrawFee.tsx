import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { isSettled, type Loaded, useLoad, WithdrawCoinServices } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Image, ListEmpty, LoadFailed, Text, Tooltips, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { HistoryListTabView } from '../../../features';
import { t } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { byAsset, collateralCard, type FeeCard, feeRows, stablecoinCard } from './cards';

const tabs = [
  { key: 'stablecoin', title: 'withdraw_fee.stable_coin' },
  { key: 'collateral', title: 'withdraw_fee.collateral' },
] as const;

function WithdrawalFeeItem({ item: { Asset, IconURL, networks } }: { item: FeeCard }) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {IconURL ? <Image source={IconURL} style={styles.icon} /> : null}
        <Text role="heading" originalValue={Asset} style={styles.asset} />
      </View>
      {networks.map((network) => (
        <View key={network.Network} style={styles.network}>
          <View style={styles.pill}>
            <Text originalValue={network.Network} style={styles.code} />
          </View>
          {feeRows(network, Asset).map(({ label, value, des }) => (
            <View key={label} style={styles.row}>
              <Tooltips label={label} des={des} labelStyle={styles.label} />
              <Text originalValue={value} style={styles.value} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

function WithdrawFeeContent({ cards }: { cards: Loaded<FeeCard[]> }) {
  if (!cards.data) return <LoadFailed onRetry={cards.reload} />;
  return (
    <FlatList
      data={cards.data}
      keyExtractor={({ Asset }) => Asset}
      renderItem={({ item }) => <WithdrawalFeeItem item={item} />}
      contentContainerStyle={styles.list}
      ListEmptyComponent={<ListEmpty description="withdraw_fee.empty" />}
    />
  );
}

/** What it costs to take coins out, and how much has to leave at least. */
export function WithdrawFee({ navigation }: ScreenProps) {
  const lists = {
    stablecoin: useLoad('stablecoins', async () =>
      byAsset((await WithdrawCoinServices.getStablecoins()).map(stablecoinCard)),
    ),
    collateral: useLoad('coins', async () => byAsset((await WithdrawCoinServices.getFees()).map(collateralCard))),
  };
  const search = () =>
    navigation.navigate(Route.SEARCH_PICKER, {
      options: [...(lists.stablecoin.data ?? []), ...(lists.collateral.data ?? [])],
      getLabelOption: ({ Asset }: FeeCard) => Asset,
      getValueOption: ({ Asset }: FeeCard) => Asset,
      ItemComponent: WithdrawalFeeItem,
    });
  return (
    <Wrapper bgImage={null} scrollEnabled={false} initLoading={!Object.values(lists).every(isSettled)}>
      <HorizontalHeader
        title="withdraw_fee.title"
        right={
          <Pressable
            role="button"
            aria-label={t('common.input_search_placeholder')}
            onPress={search}
            style={({ pressed }) => [styles.search, pressed && styles.pressed]}
          >
            <Images.icSearch width={20} height={20} fill={Colors.mineShaft4} />
          </Pressable>
        }
      />
      <HistoryListTabView
        initialRoutes={[...tabs]}
        renderScene={({ route }) => <WithdrawFeeContent cards={lists[route.key]} />}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  search: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  list: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() + 20 },
  card: {
    marginBottom: 14,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.gallery,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  icon: { width: 28, height: 28, borderRadius: 14 },
  asset: { fontSize: 16, fontFamily: fontFamily.primary.bold },
  network: { marginTop: 14 },
  pill: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    // White on the theme's own yellow can't be read.
    backgroundColor: '#9A5B00',
  },
  code: { fontSize: 12, fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 7,
  },
  label: { fontSize: 13, color: Colors.mineShaft4 },
  value: {
    flexShrink: 1,
    marginLeft: 'auto',
    textAlign: 'right',
    fontSize: 13,
    fontFamily: fontFamily.primary.semiBold,
  },
});
