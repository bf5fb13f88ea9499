/** An emoji between colons, such as ":+1:", with how many have reacted with it. */
export interface ForumReaction {
  name: string;
  count: number;
}

export interface ForumUser {
  user_id?: string;
  user_name: string;
  user_avatar?: string;
}

/** Who has reacted, by the emoji. */
export type ForumReactors = Record<string, ForumUser[]>;

/** Where threads are written. */
export interface ForumSubCategory {
  id: number;
  name: string;
  description: string;
  /** How many threads in it are new to the reader. */
  topic_new_count: number;
  /** The category that holds it. */
  parent?: number;
}

/** A category as a section of a list. */
export interface ForumCategory {
  id: number;
  name: string;
  sub_categories: ForumSubCategory[];
  title: string;
  data: ForumSubCategory[];
}

export interface ForumTopicSummary {
  save_count: number;
  draft_count: number;
}

export interface ForumTopic {
  id: number;
  slug: string;
  title: string;
  /** The text of a list of nodes. */
  content: string;
  /** The same without any format. */
  raw_content: string;
  category_name?: string;
  category_detail?: ForumSubCategory;
  /** Who wrote it. */
  user_id?: string;
  user_name: string;
  user_avatar?: string;
  /** A draft is a "preview". */
  status?: 'preview' | 'active';
  read: boolean;
  saved: boolean;
  /** The reader hears of replies. */
  subscribed: boolean;
  view: number;
  reply: number;
  interaction_details: ForumReaction[];
  published_at?: string;
  created_at?: string;
}

export interface ForumReply {
  id: number;
  content: string;
  user_id?: string;
  user_name: string;
  user_avatar?: string;
  updated_at?: string;
  /** The reply that this one answers. */
  reply_to_id?: number;
  reply_to_content?: string;
  reply_to_user_name?: string;
  interaction_details: ForumReaction[];
  /** What the reader has reacted with. */
  user_interactions: string[];
}

/** A text that the platform doesn't have yet. */
export interface KeptText {
  title: string;
  category?: ForumSubCategory;
  /** HTML. */
  body: string;
  /** What the draft said when somebody went on with it. */
  from?: string;
}

declare module '../../store/cache' {
  interface CachedRecords {
    summaryCount: ForumTopicSummary;
    categories: ForumCategory[];
    /** By the draft, or by the moment in which a new thread was left. */
    forumTexts: Record<string, KeptText>;
  }
}
