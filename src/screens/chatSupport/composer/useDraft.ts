import { useRef, useState } from 'react';
import { type ChatListMessage, isShownWhole, MOST_FILES, mostShown } from '../../../api';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { setToast, store, type UserProfile } from '../../../store';
import { written } from '../../../store/written';
import { Utils } from '../../../utils';
import { type Attachment, withFile } from './attachments';
import { contentOf } from './markup';

interface Draft {
  text: string;
  files: Attachment[];
  /** The message that is being answered. */
  reply?: ChatListMessage;
}
const empty: Draft = { text: '', files: [], reply: undefined };

declare module '../../../store/cache' {
  interface CachedRecords {
    chatDrafts: Record<string, Draft>;
  }
}

const refuse = (message: string, message_props: Record<string, unknown>) =>
  setToast({ message, message_props, no_send_report: true });

/** After the last letter, in milliseconds. */
const pause = 500;

const isBlank = ({ text, files }: Draft) => !text.trim() && !files.length;

/**
 * Somebody looks up what they are asked for: what they have begun to write is still there when they come back. Files can't be
 * read any more once the application has ended.
 */
const drafts = written('chatDrafts', ({ text, reply }) => (text.trim() ? { text, reply, files: [] } : undefined));

/** What somebody is writing. It is read at the moment of the tap, and is empty right after it: nothing goes out twice. */
export function useDraft(place: string, send: (draft: Draft, writer: UserProfile) => void) {
  const [draft, show] = useState(() => drafts.get(place) ?? empty);
  const latest = useRef(draft);
  const change = (part: Partial<Draft>) => {
    latest.current = { ...latest.current, ...part };
    // What goes out has left the device's memory before a page can be loaded anew: else it would come back.
    drafts.set(place, latest.current, isBlank(latest.current) ? 0 : pause);
    show(latest.current);
  };
  /** The composer grows or shrinks with it. */
  const move = (part: Partial<Draft>) => {
    moveNextLayout();
    change(part);
  };
  return {
    ...draft,
    isBlank: isBlank(draft),
    setText: (text: string) => {
      // One that is too long already can be shortened.
      if (text.length < latest.current.text.length || isShownWhole(contentOf(text))) change({ text });
      else refuse('chat_support.most_text', { ...mostShown, letters: Utils.formatMoneyByLocale(mostShown.letters) });
    },
    addFile: (file: Attachment) => {
      if (latest.current.files.length < MOST_FILES) move({ files: withFile(latest.current.files, file) });
      else refuse('chat_support.most_files', { count: MOST_FILES });
    },
    removeFile: (name: string) => move({ files: latest.current.files.filter((file) => file.name !== name) }),
    answer: (reply: ChatListMessage | undefined) => move({ reply }),
    send: () => {
      const whole = latest.current;
      const { userProfile } = store.getState().account;
      if (isBlank(whole) || !userProfile) return;
      change(empty);
      send(whole, userProfile);
    },
  };
}
