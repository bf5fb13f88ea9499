import { act } from '@testing-library/react-native';
import { codeAt } from '../../../backend/areas/authenticator';
import { authenticatorsOf } from '../../../backend/areas/secondFactor';
import type { Backend } from '../../../backend/server';
import type { Customer } from '../../../backend/world';
import { AuthServices } from '../../api';
import { signIn } from '../../api/forTests';
import { type RouteParams, type RouteRequest, resetTo } from '../../navigation';
import { openApp } from '../../navigation/forTests';

export const key = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

/** What an authenticator with this key shows next. */
export function nextCode({ world }: Backend, of = key) {
  world.clock.move(30_000);
  return codeAt(of, world.clock.now());
}

/** Opens a screen for the first customer, whose factors are as given. */
export async function open<Name extends keyof RouteParams>(
  { world }: Backend,
  name: Name,
  params?: RouteParams[Name],
  factors: Customer['profile'] = {},
) {
  const customer = world.customers[0]!;
  authenticatorsOf(world).delete(customer.ID);
  await signIn(customer.Email);
  if (factors.TwoFAOn) authenticatorsOf(world).set(customer.ID, key);
  Object.assign(customer.profile, { TwoFAOn: false, AuthPhoneNumber: '' }, factors);
  await AuthServices.getUserProfile();
  await openApp();
  await act(() => resetTo([{ name: 'SECURITY' }, { name, params } as RouteRequest]));
  return customer;
}
