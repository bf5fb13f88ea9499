import type { Customer, World } from '../../world.ts';
import { permissionOf } from './book.ts';

/** What is read as another letter, and has no accent that could be taken off. */
const alike: Record<string, string> = {
  '0': 'o',
  '1': 'i',
  '5': 's',
  æ: 'a',
  đ: 'd',
  ı: 'i',
  l: 'i',
  ł: 'i',
  ø: 'o',
  œ: 'o',
  ß: 's',
};

/** The words of a name as they are read at a glance: without capitals and accents. */
const glance = (name: unknown) =>
  [
    ...String(name ?? '')
      .normalize('NFKD')
      .replaceAll(/\p{M}/gu, '')
      .toLowerCase(),
  ]
    .map((letter) => alike[letter] ?? letter)
    .join('')
    .replaceAll('rn', 'm')
    .split(/[\s.,_'’-]+/);
const read = (name: unknown) => glance(name).join('');

/** Of a name, which goes along with everything that its owner writes. */
const longestName = 100;

/** Wherever they stand in a name, and however they go on: "Official Support", "Moderator 2". */
const offices = ['Tarvelle', 'support', 'moderator', 'helpdesk', 'customercare', 'customerservice'];
/** As a word of its own: there is badminton, too. */
const title = /^(admin.*|.*admin|staff|mod)$/;

/** Whether a name would be taken for the platform's, or for that of somebody who answers for it. */
function speaksForUs(world: World, name: unknown): boolean {
  const whole = read(name);
  const staff = world.customers.filter(permissionOf).map(({ profile }) => profile.FullName);
  return (
    // Signs and the letters of other alphabets can look like any of ours.
    /[^a-z\d]/.test(whole) ||
    whole === 'admin' ||
    glance(name).some((word) => title.test(word)) ||
    [...offices, ...staff].some((one) => whole.includes(read(one)))
  );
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

/** Whether somebody may call themselves so: nobody takes them for another. */
export const mayBeCalled = (world: World, customer: Customer, name: unknown): boolean =>
  String(name).length <= longestName &&
  (Boolean(permissionOf(customer)) || !speaksForUs(world, name)) &&
  !world.customers.some((other) => other !== customer && read(nameOf(world, other)) === read(name));
