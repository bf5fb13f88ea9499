import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { backendForTests } from '../../../../backend/forTests';
import { setUserProfile, store } from '../../../store';
import { DebitCardConfirmOTP } from '.';
import { useCountdown } from './useCountdown';

const backend = backendForTests();

test.each([
  [200, 'pending'],
  [200, 'failed'],
  [500, 'pending'],
])('one message at a time is sent again (the answer: %d, %s)', async (status, verification) => {
  const body = { external_id: `answer ${status} ${verification}`, status: verification };
  backend.world.faults.add({ path: 'debit/cards/verify', kind: 'refuse', status, body, times: 2 });
  store.dispatch(setUserProfile({ ID: 1001, PhoneNumber: '+12025550123' }));
  await render(
    <Provider store={store}>
      <DebitCardConfirmOTP onConfirm={jest.fn()} />
    </Provider>,
  );
  const button = screen.getByRole('button', { name: 'Resend OTP' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  await screen.findByText('Resend in 60s');
  expect(button).toBeDisabled();
  expect(backend.world.faults.take('POST', 'spending-api/debit/cards/verify/')).toBeTruthy();
  const isDone = status === 200 && verification === 'pending';
  expect(screen.queryByText('That code was invalid. Please try again.') === null).toBe(isDone);
  expect(JSON.stringify(store.getState().apto).includes(body.external_id)).toBe(isDone);
});

test('every countdown runs to its end, also when the phone slept meanwhile', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useCountdown(60));
  for (const asleep of [0, 30]) {
    await act(() => result.current.start());
    expect(result.current.left).toBe(60);
    jest.setSystemTime(Date.now() + asleep * 1000);
    await act(() => jest.advanceTimersByTime(1000));
    expect(result.current.left).toBe(59 - asleep);
    await act(() => jest.advanceTimersByTime(59_000));
    expect(result.current.left).toBe(0);
  }
  jest.useRealTimers();
});
