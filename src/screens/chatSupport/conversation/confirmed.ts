import { type ChatMessage, ChatServices, isStoredFile } from '../../../api';
import type { ConversationState } from './Conversation';
import type { Stored } from './stored';

/** As it looks: some signs can't be seen. */
const read = (name = '') =>
  name
    .normalize('NFKC')
    .replaceAll(/[\p{Cf}\s]/gu, '')
    .toLowerCase();
/** Whether somebody says that they are the platform, or one of those who have spoken for support here. */
const isLikeSupport = ({ sender_id, sender_name }: ChatMessage, messages: Stored) =>
  /tarvelle|support/.test(read(sender_name)) ||
  messages.some(
    ({ user }) => user.fromAdmin && (String(user._id) === String(sender_id) || read(user.name) === read(sender_name)),
  );

/** How many are asked for at a time: of those that somebody tells a hundred at once, nothing is believed. */
const mostAsked = 5;
let asked = 0;

async function storedMessage(id: ChatMessage['id'], chat: number | string): Promise<ChatMessage | undefined> {
  if (asked >= mostAsked) return undefined;
  asked += 1;
  const known = await ChatServices.getMessage(id, chat).catch(() => undefined);
  asked -= 1;
  return known;
}

/**
 * What a live record may say. Every member can put any name into what they tell: the word of support, a card, and what
 * somebody is said to have written before, count only where the platform has them, and nobody else's server is asked for
 * a portrait.
 */
export async function confirmed(
  message: ChatMessage,
  { id: chat = '', topic, messages }: Pick<ConversationState, 'id' | 'topic' | 'messages'>,
): Promise<ChatMessage> {
  const { id, from_admin, message_type, parent_id, sender_avatar_url = '' } = message;
  const isLike = isLikeSupport(message, messages);
  if (from_admin || message_type || Number(parent_id) || isLike) {
    const known = await storedMessage(id, chat);
    if (known && (known.topic ?? topic) === topic) return known;
  }
  const portrait = isStoredFile(sender_avatar_url) ? sender_avatar_url : undefined;
  const told = { ...message, sender_avatar_url: portrait, from_admin: false, message_type: 0, parent_id: 0 };
  return isLike ? { ...told, sender_id: undefined, sender_name: undefined } : told;
}
