import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ChatTopic } from '../../../api';
import { Avatar, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { tags } from '../img/signs';
import { outbox } from '../live/outbox';
import { MessageParser } from '../messages/MessageParser';
import { avatarConner } from '../shared/sizes';
import { ChatStyle } from '../shared/styles';
import { TimeAgo } from '../shared/TimeAgo';
import { keyOf, previewOf, rowOf, titleOf } from './sections';

interface ChatSupportGroupsItemProps {
  item: ChatTopic;
  /** All conversations with something new. */
  unread: ChatTopic[];
  isAdmin: boolean;
}

/** A conversation with its latest message. */
export function ChatSupportGroupsItem({ item, unread, isAdmin }: ChatSupportGroupsItemProps) {
  const row = rowOf(item, unread);
  const { isFound, ...topic } = row;
  const count = row.num_unread ?? 0;
  const title = titleOf(row);
  const letters = useSyncExternalStore(outbox.subscribe, () => outbox.of(`chat ${keyOf(item)}`));
  const isUnsent = letters.some(({ failed }) => failed);
  // Of a name, too little would be left on one line of large letters.
  const lines = useNarrow() ? 2 : 1;
  const isFree = Number(row.admin_id ?? Number.NaN) === 0;
  return (
    <Pressable
      role="button"
      onPress={() => navigate(Route.CHAT_SUPPORT_GROUP, { item: JSON.stringify(topic) })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Avatar
        size={50}
        name={title}
        img={isFound ? row.admin_url : row.owner_url}
        userID={row.owner_id ?? row.id}
        containerStyle={styles.avatar}
      />
      <View style={styles.words}>
        <View style={styles.line}>
          <View style={styles.name}>
            <Text originalValue={title} numberOfLines={lines} style={[ChatStyle.title, count > 0 && styles.bold]} />
            {isFound && row.admin_name && <tags.admin width={16} height={16} style={styles.sign} />}
          </View>
          <TimeAgo time={row.last_created_at} />
        </View>
        <View style={styles.line}>
          {isUnsent ? (
            <Text value="chat_support.unsent.row" style={[ChatStyle.preview, styles.unsent]} />
          ) : (
            <MessageParser
              message={previewOf(row, isAdmin)}
              disabled
              numberOfLines={1}
              containerStyle={[ChatStyle.preview, count > 0 && styles.unread]}
            />
          )}
          {count > 0 && (
            <View style={[styles.badge, isFree && styles.free]}>
              <Text originalValue={Utils.abbreviateNumber(count)} style={[styles.count, isFree && styles.dark]} />
            </View>
          )}
        </View>
      </View>
    </Pressable>
  );
}

const { bold, semiBold } = fontFamily.primary;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, gap: 14 },
  pressed: { opacity: 0.6 },
  avatar: { borderRadius: avatarConner, backgroundColor: '#2B2B2B' },
  words: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  sign: { flexShrink: 0 },
  bold: { fontFamily: bold },
  unread: { fontFamily: semiBold, color: Colors.white },
  unsent: { color: '#FF8A80' },
  badge: {
    minWidth: 20,
    minHeight: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    backgroundColor: '#0069E0',
  },
  free: { backgroundColor: Colors.white55 },
  count: { fontFamily: semiBold, fontSize: 11, color: Colors.white },
  dark: { color: Colors.black },
});
