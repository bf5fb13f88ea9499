import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ChatServices, mqttConnect, subscribesKey, topicsIn, unreadKey } from '../../../api';
import { ActivityIndicator, LoadFailed, Text } from '../../../components';
import { RefreshControl } from '../../../platform/refreshControl';
import { type RootState, useProfile } from '../../../store';
import { Colors } from '../../../theme';
import { useFront } from '../live/useFront';
import { ChatSupportGroupsItem } from './ChatSupportGroupsItem';
import { keyOf, sectionsOf } from './sections';

interface ChatSupportGroupsProps {
  /** The page was pulled down. */
  isRefresh: boolean;
  onSetRefreshing: (isRefreshing: boolean) => void;
}

/** The conversations of the signed-in person: those of the last visit at once, and then those of now. */
export function ChatSupportGroups({ isRefresh, onSetRefreshing }: ChatSupportGroupsProps) {
  const profile = useProfile();
  const isAdmin = Boolean(profile?.UserChatPermission);
  const subscribes = topicsIn(useSelector(({ chatSupport }: RootState) => chatSupport[subscribesKey()]));
  const unread = topicsIn(useSelector(({ chatSupport }: RootState) => chatSupport[unreadKey()])) ?? [];
  const [isLoading, setLoading] = useState(true);
  const latest = useRef(0);

  const load = async () => {
    latest.current += 1;
    const mine = latest.current;
    setLoading(true);
    await Promise.allSettled([ChatServices.getSubscribes(), ChatServices.getUnread()]);
    if (mine !== latest.current) return;
    setLoading(false);
    onSetRefreshing(false);
  };
  useFront(
    () => void load(),
    () => undefined,
  );
  const again = useEffectEvent(load);
  useEffect(() => {
    if (isRefresh) void again();
  }, [isRefresh]);

  // Who answers for support hears of what concerns all of them.
  const room = isAdmin && subscribes?.find(({ name }) => !name)?.topic;
  useEffect(() => {
    if (room) mqttConnect.subscribeChannel(room);
  }, [room]);

  if (!subscribes) {
    return (
      <View style={styles.panel}>
        {isLoading ? (
          <View style={styles.spinner}>
            <ActivityIndicator color={Colors.white} />
          </View>
        ) : (
          <LoadFailed theme="dark" onRetry={load} />
        )}
      </View>
    );
  }
  const sections = sectionsOf(subscribes, unread, { isAdmin, ID: profile?.ID });
  const heading = (title: string) => (
    <View style={styles.head}>
      <Text role="heading" originalValue={title} style={styles.heading} />
    </View>
  );
  // The page of a customer scrolls by itself, and has few conversations.
  if (!isAdmin) {
    return (
      <View style={styles.panel}>
        {sections.map(({ title, data }) => (
          <View key={title}>
            {heading(title)}
            {data.map((item) => (
              <ChatSupportGroupsItem key={keyOf(item)} item={item} unread={unread} isAdmin={false} />
            ))}
          </View>
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.panel, styles.scrolls]}>
      <SectionList
        sections={sections}
        style={styles.scrolls}
        keyExtractor={keyOf}
        renderItem={({ item }) => <ChatSupportGroupsItem item={item} unread={unread} isAdmin />}
        renderSectionHeader={({ section }) => heading(section.title)}
        stickySectionHeadersEnabled
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} tintColor={Colors.white} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginTop: 10,
    paddingHorizontal: 20,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: '#030303',
  },
  scrolls: { flex: 1 },
  spinner: { height: 200, alignItems: 'center', justifyContent: 'center' },
  head: { paddingTop: 20, paddingBottom: 4, backgroundColor: '#030303' },
  heading: { fontSize: 12, letterSpacing: 1, textTransform: 'uppercase', color: '#8F92A1' },
});
