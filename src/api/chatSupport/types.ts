/** What a message shows beside its sender; the others are announcements of the platform. */
export const ChatMessageType = { MESSAGE: 0, QUIZ: 1, LOTTERY: 2, REFERRAL: 3, SPIN_WHEEL: 4 } as const;

/** Badges of a sender. */
export const CHAT_BADGE_AMBASSADOR = '1';
export const CHAT_BADGE_GAME = '2';

/** A message as the platform tells it. Only its id is always there. */
export interface ChatMessage {
  /** "temp-" and a moment while it is still being sent. */
  id: number | string;
  /** A text, or a mention array as text. */
  content?: string;
  created_at?: string;
  sender_id?: number | string;
  sender_name?: string;
  sender_avatar_url?: string;
  /** 0 member, 1 gold, 2 platinum, 3 diamond. */
  sender_membership?: number;
  sender_badges?: string;
  /** Written by support. */
  from_admin?: boolean;
  message_type?: number;
  num_replies?: number;
  /** A list of addresses as text. */
  images_url?: string;
  /** The message that this one answers; 0 when there is none. */
  parent_id?: number | string;
  parent_sender_name?: string;
  parent_content?: string;
  parent_images_url?: string;
  parent_membership?: number;
  pin_id?: number;
  /** The reactions, as the text of a list. */
  react?: string;
  /** What a card tells, as the text of a record. */
  extra_data?: string;
  /** Where news of the conversation are told, and its name: only when one message was asked for. */
  topic?: string;
  topic_name?: string;
  /** Still on its way; only here. */
  progress?: boolean;
}

/** A conversation. Lists and look-ups tell different parts of it. */
export interface ChatTopic {
  id?: number | string;
  name?: string;
  topic?: string;
  description?: string;
  pin_id?: number | string;
  chat_topic_id?: number | string;
  chat_topic_name?: string;
  chat_topic?: string;
  num_unread?: number;
  last_content?: string;
  last_images_url?: string;
  last_sender_name?: string;
  last_created_at?: string;
  owner_id?: number | string;
  owner_email?: string;
  owner_url?: string;
  /** Who of support takes care of it; 0 when nobody does yet. */
  admin_id?: number | string;
  admin_name?: string;
  admin_url?: string;
}

/** A message as the list draws it. */
export interface ChatListMessage {
  _id: number | string;
  message_type?: number;
  text?: string;
  createdAt?: string;
  senderId?: number | string;
  quickReplies?: number;
  /** Addresses with "|" between them. */
  image?: string;
  progress?: boolean;
  react?: string;
  sender_membership?: number;
  parent_membership?: number;
  user: { _id?: number | string; name?: string; avatar?: string; fromAdmin?: boolean };
  parent: { _id?: number | string; name?: string; content?: string; images?: string[] };
  pin_id?: number;
  sender_badges?: string;
  extra_data?: string;
  /** It did not arrive, and waits to be sent again; only here. */
  failed?: boolean;
  /** Its files were lost meanwhile. */
  lacksFiles?: boolean;
}

/** Somebody who is named in a message. */
export interface ChatMention {
  type?: string;
  /** "@" and the name. */
  text: string;
  id?: number | string;
}

export interface ChatReaction {
  /** The short name between colons. */
  c: string;
  v: number;
}

export interface ChatPin {
  pin_id: number | string;
  pin_content?: string;
  pin_sender_name?: string;
  pin_sender_url?: string;
  pin_created_at?: string;
}

/** The replies under one message, as the list of threads tells them. */
export interface ChatThread {
  parent_id: number | string;
  chat_topic_id?: number | string;
  chat_topic_name?: string;
  chat_topic_description?: string;
  parent_sender_name?: string;
  parent_sender_url?: string;
  parent_created_at?: string;
  parent_content?: string;
  parent_images_url?: string;
  num_replies: number;
  num_unread: number;
  last_sender_name?: string;
  last_sender_url?: string;
  last_created_at?: string;
  last_content?: string;
  last_images_url?: string;
}

export interface ChatPerson {
  user_id: number | string;
  display_name: string;
  avatar_url?: string;
}

export interface ChatStatistic {
  total_user?: number;
  total_message?: number;
}

/** Last week's ambassador. */
export interface ChatAmbassador {
  user_name: string;
  badges?: number;
}

export interface ChatQuiz {
  id: number | string;
  content?: string;
  answers: { id: number | string; content: string }[];
  to_date?: string;
  membership_point?: number;
}

/** Who has reacted, by the code of the emoji. */
export type ReactorLists = Record<string, string[]>;

declare module '../../store/cache' {
  interface CachedRecords {
    /** What the platform answered: read them with `topicsIn` and `statisticIn`. */
    chatSupportUsersSubscribes: unknown;
    chatSupportUsersUnread: unknown;
    chatSupportStatistic: unknown;
    /** The people who were found last, to be mentioned. */
    chatSupportMentionList: unknown;
    [reactors: `${number}chatSupportGroupReaction`]: unknown;
  }
}
