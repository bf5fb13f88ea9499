import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { backendForTests } from '../../backend/forTests';
import type { UserActivity } from '../api';
import { type ScreenProps, ScreenStack } from '../components/pages/screen';
import { setAccessToken, setUserProfile, signOut, store } from '../store';
import { VERSION_APP } from '../tables';
import {
  getCurrentRoute,
  isLocked,
  navigate,
  navigationRef,
  type RouteRequest,
  resetNavigationUnAuth,
  resetTo,
} from '.';
import { openApp, openScreens } from './forTests';
import { openLink } from './links';

const backend = backendForTests();

/** Says what it was opened for, as a form does. */
function MockInvest({ navigation }: ScreenProps) {
  useEffect(() => navigation.setParams({ logUserAction: 'initiate_invest' }), [navigation]);
  return <View />;
}
/** An area with a stack of its own, whose first route is named like the one that holds it. */
const MockBudgeting = () => (
  <ScreenStack
    screens={{
      BUDGETING_BOTTOM_TAB: () => null,
      BUDGETING_BUDGET_LIST: () => null,
      BUDGETING_BUDGET_DETAIL: () => null,
    }}
  />
);
const mockScreens: Record<string, React.ComponentType<never>> = {
  INVEST: MockInvest,
  BUDGETING_BOTTOM_TAB: MockBudgeting,
};
// What lies behind the routes is none of this file's concern.
jest.mock('./screenOf', () => ({
  screenOf: (route: string) => mockScreens[route] ?? (() => null),
}));

beforeEach(async () => {
  await openApp();
});

test('nothing is open to links before the first screen is decided', () => {
  expect(isLocked()).toBe(true);
});

test('navigate returns to an open screen, and reaches under what lies on top', async () => {
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'SECURITY' }]));
  await act(() => navigate('SMS_CONFIRMATION_STEP_1'));
  // Links hand over what they hold, wanted or not.
  await act(() => navigate('SECURITY', { from: 'sms' } as never));
  expect(openScreens()).toBe('[MAIN,SECURITY]');
  expect(getCurrentRoute()?.params).toEqual({ from: 'sms' });

  await act(() => navigate('LOTTERY'));
  await act(() => navigate('SMS_CONFIRMATION_STEP_1'));
  expect(openScreens()).toBe('[MAIN,SECURITY,SMS_CONFIRMATION_STEP_1]');
});

test('a name that stands in two navigators is looked for in the innermost first', async () => {
  const inner = () =>
    navigationRef
      .getRootState()
      ?.routes.at(-1)
      ?.state?.routes.map(({ name }) => name);
  // A menu opens the same entry each time.
  const entry = { screen: 'BUDGETING_BUDGET_LIST' } as const;
  for (const _visit of [1, 2]) {
    await act(() => resetTo([{ name: 'MAIN' }]));
    await act(() => navigate('BUDGETING_BOTTOM_TAB', entry));
    expect(inner()).toEqual(['BUDGETING_BUDGET_LIST']);
  }
  await act(() => navigate('BUDGETING_BOTTOM_TAB'));
  await act(() => navigate('BUDGETING_BUDGET_DETAIL' as 'ABOUT'));
  await act(() => navigate('BUDGETING_BUDGET_LIST' as 'ABOUT'));
  expect(inner()).toEqual(['BUDGETING_BUDGET_LIST']);
  expect(openScreens()).toBe('[MAIN] BUDGETING_BOTTOM_TAB');

  await act(() => navigationRef.dispatch(StackActions.replace('LOTTERY')));
  expect(openScreens()).toBe('[MAIN] LOTTERY');
});

test.each<[string, RouteRequest[], string]>([
  ['the lottery lies over the tabs', [{ name: 'MAIN' }, { name: 'LOTTERY' }], '[SIGN_IN]'],
  ['the lock screen is open', [{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }], '[MAIN,LOCK_SCREEN]'],
  ['sign-in lies under another screen', [{ name: 'SIGN_IN' }, { name: 'SIGN_UP' }], '[SIGN_IN,SIGN_UP]'],
])('a lost session while %s', async (_case, routes, after) => {
  await act(() => resetTo(routes));
  await act(() => resetNavigationUnAuth());
  expect(openScreens()).toBe(after);
});

