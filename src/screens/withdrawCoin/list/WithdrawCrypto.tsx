/*
 * Offers what can be taken out as a coin: a dollar entry, for whoever may use stablecoins, ahead
 * of the coins from useCoins, all narrowed by one search text. The two sources load apart from
 * each other, and nothing is drawn until each has either data or a failure; until then the
 * parent's loader is kept on. A tapped coin goes straight to the form, while dollars pass through
 * openDollars, which first makes sure that there are stablecoins to choose from.
 */
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import {
  AuthServices,
  centsToUnits,
  type StablecoinCurrency,
  stablecoinSubject,
  useBusy,
  useCoins,
  useShared,
  WithdrawCoinServices,
  type WithdrawnCoin,
} from '../../../api';
import { DepositStableCoinStyle, InputSearch, ItemCrypto, ListEmpty, LoadFailed, Text } from '../../../components';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { tellPlainly } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';

/** Dollars that can leave as one of several stablecoins. */
interface Dollars {
  Symbol: 'USD';
  Name: string;
  /** In 10^-8 of a dollar; none when nobody knows. */
  Balance?: number;
  /** None when they couldn't be had. */
  stableCoins?: StablecoinCurrency[];
}

/**
 * Each stablecoin is copied with the dollar balance on it, since the form is handed a coin and not
 * the Dollars entry.
 */
const withBalance = (coins: StablecoinCurrency[], Balance: number | undefined) =>
  coins.map((coin) => ({ ...coin, Balance }));

/** Nothing for whom dollars leave in other ways only. */
async function loadDollars(): Promise<Dollars | null> {
  // Null is a finished answer, unlike undefined: the screen counts as settled, adds no dollar row
  // and offers no retry.
  if (!(await WithdrawCoinServices.mayUseStablecoins())) return null;
  // A failed list of stablecoins becomes undefined and leaves the dollar row standing, because
  // openDollars can ask again. A failed balance request rejects the whole load.
  const [cents, coins] = await Promise.all([
    AuthServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false }),
    WithdrawCoinServices.getStablecoins().catch(() => undefined),
  ]);
  // An unknown amount stays undefined and doesn't turn into zero. 1234 cents, or 12.34 dollars,
  // are 1234000000 units of 10^-8.
  const Balance = cents === undefined ? undefined : centsToUnits(cents);
  return {
    Symbol: 'USD',
    Name: t('withdraw_crypto.us_dollar'),
    Balance,
    stableCoins: coins && withBalance(coins, Balance),
  };
}

/** Whether the name or the code of a coin holds what is searched for. */
const isFound =
  (search: string) =>
  ({ Symbol: symbol, Name = '' }: { Symbol: string; Name?: string }) =>
    [symbol, Name].some((text) => text.toLocaleLowerCase().includes(search.toLocaleLowerCase()));

interface WithdrawCryptoProps {
  navigation: ScreenNavigation;
  /** The loader of the screen that shows the list. */
  setLoading: (loading: boolean) => void;
}

/** Which coin somebody wants to take out. */
export function WithdrawCrypto({ navigation, setLoading }: WithdrawCryptoProps) {
  const coins = useCoins();
  const dollars = useShared(stablecoinSubject, loadDollars);
  const [search, setSearch] = useState('');
  const { busy, begin, setBusy } = useBusy();

  // A failure settles a source as well as data does; otherwise one failed request would keep the
  // list and its retry from ever showing.
  const isSettled = (coins.data !== undefined || coins.failed) && (dollars.data !== undefined || dollars.failed);
  useEffect(() => {
    // The loader is state of the parent, so it is told in an effect and not in the middle of this
    // render.
    setLoading(!isSettled || busy);
  }, [isSettled, busy, setLoading]);

  const openDollars = async ({ Balance, stableCoins }: Dollars) => {
    // Once begin() has let a tap through, setBusy(false) has to be reached: that is why a failed
    // request below is caught and becomes an empty list.
    if (!begin()) return;
    // Both an absent and an empty list are asked for again. Only the fresh list needs withBalance;
    // loadDollars has already put the balance on the other.
    const offered = stableCoins?.length
      ? stableCoins
      : withBalance(await WithdrawCoinServices.getStablecoins().catch(() => []), Balance);
    setBusy(false);
    // Somebody may have left during the request, and the form must not open over the screen they
    // went to.
    if (!navigation.isFocused()) return;
    // The first coin is preselected and the whole list goes along: from [A, B] the form gets A as
    // crypto and both as stableCoins. An empty list ends in the error message.
    const [crypto] = offered;
    if (crypto) navigation.navigate(Route.WITHDRAW_CRYPTO_FORM, { crypto, stableCoins: offered });
    else tellPlainly('common.error');
  };

  if (!isSettled) return null;
  const all: (Dollars | WithdrawnCoin)[] = [...(dollars.data ? [dollars.data] : []), ...(coins.data ?? [])];
  return (
    <>
      <InputSearch
        config={{ active: Colors.white, inactive: Colors.cadetBlue }}
        onTextSearch={(text = '') => setSearch(text)}
        containerStyle={DepositStableCoinStyle.searchBox}
      />
      <View style={DepositStableCoinStyle.listContainer}>
        <View style={DepositStableCoinStyle.listHeader}>
          <Text value="withdraw_crypto.desc" role="heading" style={DepositStableCoinStyle.listTitle} />
        </View>
        {coins.data ? (
          <FlatList
            data={all.filter(isFound(search))}
            keyExtractor={(entry) => entry.Symbol}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={DepositStableCoinStyle.listContent}
            // Dollars stand first: without a word they would seem to have no way out.
            ListHeaderComponent={dollars.data === undefined ? <LoadFailed onRetry={dollars.reload} /> : null}
            ListEmptyComponent={<ListEmpty description="account_activity.empty" />}
            renderItem={({ item }) => (
              <ItemCrypto
                crypto={{ ...item, UsdBalance: 'ID' in item && item.Balance > 0 ? item.UsdBalance : undefined }}
                onPress={() =>
                  'ID' in item
                    ? navigation.navigate(Route.WITHDRAW_CRYPTO_FORM, { crypto: item })
                    : void openDollars(item)
                }
              />
            )}
          />
        ) : (
          <LoadFailed onRetry={coins.reload} />
        )}
      </View>
    </>
  );
}
