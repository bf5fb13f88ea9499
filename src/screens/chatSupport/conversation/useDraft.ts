import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import type { ChatListMessage } from '../../../api';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { store } from '../../../store';
import { Utils } from '../../../utils';
import { type Attachment, withFile } from '../composer/attachments';
import { contentOf } from '../composer/markup';
import { outbox } from '../live/outbox';
import type { Conversation } from './Conversation';

interface Draft {
  text: string;
  files: Attachment[];
  /** The message that is being answered. */
  reply?: ChatListMessage;
}
const empty: Draft = { text: '', files: [], reply: undefined };

const listText = (addresses: string[]) => (addresses.length ? JSON.stringify(addresses) : '');

/** What somebody is writing. It is read at the moment of the tap, and is empty right after it: nothing goes out twice. */
export function useDraft(conversation: Conversation, onSend: () => void) {
  const [draft, show] = useState(empty);
  const latest = useRef(empty);
  const change = (part: Partial<Draft>) => {
    latest.current = { ...latest.current, ...part };
    show(latest.current);
  };
  /** The composer grows or shrinks with it. */
  const move = (part: Partial<Draft>) => {
    moveNextLayout();
    change(part);
  };

  const send = () => {
    const { text, files, reply } = latest.current;
    const { id: chat, topic } = conversation.get();
    const { userProfile } = store.getState().account;
    if ((!text.trim() && !files.length) || !userProfile) return;
    const id = `temp-${Date.now()}`;
    const parent_id = Number(reply?._id) || 0;
    const content = contentOf(text);
    change(empty);
    const body = { content, chat_topic_id: Number(chat), parent_id, resource: 'mobile' as const };
    void outbox.send(conversation.place, {
      id,
      topic,
      files,
      draft: body,
      copy: {
        id,
        content,
        created_at: dayjs().format(),
        from_admin: Boolean(userProfile.UserChatPermission),
        images_url: listText(files.map(({ uri }) => uri)),
        parent_id,
        sender_id: userProfile.ID,
        sender_name: Utils.getUserName(userProfile),
        sender_avatar_url: userProfile.AvatarURL,
        parent_content: reply?.text,
        parent_sender_name: reply?.user.name,
        parent_images_url: listText(reply?.image?.split('|').filter(Boolean) ?? []),
        sender_membership: userProfile.Membership,
        sender_badges: String(userProfile.ExtraInfo?.Badges ?? ''),
        progress: true,
      },
    });
    onSend();
  };

  return {
    ...draft,
    setText: (text: string) => change({ text }),
    addFile: (file: Attachment) => move({ files: withFile(latest.current.files, file) }),
    removeFile: (name: string) => move({ files: latest.current.files.filter((file) => file.name !== name) }),
    answer: (reply: ChatListMessage | undefined) => move({ reply }),
    send,
  };
}
