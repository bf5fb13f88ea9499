/*
 * Shows the pinned threads of one category above each other, with their number in the heading. The
 * threads are fetched here by the category's id, while opening one is left to the parent.
 */
import Pin from 'lucide-react-native/icons/pin';
import { Pressable, StyleSheet, View } from 'react-native';
import { type ForumTopic, usePinnedTopics } from '../../../api';
import { Text } from '../../../components';
import { fontFamily } from '../../../theme';
import { ForumCommonList } from '../parts/ForumCommonList';

interface ThreadTypeItemProps {
  item: ForumTopic;
  onPress: () => void;
}

/**
 * Label and name are nested in one text, so that they share a single line and are cut off together
 * at its end.
 */
const ThreadTypeItem = ({ item: { title, user_name }, onPress }: ThreadTypeItemProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.item, pressed && styles.pressed]}>
    <Text numberOfLines={1} style={styles.author}>
      <Text value="community.written_by" style={styles.author} />{' '}
      <Text originalValue={user_name} style={[styles.author, styles.name]} />
    </Text>
    <View style={styles.row}>
      <Pin size={14} color="#8F96A6" style={styles.sign} />
      <Text originalValue={title} numberOfLines={1} style={styles.title} />
    </View>
  </Pressable>
);

interface FormPinnedThreadProps {
  /** The category. */
  topicId: number;
  /**
   * Gets the whole thread, not just its id; the row itself only reports a press.
   */
  onOpen: (thread: ForumTopic) => void;
}

/** What everybody in a category should read; nothing until that is known. */
export function FormPinnedThread({ topicId, onOpen }: FormPinnedThreadProps) {
  const { data } = usePinnedTopics(topicId);
  // Covers both an answer that isn't there yet, or failed, and a count of 0: in neither case is
  // there a heading without rows.
  if (!data?.count) return null;
  return (
    <ForumCommonList title="community.pinned_threads" count={data.count}>
      {data.results.map((thread) => (
        <View key={`thread-type-${thread.id}`} role="listitem">
          <ThreadTypeItem item={thread} onPress={() => onOpen(thread)} />
        </View>
      ))}
    </ForumCommonList>
  );
}

/**
 * The pin keeps its size while a long title shrinks beside it. The name gets its capitals from the
 * style, and the data stays as it is.
 */
const styles = StyleSheet.create({
  item: { minHeight: 44, justifyContent: 'center', gap: 4 },
  pressed: { opacity: 0.7 },
  author: { fontSize: 12, lineHeight: 16, color: '#8F96A6' },
  name: { fontFamily: fontFamily.primary.bold, textTransform: 'capitalize', color: '#C9CEDA' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { flexShrink: 0 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 19, color: '#E6E8EE' },
});
