import type { ChatMention, ChatPerson } from '../../../api';

/**
 * What somebody is writing: a text in which each person who is named stands as "@[Alpha](42)". The field shows "@Alpha".
 */
export interface Piece {
  /** As it is shown. */
  text: string;
  /** The person's. */
  id?: string;
}
export interface Selection {
  start: number;
  end: number;
}

const trigger = '@';
const mark = /@\[([^[\]]*)\]\(([^()^]+)\)/g;

const write = ({ text, id }: Piece) => (id === undefined ? text : `${trigger}[${text.slice(1)}](${id})`);
const joined = (pieces: Piece[]) => pieces.map(write).join('');

export function piecesOf(value: string): Piece[] {
  const pieces: Piece[] = [];
  let from = 0;
  for (const { 0: whole, 1: name, 2: id, index } of value.matchAll(mark)) {
    if (index > from) pieces.push({ text: value.slice(from, index) });
    pieces.push({ text: trigger + name, id });
    from = index + whole.length;
  }
  if (from < value.length) pieces.push({ text: value.slice(from) });
  return pieces;
}

export const shownText = (value: string) =>
  piecesOf(value)
    .map(({ text }) => text)
    .join('');

/** What lies between two places of the shown text; a person who is only partly there becomes plain text. */
function cut(pieces: Piece[], from: number, to: number): Piece[] {
  let at = 0;
  return pieces.flatMap((piece) => {
    const start = Math.max(from - at, 0);
    const text = piece.text.slice(start, Math.max(to - at, start));
    at += piece.text.length;
    if (!text) return [];
    return text === piece.text ? piece : { text };
  });
}

/** The same value with the shown text changed by hand: whoever wasn't touched stays named. */
export function edited(value: string, text: string): string {
  const pieces = piecesOf(value);
  const before = shownText(value);
  const most = Math.min(before.length, text.length);
  let head = 0;
  while (head < most && before[head] === text[head]) head += 1;
  let tail = 0;
  while (tail < most - head && before.at(-1 - tail) === text.at(-1 - tail)) tail += 1;
  const typed = text.slice(head, text.length - tail);
  return joined([...cut(pieces, 0, head), { text: typed }, ...cut(pieces, before.length - tail, before.length)]);
}

/** Where the name that is being typed begins: after an "@" that begins a word. Names have one space at most. */
function typedName(value: string, { start, end }: Selection) {
  if (start !== end) return undefined;
  const found = /(?:^|\s)@([^\s@]*(?: [^\s@]*)?)$/.exec(shownText(value).slice(0, end));
  if (!found) return undefined;
  const [, keyword = ''] = found;
  const from = end - keyword.length - 1;
  let at = 0;
  for (const piece of piecesOf(value)) {
    // Somebody who has been chosen isn't looked for.
    if (piece.id !== undefined && from === at) return undefined;
    at += piece.text.length;
  }
  return { keyword, from };
}
/** What is typed after "@", up to the cursor; nothing while nobody is being named. */
export const keywordAt = (value: string, selection: Selection) => typedName(value, selection)?.keyword;

/** Puts somebody in the place of the name that is being typed. */
export function named(value: string, selection: Selection, { user_id, display_name }: ChatPerson): string {
  const typed = typedName(value, selection);
  if (!typed) return value;
  const pieces = piecesOf(value);
  const name = display_name.replaceAll(/[[\]]/g, '');
  return joined([
    ...cut(pieces, 0, typed.from),
    { text: trigger + name, id: String(user_id) },
    ...cut(pieces, selection.end, shownText(value).length),
  ]);
}

/** What goes into the message: the text, or the text of a list when somebody is named. */
export function contentOf(value: string): string {
  const text = value.trim();
  const pieces = piecesOf(text);
  if (pieces.every(({ id }) => id === undefined)) return text;
  const mention = (piece: Piece): ChatMention => ({
    type: 'mention',
    text: piece.text,
    id: /^\d+$/.test(piece.id ?? '') ? Number(piece.id) : piece.id,
  });
  return JSON.stringify(pieces.map((piece) => (piece.id === undefined ? piece.text : mention(piece))));
}

/** Each piece with a key: two can say the same, so that only their places tell them apart. */
export const keyed = (pieces: Piece[]) => pieces.map((piece, at) => ({ ...piece, key: `${at}` }));
