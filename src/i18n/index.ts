import { en } from './en';

type Leaves<T> = { [K in keyof T & string]: T[K] extends string ? K : `${K}.${Leaves<T[K]>}` }[keyof T & string];
/** A key of the catalog: a wrong one does not compile. */
export type TextKey = Leaves<typeof en>;
export type TextValues = Record<string, unknown> & { defaultValue?: string };

function find(key: string): unknown {
  let at: unknown = en;
  for (const part of key.split('.')) {
    if (typeof at !== 'object' || at === null || !Object.hasOwn(at, part)) return undefined;
    at = (at as Record<string, unknown>)[part];
  }
  return at;
}

const fill = (text: string, values: TextValues) =>
  text.replace(/%\{(\w+)\}/g, (whole, name) => (Object.hasOwn(values, name) ? String(values[name]) : whole));

/** The English text of a key, its placeholders filled. */
export function t(key: TextKey, values: TextValues = {}): string {
  return tText(key, values);
}

/** For a value that may be a key or a plain text, also one that a person or the server wrote: it never gives anything but a text. */
export function tText(value: unknown, values: TextValues = {}): string {
  const text = String(value ?? '');
  const found = find(text);
  return fill(typeof found === 'string' ? found : (values.defaultValue ?? text), values);
}
