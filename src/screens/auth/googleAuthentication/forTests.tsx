import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { codeAt } from '../../../../backend/areas/authenticator';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import type { Backend } from '../../../../backend/server';
import type { Customer } from '../../../../backend/world';
import { AuthServices } from '../../../api';
import { Alert } from '../../../components';
import { AppNavigation, resetTo } from '../../../navigation';
import { deleteToast, setAccessToken, store } from '../../../store';

export const key = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

/** What an authenticator with this key shows next. */
export function nextCode({ world }: Backend, of = key) {
  world.clock.move(30_000);
  return codeAt(of, world.clock.now());
}

/** Opens a screen for the first customer, whose factors are as given. */
export async function open({ world }: Backend, name: string, params?: object, factors: Customer['profile'] = {}) {
  const customer = world.customers[0]!;
  authenticatorsOf(world).delete(customer.ID);
  const { token } = await AuthServices.signIn({ email: customer.Email, password: customer.password });
  store.dispatch(setAccessToken(token, ''));
  if (factors.TwoFAOn) authenticatorsOf(world).set(customer.ID, key);
  Object.assign(customer.profile, { TwoFAOn: false, AuthPhoneNumber: '' }, factors);
  await AuthServices.getUserProfile();
  await render(
    <Provider store={store}>
      <AppNavigation />
      <Alert />
    </Provider>,
  );
  await act(() => resetTo([{ name: 'SECURITY' }, { name, params }]));
  return customer;
}

export const toast = () => store.getState().toast.toasts[0];
export const forgetToast = () => void store.dispatch(deleteToast(toast()?.timestamp));
