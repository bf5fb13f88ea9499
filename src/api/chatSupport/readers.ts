import { type Fields, isRecord, jsonIn, numberOf, recordOf, recordsOf, textOf, unturned } from '../answers';
import type {
  ChatAmbassador,
  ChatListMessage,
  ChatMention,
  ChatMessage,
  ChatPerson,
  ChatPin,
  ChatQuiz,
  ChatReaction,
  ChatStatistic,
  ChatThread,
  ChatTopic,
  ReactorLists,
} from './types';

/** Anybody can put anything into a message: what has the wrong shape reads as absent, and nothing here ever fails. */

/** One member could send more than the phones of all the others can draw. */
export const mostShown = { letters: 10_000, lines: 200, pieces: 200 };
/** The files that go with one message. */
export const MOST_FILES = 20;

/** The addresses of pictures and files. Those of a message are also told as one text, with "|" between them. */
export function imagesIn(text: unknown): string[] {
  const list = jsonIn(text);
  const isAddress = (one: unknown): one is string => typeof one === 'string' && one !== '' && !one.includes('|');
  return Array.isArray(list) ? list.filter(isAddress).slice(0, MOST_FILES) : [];
}

/** The name of an emoji. What has blanks would be a sentence under somebody else's message. */
const emojiCode = /^:[^\s:]\S{0,48}:$/;

export function reactionsIn(text: unknown): ChatReaction[] {
  const found = new Map<string, ChatReaction>();
  for (const { c, v } of recordsOf(jsonIn(text))) {
    if (typeof c === 'string' && emojiCode.test(c) && !found.has(c)) found.set(c, { c, v: numberOf(v) ?? 0 });
  }
  return [...found.values()];
}

/** What a card tells. */
export const extraIn = (text: unknown): Fields => recordOf(jsonIn(text));

/** The pieces of a text with mentions; nothing for any other text, whatever brackets somebody has typed. */
export function mentionsIn(content: string): (string | ChatMention)[] | undefined {
  const text = content.trim();
  if (!text.startsWith('[') || !text.endsWith(']')) return undefined;
  const pieces = jsonIn(text);
  if (!Array.isArray(pieces) || pieces.length === 0 || pieces.length > mostShown.pieces) return undefined;
  const isPiece = (piece: unknown) => typeof piece === 'string' || (isRecord(piece) && typeof piece.text === 'string');
  return pieces.every(isPiece) ? pieces : undefined;
}

/** A message as words alone. */
export const plainText = (content = ''): string =>
  mentionsIn(content)
    ?.map((piece) => (typeof piece === 'string' ? piece : piece.text))
    .join('') ?? content;

type Kinds<Row> = { [Field in keyof Row]?: 'text' | 'words' | 'number' | 'id' | 'flag' };
const lineEnd = /\r\n?|[\n\v\f\u0085\u2028\u2029]/;
/** Among too many lines, one empty one stands for several. */
function shortened(text: string): string {
  const start = text.slice(0, mostShown.letters);
  const lines = start.split(lineEnd);
  if (text === start && lines.length <= mostShown.lines) return text;
  const isWorthIt = (line: string, at: number) => line.trim() !== '' || lines[at - 1]?.trim() !== '';
  const shown = lines.length > mostShown.lines ? lines.filter(isWorthIt).slice(0, mostShown.lines).join('\n') : start;
  return `${shown}…`;
}
/** Whether whoever reads a message is shown all of it. */
export const isShownWhole = (content: string) => shortened(plainText(content)) === plainText(content);

const readers = {
  text: (value: unknown) => {
    const text = typeof value === 'string' ? value : textOf(value);
    return text && unturned(text);
  },
  words: (value: unknown) => {
    const text = readers.text(value);
    // Nobody is named any more in what had to be cut.
    return isShownWhole(text ?? '') ? text : shortened(plainText(text));
  },
  number: numberOf,
  id: (value: unknown) => (typeof value === 'number' || typeof value === 'string' ? value : undefined),
  flag: (value: unknown) => (value === undefined || value === null ? undefined : value === true),
};
/** The fields that we know, each of its kind. */
function read<Row>(value: Fields, kinds: Kinds<Row>): Partial<Row> {
  const fields = Object.entries(kinds as Record<string, keyof typeof readers>).flatMap(([name, kind]) => {
    const field = readers[kind](value[name]);
    return field === undefined ? [] : [[name, field]];
  });
  return Object.fromEntries(fields) as Partial<Row>;
}

const messageFields: Kinds<ChatMessage> = {
  id: 'id',
  content: 'words',
  created_at: 'text',
  sender_id: 'id',
  sender_name: 'text',
  sender_avatar_url: 'text',
  sender_membership: 'number',
  sender_badges: 'text',
  from_admin: 'flag',
  message_type: 'number',
  num_replies: 'number',
  images_url: 'text',
  parent_id: 'id',
  parent_sender_name: 'text',
  parent_content: 'words',
  parent_images_url: 'text',
  parent_membership: 'number',
  pin_id: 'number',
  react: 'text',
  extra_data: 'text',
  topic: 'text',
  topic_name: 'text',
};

/** Nothing without an id of the platform's. */
export function messageIn(value: unknown): ChatMessage | undefined {
  const message = read(recordOf(value), messageFields);
  return numberOf(message.id) ? (message as ChatMessage) : undefined;
}
const present = <Row>(row: Row | undefined): row is Row => row !== undefined;
export const messagesIn = (value: unknown): ChatMessage[] => recordsOf(value).map(messageIn).filter(present);

