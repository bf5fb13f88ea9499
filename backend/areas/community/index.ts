/*
 * Registers the forum's HTTP routes on the server and, before them, fills the world with earlier
 * talk. A request passes through small helpers that find the thread or reply, check who may touch
 * it, and read the body; each of them throws a Refusal, so a route goes on only with valid values.
 * State is changed in the world's book, which all routes share, and what goes back is built anew
 * as a record for the asking customer. Routes under `api.open` get no customer and therefore show
 * published threads only.
 */
import { type Area, type Call, Content, pagedLower, Raw, Refusal } from '../../api.ts';
import type { World } from '../../world.ts';
import { isEmoji } from '../chatSupport/emojis.ts';
import { tell } from '../inbox.ts';
import { escapeHTML, sitePage } from '../webSite/page.ts';
import { addReply, addThread, bookOf, open, publicThreads, react, repliesTo, type Thread, toggle } from './book.ts';
import { subCategoryOf } from './categories.ts';
import { addPast } from './past.ts';
import { categoryRecords, reactorsRecord, replyRecord, topicRecord, userRecord } from './records.ts';

const forum = 'community-api/forum/';
const longestTitle = 255;
/** With all its nodes: some thousand lines. */
const longestContent = 200_000;

/**
 * Builds the refusal without throwing it: callers write `throw refuse(…)`, which also lets
 * TypeScript see that the code ends there.
 */
const refuse = (detail: string, status = 400) => new Refusal(status, { detail });
const missing = () => refuse('This isn’t there any more.', 404);

/** A draft is there for its author alone. */
function threadOf(world: World, { customer, params }: Call): Thread {
  // An id that isn't a number becomes NaN and finds nothing, so it ends as a 404 like an unknown
  // one.
  const thread = bookOf(world).threads.get(Number(params.id));
  // Somebody else's draft gets the same 404 as a thread that doesn't exist, so the answer doesn't
  // reveal that there is a draft.
  if (!thread || (thread.publishedAt === undefined && thread.authorID !== customer.ID)) throw missing();
  return thread;
}
function ownThread(world: World, call: Call): Thread {
  const thread = threadOf(world, call);
  // Only published threads get as far as this 403, since `threadOf` has already answered 404 for
  // the drafts of others.
  if (thread.authorID !== call.customer.ID) throw refuse('Only its author can change a thread.', 403);
  return thread;
}
function replyOf(world: World, { params }: Call) {
  const reply = bookOf(world).replies.get(Number(params.id));
  if (!reply) throw missing();
  return reply;
}
/**
 * Looks the reply up by its own id alone, then compares authors: an unknown reply gives 404, one
 * by somebody else 403.
 */
function ownReply(world: World, call: Call) {
  const reply = replyOf(world, call);
  if (reply.authorID !== call.customer.ID) throw refuse('Only its author can change a comment.', 403);
  return reply;
}

/**
 * Returns the content as the string that came in, not serialized again. It has to be JSON with an
 * array outermost: `[]` passes, while `{}` parses but falls through to the same refusal as broken
 * JSON.
 */
function contentOf({ content, raw_content }: Call['body']): string {
  // Measured before parsing, so that an overlong text is never parsed. Exactly 200,000 characters
  // still pass. A missing `raw_content` counts as the word "undefined" and passes too.
  if ([content, raw_content].some((text) => String(text).length > longestContent))
    throw refuse('This text is too long. Please shorten it.');
  try {
    if (Array.isArray(JSON.parse(String(content)))) return String(content);
  } catch {
    // Refused below.
  }
  throw refuse('This text can’t be read.');
}
/**
 * Checks all fields before returning any. The title is trimmed first, so 255 characters between
 * spaces are fine and 256 are refused. A draft may come without a topic, or with an unknown one,
 * and then has `category: undefined`.
 */
function textsOf({ body }: Call, isDraft: boolean) {
  const title = String(body.title ?? '').trim();
  if (!title || title.length > longestTitle) throw refuse('A thread needs a title of 255 characters at most.');
  const category = subCategoryOf(Number(body.category))?.id;
  if (!category && !isDraft) throw refuse('Please choose a topic.');
  return { title, category, content: contentOf(body), plain: String(body.raw_content ?? '') };
}
function emojiOf({ body }: Call): string {
  const code = String(body.interaction ?? '');
  if (!isEmoji(code)) throw refuse('There is no such reaction.');
  return code;
}

/** Whoever wants to hear of a thread hears of what others answer. */
function tellSubscribers(world: World, { subscribers, title }: Thread, authorID: number) {
  // Looked up once, before the loop, as the name is the same for all who are told. The author is
  // skipped below even when subscribed.
  const { user_name } = userRecord(world, authorID);
  for (const ID of subscribers) {
    if (ID === authorID) continue;
    tell(world, ID, { about: 'forum', title: 'New comment', text: `${user_name} has commented on “${title}”.` });
  }
}

