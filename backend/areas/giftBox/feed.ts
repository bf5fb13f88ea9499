/*
 * Keeps one feed for all customers, in which real events mix with invented ones. Before each
 * reading or writing, `passFeed` adds the invented rows that have fallen due since the last call,
 * so no timer is needed. Rows are appended with ids that rise by one, and `page` walks back
 * through them by id.
 */
import { hour, iso, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { kinds, type Prize, prizes, type RuleType, rules } from './prizes.ts';

interface Row {
  id: number;
  at: number;
  name: string;
  /** A wish, a prize, or spins that were earned. */
  kind: 'wish' | 'prize' | 'spin';
  text?: string;
  prize?: Prize;
  data?: { Type: RuleType; Name: string; NumTicket: number };
}

const people = ['Marisol', 'Teodor', 'Wren', 'Katrien', 'Isamu', 'Priya', 'Bogdan', 'Odette', 'Lucian', 'Amara'];
const wishes = [
  'Happy birthday! Thank you for making saving feel so easy.',
  'Many happy returns, and many more years.',
  'Happy birthday from our whole family 🎂',
  'Two years with you and I sleep better. Congratulations!',
  'All the best! May your interest always compound.',
];

/**
 * Starting 52 hours back gives the first reader a feed that is already filled. The first row gets
 * id 501.
 */
const feedOf = (world: World) =>
  world.keep('wheel feed', () => ({ last: 500, next: world.clock.now() - 52 * hour, rows: [] as Row[] }));

const add = (world: World, row: Omit<Row, 'id'>) => {
  const feed = feedOf(world);
  feed.last += 1;
  feed.rows.push({ ...row, id: feed.last });
};

/** What others do meanwhile. */
function passFeed(world: World) {
  const feed = feedOf(world);
  const now = world.clock.now();
  while (feed.next <= now) {
    // The last id picks name, kind and content, so real rows shift what comes next. Turn 500 gives
    // Marisol (500 % 10 = 0) a spin row (500 % 3 = 2) for `refer_1_friend` (500 % 7 = 3).
    const turn = feed.last;
    const name = people[turn % people.length] as string;
    const at = feed.next;
    const tasks = Object.keys(rules) as RuleType[];
    const Type = tasks[turn % tasks.length] as RuleType;
    // Invented winners never get the last prize of the list, as the remainder is taken of one less
    // than its length.
    if (turn % 3 === 0) add(world, { kind: 'wish', name, at, text: wishes[turn % wishes.length] });
    else if (turn % 3 === 1) add(world, { kind: 'prize', name, at, prize: prizes[turn % (prizes.length - 1)] });
    else
      add(world, { kind: 'spin', name, at, data: { Type, Name: rules[Type].name, NumTicket: rules[Type].spins || 2 } });
    // Now and then something happens, lately more often.
    feed.next += now - at > 3 * hour ? 50 * minute : 7 * minute;
  }
}

/** Tells everybody. */
export function write(world: World, row: Omit<Row, 'id' | 'at'>) {
  // What is due goes in first; otherwise older rows would get higher ids than this one.
  passFeed(world);
  add(world, { ...row, at: world.clock.now() });
}

export const prizeRecord = ({ id, kind, reward, description, icon }: Prize, host?: string) => ({
  ID: id,
  Type: kinds[kind],
  Reward: reward,
  Description: description,
  Icon: `http://${host}/outside/wheel/${icon}.png`,
});

/** A page, the latest first, from the row on that was seen last. */
export function page(world: World, { lastChatID, limit }: Record<string, string | undefined>, host?: string) {
  passFeed(world);
  // The row seen last is left out itself: after 520 the page starts with 519.
  const rows = feedOf(world).rows.filter(({ id }) => !lastChatID || id < Number(lastChatID));
  // Rows lie oldest first, so the page is cut from the end and then turned round. A limit that is
  // missing, 0 or no number means 10.
  return rows
    .slice(-(Number(limit) || 10))
    .reverse()
    .map(({ id, at, kind, name, text = '', prize, data }) => ({
      ID: id,
      Type: { wish: 1, prize: 2, spin: 3 }[kind],
      UserName: name,
      AvatarURL: '',
      Message: text,
      Data: JSON.stringify(prize ? prizeRecord(prize, host) : (data ?? null)),
      CreatedAt: iso(at),
    }));
}
