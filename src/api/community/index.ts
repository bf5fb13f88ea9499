import { useSelector } from 'react-redux';
import { type RootState, saveCategories, saveTopicCountSummary, store } from '../../store';
import { numberOf, recordOf } from '../answers';
import { thisSession } from '../auth/session';
import { HTTP_STATUS_404 } from '../codes';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { askShared, reload, useShared } from '../useShared';
import { categoriesOf, countsOf, pageOf, reactorsOf, replyOf, topicOf, userOf } from './records';
import type { ForumCategory, ForumTopic } from './types';

export type * from './types';
export { countsOf as countForumReactions };

/** Everything of the forum lies below it. */
const forum = 'community-api/forum/';
const at = (path: string) => forum + path;

const replies = at('replies/');
/** What is said about a thread. */
export const forumRepliesUrl = (topic: number) => `${replies}?topic=${topic}`;
/** Lists of threads. */
export const forumListUrls = {
  all: at('topics/'),
  saved: at('topics/?save=1'),
  drafts: at('edit-topics/?status=preview'),
  recent: at('topics/?recent=1'),
  own: at('edit-topics/?status=active'),
  category: (id: number) => at(`topics/?category=${id}`),
};
const categories = at('categories/');
const summary = at('edit-topics/summary/');
const topic = (id: number) => at(`topics/${id}/`);
const ownTopic = (id: number, action = '') => at(`edit-topics/${id}/${action}`);

/** What a thread or a reply is written with. */
export interface ForumTopicBody {
  title: string;
  category?: number;
  content: string;
  raw_content: string;
}
export interface ForumReplyBody {
  content: string;
  topic: number;
  reply_to?: number;
}

async function loadCategories() {
  const isSame = thisSession();
  const sections = categoriesOf(await fetchTool.get(categories, { params: { all: 0 } }), categories);
  if (isSame()) store.dispatch(saveCategories(sections));
  return sections;
}
async function loadSummary() {
  const isSame = thisSession();
  const answer = recordOf(await fetchTool.get(summary));
  const counts = { save_count: numberOf(answer.save_count) ?? 0, draft_count: numberOf(answer.draft_count) ?? 0 };
  if (isSame()) store.dispatch(saveTopicCountSummary(counts));
  return counts;
}
const loadTopic = async (id: number) => topicOf(await fetchTool.get(topic(id)), topic(id));

/** The categories of the last visit until those of now are there. */
export function useForumCategories() {
  const stored = useSelector(({ community }: RootState) => community.categories);
  const load = useShared(categories, loadCategories);
  return { ...load, sections: Array.isArray(stored) ? (stored as ForumCategory[]) : [] };
}
/** How many threads somebody has saved, and how many drafts they have. */
export function useForumSummary() {
  useShared(summary, loadSummary);
  return useSelector(({ community }: RootState) => community.summaryCount);
}
/** Null for one that isn't there any more. */
export const useForumTopic = (id: number) =>
  useShared(topic(id), async () => {
    try {
      return await loadTopic(id);
    } catch (failure) {
      if (recordOf(failure).status === HTTP_STATUS_404) return null;
      throw failure;
    }
  });

const usePage = <Item>(url: string, read: Parameters<typeof pageOf<Item>>[2]) =>
  useShared(url, async () => pageOf(await fetchTool.get(url), url, read));
/** What everybody in a category should read. */
export const usePinnedTopics = (category: number) => usePage(at(`topics/?pin=1&category=${category}`), topicOf);
/** Who takes part in a category, or in one of its threads. */
export const useForumUsers = (place: { category: number } | { topic: number }) =>
  usePage(
    'topic' in place ? at(`reply-users/?topic=${place.topic}`) : at(`topic-users/?category=${place.category}`),
    userOf,
  );

export const reloadForum = () => reload(forum);
export const reloadForumReplies = () => reload(replies);
export const reloadSavedTopics = () => reload(summary, forumListUrls.saved);

export const CommunityServices = {
  reloadCategories: () => askShared(categories, loadCategories),
  /** For this thread alone: the lists stay as they are. */
  reloadTopic: (id: number) => askShared(topic(id), () => loadTopic(id)),
  /** Shows what is known of a thread already, wherever it is open. */
  showTopic: (known: ForumTopic) => askShared(topic(known.id), async () => known),

  getTopics: async (url: string, page: number, size: number) =>
    pageOf(await fetchTool.get(url, { params: { page, limit: size, page_size: size, rows: size } }), url, topicOf),
  getReplies: async (id: number, page: number, size: number) => {
    const answer = await fetchTool.get(replies, { params: { page_size: size, page, topic: id } });
    return pageOf(answer, replies, replyOf);
  },
  getTopicReactors: async (id: number) => reactorsOf(await fetchTool.get(at(`topics/${id}/interaction-details/`))),
  getReplyReactors: async (id: number) => reactorsOf(await fetchTool.get(at(`replies/${id}/interaction-details/`))),
  readTopic: (answer: unknown) => topicOf(answer, ownTopic(0)),
};

/** Each tells by itself who has to ask anew: else every list would. */
const order = (url: string, method = 'POST', data?: unknown): Order => ({ url, method, data, changes: [] });

export const CommunityOrders = {
  saveTopic: (id: number | undefined, body: ForumTopicBody, status?: 'preview'): Order => ({
    ...(id === undefined ? order(at('edit-topics/'), 'POST', body) : order(ownTopic(id), 'PUT', body)),
    params: status && { status },
  }),
  activate: (id: number) => order(ownTopic(id, 'activate/')),
  deleteTopic: (id: number) => order(ownTopic(id), 'DELETE'),
  markSave: (id: number) => order(ownTopic(id, 'mark-save/')),
  subscribe: (id: number) => order(ownTopic(id, 'subscribe/')),
  share: (id: number) => order(ownTopic(id, 'share/'), 'POST', { method: 'app' }),
  likeTopic: (id: number, interaction: string) => order(ownTopic(id, 'like/'), 'POST', { interaction }),
  saveReply: (id: number | undefined, body: ForumReplyBody) =>
    id === undefined
      ? order(at('edit-topic-replies/'), 'POST', body)
      : order(at(`edit-topic-replies/${id}/`), 'PUT', body),
  deleteReply: (id: number) => order(at(`edit-topic-replies/${id}/`), 'DELETE'),
  likeReply: (id: number, interaction: string) => order(at(`edit-topic-replies/${id}/like/`), 'POST', { interaction }),
};
