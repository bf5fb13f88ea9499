/*
 * Holds the state behind one thread: the question, its replies and the draft of a new one. The
 * rows are put together from three sources, in this order: loaded replies, stored ones no load has
 * brought yet, and letters still in the outbox. The outbox, the draft and the live connection all
 * know the thread by `place`. News from the topic leads to a new load of the replies, which can
 * also mark the thread as seen.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import {
  type ChatListMessage,
  type ChatMessage,
  ChatServices,
  MOST_REPLIES,
  renderUserData,
  useLoad,
} from '../../../api';
import { useTimer } from '../../../components/pages/hooks';
import { useDraft } from '../composer/useDraft';
import { letterFrom } from '../live/letter';
import { oneAtATime } from '../live/oneAtATime';
import { outbox } from '../live/outbox';
import { useLive } from '../live/useLive';

export interface ThreadTarget {
  parent_id?: number | string;
  /** The conversation's. */
  topic_id?: number | string;
  /** Begins to write at once. */
  autoFocus?: boolean;
}

/** Until new rows have their height. */
const settling = 500;

/** A message with its replies, kept current, and the reply that is being written. `toEnd` brings the last one into sight. */
export function useThread({ parent_id, topic_id }: ThreadTarget, toEnd: () => void) {
  const place = `thread ${parent_id}`;
  const parent = useLoad(`parent ${parent_id}`, async () =>
    parent_id && topic_id ? ((await ChatServices.getMessage(parent_id, topic_id)) ?? null) : null,
  );
  const { topic, topic_name } = parent.data ?? {};
  /** Stored ones that no load has brought yet. */
  const [sent, setSent] = useState<ChatMessage[]>([]);
  // Id of the newest loaded reply, or null when there is none; it goes along with what is sent and
  // with the seen mark.
  const last = useRef<number | null>(0);
  const timer = useTimer();
  const settle = () => timer.start(toEnd, settling);

  const replies = useLoad(place, async (isCurrent): Promise<ChatMessage[]> => {
    try {
      // Noted before the request, so that a reply which arrives while it runs is not in `before`
      // and survives the filter below.
      const before = sent;
      const rows = await ChatServices.getReplies(topic_id, parent_id);
      if (isCurrent()) {
        last.current = Number(rows.at(-1)?.id) || null;
        // What isn't there any more has been deleted, unless there was no room for it.
        if (rows.length < MOST_REPLIES) setSent((all) => all.filter((one) => !before.includes(one)));
      }
      outbox.forgetArrived(place, rows);
      return rows;
    } finally {
      if (isCurrent()) {
        if (live.isThere()) void ChatServices.seeThread(Number(parent_id), last.current);
        settle();
      }
    }
  });
  // Created once, because a new wrapper on each render couldn't know of a reload the former one
  // has under way.
  const [renew] = useState(() => oneAtATime(replies.reload));
  const live = useLive({
    place: () => place,
    topics: () => [topic],
    onNews: renew,
    catchUp: () => {
      if (replies.data) void renew();
    },
  });
  // `topic` is known only after the question has loaded, so listening starts again when it
  // changes; the effect event keeps `live` out of the dependencies.
  const listen = useEffectEvent(live.listen);
  useEffect(() => listen(topic), [topic]);

  const letters = useSyncExternalStore(outbox.subscribe, () => outbox.of(place));
  useEffect(
    () =>
      outbox.subscribe((told, arrived) => {
        // An arrived message is kept here until a load contains it, or it could vanish between the
        // outbox and the replies.
        if (told === place && arrived) setSent((all) => [...all, arrived.message]);
      }),
    [place],
  );

  const loaded = replies.data ?? [];
  // Loaded ids 1 and 2 with stored ids 2 and 3 give 1, 2, 3. Ids are compared as text, so that 2
  // and "2" count as the same.
  const rows: ChatListMessage[] = [
    ...loaded.map((message) => renderUserData(message)),
    ...sent.filter(({ id }) => !loaded.some((one) => String(one.id) === String(id))).map((one) => renderUserData(one)),
    ...letters.map(({ copy, failed, lacksFiles }) => ({ ...renderUserData(copy), failed, lacksFiles })),
  ];

  const draft = useDraft(place, ({ text, files }, writer) => {
    live.wake();
    const about = { chat: { id: topic_id, topic }, parentID: parent_id, after: last.current };
    void outbox.send(place, letterFrom(writer, { ...about, content: text.trim(), files }));
    settle();
  });

  return {
    parent: parent.data ? renderUserData(parent.data) : undefined,
    name: topic_name,
    rows,
    isLoading: !replies.data && replies.loading,
    /** Nothing is known of the replies. */
    failed: !replies.data && replies.failed,
    retry: async () => void (await Promise.all([parent.reload(), replies.reload()])),
    resend: (id: ChatListMessage['_id']) => {
      live.wake();
      void outbox.retry(place, String(id));
    },
    discard: (id: ChatListMessage['_id']) => outbox.discard(place, String(id)),
    draft,
  };
}