const topicFields: Kinds<ChatTopic> = {
  id: 'id',
  name: 'text',
  topic: 'text',
  description: 'text',
  pin_id: 'id',
  chat_topic_id: 'id',
  chat_topic_name: 'text',
  chat_topic: 'text',
  num_unread: 'number',
  last_content: 'words',
  last_images_url: 'text',
  last_sender_name: 'text',
  last_created_at: 'text',
  owner_id: 'id',
  owner_email: 'text',
  owner_url: 'text',
  admin_id: 'id',
  admin_name: 'text',
  admin_url: 'text',
};
export const topicIn = (value: unknown): ChatTopic => read(recordOf(value), topicFields);
/** Nothing where no list was answered. */
export const topicsIn = (value: unknown): ChatTopic[] | undefined =>
  Array.isArray(value) ? recordsOf(value).map(topicIn) : undefined;
/** A conversation that came as text, with the screen that shall show it. */
export const topicInText = (text: unknown): ChatTopic => topicIn(jsonIn(text));

const pinFields: Kinds<ChatPin> = {
  pin_id: 'id',
  pin_content: 'words',
  pin_sender_name: 'text',
  pin_sender_url: 'text',
  pin_created_at: 'text',
};
export const pinsIn = (value: unknown): ChatPin[] =>
  recordsOf(value)
    .map((one) => read(one, pinFields))
    .filter((one): one is ChatPin => Boolean(one.pin_id));

const threadFields: Kinds<ChatThread> = {
  parent_id: 'id',
  chat_topic_id: 'id',
  chat_topic_name: 'text',
  chat_topic_description: 'text',
  parent_sender_name: 'text',
  parent_sender_url: 'text',
  parent_created_at: 'text',
  parent_content: 'words',
  parent_images_url: 'text',
  num_replies: 'number',
  num_unread: 'number',
  last_sender_name: 'text',
  last_sender_url: 'text',
  last_created_at: 'text',
  last_content: 'words',
  last_images_url: 'text',
};
export const threadsIn = (value: unknown): ChatThread[] =>
  recordsOf(value)
    .map((one) => ({ num_replies: 0, num_unread: 0, ...read(one, threadFields) }))
    .filter((one): one is ChatThread => Boolean(one.parent_id));

export const peopleIn = (value: unknown): ChatPerson[] =>
  recordsOf(value).flatMap(({ user_id, display_name, avatar_url }) => {
    const [id, name] = [readers.id(user_id), textOf(display_name)];
    return id && name ? { user_id: id, display_name: name, avatar_url: textOf(avatar_url) } : [];
  });

export const statisticIn = (value: unknown): ChatStatistic =>
  read<ChatStatistic>(recordOf(value), { total_user: 'number', total_message: 'number' });

/** The first entry; nothing when nobody was told. */
export function ambassadorIn(value: unknown): ChatAmbassador | undefined {
  const [first] = recordsOf(value);
  const user_name = textOf(first?.user_name);
  return user_name ? { user_name, badges: numberOf(first?.badges) } : undefined;
}

/** Nothing when none is running. */
export function quizIn(value: unknown): ChatQuiz | undefined {
  const { id, answers, ...rest } = recordOf(value);
  const given = readers.id(id);
  if (!given) return undefined;
  const told = read<ChatQuiz>(rest, { content: 'text', to_date: 'text', membership_point: 'number' });
  const known = recordsOf(answers).flatMap((answer) => {
    const [own, content] = [readers.id(answer.id), textOf(answer.content)];
    return own !== undefined && content ? { id: own, content } : [];
  });
  return { ...told, id: given, answers: known };
}

/** By the code of the emoji, in the order in which the platform tells them. */
export const reactorsIn = (value: unknown): ReactorLists =>
  Object.fromEntries(
    Object.entries(recordOf(value)).flatMap(([code, names]) =>
      Array.isArray(names) ? [[code, names.flatMap((name) => textOf(name) ?? [])]] : [],
    ),
  );

/**
 * A message as the list draws it. In a conversation of which one person of support takes care, support speaks with their
 * name and picture.
 */
export function renderUserData(message: ChatMessage, topic?: ChatTopic): ChatListMessage {
  const { id, sender_id, from_admin, images_url, parent_images_url } = message;
  const isNamed = from_admin && topic?.admin_name;
  const images = imagesIn(images_url);
  const parentImages = imagesIn(parent_images_url);
  return {
    _id: id,
    message_type: message.message_type,
    text: message.content,
    createdAt: message.created_at,
    senderId: sender_id,
    quickReplies: message.num_replies,
    image: images.length ? images.join('|') : undefined,
    progress: message.progress,
    react: message.react,
    sender_membership: message.sender_membership,
    parent_membership: message.parent_membership,
    user: {
      _id: sender_id,
      name: isNamed ? topic.admin_name : message.sender_name,
      avatar: isNamed ? topic.admin_url : message.sender_avatar_url,
      fromAdmin: from_admin,
    },
    parent: {
      _id: message.parent_id,
      name: message.parent_sender_name,
      content: message.parent_content,
      images: parentImages.length ? parentImages : undefined,
    },
    pin_id: message.pin_id,
    sender_badges: message.sender_badges,
    extra_data: message.extra_data,
  };
}
