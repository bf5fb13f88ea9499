import { STABLE_COIN, VERSION_APP } from '../tables';
import { Colors } from '../theme';

const statusColors = {
  tangerine: [
    'pending',
    'transferred_fiat',
    'voiding',
    'purchasing_void',
    'ready',
    'activating',
    'approving',
    'holding',
    'redeeming',
    'coin_burning',
    'waiting_approving',
    'waiting_for_admin_approve',
    'confirming',
    'transferring',
    'awaiting_confirmation',
    'picked',
    'processing_(zelle)',
    'processing_(ach)',
    'processing_(wire)',
  ],
  blueRibbon: ['success', 'matched', 'active', 'accepted', 'in_progress'],
  persianRed: [
    'failed',
    'cancelled',
    'void_cancelled',
    'stopped',
    'bad_debt',
    'system_cancelled',
    'rejected',
    'order_timed_out',
    'partially_cancelled',
    'timeout',
    'system_rejected',
  ],
  greenHaze: ['done', 'closed', 'voided', 'purchased_void', 'closed_void', 'transferred', 'successful'],
} as const;

/** The colour in which a status is written, by its code or its text. */
export function getColorStatus(status?: string | null): string {
  const key = String(status).toLowerCase().replace(/\s/g, '_');
  const color = Object.entries(statusColors).find(([, statuses]) => (statuses as readonly string[]).includes(key))?.[0];
  return Colors[(color as keyof typeof statusColors | undefined) ?? 'black'];
}

/** "+1 202******123" */
export const censorPhone = (phone?: string | null): string => (phone ?? '').replace(/(\d{3}).*(\d{3})/, '$1******$2');

/** "ada***@mail.com" */
export const partiallyEmail = (email?: string | null): string | undefined =>
  email ? email.replace(/(\w{3})[\w.-]+@([\w.]+\w)/, '$1***@$2') : undefined;

/** How many of their parts two names share at the same place, in percent of the longer one. */
export function similar(a: string, b: string, separator = '_'): number {
  const [one, other] = [a.split(separator), b.split(separator)];
  const same = one.filter((part, index) => part === other[index]).length;
  return (same / Math.max(one.length, other.length)) * 100;
}

/** Base64 of a text whose characters are single bytes. */
export function base64EndCode(text: string): string {
  if ([...text].some((character) => character > '\u00ff')) {
    throw new Error("'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.");
  }
  return btoa(text);
}

/** The text in a Base64 one; what doesn't belong there is passed over. */
export function base64DeCode(text: string): string {
  const digits = text.replace(/=+$/, '');
  if (digits.length % 4 === 1) {
    throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
  }
  const known = digits.replace(/[^A-Za-z\d+/]/g, '');
  // A lone digit at the end makes no character.
  return atob(known.length % 4 === 1 ? known.slice(0, -1) : known);
}

/** Items by the text of one of their fields. */
export function groupBy<Item>(items: Item[], field: keyof Item): Record<string, Item[]> {
  const groups: Record<string, Item[]> = Object.create(null);
  for (const item of items) {
    const key = String(item[field]);
    groups[key] = [...(groups[key] ?? []), item];
  }
  return groups;
}

/** The same as the sections of a list. */
export const groupByList = <Item>(items: Item[], field: keyof Item) =>
  Object.entries(groupBy(items, field)).map(([title, data]) => ({ title, data }));

/** The name under which a table holds a code. */
export const getKeyByValue = <Table extends object>(table: Table, value: unknown) =>
  (Object.keys(table) as (keyof Table & string)[]).find((key) => table[key] === value);

export const checkStableCoin = (symbol?: string): boolean => STABLE_COIN.includes(symbol ?? '');

/** Whether the stores have a later version than this one. */
export function checkVersionUpdate(published?: string | null): boolean {
  const theirs = (published ?? '').split('.').map(Number);
  const ours = VERSION_APP.split('.').map(Number);
  const at = ours.findIndex((part, index) => part !== theirs[index]);
  return at >= 0 && (theirs[at] ?? 0) > (ours[at] ?? 0);
}

/** "#0F3A9C" */
export const getRandomColor = (): string =>
  `#${Array.from({ length: 6 }, () => '0123456789ABCDEF'[Math.floor(Math.random() * 16)]).join('')}`;

/** Food is kept in hundredths. */
export const calcFood = (food: number): number => food / 100;

/** A text as it was before it became part of an address. What is no encoding stays. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
