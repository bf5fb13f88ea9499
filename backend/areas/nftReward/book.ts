/*
 * Decides which NFTs a customer has earned, and keeps those that were claimed. A claim puts a
 * token into the book as minting, and a transfer marks a minted one as transferring. Neither
 * finishes by itself: `passTokens` has to be called to complete what is due, and until then a
 * token keeps its old status even when its time is over.
 */
import { refuseLower } from '../../api.ts';
import { day, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { levelsReached } from '../membership/levels.ts';

/**
 * With the quarter days for leap years this is 1826.25 days, so it can differ from the calendar
 * anniversary by some hours.
 */
const fiveYears = 5 * 365.25 * day;

/** What brings an NFT, and when. */
export const rewards = {
  first_deposit: {
    name: 'Icebreaker',
    message: 'You did it!\n\nYour first deposit has arrived. Here is something to remember it by.',
    text: 'Given for a **first deposit**.',
  },
  diamond_membership: {
    name: 'Diamond',
    message: 'You did it!\n\nYou’ve reached our highest level. Only a few ever wear this one.',
    text: 'Given to **Diamond members**.',
  },
  five_years: {
    name: 'Five Years',
    message: 'Happy anniversary!\n\nFive years ago you opened your account. Thank you for staying with us.',
    text: 'Given after **five years** with Tarvelle.',
  },
} as const;
export type RewardType = keyof typeof rewards;
export const types = Object.keys(rewards) as RewardType[];

/** Each can be had in one of these, and shows the video of that name. */
export const colors = { blue: [37, 99, 235], rose: [219, 39, 119], gold: [217, 119, 6] } as const;
export type Color = keyof typeof colors;
export const colorNames = Object.keys(colors) as Color[];

export interface Token {
  id: number;
  customer: Customer;
  type: RewardType;
  color: Color;
  at: number;
  /** It is written into the blockchain, then it can be sent away. */
  status: 'minting' | 'minted' | 'transferring';
  /** When that is over. */
  until: number;
}

/**
 * The first token gets number 41. What was claimed is kept apart from the tokens, because a token
 * leaves the book when it is sent away and its type must not become claimable again.
 */
export const bookOf = (world: World) =>
  world.keep('nft', () => ({ last: 40, tokens: [] as Token[], claimed: new Set<string>() }));

const keyOf = ({ ID }: Customer, type: RewardType) => `${ID} ${type}`;

function hasEarned(world: World, customer: Customer, type: RewardType): boolean {
  const { ID, profile } = customer;
  // Applies to every type; a profile without a level counts as 0.
  if (Number(profile.VerifiedLevel ?? 0) < 6) return false;
  if (type === 'first_deposit') return world.ledger.of(ID, { kind: 'deposit' }).length > 0;
  // A date that can't be read gives NaN, and the comparison is then false: not earned.
  if (type === 'five_years') return Date.parse(String(profile.CreatedAt ?? '')) + fiveYears <= world.clock.now();
  // Looks at the whole past, so it stays earned after the points have gone. Free upgrades don't
  // count, as they add no points to the total.
  return levelsReached(world, customer).some(({ level }) => level === 3);
}

/** What the customer can still choose a colour of. */
export const claimable = (world: World, customer: Customer) =>
  types.filter((type) => !bookOf(world).claimed.has(keyOf(customer, type)) && hasEarned(world, customer, type));

/** Made a while later. */
export function claim(world: World, customer: Customer, type: RewardType, color: Color, at = world.clock.now()) {
  // Doesn't check whether the type was earned or claimed before: the caller asks `claimable`
  // first.
  const book = bookOf(world);
  book.claimed.add(keyOf(customer, type));
  // Counted separately, since the length of the list shrinks with transfers and would give a
  // number twice.
  book.last += 1;
  book.tokens.push({ id: book.last, customer, type, color, at, status: 'minting', until: at + minute });
}

/**
 * Compares the customer objects, not their IDs.
 */
export const tokensOf = (world: World, customer: Customer) =>
  bookOf(world).tokens.filter((token) => token.customer === customer);

/** Sends an NFT away: it leaves the customer a while later. */
export function transfer(world: World, customer: Customer, id: unknown, address: unknown) {
  // The ID may come as text: "41" finds token 41, and what is no number finds none.
  const token = tokensOf(world, customer).find((one) => one.id === Number(id));
  // An unknown token is refused here too, as its status is undefined.
  if (token?.status !== 'minted') throw refuseLower('not_transferable', 'This NFT can’t be transferred now.');
  if (!/^0x[a-fA-F0-9]{40}$/.test(String(address))) throw refuseLower('invalid_address', 'This address is invalid.');
  token.status = 'transferring';
  token.until = world.clock.now() + minute;
}

/** What is done on the blockchain takes its time. */
export function passTokens(world: World, customer: Customer) {
  const book = bookOf(world);
  // `tokensOf` gives a new list, so removing a token from the book below doesn't make the loop
  // skip the next one.
  for (const token of tokensOf(world, customer)) {
    if (token.status === 'minted' || token.until > world.clock.now()) continue;
    const { name } = rewards[token.type];
    // Bears the time when the step was over, not that of this call: claimed at 12:00 and looked at
    // by 12:10, the message says 12:01.
    const message = { about: 'reward', link: 'tarvelle://nft-rewards', at: token.until } as const;
    if (token.status === 'minting') {
      token.status = 'minted';
      tell(world, customer.ID, {
        ...message,
        title: 'Your NFT is ready',
        text: `${name} is yours now. Come and see it!`,
      });
    } else {
      book.tokens.splice(book.tokens.indexOf(token), 1);
      const text = `${name} has arrived at its new address.`;
      tell(world, customer.ID, { ...message, title: 'Your NFT has been transferred', text });
    }
  }
}
