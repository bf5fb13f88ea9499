import { setTimeout as pause } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCurrentRoute, resetTo } from '..';
import { layerGone, openApp, openScreens } from '../forTests';

jest.mock('../screenOf', () => ({ screenOf: () => () => null }));

const press = (role: string, name: string | RegExp) => fireEvent.press(screen.getByRole(role as 'tab', { name }));

beforeEach(async () => {
  await openApp();
  await act(() => resetTo([{ name: 'MAIN', params: { initial: 'COMMUNICATE' } }]));
});

test('opens with the tab that was asked for, and goes where it is pressed', async () => {
  expect(getCurrentRoute()?.name).toBe('COMMUNICATE');
  await press('tab', 'Account');
  expect(getCurrentRoute()?.name).toBe('ACCOUNT');
  expect(screen.getByRole('tab', { name: 'Account' })).toBeSelected();
});

test('the first choice of the quick actions counts', async () => {
  await press('button', 'Quick actions');
  // They take no press earlier.
  await pause(300);
  const [lend, deposit] = [/Lend USD/, /Deposit/].map((name) => screen.getByRole('button', { name }));
  await fireEvent.press(lend!);
  await fireEvent.press(deposit!);
  await fireEvent.press(lend!);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('INVEST'));
  await layerGone();
  expect(openScreens()).toBe('[MAIN,INVEST]');
  expect(screen.queryByRole('button', { name: /Deposit/ })).toBeNull();
});
