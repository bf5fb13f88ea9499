import Panel from 'lucide-react-native/icons/panel-right-open';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CommunityServices, type ForumTopic } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, imgBackgroundStyles, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { DrawerHandle } from '../../../components/sheets/drawer';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { t } from '../../../i18n';
import { ForumDrawer } from '../parts/ForumDrawer';
import { ForumReplyUsers } from '../parts/ForumReplyUsers';
import { FormPinnedThread } from './FormPinnedThread';
import { ForumTopicAbout } from './ForumTopicAbout';
import { ForumTopicItem } from './ForumTopicItem';

interface ForumThreadListParams {
  /** A text key, or the name of a category. */
  title: string;
  desc: string;
  /** The list's address, with its query. */
  url: string;
  /** Of a category. */
  id?: number;
  /** The name of what holds the category. */
  parent?: string;
}

const size = 20;

/** What changes in one thread concerns no list: all threads together would else be named like each of them. */
const subjectOf = (url: string) => (url.includes('?') ? url : `${url}?all`);

/** Threads, the newest first. */
export function ForumThreadList({ navigation, route }: ScreenProps<ForumThreadListParams>) {
  const { title, desc, url, id, parent } = route.params;
  const drawer = useRef<DrawerHandle>(null);
  const next = useRef<ForumTopic>(undefined);
  const pages = usePagedRows(
    subjectOf(url),
    async (page) => {
      const { results, count } = await CommunityServices.getTopics(url, page, size);
      return { rows: results.map((thread) => ({ ...thread })), total: count };
    },
    { size },
  );
  const rows = (usePagedState(pages).rows ?? []) as unknown as ForumTopic[];

  const openChosen = () => {
    const thread = next.current;
    next.current = undefined;
    if (thread) navigation.navigate('COMMUNITY_THREAD_DETAIL', { thread });
  };
  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgChatC}
      bgImageStyle={imgBackgroundStyles.img}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
    >
      <HorizontalHeader
        title={title}
        subTitle={desc}
        right={
          id !== undefined && (
            <Pressable
              role="button"
              aria-label={t('community.about')}
              onPress={() => drawer.current?.open()}
              style={({ pressed }) => [styles.opener, pressed && styles.pressed]}
            >
              <Panel size={26} strokeWidth={1.5} color="#D5D9E2" />
            </Pressable>
          )
        }
      />
      <PagedList
        theme="dark"
        pages={pages}
        entries={rows}
        keyOf={({ id }) => String(id)}
        renderEntry={(thread) => <ForumTopicItem item={thread} />}
        onRefresh={() => void pages.load()}
      />
      {id !== undefined && (
        <ForumDrawer ref={drawer} subTitle={parent} title={title} onModalHide={openChosen}>
          <ForumTopicAbout desc={desc} />
          <FormPinnedThread
            topicId={id}
            onOpen={(thread) => {
              next.current = thread;
              drawer.current?.close();
            }}
          />
          <ForumReplyUsers url={`community-api/forum/topic-users/?category=${id}`} />
        </ForumDrawer>
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  opener: { width: 44, height: 44, marginRight: -8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
