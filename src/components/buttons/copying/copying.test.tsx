/*
 * Checks what the user is told after copying, with the clipboard replaced by a spy.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadTexts } from '../../../i18n';
import { clipboard } from '../../../platform/clipboard';
import { store } from '../../../store';
import { ConfirmOrderItem1 } from '../../cards/confirmOrderItem';
import { QRCode } from '../../display/qrCode';

// The tests look for translated words such as "Copy", so the texts must be there first.
beforeAll(() => loadTexts());

// Both cases share one store and nothing here empties it, so the case that expects no toast goes
// first.
test.each([
  ['is forbidden', () => Promise.reject(new Error('forbidden')), []],
  ['works', () => Promise.resolve(), ['common.message.copied']],
])('copying an account number that %s', async (_case, setText, messages) => {
  const copied = jest.spyOn(clipboard, 'setText').mockImplementation(setText);
  await render(<ConfirmOrderItem1 label="Account" value="0012345" isCopy />);
  await act(() => fireEvent.press(screen.getByLabelText('Copy')));
  expect(copied).toHaveBeenCalledWith('0012345');
  expect(store.getState().toast.toasts.map((toast) => toast.message)).toEqual(messages);
});

// `getByText` throws when nothing matches, so the bare calls are the checks. The new value must
// bring back "Copy Address".
test('another address is not said to be copied', async () => {
  jest.spyOn(clipboard, 'setText').mockResolvedValue();
  await render(<QRCode value="bc1-one" />);
  await act(() => fireEvent.press(screen.getByText('Copy Address')));
  screen.getByText('Copied');
  await screen.rerender(<QRCode value="bc1-two" />);
  screen.getByText('Copy Address');
});
