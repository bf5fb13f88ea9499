/*
 * Plays a support person who reads and answers what the owner of a conversation writes. Each
 * message starts two timers: the first marks it as seen and reacts to pictures, the second stores,
 * notifies and publishes an answer. The answer timers are kept by topic, so that a further message
 * replaces the one that still waits. Staff who have the conversation open when a timer fires
 * silence it.
 */
import type { World } from '../../world.ts';
import { type Message, permissionOf, see, store, topicOf } from './book.ts';
import { notify } from './notify.ts';
import { staffID } from './past.ts';
import { sharedAddress } from './pictures.ts';
import { isViewing, publish } from './records.ts';

/** How long the support person takes, in milliseconds. */
export const supportRhythm = (world: World) => world.keep('support rhythm', () => ({ reads: 1500, answers: 4000 }));

/**
 * The first match wins, so the order counts: "Where is my deposit?" gets the picture, not the
 * answer about deposits. The greeting comes last, so that "Hi, my card fails" is answered about
 * the card.
 */
const answers: [about: RegExp, answer: string, picture?: string][] = [
  [/thank|great|perfect/i, 'You’re welcome! Just write here if there is anything else.'],
  [/where|find|show/i, 'I’ve added a picture: it is where the arrow would be.', 'lake.png'],
  [
    /deposit|transfer|wire/i,
    'I can see your deposit. Banks take one to three days: you’ll hear from us when it is there.',
  ],
  [/withdraw/i, 'Withdrawals leave the same day, and your bank adds them within two.'],
  [/card/i, 'Your card is fine on our side. Could you tell me the last four digits, and nothing more?'],
  [/fee|cost|price/i, 'Deposits and withdrawals in dollars are free. Here is the list.', 'Fees and limits.pdf'],
  [/^(hi|hello|hey)\b/i, 'Hello! How can I help?'],
];
const otherwise = 'Thank you for writing. I’m looking into it and will answer here.';

/**
 * Entries stay after their timer has fired; clearing such a timer does nothing.
 */
const waiting = (world: World) => world.keep('support answers', () => new Map<number, ReturnType<typeof setTimeout>>());

/** Somebody of the staff who has the conversation open answers themselves. */
const isTaken = (world: World, topicID: number) =>
  world.customers.some((customer) => permissionOf(customer) && isViewing(world, customer.ID, topicID));

/** Reads what a customer has written, reacts to a picture, and answers when they have written all of it. */
export function hear(world: World, message: Message) {
  const { topicID, senderID, content, images } = message;
  const topic = topicOf(world, topicID);
  // This also ends the call for an unknown topic, and for staff who write in a customer's
  // conversation.
  if (topic?.ownerID !== senderID) return;
  const { reads, answers: pause } = supportRhythm(world);
  const after = (wait: number, act: () => void) => {
    // Asked when the time is up, not now: staff may open the conversation in between.
    const timer = setTimeout(() => !isTaken(world, topicID) && act(), wait);
    // Nobody who closes the backend waits for it.
    timer.unref?.();
    return timer;
  };

  // Not cancelled by later messages: with the usual rhythm, messages at 0 and 3000 are read at
  // 1500 and 4500, but answered once, at 7000.
  after(reads, () => {
    see(world, staffID, topicID, message.id);
    if (!images.length) return;
    // Set before publishing, because the record counts the reactions at that moment.
    message.reactions.set(':+1:', new Set([staffID]));
    void publish(world, message);
  });
  clearTimeout(waiting(world).get(topicID));
  // Only the text of the latest message chooses the answer. An admin whom the topic already has
  // stays.
  const answer = () => {
    const [, text = otherwise, picture] = answers.find(([about]) => about.test(content)) ?? [];
    topic.adminID ||= staffID;
    const images = picture ? [sharedAddress(picture)] : [];
    const written = store(world, { topicID, senderID: staffID, content: text, images });
    notify(world, written);
    void publish(world, written);
  };
  waiting(world).set(topicID, after(pause, answer));
}
