/*
 * Shows a paged list of chat threads and loads it again when the reader returns to the screen or
 * refreshes it. `ask` fetches one page and shapes its rows for the paging hook, `usePagedState`
 * hands the rows to the list, and each is drawn as a `RenderItemThread`.
 */
import { ChatServices, chatThreadsUrl } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { RenderItemThread } from './RenderItemThread';

/** Rows are told apart by the message that was answered. */
const ask = async (page: number) => {
  const { rows, count } = await ChatServices.getThreads(page);
  return {
    rows: rows.map((row) => ({ ...row, id: row.parent_id, created_at: row.parent_created_at })),
    total: count,
  };
};

/** Where the reader has asked or answered something, with what is new. */
export function ChatSupportThreads() {
  const pages = usePagedRows(chatThreadsUrl, ask, { size: 20 });
  // Falls back to an empty list when the state has no rows; `isLast` below is counted against it.
  const { rows = [] } = usePagedState(pages);
  useReturn(() => void pages.load());
  return (
    <Wrapper theme="dark" bgImage={null} scrollEnabled={false}>
      <HorizontalHeader title="chat_support.thread.title" />
      <PagedList
        theme="dark"
        pages={pages}
        entries={rows}
        keyOf={({ parent_id }) => String(parent_id)}
        renderEntry={(item, at) => <RenderItemThread item={item} isLast={at === rows.length - 1} />}
        onRefresh={() => void pages.load()}
      />
    </Wrapper>
  );
}
