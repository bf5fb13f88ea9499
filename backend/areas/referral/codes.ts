import type { Customer, World } from '../../world.ts';

/** Whose code it is: some places show it in capitals. */
export function customerByCode(world: World, code: unknown): Customer | undefined {
  const wanted = String(code ?? '')
    .trim()
    .toLowerCase();
  return wanted
    ? world.customers.find(({ profile }) => String(profile.ReferralCode ?? '').toLowerCase() === wanted)
    : undefined;
}
