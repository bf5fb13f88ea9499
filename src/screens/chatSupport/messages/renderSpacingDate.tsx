/*
 * Draws a day and a rule beside it where a message falls on another day than the one before it, so
 * a conversation is divided by comparing neighbours, without any grouping of the list.
 */
import { StyleSheet, View } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { Text } from '../../../components';
import { dayOf, isSameDay } from '../shared/age';
import { ChatStyle } from '../shared/styles';

/** The day, above its first message. */
export function renderSpacingDate({ createdAt }: ChatListMessage, before?: ChatListMessage) {
  if (isSameDay(createdAt, before?.createdAt)) return null;
  const day = dayOf(createdAt);
  // Without a day text there is no row at all, rather than a lone rule.
  if (!day) return null;
  return (
    <View style={styles.row}>
      <Text originalValue={day.toUpperCase()} style={ChatStyle.numChatRep} />
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 20, marginHorizontal: 20 },
  rule: { flex: 1, height: 1, marginLeft: 10, backgroundColor: '#2E3136' },
});
