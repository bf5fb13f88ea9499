/*
 * Lists the coins that can be deposited, narrowed by a search, and leads from the pressed one to
 * its deposit screen. Currencies and promotion are loaded apart, and the first loading state lasts
 * until both have settled. The promotion shown is a copy held in state, so a later reload doesn't
 * swap it under the reader; only the card's completion replaces it.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { type ExchangeCurrency, isSettled, useBackDepositPromotion, useExchangeCurrencies } from '../../../api';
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

/** What is offered to whoever brings in coins. It stays as it was first seen, until it has ended. */
function useOffer() {
  const latest = useBackDepositPromotion();
  const [offer, setOffer] = useState(latest.data);
  const [isRenewed, setRenewed] = useState(false);
  // Setting state while rendering is fine here because the condition turns false at once: after
  // the copy the offer is defined, and React renders again with it.
  if (offer === undefined && latest.data !== undefined) setOffer(latest.data);
  const renew = async () => {
    // Covers the whole exchange, so that the ended promotion isn't left standing without a sign
    // that something is on its way.
    setRenewed(true);
    await latest.reload();
    // Has to come after the reload. Emptied earlier, the offer would be filled again from the old
    // data by the check above, and the ended promotion would stay.
    setOffer(undefined);
    setRenewed(false);
  };
  // A record without has_promotion counts as no promotion, which also takes away the extra margins
  // made for the card.
  return { promotion: offer?.has_promotion ? offer : undefined, isThere: isSettled(latest), isRenewed, renew };
}

/** Which coin somebody wants to bring in. */
export function DepositCrypto({ navigation }: ScreenProps) {
  const currencies = useExchangeCurrencies();
  const { promotion, isThere, isRenewed, renew } = useOffer();
  const count = useCached('systemVariable')?.cryptos_as_collateral_number ?? 0;
  const [search, setSearch] = useState('');

  // Stands in for missing data only in the computations below. The list itself asks for
  // currencies.data, so a failed load shows the retry and not an empty list.
  const all = currencies.data ?? [];
  // Doubles are removed before the search, so a coin with several networks gives one row whatever
  // is typed. The ticker and the name are both searched.
  const shown = matching(depositable(all), search, ['value', 'label']);
  // Takes the full list and not the shown one: depositParams looks there for the other network
  // records of the same coin, which the list has dropped as doubles.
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
      initLoading={!isSettled(currencies) || !isThere}
      // The promotion has ended while it was shown: what stands there next is on its way.
      loading={isRenewed}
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
          <PromotionCard promotion={promotion} onComplete={renew} />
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
