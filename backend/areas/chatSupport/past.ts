/*
 * Fills the group and ada's conversation with support with a made-up history, so that the chat
 * isn't empty at the start. `addPast` is the way in: it lays down two months of small talk, then
 * the last day or so in detail, then the talk with support. Times are counted back from the
 * world's clock. Messages go straight to `store`, without `notify` or `hear`, so this code itself
 * rings no bell and asks for no answer.
 */
import { day, hour, iso, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { bookOf, groupID, kinds, type Message, see, store, supportID, topicOf } from './book.ts';
import { sharedAddress } from './pictures.ts';
import { talks } from './talk.ts';

/**
 * The sender of what support says, both in the group and to ada.
 */
export const staffID = 1160;
const [ada, grace, vera, theodora, beatrix, tove, leonora, alexandrina, marco] = [
  1001, 1002, 1007, 1008, 1071, 1101, 1091, 1082, 1062,
] as const;
/**
 * Ada isn't among them, so none of the small talk is hers.
 */
const crowd = [vera, beatrix, leonora, grace, tove, marco, theodora, 1102, 1063, 1081];

/** As the application writes somebody's name into a message. */
const mention = (...pieces: (string | [name: string, id: number])[]) =>
  JSON.stringify(
    pieces.map((piece) =>
      typeof piece === 'string' ? piece : { type: 'mention', text: `@${piece[0]}`, id: piece[1] },
    ),
  );

/** Three rounds of small talk, over two months: more than anybody loads at once. */
function smallTalk(world: World, start: number) {
  // `turn` runs on through the rounds, so a talk that comes back gets another time and other
  // people.
  const lines = [0, 1, 2].flatMap((round) => talks.map((talk, at) => ({ talk, turn: round * talks.length + at })));
  for (const { talk, turn } of lines) {
    // Talks are half a day apart, shifted by up to 399 minutes so that they don't begin at the
    // same hour. The shift grows by 97 or falls by 303 each time, so the next talk starts 817 or
    // 417 minutes later and the order holds.
    const at = start + turn * 12 * hour + ((turn * 97) % 400) * minute;
    // Three neighbours in the crowd, moving on by three with each talk and round at the end. Turn
    // 3 takes places 9, 0 and 1.
    const people = [0, 1, 2].map((seat) => crowd[(turn * 3 + seat) % crowd.length] ?? vera);
    talk.forEach((content, line) => {
      // The three take turns: the fourth line is again by the first of them.
      const senderID = people[line % 3] ?? vera;
      store(world, { topicID: groupID, senderID, content, at: at + line * 7 * minute });
    });
  }
}

/** Yesterday and today: everything that a message can be. */
function lately(world: World) {
  // Shared by all that `say` adds: each call moves it forward before it stores, so calls have to
  // stand in the order of the conversation.
  let at = world.clock.now() - day - 5 * hour;
  const say = (senderID: number, content: string, more: Partial<Message> = {}, pause = 11) => {
    at += pause * minute;
    return store(world, { topicID: groupID, senderID, content, at, ...more });
  };
  // Adds the colons that the endpoint for reactions expects in a code. A second call with the same
  // code would replace the people, not add to them.
  const react = ({ reactions }: Message, code: string, ...people: number[]) =>
    reactions.set(`:${code}:`, new Set(people));

  const rules = say(
    staffID,
    'Welcome to the group! Be kind, and never share your password or a code: nobody at Tarvelle will ask for them.',
  );
  react(rules, 'heart', vera, beatrix, ada, tove);
  // The sender 0 is no member. Cards have no text; their `kind`, and sometimes `extra`, says what
  // they show.
  say(0, '', { kind: kinds.referral });
  const question = say(ada, 'Which term would you take for money that I need in about a year?');
  say(leonora, 'Twelve months, or two times six if you want a look at it in between.', { parentID: question.id });
  say(vera, 'Two times six!', { parentID: question.id });
  say(
    alexandrina,
    'I have been thinking about this for a while, so here is the long version. I keep three months of what we spend where I can reach it any day. Everything that we need within two years goes into terms that end one after the other, so that there is always something coming back soon. Only what is left after that goes into loans of originators, spread over as many as I can find the patience for.\n\nIt is not exciting, and that is exactly what I like about it.',
  );
  const walk = say(grace, 'Look where I read my statements today', { images: [sharedAddress('harbor.png')] });
  react(walk, '+1', vera, tove, marco);
  react(walk, 'heart_eyes', beatrix);
  react(walk, 'sunrise', ada, leonora);
  say(marco, 'Wow.');
  // A pause of one minute, then two, makes this a quick exchange instead of the usual eleven
  // minutes.
  say(marco, 'Is that at the old pier?', { parentID: walk.id }, 1);
  say(grace, 'Yes!', {}, 2);
  say(0, '', {
    kind: kinds.lotteryWin,
    extra: { user_full_name: 'Beatrix Lindholm', prize_amount: 1234.56 },
  });
  const thanks = say(beatrix, 'I still can’t believe it. Dinner is on me!');
  react(thanks, 'tada', ada, grace, vera, tove, marco, leonora, theodora);
  react(thanks, 'clap', grace, tove);

  // Jumps from about 27 hours ago to 7 hours ago. Twelve more messages of eleven minutes each end
  // 4 hours and 48 minutes before now, so none lies in the future.
  at = world.clock.now() - 7 * hour;
  const fees = say(staffID, 'The new list of fees and limits, as some of you asked for it.', {
    images: [sharedAddress('Fees and limits.pdf')],
  });
  say(tove, 'Our week up north', {
    images: ['lake', 'snow', 'dusk', 'meadow'].map((name) => sharedAddress(`${name}.png`)),
  });
  say(theodora, '', {
    images: ['dunes', 'harbor', 'meadow', 'lake', 'night', 'snow', 'dusk'].map((name) => sharedAddress(`${name}.png`)),
  });
  // Has the same fields as the card that a finished quiz posts. `at` is read before `say` moves
  // it, so the quiz ended 41 minutes before its card.
  say(0, '', {
    kind: kinds.quizResult,
    extra: {
      content: 'What does a lender earn on money that waits in the balance?',
      to_date: iso(at - 30 * minute),
      answers: [
        { id: 1, content: 'Nothing', correct: false, percentage: 12.5 },
        { id: 2, content: 'Interest, every day', correct: true, percentage: 62.5 },
        { id: 3, content: 'A ticket', correct: false, percentage: 25 },
        { id: 4, content: 'A badge', correct: false, percentage: 0 },
      ],
      top_users: ['vera', 'grace', 'tove', 'marco', 'leonora'],
      membership_point: 100,
    },
  });
  // Stored as JSON text that begins with a bracket, which is how `notify` recognises a message
  // with mentions.
  say(vera, mention('Thanks again ', ['ada', ada], ' for the tip with the savings plan!'));
  say(ada, 'Any time!');
  say(0, '', { kind: kinds.prizeWheel });
  say(
    leonora,
    'If your bank asks, the details are on https://www.example.com/help/wire, or call 619-555-0142, or write to wires@example.com.',
  );
  const last = say(marco, 'Good to know.');
  react(last, '+1', leonora);

  const topic = topicOf(world, groupID);
  if (topic) topic.pins = [rules.id, fees.id, walk.id];
  // Has to come before the next three messages. Everybody is up to date here, ada too; further
  // down the others are moved on to the newest, which leaves her with three unread.
  for (const { ID } of world.customers) see(world, ID, groupID, last.id);

  // What ada finds when she comes today.
  say(tove, mention(['ada', ada], ' do you still have the link to the calculator?'));
  // Answers a question from the day before, so that its thread has both old and new replies.
  say(leonora, 'And I’d say: take the one that ends when you need it.', { parentID: question.id });
  const newest = say(grace, 'Lunch break. Anybody else checking their interest?');
  react(newest, 'raised_hand', vera);
  for (const { ID } of world.customers) if (ID !== ada) see(world, ID, groupID, newest.id);
}

/** What ada has asked support. */
function supportTalk(world: World) {
  const topicID = supportID(ada);
  const topic = topicOf(world, topicID);
  if (!topic) return;
  // Set by hand because `store` is called directly; the endpoint for messages does this when staff
  // first write.
  topic.adminID = staffID;
  const begin = world.clock.now() - 3 * day;
  // Minutes count from the beginning, not from the message before as in `lately`. The last, at
  // 1475, is still almost two days ago.
  const say = (senderID: number, content: string, minutes: number, more: Partial<Message> = {}) =>
    store(world, { topicID, senderID, content, at: begin + minutes * minute, ...more });
  const asked = say(ada, 'Hello! My deposit from Monday isn’t there yet. Can you see it?', 0);
  say(staffID, 'Hi Ada, I’m looking.', 4);
  say(staffID, 'Your bank has sent it this morning: it takes until tomorrow.', 6, { parentID: asked.id });
  const done = say(ada, 'It has arrived. Thank you!', 1470);
  done.reactions.set(':heart:', new Set([staffID]));
  say(staffID, 'You’re welcome! Just write here if there is anything else.', 1475);
}

/** The group and its talks, as everybody finds them. */
export function addPast(world: World) {
  // A book whose last ID is above 1000 is left as it is. So is a world without ada, whom the
  // messages below need.
  if (bookOf(world).lastID > 1000 || !world.customer(ada)) return;
  smallTalk(world, world.clock.now() - 62 * day);
  lately(world);
  supportTalk(world);
}
