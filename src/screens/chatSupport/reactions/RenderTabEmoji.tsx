/*
 * Shows one strip of tabs, a tab for each emoji, above the names of the people behind the selected
 * one. The selection is worked out anew on each render from the last press, the emoji that the
 * sheet was opened with and the codes at hand, so it stays valid when fresher lists arrive. Each
 * tab reports its place after layout, and until somebody presses a tab the strip scrolls to the
 * selected one.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ReactorLists } from '../../../api';
import { Text } from '../../../components';
import { useEmoji, useEmojisAmong } from '../../../features/emoji/emojiSelector';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface TabProps {
  code: string;
  count: number;
  isSelected: boolean;
  onPress: () => void;
  /** Tells how far from the first one it stands. */
  onPlace: (left: number) => void;
}

/**
 * The place is known only once the tab has been laid out, so it is reported from `onLayout`, which
 * runs again when the tab moves.
 */
function RenderTabHeaderEmoji({ code, count, isSelected, onPress, onPlace }: TabProps) {
  const { char, label } = useEmoji(code);
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      aria-label={`${label}, ${count}`}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout.x)}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <Text originalValue={char} allowFontScaling={false} style={styles.emoji} />
      <Text originalValue={count} style={styles.count} />
    </Pressable>
  );
}

/**
 * The least width of a tab, and how far before the selected one the strip stops. With the
 * narrowest tabs and gaps of 8 the fourth begins at 3 * 64 = 192: the strip scrolls to 136, and
 * the last 48 of the third stay visible. For the first tab the result is held at 0.
 */
const tabWidth = 56;

interface RenderTabEmojiProps {
  emojis: ReactorLists;
  /** The one whose people are shown first. */
  emojiSelect: string;
}

/** A tab for each emoji, with the names of those who chose it. */
export function RenderTabEmoji({ emojis, emojiSelect }: RenderTabEmojiProps) {
  const strip = useRef<ScrollView>(null);
  const codes = useEmojisAmong(Object.keys(emojis));
  // Empty until the first press. From then on layout changes no longer scroll the strip, so it
  // doesn't jump away under a finger.
  const [chosen, setChosen] = useState<string>();
  // The pressed tab wins, then the one asked for, then the first. If the sheet opens with B and A
  // is pressed, A is selected; should A vanish from a newer list, B is selected again. Without
  // codes this is undefined, and no names are drawn.
  const selected = [chosen, emojiSelect].find((code) => code && codes.includes(code)) ?? codes[0];
  return (
    <View style={styles.body}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        <View role="tablist" aria-label={t('chat_support.emoji')} style={styles.tabs}>
          {codes.map((code) => (
            <RenderTabHeaderEmoji
              key={code}
              code={code}
              count={emojis[code]?.length ?? 0}
              isSelected={code === selected}
              onPress={() => setChosen(code)}
              onPlace={(left) => {
                // The one before it stays in sight, too.
                if (code === selected && !chosen)
                  strip.current?.scrollTo({ x: Math.max(left - tabWidth, 0), animated: false });
              }}
            />
          ))}
        </View>
      </ScrollView>
      <ScrollView style={styles.list}>
        <View style={styles.names}>
          {(emojis[selected ?? ''] ?? []).map((name, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two people can have one name
            <Text key={at} originalValue={name} numberOfLines={1} style={styles.name} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * A ScrollView grows by default: `flexGrow: 0` keeps the strip as high as its tabs. `minHeight`
 * holds room open while no names are there yet.
 */
const styles = StyleSheet.create({
  body: { minHeight: 180 },
  strip: { flexGrow: 0 },
  tabs: { flexDirection: 'row', gap: 8 },
  tab: {
    flexDirection: 'row',
    minWidth: tabWidth,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
  },
  selected: { backgroundColor: '#33363F' },
  emoji: { fontSize: 20, color: Colors.white },
  count: { marginLeft: 6, fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  list: { maxHeight: 260, marginTop: 12 },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  name: {
    maxWidth: '100%',
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 14,
    backgroundColor: '#2A2C33',
    color: '#E6E8EE',
  },
});
