import { type ReactElement, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, readable } from '../../../theme';
import { Text } from '../../display/text';
import { InputSearch } from '../../fields/inputSearch';
import type { ScreenProps } from '../../pages/screen';
import { Wrapper } from '../../pages/wrapper';
import { popularOf, type Readers, type SearchOption, search } from './search';

interface SearchPickerParams extends Readers {
  options?: SearchOption[];
  /** Draws a result; choosing it is the row's own business. */
  ItemComponent: (info: { item: SearchOption; index: number }) => ReactElement | null;
  /** Offers popular coins while nothing is found. */
  showTopSearch?: boolean;
  /** A popular coin was pressed. */
  onSelect?: (option: SearchOption) => void;
}

/** A screen that looks through a list of the caller's. */
export function SearchPicker({ navigation, route }: ScreenProps<SearchPickerParams>) {
  const { options = [], ItemComponent, showTopSearch = false, onSelect, ...readers } = route.params;
  const [results, setResults] = useState<SearchOption[]>([]);
  const popular = showTopSearch && results.length === 0 ? popularOf(options) : [];
  return (
    <Wrapper bgImage={null} scrollEnabled={false} style={styles.screen}>
      <View style={styles.bar}>
        <InputSearch
          autoFocus
          theme="dark"
          placeholder="common.input_search_placeholder"
          onTextSearch={(text) => setResults(search(options, text, readers))}
          containerStyle={styles.input}
        />
        <Pressable role="button" onPress={() => navigation.goBack()} style={styles.cancel}>
          {({ pressed }) => (
            <Text value="common.button.cancel" style={[styles.cancelText, pressed && styles.pressed]} />
          )}
        </Pressable>
      </View>
      <FlatList
        data={results}
        keyExtractor={(_option, index) => `search-picker-${index}`}
        renderItem={({ item, index }) => <ItemComponent item={item} index={index} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            {popular.length > 0 && (
              <>
                <Text role="heading" value="kit.popular_searches" style={styles.heading} />
                <View style={styles.chips}>
                  {popular.map((option) => (
                    <Pressable
                      key={option.Symbol}
                      role="button"
                      onPress={() => onSelect?.(option)}
                      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
                    >
                      <Text originalValue={option.Symbol} style={styles.symbol} />
                    </Pressable>
                  ))}
                </View>
              </>
            )}
            {results.length > 0 && <Text role="heading" value="kit.search_results" style={styles.heading} />}
          </>
        }
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', paddingTop: 10 },
  input: { flex: 1 },
  cancel: { minHeight: 44, justifyContent: 'center', paddingRight: MainHorizontal },
  cancelText: { fontSize: 15, color: readable(Colors.blueRibbon) },
  pressed: { opacity: 0.6 },
  content: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  heading: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, marginTop: 20, marginBottom: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.concrete,
  },
  symbol: { fontFamily: fontFamily.primary.medium, fontSize: 13, textTransform: 'uppercase' },
});
