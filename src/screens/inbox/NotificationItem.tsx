/*
 * Draws one message as a button with its title, its day and, if there is one, a short text; the
 * caller decides whether it is unread and what a tap does.
 */
import { Pressable } from 'react-native';
import type { UserNotification } from '../../api';
import { Text } from '../../components';
import { t } from '../../i18n';
import { Utils } from '../../utils';
import { momentOf, titleOf } from './message';
import { NotificationStyle as styles } from './NotificationStyle';

interface NotificationItemProps {
  item: UserNotification;
  isUnread: boolean;
  onPress: () => void;
}

/** One message in the list. */
export function NotificationItem({ item, isUnread, onPress }: NotificationItemProps) {
  const [title, date] = [titleOf(item), Utils.formatDate(momentOf(item), 'MM/DD/YYYY')];
  const content = item.ViewingContent ?? '';
  // Read out as one label, for instance "Unread. New terms. 01/02/2027". For a read message the
  // first part is false, and filter(Boolean) drops it just like an empty content, so no stray ". "
  // remains.
  const parts = [isUnread && t('notification.unread'), title, date, content];
  return (
    <Pressable
      role="button"
      aria-label={parts.filter(Boolean).join('. ')}
      onPress={onPress}
      style={({ pressed }) => [styles.item, isUnread && styles.unread, pressed && styles.pressed]}
    >
      <Text originalValue={title} style={styles.title} />
      <Text originalValue={date} style={styles.date} />
      {content !== '' && <Text originalValue={content} style={styles.text} />}
    </Pressable>
  );
}
