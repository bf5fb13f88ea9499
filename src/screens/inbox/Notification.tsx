/*
 * Shows the inbox: a column of category tabs beside the list of the open one, and a menu that
 * marks or clears all messages. The open category picks both the header's title and the messages
 * that NotificationList loads. The dots come from counts fetched on opening, after a message is
 * read and after a change to all; the list reports a reading through onRead, since the counts are
 * kept here.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { AuthServices, InboxServices, reloadInbox, useBusy } from '../../api';
import { Images } from '../../assets/images';
import { ActionSheet, HorizontalHeader, Wrapper } from '../../components';
import type { ScreenProps } from '../../components/pages/screen';
import type { ActionSheetHandle } from '../../components/sheets/actionSheet';
import { t } from '../../i18n';
import { Colors, GlobalStyle } from '../../theme';
import { type CategoryId, NotificationCategory } from './categories';
import { NotificationList } from './NotificationList';
import { NotificationStyle as styles } from './NotificationStyle';

/** What the platform has told the customer. */
export function Notification({ navigation }: ScreenProps) {
  const [category, setCategory] = useState<CategoryId>('1');
  // Counts by category id. It starts empty, and an id without a count gives Number(undefined),
  // which is NaN and not above 0: no dot.
  const [unread, setUnread] = useState<Record<string, number>>({});
  const { busy, begin, setBusy } = useBusy();
  const menu = useRef<ActionSheetHandle>(null);

  // The bell is counted together with the dots.
  const count = async () => {
    // Without an answer the earlier counts stay, so the dots don't vanish.
    const counts = await AuthServices.getNotificationUnread();
    if (counts) setUnread(counts);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the inbox is opened
  useEffect(() => void count(), []);

  /** Changes all messages, and shows what has become of them. */
  const change = async (all: () => Promise<unknown>) => {
    // While another change is running, a second choice from the menu does nothing.
    if (!begin()) return;
    try {
      await all();
      // Only after the change has gone through: counts and list asked for earlier could still show
      // the old state. Both are awaited, so the page stays busy until they are in.
      await Promise.all([count(), reloadInbox()]);
    } catch {
      // Everything stands as it did before.
    }
    // Reached after a failure too, since the catch ends it there; otherwise the page would stay
    // busy.
    setBusy(false);
  };

  const title = NotificationCategory.find(({ id }) => id === category)?.title;
  return (
    <Wrapper bgImage={null} scrollEnabled={false} loading={busy}>
      <HorizontalHeader
        title={title}
        containerStyle={GlobalStyle.common.headerBorderBottom}
        right={
          <Pressable
            role="button"
            aria-label={t('account.setting.title')}
            onPress={() => menu.current?.show()}
            style={({ pressed }) => [styles.settings, pressed && styles.pressed]}
          >
            <Images.icSetting width={20} height={20} fill={Colors.primary} />
          </Pressable>
        }
      />
      <View style={styles.content}>
        <View role="tablist" aria-label={t('notification.categories')} style={styles.categories}>
          {NotificationCategory.map(({ id, title: name, Icon }) => {
            const isOpen = id === category;
            const hasUnread = Number(unread[id]) > 0;
            return (
              <Pressable
                key={id}
                role="tab"
                aria-selected={isOpen}
                aria-label={hasUnread ? `${t(name)}, ${t('notification.unread')}` : t(name)}
                onPress={() => setCategory(id)}
                style={({ pressed }) => [styles.category, pressed && styles.pressed]}
              >
                {isOpen && <View style={styles.mark} />}
                <Icon width={26} height={26} fill={isOpen ? Colors.blueRibbon : Colors.gray95} />
                {hasUnread && <View style={styles.dot} />}
              </Pressable>
            );
          })}
        </View>
        <View style={styles.list}>
          <NotificationList id={category} navigation={navigation} onRead={() => void count()} />
        </View>
      </View>
      <ActionSheet
        ref={menu}
        title="account.setting.title"
        buttons={[
          { title: 'notification.mark_all_read', onPress: () => void change(InboxServices.markAllRead) },
          { title: 'notification.clear_all', onPress: () => void change(InboxServices.clearAll) },
        ]}
      />
    </Wrapper>
  );
}
