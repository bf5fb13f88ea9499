/*
 * Shows one message with its title, moment and content, and marks it as read on opening. The
 * message comes whole with the route, so nothing is loaded first and the text shows even if
 * marking fails.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { InboxServices, type UserNotification } from '../../api';
import { HorizontalHeader, Text, Wrapper } from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import { Utils } from '../../utils';
import { contentOf, momentOf, titleOf } from './message';
import { NotificationDetailStyle as styles } from './NotificationDetailStyle';

/** One message in full. Whoever sees it has read it. */
export function NotificationDetail({ route }: ScreenProps<{ item: UserNotification }>) {
  const { item } = route.params;
  // Bound to the ID: a new render of the same message sends nothing, while another message in the
  // same screen is marked as well.
  useEffect(() => {
    // It stays unread in the list when this fails.
    InboxServices.markRead(item.ID).catch(() => undefined);
  }, [item.ID]);
  return (
    <Wrapper bgImage={null} scrollEnabled={false}>
      <HorizontalHeader title="notification.detail" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <Text role="heading" originalValue={titleOf(item)} style={styles.title} />
          <Text originalValue={Utils.formatDate(momentOf(item), 'YYYY-MM-DD HH:mm:ss')} style={styles.date} />
        </View>
        <Text originalValue={contentOf(item)} style={styles.text} />
      </ScrollView>
    </Wrapper>
  );
}
