import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type TextKey, t } from '../../../i18n';
import { Colors, MainHorizontal, useDimensions } from '../../../theme';
import { ArrowAnimation } from '../../display/arrowAnimation';
import { LoadingNumber } from '../../display/loadingNumber';
import { Text } from '../../display/text';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../sheets/bottomSheetModal';
import { closesByChoice } from '../select/options';

interface RealtimeCryptoFieldProps<Item> {
  coins: readonly Item[];
  /** The coin to show; another one takes its place. */
  defaultValue?: Item;
  onChange: (coin: Item) => void;
  label?: TextKey;
  getLabelOption: (coin: Item) => string;
  /** Tells the coins apart. */
  getValueOption: (coin: Item) => unknown;
  /** Draws the chosen coin. */
  LabelComponent: ComponentType<{ coin: Item }>;
  /** Draws a coin of the list. */
  SelectItemComponent: ComponentType<{ coin: Item }>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The sheet has come to rest by then. */
const opening = 1000;

/** A field for one coin of a list, each drawn with its figures. */
export function RealtimeCryptoField<Item>(props: RealtimeCryptoFieldProps<Item>) {
  const { coins, defaultValue, onChange, label, getLabelOption, getValueOption, containerStyle } = props;
  const { LabelComponent, SelectItemComponent } = props;
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState(defaultValue);
  const [given, setGiven] = useState(defaultValue);
  if (given !== defaultValue) {
    setGiven(defaultValue);
    if (defaultValue !== undefined) setChosen(defaultValue);
  }
  const sheet = useRef<BottomSheetModalHandle>(null);
  const maxHeight = (useDimensions().height * 2) / 3;
  const title = 'crypto_futures.select_coin_title';

  // In a long list the chosen coin may lie far below.
  const list = useRef<FlatList<Item>>(null);
  const findChosen = useEffectEvent(() => {
    const index = coins.findIndex((coin) => chosen !== undefined && getValueOption(coin) === getValueOption(chosen));
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.5 });
  });
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => findChosen(), opening);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const open = () => {
    setOpen(true);
    sheet.current?.open();
  };
  const choose = (coin: Item) => {
    setChosen(coin);
    onChange(coin);
    sheet.current?.close();
  };
  const row = (coin: Item) => {
    const isChosen = chosen !== undefined && getValueOption(coin) === getValueOption(chosen);
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={getLabelOption(coin)}
        onPress={() => choose(coin)}
        style={({ pressed }) => [styles.row, (isChosen || pressed) && styles.chosen]}
      >
        <SelectItemComponent coin={coin} />
      </Pressable>
    );
  };
  return (
    <View>
      {label && <Text value={label} style={styles.label} />}
      <Pressable
        role="combobox"
        aria-expanded={isOpen}
        aria-label={[t(label ?? title), chosen === undefined ? '' : getLabelOption(chosen)].filter(Boolean).join(', ')}
        disabled={coins.length === 0}
        onPress={open}
        style={({ pressed }) => [styles.field, containerStyle, pressed && styles.pressed]}
      >
        <View style={styles.coin}>
          {chosen === undefined ? <LoadingNumber color={Colors.blueRibbon} /> : <LabelComponent coin={chosen} />}
        </View>
        {/* It points down while the list is closed. */}
        <ArrowAnimation isExpand={isOpen} />
      </Pressable>
      <BottomSheetModal ref={sheet} isHeader titleHeader={title} scrollable={false} onCLose={() => setOpen(false)}>
        <FlatList
          ref={list}
          data={coins}
          keyExtractor={(coin) => String(getValueOption(coin))}
          renderItem={({ item }) => row(item)}
          initialNumToRender={10}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            list.current?.scrollToOffset({ offset: index * averageItemLength })
          }
          ItemSeparatorComponent={Line}
          role="radiogroup"
          aria-label={t(label ?? title)}
          {...closesByChoice}
          style={[styles.list, { maxHeight }]}
        />
      </BottomSheetModal>
    </View>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  label: { marginBottom: 8, fontSize: 12, color: Colors.fuscousGray },
  field: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 60 },
  coin: { flex: 1 },
  pressed: { opacity: 0.6 },
  list: { flexShrink: 1 },
  row: { minHeight: 65, justifyContent: 'center', paddingHorizontal: MainHorizontal },
  chosen: { backgroundColor: '#F0F2F5' },
  line: { height: 1, backgroundColor: '#F2F2F2' },
});
