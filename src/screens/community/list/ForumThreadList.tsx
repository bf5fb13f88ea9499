/*
 * Shows a paged list of threads fetched from the address in the route params. One paged-rows
 * object connects the parts: the loader fills it, its state supplies the rows, and the list
 * component draws them and reloads on refresh. When the route carries a category id, the screen
 * also gets a side drawer with the description, pinned threads and members. The header button and
 * the drawer share one ref and appear under the same condition, so the button has something to
 * open.
 */
import { useRef } from 'react';
import { CommunityServices } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, imgBackgroundStyles, useSheetChoice, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { DrawerHandle } from '../../../components/sheets/drawer';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { DrawerButton, ForumDrawer } from '../parts/ForumDrawer';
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
  // The pinned thread's navigation is handed to choose as a callback, and onHidden goes to the
  // drawer's onModalHide, so the hook learns when the drawer has gone.
  const { choose, onHidden } = useSheetChoice(drawer);
  // The subject only names the list: "topics" becomes "topics?all", while an address with a query
  // stays as it is. The request still uses the bare url, and size goes to both the request and the
  // options, so that the two agree on the page length.
  const pages = usePagedRows(
    subjectOf(url),
    async (page) => {
      const { results, count } = await CommunityServices.getTopics(url, page, size);
      return { rows: results, total: count };
    },
    { size },
  );
  const { rows = [] } = usePagedState(pages);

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
        right={id !== undefined && <DrawerButton label="community.about" drawer={drawer} />}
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
        <ForumDrawer ref={drawer} subTitle={parent} title={title} onModalHide={onHidden}>
          <ForumTopicAbout desc={desc} />
          <FormPinnedThread
            topicId={id}
            onOpen={(thread) => choose(() => navigation.navigate('COMMUNITY_THREAD_DETAIL', { thread }))}
          />
          <ForumReplyUsers place={{ category: id }} />
        </ForumDrawer>
      )}
    </Wrapper>
  );
}
