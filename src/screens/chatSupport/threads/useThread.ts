import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import {
  CHAT_SYSTEM_TOPIC,
  type ChatListMessage,
  type ChatMessage,
  ChatServices,
  renderUserData,
  useLoad,
} from '../../../api';
import { useCached } from '../../../store';
import { Utils } from '../../../utils';
import { type Attachment, withFile } from '../composer/attachments';
import { outbox } from '../live/outbox';
import { useLive } from '../live/useLive';

export interface ThreadTarget {
  parent_id?: number | string;
  /** The conversation's. */
  topic_id?: number | string;
  /** Begins to write at once. */
  autoFocus?: boolean;
}

interface Draft {
  text: string;
  files: Attachment[];
}
const empty: Draft = { text: '', files: [] };
/** Until new rows have their height. */
const settling = 500;

/** A message with its replies, kept current, and the reply that is being written. `toEnd` brings the last one into sight. */
export function useThread({ parent_id, topic_id }: ThreadTarget, toEnd: () => void) {
  const profile = useCached('userProfile');
  const place = `thread ${parent_id}`;
  const parent = useLoad(`parent ${parent_id}`, async () =>
    parent_id && topic_id ? ((await ChatServices.getMessage(parent_id, topic_id)) ?? null) : null,
  );
  const { topic, topic_name } = parent.data ?? {};
  /** Stored ones that no load has brought yet. */
  const [sent, setSent] = useState<ChatMessage[]>([]);
  const last = useRef<number | null>(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const settle = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(toEnd, settling);
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  const replies = useLoad(place, async (isCurrent) => {
    try {
      const rows = await ChatServices.getReplies(topic_id, parent_id);
      if (isCurrent()) last.current = Number(rows.at(-1)?.id) || null;
      return rows;
    } finally {
      if (isCurrent()) {
        if (live.isThere()) void ChatServices.seeThread(Number(parent_id), last.current);
        settle();
      }
    }
  });
  const live = useLive({
    topics: () => [topic],
    onArrived: (message) => {
      if (message.topic === topic || message.topic === CHAT_SYSTEM_TOPIC) void replies.reload();
    },
    catchUp: () => {
      if (replies.data) void replies.reload();
    },
  });
  const listen = useEffectEvent(live.listen);
  useEffect(() => listen(topic), [topic]);

  const letters = useSyncExternalStore(outbox.subscribe, () => outbox.of(place));
  useEffect(
    () =>
      outbox.subscribe((told, arrived) => {
        if (told === place && arrived) setSent((all) => [...all, arrived.message]);
      }),
    [place],
  );

  const loaded = replies.data ?? [];
  const rows: ChatListMessage[] = [
    ...loaded.map((message) => renderUserData(message)),
    ...sent.filter(({ id }) => !loaded.some((one) => String(one.id) === String(id))).map((one) => renderUserData(one)),
    ...letters.map(({ copy, failed }) => ({ ...renderUserData(copy), failed })),
  ];

  const [draft, show] = useState(empty);
  const latest = useRef(empty);
  const change = (part: Partial<Draft>) => {
    latest.current = { ...latest.current, ...part };
    show(latest.current);
  };
  const send = () => {
    const { files } = latest.current;
    const content = latest.current.text.trim();
    if ((!content && !files.length) || !profile) return;
    const id = `temp-${Date.now()}`;
    change(empty);
    live.wake();
    void outbox.send(place, {
      id,
      topic,
      files,
      draft: { content, chat_topic_id: Number(topic_id), parent_id: Number(parent_id), resource: 'mobile' },
      copy: {
        id,
        content,
        created_at: dayjs().format(),
        from_admin: false,
        images_url: files.length ? JSON.stringify(files.map(({ uri }) => uri)) : '',
        num_replies: 0,
        parent_id: 0,
        sender_id: profile.ID,
        sender_name: Utils.getUserName(profile),
        sender_avatar_url: profile.AvatarURL,
        progress: true,
      },
    });
    settle();
  };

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
    draft: {
      ...draft,
      setText: (text: string) => change({ text }),
      addFile: (file: Attachment) => change({ files: withFile(latest.current.files, file) }),
      removeFile: (name: string) => change({ files: latest.current.files.filter((file) => file.name !== name) }),
      send,
    },
  };
}
