import { catalog } from './catalog';
import { first } from './en/first';
import type { rest } from './en/rest';

export { loadTexts } from './catalog';

type EnglishTexts = typeof first & typeof rest;
type Name = string | number;
/** The paths below `T` that end in a `Leaf`. */
type Paths<T, Leaf> = {
  [K in keyof T & Name]: T[K] extends Leaf
    ? `${K}`
    : T[K] extends string | readonly unknown[]
      ? never
      : `${K}.${Paths<T[K], Leaf>}`;
}[keyof T & Name];
type At<T, Path> = Path extends keyof T
  ? T[Path]
  : Path extends `${infer Head extends keyof T & string}.${infer Tail}`
    ? At<T[Head], Tail>
    : never;

/** A key of the catalog: a wrong one does not compile. */
export type TextKey = Paths<EnglishTexts, string>;
/** A key that holds a list: of texts, or of questions with their answers. */
export type ListKey = Paths<EnglishTexts, readonly unknown[]>;
/** What stands in the text's placeholders, by name. Money, rates and dates come as they shall be read. */
export type TextValues = Record<string, unknown> & { defaultValue?: string };

/** Much of what is drawn is a sentence or a name, and no key. */
const isKey = (text: string) => /^\w+(\.[\w-]+)+$/.test(text);

function find(key: string): unknown {
  if (!isKey(key)) return undefined;
  const path = key.split('.');
  // A phone reads the other texts when the first of them is asked for.
  let at: unknown = Object.hasOwn(first, path[0] ?? '') ? first : catalog.texts;
  for (const part of path) {
    if (typeof at !== 'object' || at === null || !Object.hasOwn(at, part)) return undefined;
    at = (at as Record<string, unknown>)[part];
  }
  return at;
}

/** 0.0000005 is 5e-7 to JavaScript, but to nobody who reads a minimum amount. */
function written(value: unknown): string {
  const [digits = '', exponent] = String(value ?? '').split('e-');
  if (typeof value !== 'number' || !exponent) return String(value ?? '');
  return `${value < 0 ? '-' : ''}0.${'0'.repeat(Number(exponent) - 1)}${digits.replace(/\D/g, '')}`;
}

const fill = (text: string, values: TextValues, absent?: string) =>
  text.replace(/%\{(\w+)\}/g, (whole, name) =>
    Object.hasOwn(values, name) ? written(values[name]) : (absent ?? whole),
  );

/** The English text of a key, its placeholders filled. Not for use while a module loads: the texts may come after it. */
export function t(key: TextKey, values: TextValues = {}): string {
  return tText(key, values);
}

/**
 * For a value that may be a key or a plain text, also one that a person or the server wrote, and for keys that end in a
 * server's word: `` tText(`security.${kind}`, { defaultValue: '' }) ``. It never gives anything but a text.
 */
export function tText(value: unknown, values: TextValues = {}): string {
  const text = String(value ?? '');
  const found = find(text);
  if (typeof found === 'string') return fill(found, values, '');
  const late = !catalog.complete && isKey(text);
  return fill(values.defaultValue ?? (late ? '' : text), values);
}

/** A list of the catalog; its texts are filled, its records come as they are. */
export function tList<Key extends ListKey>(key: Key, values: TextValues = {}): At<EnglishTexts, Key> {
  const found = find(key);
  const list = Array.isArray(found) ? found : [];
  return list.map((one) => (typeof one === 'string' ? fill(one, values, '') : one)) as At<EnglishTexts, Key>;
}

/** The texts directly under a key, for a phrase that is written in parts; nothing for a name that isn't known. */
export function tGroup(key: string): Partial<Record<string, string>> {
  const found = find(key);
  return typeof found === 'object' && found !== null && !Array.isArray(found) ? { ...found } : {};
}
