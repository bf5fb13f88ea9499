/*
 * Turns stored messages and topics into the flat records that the application reads, and hands
 * fresh messages to the broker. A message has the same record for everybody who listens, while the
 * records of a topic depend on the reader, since titleOf picks the title for them. Names, pictures
 * and memberships are looked up at each call, so a record shows the customer as they are now. What
 * is missing mostly leaves as an empty text or 0, not as a gap.
 */
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { membershipLevel } from '../membership/levels.ts';
import { bookOf, findMessage, type Message, permissionOf, repliesTo, type Topic, topicOf } from './book.ts';
import { nameOf } from './names.ts';

/** Where the application reaches this server: what isn't asked for, but published, needs it too. */
export const addressOf = (world: World) => world.keep('chat address', () => ({ host: 'localhost' }));

/**
 * An unknown customer and one without a picture both give an empty text, never "undefined".
 */
const pictureOf = (customer: Customer | undefined) => String(customer?.profile.AvatarURL ?? '');

/** Lists travel as texts in messages. */
export function imagesText(world: World, images: string[]): string {
  // Only paths that begin with a slash get the host put before them; complete addresses stay as
  // they are. An empty list becomes an empty text, not "[]".
  const { host } = addressOf(world);
  return images.length ? JSON.stringify(images.map((one) => (one.startsWith('/') ? `http://${host}${one}` : one))) : '';
}

/**
 * Only the number of people leaves the server, not who they are: two people behind one reaction
 * become a "v" of 2.
 */
const reactText = ({ reactions }: Message) =>
  reactions.size ? JSON.stringify([...reactions].map(([c, people]) => ({ c, v: people.size }))) : '';

export function messageRecord(world: World, message: Message) {
  const { id, senderID, topicID, parentID, images, extra } = message;
  // A sender who isn't found still gives a full record with membership 0, and sender 0 counts as
  // an admin without being a customer.
  const sender = world.customer(senderID);
  // The cast holds only if the topic exists, which callers have to make sure of: publish looks it
  // up first.
  const topic = topicOf(world, topicID) as Topic;
  // A parent that can't be found is treated like none, so parent_id is then 0 although the message
  // names one.
  const parent = parentID ? findMessage(world, parentID, topicID) : undefined;
  const asked = parent && world.customer(parent.senderID);
  return {
    id,
    content: message.content,
    created_at: iso(message.at),
    sender_id: senderID,
    sender_name: nameOf(world, sender),
    sender_avatar_url: pictureOf(sender),
    sender_membership: sender ? membershipLevel(world, sender) : 0,
    sender_badges: String((sender?.profile.ExtraInfo as { Badges?: string } | undefined)?.Badges ?? ''),
    from_admin: senderID === 0 || Boolean(permissionOf(sender)),
    message_type: message.kind,
    num_replies: repliesTo(topic, id).length,
    images_url: imagesText(world, images),
    parent_id: parent?.id ?? 0,
    parent_sender_name: parent ? nameOf(world, asked) : '',
    parent_content: parent?.content ?? '',
    parent_images_url: parent ? imagesText(world, parent.images) : '',
    parent_membership: asked ? membershipLevel(world, asked) : 0,
    pin_id: topic.pins[0] ?? 0,
    react: reactText(message),
    extra_data: extra ? JSON.stringify(extra) : '',
  };
}

/** Tells everybody who has the conversation open. */
export async function publish(world: World, message: Message) {
  // A broker that fails is ignored too, so callers may leave the promise alone.
  const topic = topicOf(world, message.topicID);
  // Nobody listens any more when the server has stopped.
  if (topic) await world.broker.publish(topic.topic, messageRecord(world, message)).catch(() => undefined);
}

/** Whoever answers for support finds a customer's conversation under their name. */
export function titleOf(world: World, { ownerID, name }: Topic, reader: Customer): string {
  // With owner 1001, customer 1001 reads the stored name and any other reader the name of customer
  // 1001. Topics without an owner have one name for all.
  return ownerID === undefined || ownerID === reader.ID ? name : nameOf(world, world.customer(ownerID));
}

/**
 * The owner's fields are left out altogether when the topic has no owner.
 */
export function topicRecord(world: World, topic: Topic, reader: Customer) {
  const admin = world.customer(topic.adminID);
  return {
    id: topic.id,
    name: titleOf(world, topic, reader),
    topic: topic.topic,
    description: topic.description,
    pin_id: topic.pins[0] ?? 0,
    ...(topic.ownerID !== undefined && {
      owner_id: topic.ownerID,
      admin_name: admin ? nameOf(world, admin) : '',
      admin_url: pictureOf(admin),
    }),
  };
}

/** A conversation with its latest message, and how many of its messages somebody has yet to see. */
export function unreadRecord(world: World, topic: Topic, unread: number, reader: Customer) {
  // Undefined for a topic without messages, which is why each "last" field has its own fallback.
  const last = topic.messages.at(-1);
  // Stricter than topicRecord: an owner who is no longer found leaves out these fields as well.
  const owner = topic.ownerID === undefined ? undefined : world.customer(topic.ownerID);
  const admin = world.customer(topic.adminID);
  return {
    chat_topic_id: topic.id,
    chat_topic_name: titleOf(world, topic, reader),
    chat_topic: topic.topic,
    num_unread: unread,
    last_content: last?.content ?? '',
    last_images_url: last ? imagesText(world, last.images) : '',
    last_sender_name: last ? nameOf(world, world.customer(last.senderID)) : '',
    last_created_at: last ? iso(last.at) : '',
    ...(owner && {
      owner_id: owner.ID,
      owner_email: owner.Email,
      owner_url: pictureOf(owner),
      admin_id: topic.adminID,
      admin_name: admin ? nameOf(world, admin) : '',
      admin_url: pictureOf(admin),
    }),
  };
}

/**
 * The map holds one topic for each customer, so nobody views two at once.
 */
export const isViewing = (world: World, customerID: number, topicID: number) =>
  bookOf(world).viewing.get(customerID) === topicID;
