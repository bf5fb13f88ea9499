import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { World } from '../../../backend/world';
import { AuthServices } from '../../api';
import { Alert } from '../../components';
import { AppNavigation, navigationRef, type RouteRequest, resetTo } from '../../navigation';
import { deleteAlert, deleteToast, setAccessToken, signOut, store, storeReady } from '../../store';

/** Signs a made-up customer in and opens a screen over another, quiet one. */
export async function visit(email: string, route: RouteRequest) {
  await storeReady;
  const { token } = await AuthServices.signIn({ email, password: 'Savings2027!' });
  store.dispatch(setAccessToken(token, ''));
  await Promise.all([AuthServices.getUserProfile(), AuthServices.getInfoLocation()]);
  await render(
    <Provider store={store}>
      <AppNavigation />
      <Alert />
    </Provider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  await act(async () => void resetTo([{ name: 'ABOUT' }, route]));
}

/** The backend refuses a token now and then: not what a test about something else wants. */
export const takeEveryCaptcha = (world: World) =>
  Object.assign(
    world.keep('captcha', () => new Map()),
    { get: () => Number.POSITIVE_INFINITY },
  );

export const toast = () => store.getState().toast.toasts[0]?.message;

export const goodbye = () =>
  act(async () => {
    store.dispatch(deleteAlert());
    store.dispatch(deleteToast(store.getState().toast.toasts[0]?.timestamp));
    store.dispatch(signOut());
  });
