import { ofSession } from '../auth/session';
import { fetchTool } from '../fetchTool';
import { reload } from '../useShared';

/** A message to the customer, as the server lists it. */
export interface UserNotification {
  ID?: number | string;
  /** A text key, or the text itself: for want of `ViewingTitle`. */
  Title?: string | null;
  ViewingTitle?: string | null;
  /** A text key, for want of `ViewingContent`. */
  Content?: string | null;
  ViewingContent?: string | null;
  /** What stands in the placeholders of both. */
  Data?: Record<string, unknown> | null;
  /** A link of the application's own, or any other address. */
  Link?: string | null;
  /** 0 is unread. */
  Status?: number;
  CreatedAt?: string | null;
  created_at?: string | null;
  Date?: string | null;
}

const url = 'api/auth/notification';

/** What has been read in this session: rows that were loaded before don't say so. */
const readHere = ofSession(() => new Set<UserNotification['ID']>());

/** Without an identity the server would take it for all of them. */
async function markRead(ID: UserNotification['ID']) {
  if (!ID) return;
  await fetchTool.put(`${url}?id=${encodeURIComponent(ID)}`);
  readHere().add(ID);
}

/** Where the messages of a category stand: the subject of its list, too. */
const addressOf = (category: string) => `${url}?category=${category}`;
/** Whoever shows some of them asks again. */
export const reloadInbox = () => reload(addressOf(''));

/** The customer's messages. All of these reject when they fail. */
export const InboxServices = {
  addressOf,
  getPage: (category: string, page: number, limit: number) =>
    fetchTool.get(addressOf(category), { params: { page, limit } }),
  markRead,
  readHere: () => new Set(readHere()),
  markAllRead: () => fetchTool.put(url),
  clearAll: () => fetchTool.delete(url),
};
