/*
 * Lets the customer pick one shop from a searchable grid of two columns. The shops, the present
 * choice and the callback all come in as route params; the only state kept here is the search
 * text, and the visible shops are worked out from it on each render. A pick closes the screen and
 * is handed to the caller through `onChange`, so the caller owns the choice.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import type { VoucherProduct } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Image, InputSearch, ListEmpty, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { closesByChoice } from '../../../components/pickers/select/options';
import { t } from '../../../i18n';
import { Colors, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

interface VoucherGroupParams {
  /**
   * May be left out: the list is then empty and `ListEmpty` shows.
   */
  groups?: VoucherProduct[];
  /** The chosen one. */
  group?: VoucherProduct;
  /**
   * Called once for a pick that differs from the present one, after the screen was told to close.
   * Leaving without a pick doesn't call it.
   */
  onChange: (retailer: VoucherProduct) => void;
}

/** Every shop that there are gift cards of. */
export function VoucherGroup({ navigation, route }: ScreenProps<VoucherGroupParams>) {
  // `group` may be undefined, and then no shop is marked as chosen.
  const { groups = [], group, onChange } = route.params;
  const [search, setSearch] = useState('');
  // An empty search keeps every shop, even one without a name. Otherwise both sides are lowercased
  // and the search is trimmed, so " BAK" finds "Corner Bakery", while a shop without a name drops
  // out because `undefined` counts as no match.
  const shown = groups.filter(
    ({ name }) => !search || name?.toLocaleLowerCase().includes(search.trim().toLocaleLowerCase()),
  );
  // Goes back first and tells the caller second, so whatever `onChange` does, such as opening
  // another screen, comes after this one was dismissed and isn't undone by the `goBack`.
  const choose = (retailer: VoucherProduct) => {
    navigation.goBack();
    onChange(retailer);
  };
  return (
    <Wrapper bgImage={false} scrollEnabled={false}>
      <HorizontalHeader title="voucher.search_voucher" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <InputSearch autoFocus pause={200} onTextSearch={(text = '') => setSearch(text)} containerStyle={styles.search} />
      <FlatList
        data={shown}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        role="radiogroup"
        aria-label={t('voucher.form_retailer')}
        {...closesByChoice}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        ListEmptyComponent={<ListEmpty description="account_activity.empty" />}
        renderItem={({ item }) => {
          // Compared by `id` and not by object, so a `group` from an earlier load still matches.
          // The chosen shop can be tapped, but `isChosen ||` stops there: the screen stays open
          // and `onChange` isn't called.
          const isChosen = item.id === group?.id;
          return (
            <Pressable
              role="radio"
              aria-label={item.name}
              aria-checked={isChosen}
              onPress={() => isChosen || choose(item)}
              style={({ pressed }) => [styles.cell, pressed && !isChosen && styles.pressed]}
            >
              <Image source={item.logo} resizeMode="cover" style={styles.logo} />
              {isChosen && (
                <View style={styles.chosen}>
                  <Images.icCheck width={30} height={30} fill={Colors.white} />
                </View>
              )}
            </Pressable>
          );
        }}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: MainHorizontal, marginVertical: 15 },
  grid: { rowGap: 12, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  row: { columnGap: 12 },
  /** A lone one in the last row is no wider than the others. */
  cell: {
    flex: 1,
    maxWidth: '49%',
    height: 100,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.gallery,
  },
  pressed: { opacity: 0.7 },
  logo: { width: '100%', height: '100%' },
  chosen: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
});