test('routes and their params are known to the compiler', () => {
  const steps = [
    () => navigate('INVEST_CONFIRM_USD', { id: 5 }),
    // @ts-expect-error: it shows one order
    () => navigate('INVEST_CONFIRM_USD'),
    // @ts-expect-error: its order has a number
    () => navigate('INVEST_CONFIRM_USD', { order: 5 }),
    // @ts-expect-error: it takes nothing
    () => navigate('LOGIN_ACTIVITY', { id: 5 }),
    // @ts-expect-error: no navigator has it
    () => navigate('PET_DONATION'),
    // @ts-expect-error: the same holds for what is opened together
    () => resetTo([{ name: 'MAIN' }, { name: 'INVEST_CONFIRM_USD' }]),
  ];
  expect(steps).toHaveLength(6);
});

test('a reset to a screen that does not exist changes nothing', async () => {
  await act(() => resetTo([{ name: 'MAIN' }]));
  expect(resetTo([{ name: 'MAIN' }, { name: 'PET_DONATION' as 'ABOUT' }])).toBe(false);
  expect(openScreens()).toBe('[MAIN]');
});

test('the lock is known from the moment that it is asked for', async () => {
  await act(() => {
    resetTo([{ name: 'MAIN' }]);
    expect(isLocked()).toBe(false);
    resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]);
    expect(resetTo([{ name: 'MAIN' }])).toBe(false);
    expect(isLocked()).toBe(true);
  });
  expect(openScreens()).toBe('[MAIN,LOCK_SCREEN]');
});

test('a link from outside opens one of two screens, with nothing from the link, and only to who is signed in', async () => {
  const follow = (url: string) => act(() => openLink({ url }));
  await act(() => resetTo([{ name: 'MAIN' }]));
  await follow('tarvelle://CRYPTO_CREDIT');
  expect(openScreens()).toBe('[MAIN]');

  store.dispatch(setAccessToken('token', ''));
  await follow('tarvelle://TRANSFER_CONFIRM?amount=5');
  await follow('https://elsewhere.example/CRYPTO_CREDIT');
  expect(openScreens()).toBe('[MAIN]');
  await follow('tarvelle://CRYPTO_CREDIT?amount=5');
  expect(openScreens()).toBe('[MAIN,CRYPTO_CREDIT]');
  expect(getCurrentRoute()?.params).toBeUndefined();

  await act(() => resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]));
  await follow('tarvelle://CRYPTO_CREDIT_CONFIRM');
  expect(openScreens()).toBe('[MAIN,LOCK_SCREEN]');
  store.dispatch(signOut());
});

test('each visit is written down once, with what its screen was opened for', async () => {
  const all = backend.world.keep<UserActivity[]>('activities', () => []);
  const written = () => all.filter(({ SubCategory }) => SubCategory.includes('|1001|'));
  const visits = () => written().map(({ SubCategory, Action }) => `${SubCategory.split('|')[0]} ${Action}`);
  store.dispatch(setUserProfile({ ID: 1001 }));

  const steps = [
    () => resetTo([{ name: 'MAIN' }]),
    () => navigate('INVEST'),
    () => navigate('HOME'),
    () => navigate('COMMUNICATE'),
    () => navigationRef.setParams({ seen: true }),
  ];
  for (const [index, step] of steps.entries()) {
    await act(step);
    await waitFor(() => expect(written()).toHaveLength(Math.min(index + 1, 4)));
  }
  expect(visits()).toEqual(['HOME View', 'INVEST initiate_invest', 'HOME View', 'COMMUNICATE View']);
  expect(written()[0]).toMatchObject({
    Category: 'Home',
    URL: '/',
    SubCategory: `HOME|v${VERSION_APP}(1)|1001|cellular`,
  });
  store.dispatch(signOut());
});
