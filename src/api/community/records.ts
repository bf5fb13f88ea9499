/*
 * Turns forum answers of unknown shape into the typed records that the rest of the program works
 * with. Texts and counts that are missing fall back to an empty text, 0 or undefined, while a
 * topic or reply without a number as its id throws. Readers get the url of the request only to put
 * it into that error. The functions keep no state, and the page reader takes the reader of its
 * records as an argument.
 */
import type { ErrorRecord } from '../../utils';
import {
  type Fields,
  isRecord,
  knownRecord,
  knownRecords,
  numberOf,
  recordOf,
  recordsOf,
  textOf,
  unturned,
} from '../answers';
import type {
  ForumCategory,
  ForumReaction,
  ForumReactors,
  ForumReply,
  ForumSubCategory,
  ForumTopic,
  ForumUser,
} from './types';

/** What somebody has written. */
const wordsOf = (value: unknown) => unturned(textOf(value) ?? '');

/**
 * A missing count becomes 0 and a negative one is raised to 0: -3 gives 0, 7 stays 7.
 */
const countOf = (value: unknown) => Math.max(numberOf(value) ?? 0, 0);

/** What can't be told apart from others can neither be opened nor changed. */
function idOf(value: unknown, url: string): number {
  const id = numberOf(recordOf(value).id);
  // Only undefined is refused, so an id of 0 passes. The url and the whole record travel with the
  // error.
  if (id === undefined) throw { url, data: value } satisfies ErrorRecord;
  return id;
}

const hasID = (record: Fields) => numberOf(record.id) !== undefined;

/**
 * Both callers check hasID first, so the 0 for a missing id only satisfies the type.
 */
const subCategoryOf = (record: Fields): ForumSubCategory => ({
  id: numberOf(record.id) ?? 0,
  name: textOf(record.name) ?? '',
  description: textOf(record.description) ?? '',
  topic_new_count: countOf(record.topic_new_count),
  parent: numberOf(record.parent),
});

/** Each category is a section of a list. An answer that is no list fails: it would be stored for good. */
export function categoriesOf(answer: unknown, url: string): ForumCategory[] {
  return knownRecords(answer, url)
    .filter(hasID)
    .map((record) => {
      const name = textOf(record.name) ?? '';
      // A sub-category without an id drops out alone; its category stays, if need be with an empty
      // list.
      const sub_categories = recordsOf(record.sub_categories).filter(hasID).map(subCategoryOf);
      // The cast holds because hasID has filtered before. Both sub_categories and data are the
      // same array: changing one in place changes the other.
      return { id: numberOf(record.id) as number, name, sub_categories, title: name, data: sub_categories };
    });
}

export const userOf = (record: Fields): ForumUser => ({
  user_id: textOf(record.user_id),
  user_name: wordsOf(record.user_name),
  user_avatar: textOf(record.user_avatar),
});

/** Each record has one key: the emoji. */
const reactionsOf = (value: unknown): ForumReaction[] =>
  recordsOf(value).flatMap((record) =>
    Object.entries(record)
      .slice(0, 1)
      .map(([name, count]) => ({ name, count: countOf(count) })),
  );

export const reactorsOf = (answer: unknown): ForumReactors =>
  Object.fromEntries(Object.entries(recordOf(answer)).map(([name, users]) => [name, recordsOf(users).map(userOf)]));

/**
 * Counts come from the lists themselves: two users under ":+1:" give a count of 2, and an emoji
 * with an empty list stays with 0.
 */
export const countsOf = (reactors: ForumReactors): ForumReaction[] =>
  Object.entries(reactors).map(([name, users]) => ({ name, count: users.length }));

/** Lists show its first lines: one thread shall not hold up all others. */
const longestExcerpt = 1000;

export function topicOf(value: unknown, url: string): ForumTopic {
  const id = idOf(value, url);
  const record = recordOf(value);
  // What user_detail says goes before the topic's own fields. The name needs || because wordsOf
  // gives an empty text, never undefined, when there is none.
  const author = recordOf(record.user_detail);
  const { status } = record;
  // The excerpt is cut after wordsOf, so 1500 converted characters keep their first 1000, while
  // content stays whole. Flags must be exactly true: a 1 counts as false.
  return {
    id,
    slug: textOf(record.slug) ?? '',
    title: wordsOf(record.title),
    content: wordsOf(record.content),
    raw_content: wordsOf(record.raw_content).slice(0, longestExcerpt),
    category_name: textOf(record.category_name),
    category_detail:
      isRecord(record.category_detail) && hasID(record.category_detail)
        ? subCategoryOf(record.category_detail)
        : undefined,
    user_id: textOf(record.user_id),
    user_name: wordsOf(author.user_name) || wordsOf(record.user_name),
    user_avatar: textOf(author.user_avatar) ?? textOf(record.user_avatar),
    status: status === 'preview' || status === 'active' ? status : undefined,
    read: record.read === true,
    saved: record.saved === true,
    subscribed: record.subscribed === true,
    view: countOf(record.view),
    reply: countOf(record.reply),
    interaction_details: reactionsOf(record.interaction_details),
    published_at: textOf(record.published_at),
    created_at: textOf(record.created_at),
  };
}

export function replyOf(value: unknown, url: string): ForumReply {
  const id = idOf(value, url);
  const record = recordOf(value);
  // An empty quote or quoted name becomes undefined, as if the reply answered nobody, but the
  // writer's name stays an empty text.
  return {
    id,
    content: wordsOf(record.content),
    user_id: textOf(record.user_id),
    user_name: wordsOf(record.user_name),
    user_avatar: textOf(record.user_avatar),
    updated_at: textOf(record.updated_at),
    reply_to_id: numberOf(record.reply_to_id),
    reply_to_content: wordsOf(record.reply_to_content) || undefined,
    reply_to_user_name: wordsOf(record.reply_to_user_name) || undefined,
    interaction_details: reactionsOf(record.interaction_details),
    user_interactions: Array.isArray(record.user_interactions) ? record.user_interactions.map(String) : [],
  };
}

/** One page; a record that can't be told apart is left out. Null stands for none. */
export function pageOf<Item>(answer: unknown, url: string, read: (record: Fields, url: string) => Item) {
  const { count, results } = knownRecord(answer, url);
  // The count is the answer's own and isn't compared with the number of results.
  return {
    count: countOf(count),
    results: recordsOf(results).map((record) => read(record, url)),
  };
}
