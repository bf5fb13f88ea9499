import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../store';
import { AppNavigation, getCurrentRoute, navigationRef, resetTo } from '..';

jest.mock('../screens', () => ({ screenOf: () => () => null }));

const press = (role: string, name: string | RegExp) => fireEvent.press(screen.getByRole(role as 'tab', { name }));

beforeEach(async () => {
  await render(
    <Provider store={store}>
      <AppNavigation />
    </Provider>,
  );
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
  const [lend, deposit] = [/Lend USD/, /Deposit/].map((name) => screen.getByRole('button', { name }));
  await fireEvent.press(lend!);
  await fireEvent.press(deposit!);
  await fireEvent.press(lend!);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('INVEST'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name)).toEqual(['MAIN', 'INVEST']);
  expect(screen.queryByRole('button', { name: /Deposit/ })).toBeNull();
});
