import type { ChatListMessage } from '../../../api';

/** Messages that the platform has stored, the newest first. What is still being sent stands elsewhere. */
export type Stored = ChatListMessage[];
type Id = number | string;

const at = ({ _id }: Pick<ChatListMessage, '_id'>) => Number(_id);
export const isOne = (id: Id | undefined) => (message: Pick<ChatListMessage, '_id'>) =>
  String(message._id) === String(id);

/** Puts a message where its time is; one that is there already stays as it is. */
export function put(messages: Stored, message: ChatListMessage): Stored {
  if (messages.some(isOne(message._id))) return messages;
  const place = messages.findIndex((one) => at(one) < at(message));
  return place < 0 ? [...messages, message] : messages.toSpliced(place, 0, message);
}

/** An older page goes to the old end. */
export function addOlder(messages: Stored, page: Stored): Stored {
  const held = new Set(messages.map(({ _id }) => String(_id)));
  return [...messages, ...page.filter(({ _id }) => !held.has(String(_id)))];
}

/**
 * The newest page, asked for again: from its oldest message on it replaces what is held. Where it doesn't reach that, or
 * there is nothing older, it replaces everything. What is as it was stays the same record, and isn't drawn again.
 */
export function renew(messages: Stored, answer: Stored, isWhole: boolean): Stored {
  const held = new Map(messages.map((message) => [String(message._id), message]));
  const page = answer.map((message) => {
    const known = held.get(String(message._id));
    return known && JSON.stringify(known) === JSON.stringify(message) ? known : message;
  });
  const oldest = page.at(-1);
  const newest = messages[0];
  if (!oldest || !newest || isWhole || at(oldest) > at(newest)) return page;
  return [...page, ...messages.filter((message) => at(message) < at(oldest))];
}

export const withReactions = (messages: Stored, id: Id, react: string | undefined): Stored =>
  messages.map((message) =>
    isOne(id)(message) && (message.react ?? '') !== (react ?? '') ? { ...message, react } : message,
  );
