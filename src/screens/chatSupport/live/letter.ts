import dayjs from 'dayjs';
import type { ChatListMessage, ChatTopic } from '../../../api';
import type { UserProfile } from '../../../store';
import { Utils } from '../../../utils';
import type { Attachment } from '../composer/attachments';
import type { Outgoing } from './outbox';

interface Written {
  /** The conversation. */
  chat: ChatTopic;
  content: string;
  files: Attachment[];
  /** The message that is answered: in a conversation it is shown with the answer. */
  parentID?: number | string;
  reply?: ChatListMessage;
  /** The newest message that stands there. */
  after?: number | string | null;
}

const listText = (addresses: string[]) => (addresses.length ? JSON.stringify(addresses) : '');

/** A message as it goes out, and as its writer sees it meanwhile. */
export function letterFrom(writer: UserProfile, written: Written): Omit<Outgoing, 'failed' | 'key'> {
  const { chat, content, files, reply, parentID = reply?._id, after } = written;
  const id = `temp-${Date.now()}`;
  return {
    id,
    chat,
    after: Number(after ?? 0),
    files,
    draft: { content, chat_topic_id: Number(chat.id), parent_id: Number(parentID) || 0, resource: 'mobile' },
    copy: {
      id,
      content,
      created_at: dayjs().format(),
      from_admin: Boolean(writer.UserChatPermission),
      images_url: listText(files.map(({ uri }) => uri)),
      parent_id: Number(reply?._id) || 0,
      sender_id: writer.ID,
      sender_name: Utils.getUserName(writer),
      sender_avatar_url: writer.AvatarURL,
      parent_content: reply?.text,
      parent_sender_name: reply?.user.name,
      parent_images_url: listText(reply?.image?.split('|').filter(Boolean) ?? []),
      sender_membership: writer.Membership,
      sender_badges: String(writer.ExtraInfo?.Badges ?? ''),
      progress: true,
    },
  };
}