/** Customers among themselves. */
export const community: Area = (api, world) => {
  // Runs while the routes are being registered, so the first request already finds the older
  // threads.
  addPast(world);
  const page = (rows: unknown[], query: Call['query']) => new Raw(pagedLower(rows, query));
  // Doubles are removed while these are still numbers; the records are new objects, which a Set
  // would never find equal. Somebody with ten replies is one row, at the place of the first.
  const peopleOf = (IDs: number[], query: Call['query']) =>
    page(
      [...new Set(IDs)].map((ID) => userRecord(world, ID)),
      query,
    );
  const shown = (thread: Thread, { customer, headers }: Call) => topicRecord(world, thread, customer, headers.host);

  api.get(`${forum}categories`, ({ customer }) => new Raw(categoryRecords(world, customer)));

  api.get(`${forum}topics`, (call) => {
    const { ID } = call.customer;
    // The filters add up: a thread has to pass each one that is given. Query values are text, so
    // whatever isn't empty switches `save`, `recent` or `pin` on.
    const { save, recent, pin, category } = call.query;
    const rows = publicThreads(world).filter(
      (thread) =>
        (!save || thread.savedBy.has(ID)) &&
        (!recent || thread.visits.has(ID)) &&
        (!pin || thread.isPinned) &&
        (!category || thread.category === Number(category)),
    );
    // Latest visit first. `filter` has made a new array, so sorting in place leaves the book's
    // order alone.
    if (recent) rows.sort((one, other) => (other.visits.get(ID) ?? 0) - (one.visits.get(ID) ?? 0));
    return page(
      rows.map((thread) => shown(thread, call)),
      call.query,
    );
  });
  api.get(`${forum}topics/:id`, (call) => {
    const thread = threadOf(world, call);
    // Has to come before the record is built, so that the answer shows the thread as opening has
    // left it.
    open(world, thread, call.customer.ID);
    return new Raw(shown(thread, call));
  });
  api.get(
    `${forum}topics/:id/interaction-details`,
    (call) => new Raw(reactorsRecord(world, threadOf(world, call).reactions)),
  );
  api.get(`${forum}topic-users`, ({ query }) => {
    const threads = publicThreads(world).filter(({ category }) => category === Number(query.category));
    // Authors of threads and of replies in one list; `peopleOf` takes out those who appear more
    // than once.
    const IDs = threads.flatMap((thread) => [
      thread.authorID,
      ...repliesTo(world, thread.id).map(({ authorID }) => authorID),
    ]);
    return peopleOf(IDs, query);
  });

  const own = `${forum}edit-topics`;
  api.get(own, (call) => {
    const isDraft = call.query.status === 'preview';
    // The comparison keeps drafts when drafts are asked for and published threads otherwise.
    // Drafts have no publishing time and are sorted by when they were created, newest first.
    const rows = [...bookOf(world).threads.values()]
      .filter(({ authorID, publishedAt }) => authorID === call.customer.ID && isDraft === (publishedAt === undefined))
      .sort((one, other) => (other.publishedAt ?? other.createdAt) - (one.publishedAt ?? one.createdAt));
    return page(
      rows.map((thread) => shown(thread, call)),
      call.query,
    );
  });
  api.get(`${own}/summary`, ({ customer: { ID } }) => {
    const threads = [...bookOf(world).threads.values()];
    const isDraft = ({ authorID, publishedAt }: Thread) => authorID === ID && publishedAt === undefined;
    // Saved threads count whoever wrote them, as long as they are published; drafts count for
    // their author alone.
    return new Raw({
      save_count: publicThreads(world).filter(({ savedBy }) => savedBy.has(ID)).length,
      draft_count: threads.filter(isDraft).length,
    });
  });
  api.post(own, (call) => {
    const isDraft = call.query.status === 'preview';
    // `plain` is kept out of what `addThread` gets and set afterwards, so the text the customer
    // sent is what stands.
    const { plain, ...texts } = textsOf(call, isDraft);
    const publishedAt = isDraft ? undefined : world.clock.now();
    const thread = addThread(world, { ...texts, authorID: call.customer.ID, publishedAt });
    thread.plain = plain;
    return new Raw(shown(thread, call));
  });
  // Neither does this publish a draft, nor does it take a thread back.
  api.put(`${own}/:id`, (call) => {
    const thread = ownThread(world, call);
    // `textsOf` throws before anything is assigned, so a refused change leaves the thread as it
    // was. A draft saved without a topic loses the one it had, because `undefined` is copied as
    // well.
    Object.assign(thread, textsOf(call, thread.publishedAt === undefined));
    return new Raw(shown(thread, call));
  });
  api.delete(`${own}/:id`, (call) => {
    const { id } = ownThread(world, call);
    const { threads, replies } = bookOf(world);
    // Replies live in a map of their own and are found there by id alone, so without this they
    // would outlive their thread.
    for (const reply of repliesTo(world, id)) replies.delete(reply.id);
    threads.delete(id);
    return new Raw({});
  });
  api.post(`${own}/:id/activate`, (call) => {
    const thread = ownThread(world, call);
    // A draft may have been saved without a topic, so this is checked again here, before others
    // can see it.
    if (!thread.category) throw refuse('Please choose a topic.');
    // Activating a second time keeps the first publishing time.
    thread.publishedAt ??= world.clock.now();
    return new Raw({});
  });
  // For actions open to every reader: it uses `threadOf`, not `ownThread`, so a draft can still be
  // reached by its author only. What the rule returns is ignored.
  const change = (action: string, rule: (thread: Thread, call: Call) => void) =>
    api.post(`${own}/:id/${action}`, (call) => {
      rule(threadOf(world, call), call);
      return new Raw({});
    });
  change('like', ({ reactions }, call) => react(reactions, emojiOf(call), call.customer.ID));
  change('mark-save', ({ savedBy }, { customer }) => toggle(savedBy, customer.ID));
  change('subscribe', ({ subscribers }, { customer }) => toggle(subscribers, customer.ID));
  // Changes nothing, but still answers 404 when the thread can't be seen.
  change('share', () => undefined);

  api.get(`${forum}replies`, (call) => {
    const rows = repliesTo(world, Number(call.query.topic));
    return page(
      rows.map((reply) => replyRecord(world, reply, call.customer, call.headers.host)),
      call.query,
    );
  });
  api.get(
    `${forum}replies/:id/interaction-details`,
    (call) => new Raw(reactorsRecord(world, replyOf(world, call).reactions)),
  );
  api.get(`${forum}reply-users`, ({ query }) =>
    peopleOf(
      repliesTo(world, Number(query.topic)).map(({ authorID }) => authorID),
      query,
    ),
  );

  const ownReplies = `${forum}edit-topic-replies`;
  api.post(ownReplies, (call) => {
    const { customer, body, headers } = call;
    const thread = bookOf(world).threads.get(Number(body.topic));
    // Covers an unknown thread and a draft at once. Unlike in `threadOf`, authors can't answer
    // their own drafts either.
    if (thread?.publishedAt === undefined) throw missing();
    const answered = bookOf(world).replies.get(Number(body.reply_to));
    // An answer stays within its thread: a reply in thread 7 can't answer one from thread 8.
    // Without `reply_to` nothing is checked and the reply goes to the thread itself.
    if (body.reply_to && answered?.threadID !== thread.id) throw refuse('This comment isn’t there any more.', 404);
    const texts = { threadID: thread.id, authorID: customer.ID, content: contentOf(body), answers: answered?.id };
    const reply = addReply(world, texts);
    // Comes last, so nobody hears of a comment that was refused.
    tellSubscribers(world, thread, customer.ID);
    return new Raw(replyRecord(world, reply, customer, headers.host));
  });
  // It goes on answering what it answered.
  api.put(`${ownReplies}/:id`, (call) => {
    const reply = ownReply(world, call);
    // Throws on unreadable text before the reply or its time of change is touched.
    reply.content = contentOf(call.body);
    reply.changedAt = world.clock.now();
    return new Raw(replyRecord(world, reply, call.customer, call.headers.host));
  });
  api.delete(`${ownReplies}/:id`, (call) => {
    // Replies that answered this one stay and keep its id; `replyRecord` copes with its absence.
    bookOf(world).replies.delete(ownReply(world, call).id);
    return new Raw({});
  });
  api.post(`${ownReplies}/:id/like`, (call) => {
    react(replyOf(world, call).reactions, emojiOf(call), call.customer.ID);
    return new Raw({});
  });

  // What a shared link leads to, for everybody.
  api.open.get('community/t/:slug/:id', ({ params }) => {
    // The slug is for reading only: the id alone decides which thread is shown.
    const thread = bookOf(world).threads.get(Number(params.id));
    if (thread?.publishedAt === undefined) throw missing();
    // Blank lines are dropped, and each line is escaped below because customers wrote it and it
    // goes into HTML.
    const text = thread.plain.split('\n').filter(Boolean);
    return sitePage(thread.title, text.map((line) => `<p>${escapeHTML(line)}</p>`).join(''));
  });
  // The vendor who shows videos.
  api.open.get('outside/video/embed/:id', ({ params }) => {
    const style =
      'margin:0;height:100vh;display:grid;place-items:center;background:#181818;color:#fff;font:15px system-ui';
    const sign = '<p style="font-size:44px;margin:0;text-align:center">▶</p>';
    // Comes straight from the address, so it is escaped before it goes into the page.
    const title = escapeHTML(params.id ?? '');
    return new Content(`<!doctype html><body style="${style}"><div>${sign}<p>Video ${title}</p></div></body>`);
  });
};
