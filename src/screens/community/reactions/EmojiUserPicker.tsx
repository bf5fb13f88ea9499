/*
 * Shows in a bottom sheet who has reacted, with one tab for each emoji. The keys of
 * interactionDetails become the tabs, and the same key later picks the users for the open tab. The
 * sheet's own scrolling is off because each tab's list scrolls by itself.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ForumReactors, ForumUser } from '../../../api';
import { Avatar, BottomSheetModal, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { chatSheet } from '../../../components/sheets/chatItemMenu';
import { useEmoji, useEmojisAmong } from '../../../features/emoji/emojiSelector';
import { HistoryListTabView } from '../../../features/history/historyList';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';
import { lettersOf } from '../parts/person';
import { EmojiItem } from './EmojiItem';

interface EmojiUserPickerProps {
  ref: Ref<BottomSheetModalHandle>;
  interactionDetails: ForumReactors;
}

/**
 * A user without an id is keyed by position, for example "reaction-user-at 2", and the avatar gets
 * the id 0.
 */
function Reactors({ emoji, users }: { emoji: string; users: ForumUser[] }) {
  const { label } = useEmoji(emoji);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Text role="heading" originalValue={label} style={styles.title} />
      {users.map(({ user_id, user_name, user_avatar }, at) => (
        <View key={`reaction-user-${user_id ?? `at ${at}`}`} style={styles.user}>
          <Avatar img={user_avatar} name={lettersOf(user_name)} userID={user_id ?? 0} size={36} />
          <Text originalValue={user_name} numberOfLines={1} style={styles.name} />
        </View>
      ))}
    </ScrollView>
  );
}

/** Who has reacted, by the emoji. */
export function EmojiUserPicker({ ref, interactionDetails }: EmojiUserPickerProps) {
  // The names pass through useEmojisAmong first, and the tabs follow its result. Each name serves
  // as key and title, and the count is the length of its user list: three users under one emoji
  // give a tab with 3.
  const tabs = useEmojisAmong(Object.keys(interactionDetails)).map((name) => ({
    key: name,
    title: name,
    count: interactionDetails[name]?.length ?? 0,
  }));
  // The tab view is rendered only when there is at least one tab. The labels reuse EmojiItem
  // without a handler, which makes them plain views, so they don't take the press meant for the
  // tab.
  return (
    <BottomSheetModal ref={ref} theme="dark" label="community.who_reacted" scrollable={false} contentStyle={chatSheet}>
      <View style={styles.body}>
        {tabs.length > 0 && (
          <HistoryListTabView
            theme="dark"
            scrollEnabled
            initialRoutes={tabs}
            renderLabel={({ route: { key, count } }) => (
              <EmojiItem emoji={key} count={count} containerStyle={styles.tab} />
            )}
            renderScene={({ route: { key } }) => <Reactors emoji={key} users={interactionDetails[key] ?? []} />}
          />
        )}
      </View>
    </BottomSheetModal>
  );
}

/**
 * The body has a fixed height, so the sheet keeps its size when tabs with few and many users are
 * switched.
 */
const styles = StyleSheet.create({
  body: { height: 380 },
  tab: { height: 22, backgroundColor: 'transparent' },
  list: { paddingHorizontal: 20, paddingBottom: getHeightBottomSpace() + 10 },
  title: { marginBottom: 8, fontFamily: fontFamily.primary.bold, fontSize: 15, color: Colors.white },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  name: {
    flexShrink: 1,
    fontFamily: fontFamily.primary.bold,
    fontSize: 15,
    textTransform: 'capitalize',
    color: Colors.white,
  },
});
