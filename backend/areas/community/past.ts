/*
 * Gives the forum a past: pinned threads, shorter ones with replies, drafts, and the marks that
 * customers have left on them. `addPast` does it in one run, with `add` for published threads,
 * `draft` for unpublished ones and `tell` for the replies. Nothing is random: authors, reactions
 * and views follow from positions and thread ids, and times are counted back from the world's
 * clock. The order of the calls therefore matters, and the saved marks and visits come last
 * because they look threads up by title.
 */
import { day, hour, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { staffID } from '../chatSupport/past.ts';
import { sharedAddress } from '../chatSupport/pictures.ts';
import { addReply, addThread, bookOf, type Thread } from './book.ts';
import { answers, remarks, threads } from './talk.ts';
import { a, b, code, h1, h3, i, img, type Node, ol, p, quote, ul } from './texts.ts';

const [ada, grace, vera, theodora] = [1001, 1002, 1007, 1008] as const;
/** Writes a lot, and reads what the other one writes. */
const writer = 1180;
const reader = 1181;
const crowd = [vera, writer, 1071, 1091, reader, grace, 1101, 1062, theodora, 1063, 1140, 1172] as const;
/**
 * Goes round the crowd of twelve: turn 14 is the same person as turn 2. A turn from 0 up always
 * hits somebody, so the fallback only satisfies the type checker.
 */
const personAt = (turn: number) => crowd[turn % crowd.length] ?? vera;

const welcome: Node[] = [
  p(b('Welcome!'), ' This is where customers talk to each other. A few words on how it stays a good place:'),
  ul(
    'Ask whatever you would ask a friend who knows about money.',
    { text: 'Never share your password or a code: nobody at Tarvelle will ask for them.', bold: true },
    'Say how you do it, not how others have to.',
  ),
  p('If it is about your own account, write to us in the chat. We answer there within minutes.'),
];

const guide: Node[] = [
  p('I wrote this for my sister, and she said that others might want it too. ', i('Nothing of it is advice.')),
  h1('Where the money goes first'),
  ol(
    'What we need this month stays in the account.',
    'What we need within a year goes into short terms.',
    'Only the rest may wait for longer.',
  ),
  h3('What I look at'),
  p(
    'There is a good ',
    a('page of questions and answers', 'https://help.tarvelle.example/terms'),
    ', and I read it ',
    { text: 'twice', strikethrough: true },
    ' ',
    { text: 'three times', underline: true },
    '. My whole method is one line:',
  ),
  code('left = income - bills - fun\nsave = left * 0.8'),
  quote(p('You don’t have to be quick. You only have to begin.')),
  p('That was my grandmother, about swimming. It fits here as well.'),
  p(img(sharedAddress('lake.png'))),
  p({ type: 'video', videoId: 'first-terms', children: [{ text: '' }] }),
  p(
    'The view from where I wrote it, and the film that made me begin. Questions? Ask ',
    { text: 'below', code: true },
    '!',
  ),
];

/** As other applications write it: with names for things that ours doesn't have. */
const fromElsewhere: Node[] = [
  { type: 'table', children: [p('Rent: 1,200'), p('Food: 480'), p('Piano: 15')] },
  { type: 'block-quote', children: [{ text: 'The piano will be heard.' }] },
  { type: 'code-block', children: [{ text: 'total = 1695' }] },
  p('Typed on my computer, so the table may look odd on a phone.'),
];

const paragraphs = (text: string) => text.split('\n').map((line) => p(line));

/**
 * Adds the lines as replies, `step` apart from `from` on. Moving on by 5 in a crowd of 12 meets
 * everybody before anyone returns, so twelve lines in a row have twelve authors.
 */
function tell(world: World, thread: Thread, lines: readonly string[], from: number, step: number) {
  let previous: number | undefined;
  lines.forEach((line, turn) => {
    // Turns 2, 6, 10 and so on answer the reply just before them; the others answer the thread.
    const isAnswer = turn % 4 === 2;
    const reply = addReply(world, {
      threadID: thread.id,
      authorID: personAt(turn * 5 + thread.id),
      content: JSON.stringify(paragraphs(line)),
      at: from + turn * step,
      answers: isAnswer ? previous : undefined,
    });
    // Turns 1, 6, 11 and so on get three thumbs: ada isn't in the crowd and neighbours in it
    // differ, so the Set never shrinks.
    if (turn % 5 === 1) reply.reactions.set(':+1:', new Set([ada, personAt(turn), personAt(turn + 1)]));
    if (turn % 9 === 3) reply.reactions.set(':joy:', new Set([vera, writer]));
    previous = reply.id;
  });
}

/** Whoever has been here for a while knows what is older than this. */
const newsFor = 5 * day;

/** Months of talk: the newest is from today. */
export function addPast(world: World) {
  const now = world.clock.now();
  // A profile whose date can't be read gives NaN, which is smaller than nothing, so that customer
  // isn't counted as a member.
  const members = world.customers
    .filter(({ profile }) => Date.parse(String(profile.CreatedAt)) < now - newsFor)
    .map(({ ID }) => ID);
  const add = (title: string, content: Node[] | string, category: number, authorID: number, at: number) => {
    const thread = addThread(world, { title, content, category, authorID, publishedAt: at });
    // Between 12 and 251 views, settled by the id: thread 10 gets 12 + 370 % 240 = 142.
    thread.views = 12 + ((thread.id * 37) % 240);
    // Older threads count as read for the members, so only those of the last five days are news to
    // them.
    if (at < now - newsFor) for (const ID of members) thread.read.add(ID);
    return thread;
  };

  const rules = add('Welcome: how we talk here', welcome, 31, staffID, now - 200 * day);
  rules.isPinned = true;
  rules.reactions.set(':heart:', new Set([vera, ada, writer, reader, grace]));

  const long = add(
    'How do you keep yourselves from touching your savings?',
    paragraphs(
      'I had 2,000 dollars in March and have 900 now, and nothing to show for it but shoes.\nWhat works for you?',
    ),
    12,
    reader,
    now - 40 * day,
  );
  // The first reply comes an hour after the question. At 19 hours each, 51 lines fit into the 40
  // days; more would be dated in the future.
  tell(world, long, answers, now - 40 * day + hour, 19 * hour);
  long.isPinned = true;
  long.reactions.set(':+1:', new Set([ada, vera, writer])).set(':eyes:', new Set([grace]));

  const terms = add('My plan for beginners, with everything that I know', guide, 11, writer, now - 8 * day);
  terms.isPinned = true;
  terms.reactions.set(':clap:', new Set([ada, reader, theodora, vera])).set(':heart:', new Set([grace]));
  // Four remarks, the last of them 15 hours after the first.
  tell(world, terms, remarks.slice(3, 7), now - 7 * day, 5 * hour);
  add('What we spend in a month, as a table', fromElsewhere, 12, 1091, now - 9 * day);

  threads.forEach(([category, title, text], turn) => {
    // The newest is two hours old and each further one 31 hours older. Turn 3 is 95 hours back and
    // still news; turn 4, at 126 hours, is past the five days.
    const at = now - 2 * hour - turn * 31 * hour;
    const thread = add(title, paragraphs(text), category, personAt(turn), at);
    // Gives 0, 2, 4, 1 and 3 replies in turn, then starts over. Remarks are taken in steps of two
    // from the thread's own turn: turn 1 gets numbers 1 and 3.
    const lines = Array.from(
      { length: (turn * 7) % 5 },
      (_, line) => remarks[(turn + line * 2) % remarks.length] ?? '',
    );
    // With four replies at most, the last comes 75 minutes after its thread, so even the newest
    // thread has none from the future.
    tell(world, thread, lines, at + 12 * minute, 21 * minute);
  });

  // Without `publishedAt` the thread is a draft. One without a category can't be activated until
  // its author chooses one.
  const draft = (authorID: number, title: string, text: string, category?: number) =>
    addThread(world, { title, content: paragraphs(text), authorID, category });
  draft(
    ada,
    'A year without a car: the numbers',
    'Insurance, petrol, parking. I have to look up the tyres before I post this.',
    12,
  );
  draft(
    writer,
    'Is it worth it to wait for a better rate?',
    'I have waited for three weeks now, and the money has earned nothing.',
  );
  draft(
    writer,
    'Questions that I would ask an originator',
    'Who are they, since when, and what happens if they close?',
    13,
  );
  draft(reader, 'Thank you, everybody', 'I am at 1,000 again.', 12);

  const all = [...bookOf(world).threads.values()];
  // Finds the first title that starts like this. A title that no longer matches is passed over
  // silently, so these beginnings have to change along with the titles.
  const named = (title: string) => all.find((thread) => thread.title.startsWith(title));
  for (const title of ['My plan for beginners', 'Paid back half today']) named(title)?.savedBy.add(ada);
  named('How do you keep')?.savedBy.add(writer);
  // One, two and three days ago, so ada's recently visited threads come in this order.
  for (const [turn, title] of ['How do you keep', 'My plan', 'Hello from'].entries())
    named(title)?.visits.set(ada, now - (turn + 1) * day);
}
