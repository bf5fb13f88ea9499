/*
 * Keeps a list of sign-ins for each customer and serves it in pages. The list is filled with
 * made-up history when first asked for, and noteSignIn puts new entries at its front, so it stays
 * ordered from newest to oldest.
 */
import { type Area, paged } from '../api.ts';
import { day, iso, minute } from '../time.ts';
import type { Customer, World } from '../world.ts';

interface SignIn {
  ID: number;
  CreatedAt: string;
  Source: unknown;
  Location: string;
  IP: string;
}

const browser = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 14_5) AppleWebKit/605.1.15 Version/18.0 Safari/605.1.15';
/** From where Ada signed in during her first year. */
const before: [source: string, location: string, address: string][] = [
  ['ios - iPhone 15 - Apple', 'San Diego, United States', '203.0.113.24'],
  [browser, 'San Diego, United States', '203.0.113.24'],
  ['ios - iPhone 15 - Apple', 'Los Angeles, United States', '198.51.100.7'],
  ['android - Pixel 8 - google', 'San Diego, United States', '203.0.113.88'],
];

/** The newest first. */
const signInsOf = (world: World, { ID }: Customer) =>
  world.keep<SignIn[]>(`signIns.${ID}`, () =>
    Array.from({ length: ID === 1001 ? 45 : 0 }, (_, index) => {
      const [Source = '', Location = '', IP = ''] = before[index % before.length] ?? [];
      // Entries lie eight days apart, moved later by less than 600 minutes, so their order can't
      // change. Index 1 gives 16 days ago plus 119 minutes.
      const at = world.clock.now() - (index + 1) * 8 * day + ((index * 7919) % 600) * minute;
      return { ID: 45 - index, CreatedAt: iso(at), Source, Location, IP };
    }),
  );

/** Writes down who got in, and with what. */
export function noteSignIn(world: World, customer: Customer, Source: unknown) {
  const rows = signInsOf(world, customer);
  // The length is read before the row goes in, so after 45 rows the next ID is 46.
  rows.unshift({
    ID: rows.length + 1,
    CreatedAt: world.clock.iso(),
    Source,
    Location: 'San Diego, United States',
    IP: '203.0.113.24',
  });
}

/** Where and when customers signed in. */
export const loginHistory: Area = (api, world) => {
  api.get('api/auth/login-history', ({ customer, query }) => paged(signInsOf(world, customer), query));
};
