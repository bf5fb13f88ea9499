type Loaders = Record<string, () => { default: unknown }>;

/**
 * A read-only table whose entries load their module when they are first read. It has no other keys than its own: a name
 * that comes from data, "constructor" among them, reads as nothing.
 */
export function lazily<Table>(loaders: Loaders): Table {
  const table = Object.create(null);
  for (const [key, load] of Object.entries(loaders)) {
    Object.defineProperty(table, key, { enumerable: true, get: () => load().default });
  }
  return Object.freeze(table);
}

/** Entries that are read by keys from data: the named ones are always there, any other key may read as nothing. */
export type Group<Entry, Key extends string = never> = Readonly<Record<Key, Entry>> &
  Readonly<Record<string, Entry | undefined>>;

/** A group whose entries are at hand. */
export const group = <Entry, Key extends string>(entries: Record<Key, Entry>): Group<Entry, Key> =>
  Object.freeze(Object.assign(Object.create(null), entries));
