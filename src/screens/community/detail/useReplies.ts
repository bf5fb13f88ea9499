import { useState } from 'react';
import { CommunityServices, type ForumReply, forumRepliesUrl } from '../../../api';
import { usePagedRows, usePagedState } from '../../../features/history/historyList';
import { bodyOf } from '../richText';
import { keptTexts, replyName } from '../write/keptTexts';

const size = 20;

/** A comment can have arrived while somebody else was here, and its author wasn't told: it isn't written anew. */
function forgetArrived(threadID: number, replies: ForumReply[]) {
  const texts = keptTexts();
  for (const { content, reply_to_id } of replies) {
    const name = replyName(threadID, reply_to_id);
    const text = texts.read(name);
    if (text && bodyOf(text.body).content === content) texts.forget(name);
  }
}

/** The replies to a thread, page by page, with what the reader has just done to them. */
export function useReplies(threadID: number) {
  const pages = usePagedRows(
    forumRepliesUrl(threadID),
    async (page) => {
      const { results, count } = await CommunityServices.getReplies(threadID, page, size);
      forgetArrived(threadID, results);
      // It is the same reply however often it is changed.
      return { rows: results.map((reply) => ({ ...reply, created_at: reply.id })), total: count };
    },
    { size },
  );
  const { rows, loading, failedFirst, failedMore, hasMore = false } = usePagedState(pages);
  const [changed, setChanged] = useState<ReadonlyMap<number, string | undefined>>(new Map());
  const change = (id: number, content?: string) => setChanged((before) => new Map(before).set(id, content));

  const replies = (rows ?? []).flatMap((reply) => {
    const content = changed.get(reply.id);
    if (content !== undefined) return [{ ...reply, content }];
    return changed.has(reply.id) ? [] : [reply];
  });
  return {
    replies,
    isLoading: loading === 'first',
    isLoadingMore: loading === 'more',
    failed: Boolean(failedFirst) && !rows,
    failedMore: Boolean(failedMore),
    hasMore,
    retry: () => void pages.retry(),
    /** From the newest on. */
    begin: () => pages.load(),
    more: async () => {
      // Without the row that has gone, each page ends elsewhere.
      if (failedFirst) await pages.renew();
      pages.more();
    },
    edited: change,
    deleted: (id: number) => {
      change(id);
      void pages.renew();
    },
  };
}
