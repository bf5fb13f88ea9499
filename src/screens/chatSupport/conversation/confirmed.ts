import { type ChatMessage, ChatServices, isStoredFile } from '../../../api';

/**
 * What a live record may say. Every member can put any name into what they tell: the word of support, and a card, count
 * only where the platform has them, and nobody else's server is asked for a portrait.
 */
export async function confirmed(message: ChatMessage, chat: number | string): Promise<ChatMessage> {
  const { id, from_admin, message_type, sender_avatar_url = '' } = message;
  if (from_admin || message_type) {
    const known = await ChatServices.getMessage(id, chat).catch(() => undefined);
    if (known) return known;
  }
  const portrait = isStoredFile(sender_avatar_url) ? sender_avatar_url : undefined;
  return { ...message, sender_avatar_url: portrait, from_admin: false, message_type: 0 };
}
