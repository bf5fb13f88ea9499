/*
 * Loads the messages of one category page by page and shows them under their days. A tap marks an
 * unread message first, tells the parent through onRead, and then follows where the message leads.
 * Two sources decide whether a row looks unread: the Status it was loaded with, and the ids
 * InboxServices holds as read, which cover rows loaded before the tap.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { InboxServices, type UserNotification } from '../../api';
import { Images } from '../../assets/images';
import { ListEmpty, Text } from '../../components';
import type { ScreenNavigation } from '../../components/pages/screen';
import { sectionsOf } from '../../features/history/accountHistory/sections';
import { PagedList, readPage, usePagedRows, usePagedState } from '../../features/history/historyList';
import { Colors } from '../../theme';
import type { CategoryId } from './categories';
import { follow } from './message';
import { NotificationItem } from './NotificationItem';
import { NotificationStyle as styles } from './NotificationStyle';

/**
 * Goes into the request, readPage and usePagedRows alike; they have to agree on it.
 */
const size = 20;

interface NotificationListProps {
  id: CategoryId;
  navigation: Pick<ScreenNavigation, 'isFocused'>;
  /** One more has been read. */
  onRead: () => void;
}

/** The messages of one category under their days. */
export function NotificationList({ id, navigation, onRead }: NotificationListProps) {
  const pages = usePagedRows(
    InboxServices.addressOf(id),
    async (page) => readPage(await InboxServices.getPage(id, page, size), size),
    { size },
  );
  const { rows = [] } = usePagedState(pages);
  // Taken from InboxServices and not begun empty, so that messages read at an earlier visit don't
  // look unread again while older rows are shown.
  const [read, setRead] = useState(InboxServices.readHere);
  const taps = useRef(0);

  const open = async (item: UserNotification) => {
    taps.current += 1;
    // If a second message is tapped while the first is being marked, taps.current is 2 and the
    // first still holds 1, so only the second is followed.
    const tap = taps.current;
    try {
      // A message that was loaded as read, or has no ID, goes straight on to follow.
      if (item.Status === 0 && item.ID) {
        await InboxServices.markRead(item.ID);
        onRead();
        setRead(InboxServices.readHere);
      }
    } catch {
      // It is still unread: another tap tries again.
      return;
    }
    // Who has gone elsewhere meanwhile, or to another message, isn't called back.
    if (tap === taps.current && navigation.isFocused()) await follow(item);
  };

  return (
    <PagedList
      pages={pages}
      entries={sectionsOf(rows)}
      keyOf={({ key }) => key}
      typeOf={(entry) => ('title' in entry ? 'day' : 'row')}
      renderEntry={(entry) => {
        if ('title' in entry) {
          return (
            <View style={styles.day}>
              <Text role="heading" originalValue={entry.title} style={styles.dayText} />
            </View>
          );
        }
        // The section has put its day in the place of the moment.
        const item = { ...entry.row, created_at: entry.row.created_at_raw } as UserNotification;
        const isUnread = item.Status === 0 && !read.has(item.ID);
        return <NotificationItem item={item} isUnread={isUnread} onPress={() => void open(item)} />;
      }}
      onRefresh={() => void pages.load()}
      empty={
        <ListEmpty
          image={<Images.icBellEmpty width={50} height={50} fill={Colors.gray} />}
          description="notification.no_data"
        />
      }
    />
  );
}
