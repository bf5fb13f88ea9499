import { type ChatMessage, ChatServices } from '../../../api';
import type { ConversationState } from './Conversation';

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
 * What a live record may say. Every member can put any name into what they tell, and the line doesn't say whose it is: who
 * has written something counts only where the platform has it. Until then it is nobody's word, and answers nothing.
 */
export async function confirmed(
  message: ChatMessage,
  { id: chat = '', topic }: Pick<ConversationState, 'id' | 'topic'>,
): Promise<ChatMessage> {
  const known = await storedMessage(message.id, chat);
  if (known && (known.topic ?? topic) === topic) return known;
  const { id, content, created_at, images_url, react } = message;
  return { id, content, created_at, images_url, react };
}
