import type { Customer, World } from '../../world.ts';
import { permissionOf } from './book.ts';

/** Letters that nobody can tell from these. */
const alike: Record<string, string> = {
  a: 'аα',
  c: 'сϲ',
  e: 'еε',
  h: 'һ',
  j: 'ј',
  k: 'кκ',
  l: 'i1ıіιӏ',
  m: 'м',
  n: 'п',
  o: '0оοσ',
  p: 'рρ',
  s: 'ѕ5',
  t: 'тτ',
  u: 'υ',
  v: 'ν',
  x: 'хχ',
  y: 'уγ',
};
const letters = new Map(Object.entries(alike).flatMap(([letter, others]) => [...others].map((one) => [one, letter])));

/** A name as it is read at a glance: without capitals, accents, blanks and signs. */
const glance = (name: unknown) =>
  [
    ...String(name ?? '')
      .normalize('NFKD')
      .toLowerCase()
      .replaceAll(/[^\p{L}\p{N}]/gu, ''),
  ]
    .map((letter) => letters.get(letter) ?? letter)
    .join('');

/** Of a name, which goes along with everything that its owner writes. */
export const longestName = 100;

/** Wherever they stand in a name, and however they go on: "Official Support", "Administrator 2". */
const offices = ['Tarvelle', 'support', 'moderator', 'administrator', 'helpdesk', 'customercare', 'customerservice'];

/** Whether a name would be taken for the platform's, or for that of somebody who answers for it. */
export function speaksForUs(world: World, name: unknown): boolean {
  const read = glance(name);
  const staff = world.customers.filter(permissionOf).map(({ profile }) => profile.FullName);
  return read === glance('admin') || [...offices, ...staff].some((one) => read.includes(glance(one)));
}

/** As a person is called in the chat. */
export function nameOf(world: World, customer: Customer | undefined): string {
  if (!customer) return 'Tarvelle';
  const { UserName, FullName } = customer.profile;
  if (permissionOf(customer)) return String(FullName);
  // Who has signed up a moment ago has no name yet, and their address is nobody's business.
  const name = String(UserName || FullName || 'Member');
  return speaksForUs(world, name) ? 'Member' : name;
}
