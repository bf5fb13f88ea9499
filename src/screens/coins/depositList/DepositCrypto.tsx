import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CoinDepositServices, type ExchangeCurrency, PromotionService, useLoad, useShared } from '../../../api';
import {
  DepositStableCoinStyle,
  HeaderLink,
  InputSearch,
  ItemCrypto,
  ListEmpty,
  LoadFailed,
  PromotionCard,
  Text,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { useCached } from '../../../store';
import { AccountActivityFilters, AccountActivityTypes, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, MainHorizontal } from '../../../theme';
import { matching } from '../matching';
import { depositable, depositParams } from './currencies';

/** Which coin somebody wants to bring in. */
export function DepositCrypto({ navigation }: ScreenProps) {
  const currencies = useShared('exchange-api/exchange/currencies/?collateral=1', CoinDepositServices.getCurrencies);
  const offer = useLoad('offer', async () => (await PromotionService.getBackDepositPromotion()) ?? null);
  const promotion = offer.data?.has_promotion ? offer.data : undefined;
  const count = useCached('systemVariable')?.cryptos_as_collateral_number ?? 0;
  const [search, setSearch] = useState('');

  const all = currencies.data ?? [];
  const shown = matching(depositable(all), search, ['value', 'label']);
  const select = (currency: ExchangeCurrency) =>
    navigation.navigate(Route.CRYPTO_DEPOSIT, depositParams(currency, all));
  const openHistory = () =>
    navigation.navigate(Route.ACCOUNT_ACTIVITY, {
      activeTab: AccountActivityTypes.DEPOSIT,
      type: AccountActivityFilters.CRYPTO,
    });
  return (
    <Wrapper
      theme="dark"
      scrollEnabled={false}
      initLoading={currencies.loading && !currencies.data}
      // The promotion has ended while it was shown: what stands there next is on its way.
      loading={offer.loading && Boolean(offer.data)}
    >
      <VerticalHeader
        title="deposit_crypto.title"
        subtitle="deposit_crypto.desc"
        descValues={{ cryptos_as_collateral_number: count, rate: '4' }}
        right={<HeaderLink text="common.history" onPress={openHistory} />}
      />
      <InputSearch
        config={{ active: Colors.white, inactive: Colors.cadetBlue }}
        onTextSearch={(text = '') => setSearch(text)}
        containerStyle={DepositStableCoinStyle.searchBox}
      />
      <View style={[DepositStableCoinStyle.listContainer, promotion && styles.lowered]}>
        <View style={styles.card}>
          <PromotionCard promotion={promotion} onComplete={offer.reload} />
        </View>
        <View style={[DepositStableCoinStyle.listHeader, promotion && styles.underCard]}>
          <Text value="deposit_crypto.apy_des" role="heading" style={DepositStableCoinStyle.listTitle} />
        </View>
        {currencies.data ? (
          <FlatList
            data={shown}
            keyExtractor={({ value }) => `currency-${value}`}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={DepositStableCoinStyle.listContent}
            ListEmptyComponent={<ListEmpty description="account_activity.empty" />}
            renderItem={({ item }) => (
              <ItemCrypto
                crypto={{ ...item, Symbol: item.value, IconURL: item.IconURL || item.icon_url }}
                onPress={() => select(item)}
              />
            )}
          />
        ) : (
          <LoadFailed onRetry={currencies.reload} />
        )}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  /** The card stands over the panel's upper edge. */
  lowered: { marginTop: 50 },
  card: { marginHorizontal: MainHorizontal },
  underCard: { marginTop: 40 },
});
