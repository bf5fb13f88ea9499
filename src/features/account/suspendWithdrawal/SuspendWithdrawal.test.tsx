/*
 * Draws the notice with a mocked navigation and follows its link through to the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setAlert, store } from '../../../store';
import { SuspendWithdrawal } from '.';

test('the notice names the time, and its link closes the alert that it stands in', async () => {
  const navigate = jest.fn();
  // An alert has to exist first; otherwise the null expected after the press would prove nothing.
  setAlert('Action required', null);
  await render(<SuspendWithdrawal suspendWithdrawalTo="2024-03-05T14:30:00" navigation={{ navigate }} />);
  expect(screen.getByText(/until March 5, 2024 2:30 PM\./)).toBeTruthy();
  await fireEvent.press(screen.getByText('enable email confirmations'));
  expect(store.getState().toast.alert).toBeNull();
  expect(navigate).toHaveBeenCalledWith('SETTING_EMAIL_CONFIRM');
});
