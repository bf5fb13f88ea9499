/*
 * Fills a new world with friends that two customers brought earlier. Short tuples say how many
 * days ago things happened; addFriends turns them into invitees with real times, adds these to the
 * shared list and posts what they earned to the ledger. Invitee and ledger entries have to agree,
 * since summaries add up the former and balances come from the latter.
 */
import BigNumber from 'bignumber.js';
import { day, minute } from '../../time.ts';
import type { World } from '../../world.ts';
import { type Invitee, inviteesOf, type Status } from './book.ts';

/**
 * In these tuples mailedAt is a number of days ago, unlike the point in time that an Invitee
 * holds.
 */
type Friend = [contact: string, status: Status, daysAgo: number, more?: Partial<Invitee>];

/** Ada's friends: one in each state, some of them several times. */
const ofAda: Friend[] = [
  ['wilhelmina.oosterhuis-vandenberg@longmail.example.com', 'registered', 2],
  ['16195550134', 'pending', 3],
  ['bo.lindgren@example.com', 'pending', 4, { mailedAt: 0.4 }],
  ['mateo.alvarez@example.com', 'verified_email', 8],
  ['priya.raman@example.com', 'kyc', 12],
  ['noor.haddad@example.com', 'deposit', 21, { bonus: 10, shared: 1.27, invested: 2400 }],
  ['samuel.okonkwo@example.com', 'borrow', 34, { bonus: 20, shared: 0.42 }],
  ['ines.ferreira@example.com', 'kyc', 41, { mailedAt: 2 }],
  ['jonas.weber@example.com', 'deposit', 58, { bonus: 10, shared: 4.8, invested: 21_500 }],
  ['hanna.kowalska@example.com', 'deposit', 77, { bonus: 10, shared: 2.65, invested: 9800 }],
  ['liam.byrne@example.com', 'pending', 90],
  ['yuki.tanaka@example.com', 'deposit', 118, { bonus: 10, shared: 6.31, invested: 38_000 }],
];

/** An affiliate's: far more of them, and on the way to a milestone. */
const ofAffiliate: Friend[] = Array.from({ length: 46 }, (_, index): Friend => {
  // The friends lie four days apart, from 1 day ago to 181.
  const daysAgo = 1 + index * 4;
  const contact = `reader${index + 1}@example.com`;
  if (index % 5 === 1) return [contact, 'registered', daysAgo];
  if (index % 5 === 3) return [contact, 'kyc', daysAgo];
  // Index 2 gives a deposit with a share of 2.74, index 4 a loan with 5.48. Index 0 has a share of
  // 0, for which no interest is posted.
  return [contact, index % 4 ? 'deposit' : 'borrow', daysAgo, { bonus: 20, shared: (index * 137) / 100 }];
});

/** Friends who came before the backend started: what they brought lies in the ledger. */
export function addFriends(world: World) {
  const now = world.clock.now();
  const all = inviteesOf(world);
  for (const [referrerID, friends] of [
    [1001, ofAda],
    [1130, ofAffiliate],
  ] as const) {
    // Taken out of the rest, because the spread below would otherwise put the number of days over
    // the computed time.
    for (const [contact, status, daysAgo, { mailedAt, ...more } = {}] of friends) {
      // Shifts each time by up to ten hours, the same on every start: 2 days ago becomes 238
      // minutes earlier still.
      const updatedAt = now - daysAgo * day - ((daysAgo * 7919) % 600) * minute;
      // The spread comes last, so that a tuple's bonus and shared replace the zeros. Whoever has a
      // bonus counts as qualified from updatedAt.
      const invitee: Invitee = {
        id: all.length + 1,
        referrerID,
        contact,
        status,
        updatedAt,
        mailedAt: mailedAt && now - mailedAt * day,
        qualifiedAt: more.bonus ? updatedAt : undefined,
        bonus: 0,
        shared: 0,
        interest: new BigNumber(0),
        owed: new BigNumber(0),
        ...more,
      };
      // The next id is the length of this list plus one, so each invitee must be in it before the
      // next is made. The ids run on across both referrers.
      all.push(invitee);
      const entry = { customerID: referrerID, asset: 'USD', account: 'available', reference: `friend-${invitee.id}` };
      if (invitee.bonus) world.ledger.post({ ...entry, kind: 'referralBonus', amount: invitee.bonus, at: updatedAt });
      if (invitee.shared) {
        world.ledger.post({ ...entry, kind: 'referralInterest', amount: invitee.shared, at: now - day });
      }
    }
  }
}
