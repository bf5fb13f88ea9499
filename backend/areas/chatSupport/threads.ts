/*
 * Lists the threads in which a customer has taken part, and keeps how far they have read each one.
 * Threads aren't stored: every request groups the replies of the customer's topics by their
 * parent. The two routes meet in the mark "thread" plus the parent's ID, which one writes through
 * see and the other reads through lastSeen to count what is new.
 */
import { type Area, pageOf, Raw } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { bookOf, isMember, lastSeen, type Message, see, type Topic } from './book.ts';
import { nameOf } from './names.ts';
import { imagesText } from './records.ts';

/**
 * The prefix keeps the keys apart, so that two faces fit into one record: parent_content beside
 * last_content.
 */
const face = (world: World, message: Message, as: 'parent' | 'last') => {
  const sender = world.customer(message.senderID);
  return {
    [`${as}_sender_name`]: nameOf(world, sender),
    [`${as}_sender_url`]: String(sender?.profile.AvatarURL ?? ''),
    [`${as}_created_at`]: iso(message.at),
    [`${as}_content`]: message.content,
    [`${as}_images_url`]: imagesText(world, message.images),
  };
};

/** The threads of a conversation in which somebody has asked or answered. */
function threadsOf(world: World, customer: Customer, topic: Topic) {
  // Replies keep the order of the topic, which makes the last one in each list the latest.
  const byParent = new Map<number, Message[]>();
  for (const reply of topic.messages) {
    if (reply.parentID) byParent.set(reply.parentID, [...(byParent.get(reply.parentID) ?? []), reply]);
  }
  return [...byParent].flatMap(([id, replies]) => {
    const parent = topic.messages.find((message) => message.id === id);
    const last = replies.at(-1);
    // Writing the parent or one reply is enough to take part. Threads whose parent is no longer in
    // the topic are left out.
    if (!parent || !last || ![parent, ...replies].some(({ senderID }) => senderID === customer.ID)) return [];
    const seen = lastSeen(world, customer.ID, `thread ${id}`) ?? 0;
    // Relies on IDs that grow. With 12 seen, replies 11 and 15 from others and 13 from the
    // customer count as one unread.
    const isNew = (reply: Message) => reply.id > seen && reply.senderID !== customer.ID;
    const record = {
      parent_id: id,
      chat_topic_id: topic.id,
      chat_topic_name: topic.name,
      chat_topic_description: topic.description,
      num_replies: replies.length,
      num_unread: replies.filter(isNew).length,
      ...face(world, parent, 'parent'),
      ...face(world, last, 'last'),
    };
    // The time goes along as a number for sorting across topics, and is dropped afterwards.
    return { record, at: last.at };
  });
}

/** The answers under single messages. */
export const threads: Area = (api, world) => {
  api.get('chat-api/topics/users/thread/unread', ({ customer, query }) => {
    const topics = [...bookOf(world).topics.values()].filter((topic) => isMember(customer, topic));
    const rows = topics
      .flatMap((topic) => threadsOf(world, customer, topic))
      .sort((one, other) => other.at - one.at)
      .map(({ record }) => record);
    // The count covers all threads, not just those on the page.
    return new Raw({ result: pageOf(rows, query, 20), count: rows.length });
  });

  api.post('chat-api/topics/users/thread/update-seen', ({ customer, body }) => {
    const [parent, chat] = [Number(body.parent_id), Number(body.chat_id)];
    // Here chat_id is the ID of the last reply seen. A missing or unreadable number becomes NaN
    // and stores nothing, yet the answer is the same.
    if (parent && chat) see(world, customer.ID, `thread ${parent}`, chat);
    return new Raw({ result: true });
  });
};
