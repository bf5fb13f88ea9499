import { act, render, screen } from '@testing-library/react-native';
import { AppNavigation, getCurrentRoute, isLocked, navigate, navigationRef, resetNavigationUnAuth, resetTo } from '.';

/** What lies open: the root stack, and the main stack in brackets. */
function open(): string {
  const state = navigationRef.getRootState();
  return (state?.routes ?? [])
    .map((route) => (route.name === 'ROOT' ? `[${route.state?.routes.map((inner) => inner.name)}]` : route.name))
    .join(' ');
}

beforeEach(async () => {
  await render(<AppNavigation />);
});

test('nothing is open to links before the first screen is decided', () => {
  expect(isLocked()).toBe(true);
});

test('navigate returns to an open screen, and reaches under what lies on top', async () => {
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'SECURITY' }]));
  await act(() => navigate('SMS_CONFIRMATION_STEP_1'));
  await act(() => navigate('SECURITY', { from: 'sms' }));
  expect(open()).toBe('[MAIN,SECURITY]');
  expect(getCurrentRoute()?.params).toEqual({ from: 'sms' });

  await act(() => navigate('LOTTERY'));
  await act(() => navigate('LOCK_SCREEN'));
  expect(open()).toBe('[MAIN,SECURITY,LOCK_SCREEN]');
  expect(isLocked()).toBe(true);
  expect(screen.getByText('LOCK_SCREEN')).toBeTruthy();
});

test.each([
  ['the lottery lies over the tabs', [{ name: 'MAIN' }, { name: 'LOTTERY' }], '[SIGN_IN]'],
  ['the lock screen is open', [{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }], '[MAIN,LOCK_SCREEN]'],
  ['sign-in lies under another screen', [{ name: 'SIGN_IN' }, { name: 'SIGN_UP' }], '[SIGN_IN,SIGN_UP]'],
])('a lost session while %s', async (_case, routes, after) => {
  await act(() => resetTo(routes));
  await act(() => resetNavigationUnAuth());
  expect(open()).toBe(after);
});

test('a reset to a screen that does not exist changes nothing', async () => {
  await act(() => resetTo([{ name: 'MAIN' }]));
  expect(resetTo([{ name: 'MAIN' }, { name: 'PET_DONATION' }])).toBe(false);
  expect(open()).toBe('[MAIN]');
});
