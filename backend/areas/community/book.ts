import { minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { type Node, plainText } from './texts.ts';

/** Who reacted, by the emoji's name between colons. */
export type Reactions = Map<string, Set<number>>;

export interface Thread {
  id: number;
  title: string;
  /** The text of a list of nodes. */
  content: string;
  plain: string;
  /** A sub-category. A draft can do without. */
  category?: number;
  authorID: number;
  createdAt: number;
  /** A draft has never been public. */
  publishedAt?: number;
  isPinned: boolean;
  views: number;
  /** When each customer opened it last. */
  visits: Map<number, number>;
  /** To whom it isn't new. */
  read: Set<number>;
  savedBy: Set<number>;
  subscribers: Set<number>;
  reactions: Reactions;
}

export interface Reply {
  id: number;
  threadID: number;
  authorID: number;
  content: string;
  at: number;
  /** When it was written anew, if ever. */
  changedAt?: number;
  /** The reply that this one answers. */
  answers?: number;
  reactions: Reactions;
}

interface Book {
  threads: Map<number, Thread>;
  replies: Map<number, Reply>;
  last: number;
}

export const bookOf = (world: World): Book =>
  world.keep('forum', () => ({ threads: new Map(), replies: new Map(), last: 100 }));

const nextID = (book: Book) => {
  book.last += 1;
  return book.last;
};

type NewThread = Pick<Thread, 'title' | 'authorID' | 'category' | 'publishedAt'> & { content: Node[] | string };

export function addThread(world: World, { content, ...thread }: NewThread): Thread {
  const book = bookOf(world);
  const added: Thread = {
    ...thread,
    id: nextID(book),
    content: typeof content === 'string' ? content : JSON.stringify(content),
    plain: typeof content === 'string' ? '' : plainText(content),
    createdAt: thread.publishedAt ?? world.clock.now(),
    isPinned: false,
    views: 0,
    visits: new Map(),
    read: new Set(),
    savedBy: new Set(),
    subscribers: new Set(),
    reactions: new Map(),
  };
  book.threads.set(added.id, added);
  return added;
}

type NewReply = Pick<Reply, 'threadID' | 'authorID' | 'content' | 'answers'> & { at?: number };

export function addReply(world: World, reply: NewReply): Reply {
  const book = bookOf(world);
  const added = { at: world.clock.now(), ...reply, id: nextID(book), reactions: new Map() };
  book.replies.set(added.id, added);
  return added;
}

export const publicThreads = (world: World) =>
  [...bookOf(world).threads.values()]
    .filter(({ publishedAt }) => publishedAt !== undefined)
    .sort((one, other) => (other.publishedAt ?? 0) - (one.publishedAt ?? 0) || other.id - one.id);

/** The newest first: whoever answers sees it at once. */
export const repliesTo = (world: World, threadID: number) =>
  [...bookOf(world).replies.values()]
    .filter((reply) => reply.threadID === threadID)
    .sort((one, other) => other.at - one.at || other.id - one.id);

export const isRead = ({ authorID, read }: Thread, customerID: number) =>
  authorID === customerID || read.has(customerID);

/** Whoever comes back within this time is still on the same visit. */
const visit = 30 * minute;

export function open(world: World, thread: Thread, customerID: number) {
  const now = world.clock.now();
  if (now - (thread.visits.get(customerID) ?? Number.NEGATIVE_INFINITY) > visit) thread.views += 1;
  thread.visits.set(customerID, now);
  thread.read.add(customerID);
}

/** The same reaction a second time takes it back. */
export function react(reactions: Reactions, code: string, customerID: number) {
  const people = reactions.get(code) ?? new Set();
  if (!people.delete(customerID)) people.add(customerID);
  if (people.size > 0) reactions.set(code, people);
  else reactions.delete(code);
}

/** In or out of a set: whatever was not so before. */
export function toggle(people: Set<number>, customerID: number) {
  if (!people.delete(customerID)) people.add(customerID);
}
