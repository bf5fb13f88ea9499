import type { Emoji } from './table';

const groups = [
  { key: 'smileys', group: 0 },
  { key: 'people', group: 1 },
  { key: 'nature', group: 3 },
  { key: 'food', group: 4 },
  { key: 'travel', group: 5 },
  { key: 'activities', group: 6 },
  { key: 'objects', group: 7 },
  { key: 'symbols', group: 8 },
  { key: 'flags', group: 9 },
] as const;

export type SectionKey = 'recent' | (typeof groups)[number]['key'];

/** The title of a section, or emojis side by side. */
export type EmojiRow = { key: string; title: SectionKey } | { key: string; emojis: Emoji[] };

/** As many emojis a row as there are columns. */
export function rowsOf(name: string, emojis: Emoji[], columns: number): EmojiRow[] {
  const rows: EmojiRow[] = [];
  for (let at = 0; at < emojis.length; at += columns) {
    rows.push({ key: `${name} ${at}`, emojis: emojis.slice(at, at + columns) });
  }
  return rows;
}

/** All emojis under the titles of their sections; those used lately come first. */
export function sectionedRows(emojis: Emoji[], recent: Emoji[], columns: number): EmojiRow[] {
  const section = (title: SectionKey, of: Emoji[]): EmojiRow[] =>
    of.length > 0 ? [{ key: title, title }, ...rowsOf(title, of, columns)] : [];
  return [
    ...section('recent', recent),
    ...groups.flatMap(({ key, group }) =>
      section(
        key,
        emojis.filter((emoji) => emoji.group === group),
      ),
    ),
  ];
}
