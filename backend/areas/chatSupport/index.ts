/*
 * Registers the endpoints of the chat: conversations, messages, reactions, pins, what has been
 * seen, and the search for people. Requests about a conversation or a message pass through
 * `openTopic`, which checks membership before anything is read or changed. A new message is stored
 * first, then announced by `notify`, then handed to `hear`. Replies are mostly built by the record
 * functions and wrapped by `answer`. The area fills in the past before it registers its routes,
 * and lets `threads` and `quiz` add theirs at the end.
 */
import { type Area, type Call, pageOf, Raw, refuseLower } from '../../api.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import {
  bookOf,
  findMessage,
  groupID,
  isMember,
  lastSeen,
  type Message,
  mayJoin,
  permissionOf,
  see,
  store,
  supportID,
  type Topic,
  topicOf,
} from './book.ts';
import { isEmoji } from './emojis.ts';
import { nameOf } from './names.ts';
import { notify } from './notify.ts';
import { addPast } from './past.ts';
import { sharedFile } from './pictures.ts';
import { quiz } from './quiz.ts';
import { addressOf, messageRecord, titleOf, topicRecord, unreadRecord } from './records.ts';
import { hear } from './supportPerson.ts';
import { threads } from './threads.ts';

/** With its files and the people it names. Everybody who opens the conversation has to fetch it. */
const longestMessage = 100_000;

const missing = () => refuseLower('not_found', 'Not found', 404);
const forbidden = () => refuseLower('forbidden', 'You can’t do that here.', 403);

/** Nobody learns whether a conversation exists that isn't theirs. */
function openTopic(world: World, customer: Customer, id: unknown): Topic {
  // IDs come as text from a path or query and as numbers from a body. An unknown conversation and
  // a foreign one end in the same 404.
  const topic = topicOf(world, Number(id));
  if (!topic || !isMember(customer, topic)) throw missing();
  return topic;
}

/** What somebody has yet to see. Who comes into a group begins there; what is written to support waits for it. */
function unreadIn(world: World, { ID }: Customer, { id, ownerID, messages }: Topic): number {
  // Asking for the count can therefore write a mark. If the group's newest message is 7, a
  // newcomer is marked at 7 and has 0 unread; after message 8 from somebody else it is 1. Without
  // a mark, a conversation with support counts from 0, so whatever others wrote there is unread.
  if (ownerID === undefined && lastSeen(world, ID, id) === undefined) see(world, ID, id, messages.at(-1)?.id ?? 0);
  const seen = lastSeen(world, ID, id) ?? 0;
  return messages.filter((message) => message.id > seen && message.senderID !== ID).length;
}

/** One page, from a message backwards or forwards. */
function messagesOf(world: World, { messages }: Topic, query: Call['query']) {
  // A missing or unreadable ID becomes 0, which means no limit here.
  const [last, parent] = [Number(query.last_id) || 0, Number(query.parent_id) || 0];
  const isDown = query.is_desc !== 'false';
  const all = parent ? messages.filter(({ parentID }) => parentID === parent) : messages;
  // The message named by `last_id` is left out either way, so pages don't overlap. Of the IDs 1 to
  // 5, going back from 4 gives 3, 2, 1 and going forward from 3 gives 4, 5. `filter` makes a new
  // array, so `reverse` leaves the order of the conversation alone.
  const rows = isDown ? all.filter(({ id }) => !last || id < last).reverse() : all.filter(({ id }) => id > last);
  // Records are built after the page is cut, so a long conversation costs no more than a page of
  // them.
  return pageOf(rows, query, 30).map((message) => messageRecord(world, message));
}

function imagesOf({ images_url }: Call['body']): string[] {
  // The list arrives as JSON text. JSON that holds something other than a list has no `map`, so it
  // ends in the same refusal as broken JSON.
  try {
    return images_url ? (JSON.parse(String(images_url)) as unknown[]).map(String) : [];
  } catch {
    throw refuseLower('invalid_argument', 'invalid argument');
  }
}

