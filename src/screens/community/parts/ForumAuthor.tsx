/*
 * Draws a small avatar beside a name, with an optional date beneath. The avatar gets only the
 * Latin letters and spaces of the name, so "Ann_9" becomes "Ann", and the id 0 when the user has
 * none.
 */
import { StyleSheet, View } from 'react-native';
import type { ForumUser } from '../../../api';
import { Avatar, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { lettersOf } from './person';

interface ForumAuthorProps {
  /**
   * Three fields are read from it, which lets a list row pass a whole thread here.
   */
  user: ForumUser;
  /** When they wrote it. */
  date?: string;
}

/** Who wrote something, and when. */
export const ForumAuthor = ({ user: { user_id, user_name, user_avatar }, date }: ForumAuthorProps) => (
  <View style={styles.row}>
    <Avatar img={user_avatar} name={lettersOf(user_name)} userID={user_id ?? 0} size={25} />
    <View style={styles.texts}>
      <Text originalValue={user_name} numberOfLines={1} style={styles.name} />
      {date && <Text originalValue={Utils.formatDate(date, 'MMM DD, YYYY')} style={styles.date} />}
    </View>
  </View>
);

/**
 * Row and texts may both shrink, so a long name is cut to its one line.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flexShrink: 1 },
  name: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 17,
    textTransform: 'capitalize',
    color: Colors.white,
  },
  date: { fontSize: 12, lineHeight: 16, color: '#AEB4C2' },
});
