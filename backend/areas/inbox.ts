import BigNumber from 'bignumber.js';
import texts from '../../src/i18n/en/notification.ts';
import { type Area, type Call, paged } from '../api.ts';
import { day, iso } from '../time.ts';
import type { World } from '../world.ts';
import { wantsToHear } from './notificationSettings.ts';
import { placeOf } from './outside.ts';

/**
 * What customers are told about: the tab of the inbox in which it stands, and the kind of the notification settings that
 * turns it off. What has none is always told.
 */
const subjects = {
  deposit: { category: 0, kind: 1 },
  withdrawal: { category: 0, kind: 1 },
  transfer: { category: 0, kind: 1 },
  card: { category: 0, kind: 1 },
  investment: { category: 0, kind: 2 },
  trading: { category: 0, kind: 2 },
  loan: { category: 0, kind: 3 },
  membership: { category: 0, kind: 4 },
  referral: { category: 0, kind: 4 },
  lottery: { category: 0, kind: 4 },
  reward: { category: 0, kind: 4 },
  chat: { category: 0 },
  forum: { category: 0 },
  budget: { category: 0 },
  account: { category: 0 },
  /** Something that the customer could do. */
  suggestion: { category: 2, kind: 4 },
  /** An offer that they have asked to hear of. */
  offer: { category: 2 },
  /** What the platform tells everybody. */
  news: { category: 1, kind: 5 },
  system: { category: 1 },
} as const satisfies Record<string, { category: 0 | 1 | 2; kind?: number }>;

export type Subject = keyof typeof subjects;

type Texts = typeof texts;
/** What the application has words for: "invest.match" and so on. */
export type Event = {
  [Group in keyof Texts]: {
    [Name in keyof Texts[Group] & string]: Texts[Group][Name] extends { title: string; desc: string }
      ? `${Group}.${Name}`
      : never;
  }[keyof Texts[Group] & string];
}[keyof Texts];

interface Words {
  title: string;
  text: string;
}

interface Message extends Words {
  about: Subject;
  /** Where a tap leads: "tarvelle://lottery" opens a screen of the application, anything else a browser. */
  link?: `tarvelle://${string}` | `http${string}`;
  /** When it happened; now, when nothing is said. */
  at?: number;
}

interface Kept {
  ID: number;
  customerID: number;
  category: number;
  ViewingTitle: string;
  ViewingContent: string;
  Link: string;
  isRead: boolean;
  at: number;
}

const boxOf = (world: World) =>
  world.keep('inbox', () => ({ last: 0, all: [] as Kept[], seenUntil: world.clock.now() - 3 * day }));

/**
 * Puts a message into a customer's inbox, as it shall be read: `tell(world, ID, { about: 'lottery', title, text, link })`.
 * Nothing is written of a kind that they have turned off.
 */
export function tell(world: World, customerID: number, message: Message) {
  const { about, title, text, link = '', at = world.clock.now() } = message;
  const { category, kind }: { category: number; kind?: number } = subjects[about];
  if (kind && !wantsToHear(world, customerID, kind)) return;
  const box = boxOf(world);
  box.last += 1;
  const words = { ViewingTitle: title, ViewingContent: text };
  // Who has a past has looked into their inbox now and then.
  box.all.push({ ID: box.last, customerID, category, ...words, Link: link, isRead: at < box.seenUntil, at });
}

/** An amount as messages write it, behind a dollar sign: 1,234.50. */
export const dollars = (amount: BigNumber.Value) => new BigNumber(amount).abs().toFormat(2, BigNumber.ROUND_DOWN);

/** A day as messages write it, by the calendar where the customer is: Jan 4, 2027. */
export const dateFor = (world: World, time: number) =>
  new Date(time).toLocaleDateString('en', { dateStyle: 'medium', timeZone: placeOf(world).timezone });

/** The application's own words for an event, filled in: `{ about: 'loan', ...wordsFor('loan.liquidate', { crypto }) }`. */
export function wordsFor(event: Event, values: Record<string, string | number>): Words {
  const [group, name] = event.split('.') as [keyof Texts, string];
  const { title, desc } = (texts[group] as unknown as Record<string, { title: string; desc: string }>)[name]!;
  const fill = (text: string) =>
    text.replace(/%\{(\w+)\}/g, (_all, key: string) => {
      if (values[key] === undefined) throw new Error(`${event} wants to know: ${key}`);
      return String(values[key]);
    });
  return { title: fill(title), text: fill(desc) };
}

const recordOf = ({ ID, ViewingTitle, ViewingContent, Link, isRead, at }: Kept) => ({
  ID,
  Title: '',
  ViewingTitle,
  Content: '',
  ViewingContent,
  Data: null,
  Link,
  Status: Number(isRead),
  CreatedAt: iso(at),
});

/** What the platform has told its customers. */
export const inbox: Area = (api, world) => {
  const path = 'api/auth/notification';
  const box = boxOf(world);
  const own = ({ customer }: Pick<Call, 'customer'>) => box.all.filter(({ customerID }) => customerID === customer.ID);

  api.get(path, (call) => {
    const rows = own(call).filter(({ category }) => String(category) === call.query.category);
    return paged(rows.sort((one, other) => other.at - one.at || other.ID - one.ID).map(recordOf), call.query);
  });
  /** One message, or all of them. */
  api.put(path, (call) => {
    const { id } = call.query;
    for (const message of own(call)) if (id === undefined || String(message.ID) === id) message.isRead = true;
    return true;
  });
  api.delete(path, ({ customer }) => {
    box.all = box.all.filter(({ customerID }) => customerID !== customer.ID);
    return true;
  });

  /** Unread ones by category. */
  api.get('api/auth/unread-notification', (call) => {
    const unread = own(call).filter(({ isRead }) => !isRead);
    return Object.fromEntries([0, 1, 2].map((one) => [one, unread.filter(({ category }) => category === one).length]));
  });
};