/** People who write to support, and each other. */
export const chatSupport: Area = (api, world) => {
  // Comes before any route exists, so that the first request already finds the conversations
  // filled.
  addPast(world);
  world.broker.mayJoin = (customer, topic) => mayJoin(world, customer, topic);
  const users = 'chat-api/topics/users/';
  /** Answers stand under `result`, and what is stored for later names this server as its callers do. */
  const answer = (rule: (call: Call) => unknown) => (call: Call) => {
    // Shared by the whole world and set anew by each call. It has to precede the rule, which may
    // build records or store messages.
    addressOf(world).host = call.headers.host ?? 'localhost';
    return new Raw({ result: rule(call) ?? null });
  };
  // For routes that name only a message. Membership is checked in the conversation it belongs to,
  // so a message from a foreign one looks just like one that doesn't exist.
  const found = ({ customer, params }: Call): { message: Message; topic: Topic } => {
    const message = findMessage(world, Number(params.id));
    if (!message) throw missing();
    return { message, topic: openTopic(world, customer, message.topicID) };
  };

  api.get(
    `${users}subscribes`,
    answer(({ customer }) => {
      const isStaff = Boolean(permissionOf(customer));
      // Both have to open: if either is refused, so is the whole list.
      return [isStaff ? groupID + 1 : supportID(customer.ID), groupID].map((id) =>
        topicRecord(world, openTopic(world, customer, id), customer),
      );
    }),
  );
  api.get(
    `${users}unread`,
    answer(({ customer }) => {
      topicOf(world, supportID(customer.ID));
      // Empty conversations are left out. The rest are ordered by their newest message, latest
      // first.
      return [...bookOf(world).topics.values()]
        .filter((topic) => topic.messages.length > 0 && isMember(customer, topic))
        .sort((one, other) => (other.messages.at(-1)?.at ?? 0) - (one.messages.at(-1)?.at ?? 0))
        .map((topic) => unreadRecord(world, topic, unreadIn(world, customer, topic), customer));
    }),
  );
  api.get(
    'chat-api/topics/detail/:id',
    answer(({ customer, params }) => {
      const topic = openTopic(world, customer, params.id);
      return { id: topic.id, topic: topic.topic, name: titleOf(world, topic, customer) };
    }),
  );
  // Without `user_id` it is the caller's own conversation. With one, `openTopic` decides, so a
  // member who names somebody else gets a 404.
  api.get(
    `${users}support-topic`,
    answer(({ customer, query }) =>
      topicRecord(world, openTopic(world, customer, supportID(Number(query.user_id ?? customer.ID))), customer),
    ),
  );

  api.get(
    `${users}messages`,
    answer(({ customer, query }) => messagesOf(world, openTopic(world, customer, query.chat_topic_id), query)),
  );
  api.get(
    `${users}messages/:id`,
    answer((call) => {
      const { message, topic } = found(call);
      // The conversation may be left out, but if it is named it has to be the one that holds the
      // message.
      const asked = Number(call.query.chat_topic_id) || topic.id;
      if (asked !== topic.id) throw missing();
      return { ...messageRecord(world, message), topic: topic.topic, topic_name: topic.name };
    }),
  );
  api.post(
    `${users}messages`,
    answer(({ customer, body }) => {
      const topic = openTopic(world, customer, body.chat_topic_id);
      const content = String(body.content ?? '').trim();
      const images = imagesOf(body);
      // Pictures alone are enough. Text of nothing but spaces has been trimmed away by now and
      // counts as empty.
      if (!content && !images.length) throw refuseLower('invalid_argument', 'invalid argument');
      // The addresses of pictures count too, since they are stored and sent with the text. Exactly
      // 100,000 characters still pass.
      if (content.length + images.join('').length > longestMessage) {
        throw refuseLower('invalid_argument', 'This message is too long. Please shorten it.');
      }
      // The first of the staff to write in a member's conversation takes it over; `||=` keeps that
      // person when a colleague writes later.
      if (permissionOf(customer) && topic.ownerID !== undefined) topic.adminID ||= customer.ID;
      const parentID = Number(body.parent_id) || 0;
      // Storing comes first: the link in the inbox needs the message's ID.
      const message = store(world, { topicID: topic.id, senderID: customer.ID, content, images, parentID });
      notify(world, message);
      hear(world, message);
      return messageRecord(world, message);
    }),
  );
  api.delete(
    `${users}:id/delete`,
    answer((call) => {
      const { message, topic } = found(call);
      // Checked after `found`, so somebody outside the conversation gets a 404 and only a member
      // learns that the permission is missing.
      if (!permissionOf(call.customer)?.CanDelete) throw forbidden();
      topic.messages = topic.messages.filter((one) => one !== message);
      // The pin goes with its message, or its ID would stay in the list with nothing behind it.
      topic.pins = topic.pins.filter((id) => id !== message.id);
      return true;
    }),
  );

  api.post(
    `${users}react/:id`,
    answer((call) => {
      const { message } = found(call);
      const code = String(call.body.react);
      if (!isEmoji(code)) throw refuseLower('invalid_argument', 'invalid argument');
      // A set, so the same person counts once for an emoji however often they send it, but may use
      // several different ones.
      message.reactions.set(code, new Set([...(message.reactions.get(code) ?? []), call.customer.ID]));
      return messageRecord(world, message);
    }),
  );
  api.get(
    `${users}react/:id`,
    answer((call) =>
      Object.fromEntries(
        [...found(call).message.reactions].map(([code, people]) => [
          code,
          [...people].map((ID) => nameOf(world, world.customer(ID))),
        ]),
      ),
    ),
  );

  api.get(
    `${users}pin`,
    answer(({ customer, query }) => {
      const topic = openTopic(world, customer, query.chat_topic_id);
      // An empty array makes `flatMap` drop a pin whose message isn't there.
      return topic.pins.flatMap((id) => {
        const message = topic.messages.find((one) => one.id === id);
        if (!message) return [];
        const { content, sender_name, sender_avatar_url, created_at } = messageRecord(world, message);
        return {
          pin_id: id,
          pin_content: content,
          pin_sender_name: sender_name,
          pin_sender_url: sender_avatar_url,
          pin_created_at: created_at,
        };
      });
    }),
  );
  const pin = (isPinned: boolean) =>
    answer((call) => {
      const { message, topic } = found(call);
      if (!permissionOf(call.customer)?.CanUpdate) throw forbidden();
      // The ID is taken out before it is put in front, so it can't stand there twice. With the
      // pins 5 and 3, pinning 3 gives 3, 5, and unpinning it then leaves 5.
      topic.pins = [...(isPinned ? [message.id] : []), ...topic.pins.filter((id) => id !== message.id)];
      return true;
    });
  api.post(`${users}pin/:id`, pin(true));
  api.post(`${users}unpin/:id`, pin(false));

  api.post(
    `${users}update-seen`,
    answer(({ customer, body }) => {
      const { id, messages } = openTopic(world, customer, body.chat_topic_id);
      // Nobody has seen what isn't written yet.
      const newest = messages.at(-1)?.id ?? 0;
      // Without `chat_id` everything counts as seen, and something unreadable becomes 0. If the
      // newest is 40, a claim of 99 is stored as 40.
      see(world, customer.ID, id, Math.min(Number(body.chat_id ?? newest) || 0, newest));
      return true;
    }),
  );
  api.post(
    `${users}viewing-topic`,
    answer(({ customer, body }) => {
      // Only an explicit null ends the viewing. Anything else has to be a conversation that the
      // customer may open, so nobody is marked as looking at a foreign one.
      if (body.chat_topic_id === null) bookOf(world).viewing.delete(customer.ID);
      else bookOf(world).viewing.set(customer.ID, openTopic(world, customer, body.chat_topic_id).id);
      return true;
    }),
  );

  api.get(
    'chat-api/user/search',
    answer(({ query }) => {
      const keyword = String(query.keyword ?? '').toLowerCase();
      // Compares the name as the chat shows it, not the one in the profile, so a hidden name can't
      // be found out by searching. An empty keyword fits everybody and gives the first 20.
      return world.customers
        .filter((customer) => nameOf(world, customer).toLowerCase().includes(keyword))
        .slice(0, 20)
        .map((customer) => ({
          user_id: customer.ID,
          display_name: nameOf(world, customer),
          avatar_url: String(customer.profile.AvatarURL ?? ''),
        }));
    }),
  );
  api.get(
    'chat-api/topics/public/statistic',
    answer(() => ({
      total_user: world.customers.length,
      total_message: [...bookOf(world).topics.values()].reduce((sum, { messages }) => sum + messages.length, 0),
    })),
  );
  // Whoever wrote most in the group last week.
  api.get('saving-api/content/live-chat-badges/', () => {
    const since = world.clock.now() - 7 * day;
    const counts = new Map<number, number>();
    for (const { senderID, at } of topicOf(world, groupID)?.messages ?? []) {
      const sender = world.customer(senderID);
      // Staff are left out, and so are cards, whose sender is no customer.
      if (at >= since && sender && !permissionOf(sender)) counts.set(senderID, (counts.get(senderID) ?? 0) + 1);
    }
    // Sorting keeps the order of equals, so in a tie the one whose message was counted first wins.
    // Without messages there is no best, and the list stays empty.
    const [best] = [...counts].sort(([, one], [, other]) => other - one);
    return new Raw(best ? [{ user_name: nameOf(world, world.customer(best[0])), badges: 3 }] : []);
  });

  api.open.get('outside/chat/files/:name', ({ params }) => {
    const file = sharedFile(params.name ?? '');
    if (!file) throw missing();
    return file;
  });

  threads(api, world);
  quiz(api, world);
};
