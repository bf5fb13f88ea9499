import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { clipboard } from '../../../platform/clipboard';
import { shorten, WalletAddressInput } from './WalletAddressInput';

const address = '0x71C7656EC7ab88b098defB751B7401B5f6d8976F';

test.each([
  ['an address', { address }, true, [[address]]],
  ['an address that is still loading', { address, loading: true }, true, []],
  ['no address', {}, true, []],
  ['an address, where the browser forbids it', { address }, false, [[address]]],
])('copying %s', async (_case, props, isAllowed, copied) => {
  const setText = jest.spyOn(clipboard, 'setText').mockReset();
  if (isAllowed) setText.mockResolvedValue();
  else setText.mockRejectedValue(new Error('forbidden'));
  await render(<WalletAddressInput {...props} />);
  await act(() => fireEvent.press(screen.getByLabelText('Copy')));
  expect(setText.mock.calls).toEqual(copied);
  expect(Boolean(screen.queryByText('Copied'))).toBe(isAllowed && copied.length > 0);
});

test('a long address keeps both ends', () => {
  expect(shorten(address, 21)).toBe('0x71C7656E…B5f6d8976F');
  expect(shorten(address, 60)).toBe(address);
  expect(shorten(address, 0)).toBe(address);
});
