import all from 'emojibase-data/en/compact.json';
import shortNames from 'emojibase-data/en/shortcodes/iamcal.json';

/** An emoji as messages and reactions know it. */
export interface Emoji {
  /** Its code without the colons. */
  short_name: string;
  /** What is drawn. */
  char: string;
  /** What a screen reader calls it. */
  label: string;
  /** Where it belongs: a position in the standard's list of groups. */
  group: number;
  /** All that it can be found by, each word after a space. */
  words: string;
}

const emojis: Emoji[] = [];
const byName = new Map<string, Emoji>();
for (const { hexcode, unicode: char, label, group, tags = [] } of all) {
  const names = [shortNames[hexcode] ?? []].flat();
  const [short_name] = names;
  if (short_name === undefined || group === undefined) continue;
  const words = ` ${[label, ...tags, ...names].join(' ').toLowerCase().replaceAll(/[_-]/g, ' ')}`;
  const emoji = { short_name, char, label, group, words };
  emojis.push(emoji);
  for (const name of names) byName.set(name, emoji);
}

/** By its short name, with or without the colons around it. */
const find = (code: string) => byName.get(code.replaceAll(':', ''));

/** Those of which a word begins with each word of the query. */
function search(query: string) {
  const wanted = query
    .toLowerCase()
    .split(/[\s:_-]+/)
    .filter(Boolean);
  return emojis.filter(({ words }) => wanted.every((word) => words.includes(` ${word}`)));
}

/** Heavy: only `useEmojis` may import it, when it is needed. */
export default { emojis, find, search };
