import Car from 'lucide-react-native/icons/car';
import Clock from 'lucide-react-native/icons/clock-3';
import Flag from 'lucide-react-native/icons/flag';
import Hand from 'lucide-react-native/icons/hand';
import Hash from 'lucide-react-native/icons/hash';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Smile from 'lucide-react-native/icons/smile';
import Trophy from 'lucide-react-native/icons/trophy';
import Utensils from 'lucide-react-native/icons/utensils';
import { useRef, useState } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Text } from '../../../components/display/text';
import { InputSearch } from '../../../components/fields/inputSearch';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { t } from '../../../i18n';
import { readCached, store, updateReduxAction } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { type EmojiRow, rowsOf, type SectionKey, sectionedRows } from './rows';
import type { Emoji } from './table';
import { useEmojis } from './useEmojis';

interface EmojiSelectorProps {
  /** The colour of the ground, "#RRGGBB". */
  theme?: string;
  /** Those used lately come first. */
  showHistory?: boolean;
  onEmojiSelected: (emoji: Emoji) => void;
  /** The selector is 400 high unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
}

const signs = {
  recent: Clock,
  smileys: Smile,
  people: Hand,
  nature: PawPrint,
  food: Utensils,
  travel: Car,
  activities: Trophy,
  objects: Lightbulb,
  symbols: Hash,
  flags: Flag,
} satisfies Record<SectionKey, unknown>;

const cell = 44;
const recentKey = 'recentEmojis';
const mostRecent = 24;

/** The short names of the emojis that were used lately. */
function readRecent(): string[] {
  const names = readCached(recentKey);
  return Array.isArray(names) ? names.map(String) : [];
}

/** Whether light texts are read best on a colour. */
function isDarkColor(color: string): boolean {
  const [red = 255, green = 255, blue = 255] = (color.match(/[\da-f]{2}/gi) ?? []).map((part) =>
    Number.parseInt(part, 16),
  );
  return red * 0.299 + green * 0.587 + blue * 0.114 < 140;
}

/** All emojis by group, to look through or to search. */
export function EmojiSelector({
  theme = Colors.white,
  showHistory = false,
  onEmojiSelected,
  style,
}: EmojiSelectorProps) {
  const { table, failed, reload } = useEmojis();
  const [query, setQuery] = useState('');
  const [width, setWidth] = useState(0);
  const [section, setSection] = useState<SectionKey>();
  const list = useRef<FlatList<EmojiRow>>(null);
  const isDark = isDarkColor(theme);
  // What has just been chosen must not move the others under the finger: it comes first the next time.
  const [before] = useState(() => (showHistory ? readRecent() : []));

  const choose = (emoji: Emoji) => {
    const others = readRecent().filter((name) => name !== emoji.short_name);
    store.dispatch(updateReduxAction(recentKey, [emoji.short_name, ...others].slice(0, mostRecent)));
    onEmojiSelected(emoji);
  };

  const columns = Math.max(Math.floor(width / cell), 1);
  const recent = before.map((name) => table?.find(name)).filter((emoji) => emoji !== undefined);
  const isReady = table !== undefined && width > 0;
  const rows = isReady
    ? query
      ? rowsOf('found', table.search(query), columns)
      : sectionedRows(table.emojis, recent, columns)
    : [];
  const titles = rows.flatMap((row, at) => ('title' in row ? [{ name: row.title, at }] : []));
  const current = section ?? titles[0]?.name;
  const color = isDark ? Colors.cadetBlue : Colors.doveGray2;

  const row = (item: EmojiRow) =>
    'title' in item ? (
      <Text role="heading" value={`emoji.${item.title}`} style={[styles.title, { color }]} />
    ) : (
      <View style={styles.row}>
        {item.emojis.map((emoji) => (
          <Pressable
            key={emoji.short_name}
            role="button"
            aria-label={emoji.label}
            onPress={() => choose(emoji)}
            style={({ pressed }) => [styles.cell, { width: width / columns }, pressed && styles.pressed]}
          >
            <Text originalValue={emoji.char} allowFontScaling={false} style={[styles.emoji, { color }]} />
          </Pressable>
        ))}
      </View>
    );

  return (
    <View style={[styles.frame, { backgroundColor: theme }, style]}>
      <InputSearch
        pause={150}
        theme={isDark ? 'dark' : 'light'}
        onTextSearch={(text) => setQuery(text?.trim() ?? '')}
        containerStyle={[styles.search, isDark && styles.darkSearch]}
      />
      {titles.length > 0 && (
        <View role="tablist" style={styles.sections}>
          {titles.map(({ name, at }) => {
            const Sign = signs[name];
            const open = () => {
              setSection(name);
              list.current?.scrollToIndex({ index: at, animated: false });
            };
            return (
              <Pressable
                key={name}
                role="tab"
                aria-selected={name === current}
                aria-label={t(`emoji.${name}`)}
                onPress={open}
                style={({ pressed }) => [styles.section, pressed && styles.pressed]}
              >
                <Sign size={20} strokeWidth={1.75} color={name === current ? Colors.mariner : color} />
              </Pressable>
            );
          })}
        </View>
      )}
      <View testID="emojis" style={styles.list} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {failed && !table ? (
          <LoadFailed theme={isDark ? 'dark' : 'light'} onRetry={reload} />
        ) : isReady ? (
          <FlatList
            ref={list}
            data={rows}
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => row(item)}
            getItemLayout={(_rows, index) => ({ index, offset: index * cell, length: cell })}
            onScroll={({ nativeEvent }) => {
              const top = Math.round(nativeEvent.contentOffset.y / cell);
              setSection(titles.findLast(({ at }) => at <= top)?.name);
            }}
            scrollEventThrottle={100}
            initialNumToRender={8}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            ListEmptyComponent={<Text value="emoji.none" style={[styles.none, { color }]} />}
          />
        ) : (
          <ActivityIndicator color={color} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: 400 },
  search: { height: 44, marginHorizontal: 15 },
  darkSearch: { backgroundColor: '#FFFFFF14' },
  sections: { flexDirection: 'row', marginHorizontal: 15 },
  section: { flex: 1, height: cell, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  list: { flex: 1, marginHorizontal: 15, justifyContent: 'center' },
  title: { height: cell, paddingTop: 20, fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 16 },
  row: { flexDirection: 'row', height: cell },
  cell: { height: cell, alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 26, lineHeight: 34 },
  none: { marginTop: 30, textAlign: 'center' },
});
