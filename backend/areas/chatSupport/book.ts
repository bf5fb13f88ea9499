import type { Customer, World } from '../../world.ts';

/** What a message shows: the others are cards of the platform. */
export const kinds = { ordinary: 0, quizResult: 1, lotteryWin: 2, referral: 3, prizeWheel: 4 } as const;
export type Card = Exclude<keyof typeof kinds, 'ordinary'>;

export interface Message {
  id: number;
  topicID: number;
  at: number;
  /** 0 stands for the platform itself. */
  senderID: number;
  /** A text, or the text of a list with the people who are mentioned. */
  content: string;
  /** Addresses; those that begin with "/" are our own. */
  images: string[];
  kind: (typeof kinds)[keyof typeof kinds];
  /** The message that this one answers; 0 when there is none. */
  parentID: number;
  /** Who reacted, by the code of the emoji. */
  reactions: Map<string, Set<number>>;
  extra?: object;
}

export interface Topic {
  id: number;
  name: string;
  description: string;
  /** Where its news are told on the broker. */
  topic: string;
  /** Whose talk with support it is. A group has no owner. */
  ownerID?: number;
  /** Who of the staff takes care of it; 0 when nobody does yet. */
  adminID: number;
  /** Ids of messages, the latest first. */
  pins: number[];
  /** From the oldest to the newest. */
  messages: Message[];
}

export const groupID = 7;
const staffRoomID = 8;
/** The conversation of a customer with support. */
export const supportID = (customerID: number) => 100_000 + customerID;

interface Permission {
  /** May pin. */
  CanUpdate?: boolean;
  CanDelete?: boolean;
}
/** What somebody of the staff may do; nothing for a customer. */
export const permissionOf = (customer: Customer | undefined) =>
  customer?.profile.UserChatPermission as Permission | undefined;

interface Book {
  topics: Map<number, Topic>;
  lastID: number;
  /** The newest message that somebody has seen, by customer and conversation, or by customer and thread. */
  seen: Map<string, number>;
  /** What each customer has open at the moment. */
  viewing: Map<number, number>;
}

const room = (id: number, topic: string, name: string, description: string): Topic => ({
  id,
  name,
  description,
  topic,
  adminID: 0,
  pins: [],
  messages: [],
});

export const bookOf = (world: World): Book =>
  world.keep('chat', () => ({
    topics: new Map(
      [
        room(groupID, 'Tarvelle/Group/7', 'Tarvelle community', 'Savers among themselves'),
        room(staffRoomID, 'Tarvelle/Group/8', '', ''),
      ].map((topic) => [topic.id, topic]),
    ),
    lastID: 1000,
    seen: new Map(),
    viewing: new Map(),
  }));

/** A customer's talk with support begins when somebody looks for it. */
export function topicOf(world: World, id: number): Topic | undefined {
  const { topics } = bookOf(world);
  const found = topics.get(id);
  const owner = world.customer(id - supportID(0));
  if (found || !owner || permissionOf(owner)) return found;
  const name = 'Tarvelle support';
  const topic = {
    ...room(id, `Tarvelle/Support/${owner.ID}`, name, 'We answer in minutes'),
    ownerID: owner.ID,
  };
  topics.set(id, topic);
  return topic;
}

/** Everybody is in the group; what a customer tells support is between the two. */
export const isMember = (customer: Customer, { id, ownerID }: Topic) =>
  Boolean(permissionOf(customer)) || (ownerID === undefined ? id !== staffRoomID : ownerID === customer.ID);

/** Whether somebody may listen and speak at an address of the broker. */
export function mayJoin(world: World, customer: Customer, address: string): boolean {
  const owner = /^Tarvelle\/Support\/(\d+)$/.exec(address)?.[1];
  if (owner) return Number(owner) === customer.ID || Boolean(permissionOf(customer));
  const topic = [...bookOf(world).topics.values()].find((one) => one.topic === address);
  return topic !== undefined && isMember(customer, topic);
}

type Draft = Pick<Message, 'topicID' | 'senderID'> & Partial<Message>;

/** Stores a message. Who wrote it has seen everything before it. */
export function store(world: World, draft: Draft): Message {
  const book = bookOf(world);
  book.lastID += 1;
  const message: Message = {
    id: book.lastID,
    at: world.clock.now(),
    content: '',
    images: [],
    kind: kinds.ordinary,
    parentID: 0,
    reactions: new Map(),
    ...draft,
  };
  topicOf(world, message.topicID)?.messages.push(message);
  see(world, message.senderID, message.topicID, message.id);
  if (message.parentID) see(world, message.senderID, `thread ${message.parentID}`, message.id);
  return message;
}

export function see(world: World, customerID: number, what: number | string, messageID: number) {
  const { seen } = bookOf(world);
  const key = `${customerID} ${what}`;
  seen.set(key, Math.max(seen.get(key) ?? 0, messageID));
}
/** Nothing when somebody has never looked. */
export const lastSeen = (world: World, customerID: number, what: number | string) =>
  bookOf(world).seen.get(`${customerID} ${what}`);

export const findMessage = (world: World, id: number, topicID?: number): Message | undefined => {
  const topics = topicID === undefined ? [...bookOf(world).topics.values()] : [topicOf(world, topicID)];
  for (const topic of topics) {
    const found = topic?.messages.find((message) => message.id === id);
    if (found) return found;
  }
  return undefined;
};

export const repliesTo = (topic: Topic, id: number) => topic.messages.filter(({ parentID }) => parentID === id);
