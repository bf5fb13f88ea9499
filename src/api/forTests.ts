import { waitFor } from '@testing-library/react-native';
import type { Met } from '../../backend/faults';
import { deleteAlert, deleteToast, setAccessToken, store, storeReady } from '../store';
import { AuthServices } from './auth';

/** Signs a made-up customer in, whose profile is not loaded yet. */
export async function signIn(email = 'ada@example.com') {
  await storeReady;
  const { token } = await AuthServices.signIn({ email, password: 'Savings2027!' });
  store.dispatch(setAccessToken(token, ''));
}

/** What the application has just told in passing. */
export const toast = () => store.getState().toast.toasts[0];

export const says = (message: string) => waitFor(() => expect(toast()?.message).toBe(message));

/** Takes away whatever the application has told: the next test shall not find it. */
export function forgetNotices() {
  store.dispatch(deleteToast(toast()?.timestamp));
  store.dispatch(deleteAlert());
}

/**
 * Until what a fault met has its answer, one that was held too, and the application has read it: only then a test can tell
 * that nothing comes of it.
 */
export async function answered(fault: Met) {
  fault.letGo();
  await waitFor(() => expect(fault.isAnswered).toBe(true));
}
