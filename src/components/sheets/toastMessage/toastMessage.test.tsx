import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ToastMessage } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a message goes after its time, and one that was replaced takes nothing with it', async () => {
  const deleteToast = jest.fn();
  const toast = (timestamp: number) => (
    <ToastMessage key={timestamp} message="" timestamp={timestamp} duration="3000" deleteToast={deleteToast} />
  );
  await render(toast(1));
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  await pass(2000);
  await screen.rerender(toast(2));
  // Movements take no time in tests.
  await pass(2400);
  expect(deleteToast).not.toHaveBeenCalled();
  await pass(200);
  expect(deleteToast.mock.calls).toEqual([[2]]);
});

test('an iPhone reads a message out once', async () => {
  const told = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
  const toast = (duration: number) => <ToastMessage message="Sent" duration={duration} deleteToast={jest.fn()} />;
  await render(toast(3000));
  await screen.rerender(toast(2000));
  expect(told.mock.calls).toEqual([['Sent']]);
});
