import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AuthServices } from '../api';
import { forgetNotices, signIn } from '../api/forTests';
import { Alert } from '../components';
import { loadForAll } from '../screens/auth/routes';
import { signOut, store } from '../store';
import { AppNavigation, getCurrentRoute, isLocked, navigationRef, type RouteRequest, resetTo } from '.';
import { readyToRecord } from './visits';

/** The application with all its screens, for whoever is signed in. Without a first screen the start looks for it. */
export const openApp = (first?: RouteRequest) =>
  render(
    <Provider store={store}>
      <AppNavigation first={first} />
      <Alert />
    </Provider>,
  );

/** What lies open: the root stack, and the main stack in brackets. */
export const openScreens = () =>
  (navigationRef.getRootState()?.routes ?? [])
    .map((route) => (route.name === 'ROOT' ? `[${route.state?.routes.map((inner) => inner.name)}]` : route.name))
    .join(' ');

/** Screens arrive when they are first opened. */
export const shows = (screens: string) => waitFor(() => expect(openScreens()).toBe(screens));

export const isAt = (route: string) => waitFor(() => expect(getCurrentRoute()?.name).toBe(route));

/** Presses a button, once it is there. */
export const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/** Writes into a field, once it is there. */
export const write = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

/** Signs a made-up customer in and opens a screen over another, quiet one. */
export async function visit(email: string, route: RouteRequest) {
  await signIn(email);
  // What the start loads. Left to it, a question that a test lets fail could be the start's, which signs out then.
  await Promise.all([AuthServices.getUserProfile(), loadForAll()]);
  const quiet = { name: 'ABOUT' } as const;
  await openApp(quiet);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  const isOpen = await act(async () => resetTo([quiet, route]));
  if (isOpen) return;
  throw new Error(
    isLocked()
      ? `${route.name} is behind the lock: unlock first.`
      : `No stack has ${route.name}. Does it stand in its area's routes.ts, and the area in screens.ts? Open a tab by { name: 'MAIN', params: { screen } }, and a screen of a group likewise.`,
  );
}

/**
 * Presses what opens a screen for the first time: React's tools for tests lose sight of one that is still on its way when
 * an ordinary press has ended.
 */
export const pressToOpen = (element: Parameters<typeof fireEvent.press>[0], load: () => Promise<unknown>) =>
  act(async () => {
    void fireEvent.press(element);
    await load();
    await new Promise((done) => setTimeout(done));
  });

/** Until an answered question or a closed sheet has gone: what is pressed before meets it on its way out. */
export const layerGone = () =>
  waitFor(() => expect(screen.queryByTestId('backdrop', { includeHiddenElements: true }) === null).toBe(true));

/** Confirms an order with a code of the authenticator. */
export async function confirmWith(code: string) {
  if (getCurrentRoute()?.name !== 'GOOGLE_AUTHENTICATION') {
    const button = await screen.findByRole('button', { name: 'Confirm' });
    await pressToOpen(button, () => import('../screens/auth/googleAuthentication/GoogleAuthentication'));
  }
  const first = () => screen.getAllByTestId(/^passcode_/)[0];
  // An earlier code is still being looked at.
  await waitFor(() => expect(first()).toHaveDisplayValue(''));
  await waitFor(() => expect(first()).toBeEnabled());
  await fireEvent.changeText(first()!, code);
}

/**
 * Opens the code screen once and goes away again, for tests whose screens open it a while after a press: they would wait
 * for it for ever, as `pressToOpen` tells. `beforeAll(() => meetCodeScreen(email))`.
 */
export async function meetCodeScreen(email: string) {
  await visit(email, { name: 'GOOGLE_AUTHENTICATION', params: { onSubmit: async () => undefined } });
  await screen.findAllByTestId(/^passcode_/);
  await leave();
  await screen.unmount();
}

/** Signs out and forgets what was told, while the application is still open. Nothing is loaded after that. */
export const leave = () =>
  act(async () => {
    forgetNotices();
    store.dispatch(signOut());
    await readyToRecord();
  });
