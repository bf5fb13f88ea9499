/*
 * Turns threads, replies, reactions and categories from the book into the records that the
 * application receives. They are computed for each request and not stored, so names, counts and
 * read marks are those of the moment. Several fields depend on who asks, which is why that
 * customer is passed in along with the host for picture addresses.
 */
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { nameOf } from '../chatSupport/names.ts';
import { bookOf, isRead, publicThreads, type Reactions, type Reply, repliesTo, type Thread } from './book.ts';
import { categories, subCategoryOf } from './categories.ts';

/** Somebody as they are called now, whatever their name was when they wrote. */
export function userRecord(world: World, ID: number) {
  const customer = world.customer(ID);
  // An ID without a customer still gets a record, so threads and replies by unknown people can be
  // shown.
  const name = customer ? nameOf(world, customer) : 'Member';
  return { user_id: ID, user_name: name, user_avatar: String(customer?.profile.AvatarURL ?? '') };
}

/**
 * One object for each emoji, with the number of people behind it: five hearts become `{ ':heart:':
 * 5 }`.
 */
const counts = (reactions: Reactions) => [...reactions].map(([name, people]) => ({ [name]: people.size }));

/** Who reacted, by the emoji. */
export const reactorsRecord = (world: World, reactions: Reactions) =>
  Object.fromEntries([...reactions].map(([name, people]) => [name, [...people].map((ID) => userRecord(world, ID))]));

/** Our own pictures are stored without the server's name. */
const withHost = (content: string, host = 'localhost') => content.replaceAll('"url":"/', `"url":"http://${host}/`);

/**
 * "Paid back: 50%" becomes "paid-back-50". Runs of other characters shrink to one hyphen first, so
 * trimming one at each end is enough. A title without any Latin letter or digit would leave
 * nothing, hence the fallback.
 */
const slugOf = ({ title }: Pick<Thread, 'title'>) =>
  title
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, '-')
    .replaceAll(/^-|-$/g, '')
    .slice(0, 60) || 'thread';

export function topicRecord(world: World, thread: Thread, { ID }: Customer, host?: string) {
  const category = subCategoryOf(thread.category);
  // Goes out twice below: spread among the thread's own fields, and whole as `user_detail`.
  const author = userRecord(world, thread.authorID);
  const dateOf = (at: number | undefined) => (at === undefined ? null : iso(at));
  return {
    id: thread.id,
    slug: slugOf(thread),
    title: thread.title,
    content: withHost(thread.content, host),
    raw_content: thread.plain,
    category: thread.category ?? null,
    category_name: category?.name ?? null,
    category_detail: category ?? null,
    ...author,
    user_detail: author,
    status: thread.publishedAt === undefined ? 'preview' : 'active',
    read: isRead(thread, ID),
    saved: thread.savedBy.has(ID),
    subscribed: thread.subscribers.has(ID),
    view: thread.views,
    reply: repliesTo(world, thread.id).length,
    interaction_details: counts(thread.reactions),
    published_at: dateOf(thread.publishedAt),
    created_at: dateOf(thread.createdAt),
  };
}

export function replyRecord(world: World, reply: Reply, { ID }: Customer, host?: string) {
  // May be gone although `reply.answers` is set, since deleting a reply leaves its answers alone.
  // The id then still goes out, with content and name left empty.
  const answered = reply.answers === undefined ? undefined : bookOf(world).replies.get(reply.answers);
  return {
    id: reply.id,
    content: withHost(reply.content, host),
    ...userRecord(world, reply.authorID),
    updated_at: iso(reply.changedAt ?? reply.at),
    reply_to_id: reply.answers ?? null,
    reply_to_content: answered?.content ?? '',
    reply_to_user_name: answered ? userRecord(world, answered.authorID).user_name : '',
    interaction_details: counts(reply.reactions),
    user_interactions: [...reply.reactions].filter(([, people]) => people.has(ID)).map(([name]) => name),
  };
}

export function categoryRecords(world: World, { ID }: Customer) {
  // Worked out once for all categories: published threads that this customer hasn't read. Each
  // subcategory then counts its own among them.
  const news = publicThreads(world).filter((thread) => !isRead(thread, ID));
  return categories.map(({ id, name, of }) => ({
    id,
    name,
    sub_categories: of.map((one) => ({
      ...one,
      topic_new_count: news.filter(({ category }) => category === one.id).length,
      parent: id,
    })),
  }));
}
