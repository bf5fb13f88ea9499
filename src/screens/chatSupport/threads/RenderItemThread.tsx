/*
 * Draws one thread of the list as two pressable areas: the conversation's name with the question
 * and its latest answer, and below them a box that looks like an input. Both go to the reply
 * screen with the same ids through `open`, and differ only in whether writing starts at once. The
 * question and the answer are two `ThreadMessage`s; the count of further replies and the line for
 * unread ones stand between them when there are any.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type ChatThread, imagesIn } from '../../../api';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';
import { ThreadMessage } from './ThreadMessage';

interface RenderItemThreadProps {
  item: ChatThread;
  isLast: boolean;
}

/** A thread: what it is about, and what was answered last. */
export function RenderItemThread({ item, isLast }: RenderItemThreadProps) {
  // `chat_topic_id` is renamed because the reply screen takes the parameter as `topic_id`.
  const { parent_id, chat_topic_id: topic_id, num_replies, num_unread } = item;
  // The box takes no text itself: it passes `autoFocus` as true, so that writing begins on the
  // reply screen.
  const open = (autoFocus: boolean) =>
    navigate(Route.CHAT_SUPPORT_REPLY, { params: { parent_id, topic_id, autoFocus } });
  // The latest answer is shown itself, so it is not counted here. With 4 replies the line says 3,
  // with 2 it uses the singular text, and with 1 or 0 it is left out.
  const others = num_replies - 1;
  return (
    <View style={[styles.row, isLast ? styles.last : styles.rule]}>
      <Pressable role="button" onPress={() => open(false)} style={({ pressed }) => pressed && styles.pressed}>
        <Text originalValue={item.chat_topic_name} numberOfLines={1} style={styles.name} />
        {Boolean(item.chat_topic_description) && (
          <Text originalValue={item.chat_topic_description} numberOfLines={2} style={styles.about} />
        )}
        <ThreadMessage
          name={item.parent_sender_name}
          avatar={item.parent_sender_url}
          createdAt={item.parent_created_at}
          text={item.parent_content}
          image={imagesIn(item.parent_images_url).join('|')}
          disabled
        />
        {others > 0 && (
          <Text
            originalValue={t(others > 1 ? 'chat_support.group.replies' : 'chat_support.group.reply', { num: others })}
            style={styles.count}
          />
        )}
        {num_unread > 0 && (
          <View style={styles.new}>
            <View style={styles.line} />
            <Text value="chat_support.thread.new_message" style={styles.newText} />
          </View>
        )}
        <ThreadMessage
          name={item.last_sender_name}
          avatar={item.last_sender_url}
          createdAt={item.last_created_at}
          text={item.last_content}
          image={imagesIn(item.last_images_url).join('|')}
          disabled
        />
      </Pressable>
      <Pressable
        role="button"
        onPress={() => open(true)}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <Text value="chat_support.thread.placeholder_text_reply" style={styles.fieldText} />
      </Pressable>
    </View>
  );
}

/**
 * `paddingBottom` wins over the `paddingVertical` of `row`, which is why `last` counts the 16
 * again before adding the space at the bottom.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: 20, paddingVertical: 16 },
  rule: { borderBottomWidth: 1, borderBottomColor: '#2E3136' },
  last: { paddingBottom: 16 + getHeightBottomSpace() },
  pressed: { opacity: 0.7 },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 16, color: Colors.white },
  about: { marginTop: 2, fontSize: 9, letterSpacing: 1, textTransform: 'uppercase', color: '#A3A7B5' },
  count: { marginLeft: 46, marginVertical: 4, fontSize: 12, color: '#6FA8FF' },
  new: { flexDirection: 'row', alignItems: 'center', marginVertical: 4 },
  line: { flex: 1, height: 1, backgroundColor: '#C44A45' },
  newText: { marginLeft: 8, fontSize: 11, color: '#FF8A80' },
  field: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 8,
    marginLeft: 46,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: '#6B7080',
  },
  fieldText: { color: '#A3A7B5' },
});
