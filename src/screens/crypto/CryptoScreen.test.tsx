import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text as mockText } from 'react-native';
import { backendForTests } from '../../../backend/forTests';
import { navigate } from '../../navigation';
import { leave, visit } from '../../navigation/forTests';

const mockSeen: boolean[] = [];
jest.mock('../coins/balances/CoinBalance', () => ({
  CoinBalance: ({ isFocus }: { isFocus: boolean }) => {
    const MockText = mockText;
    mockSeen.push(isFocus);
    return <MockText>{isFocus ? 'in front' : 'behind'}</MockText>;
  },
}));
backendForTests();
afterEach(() => leave());

test('a body works only while the tab is in front, and stays as it was left', async () => {
  await visit('ada@example.com', { name: 'MAIN', params: { screen: 'CRYPTO' } });
  await screen.findByText('in front');
  expect(mockSeen[0]).toBe(false);

  await act(() => navigate('ABOUT'));
  await waitFor(() => expect(screen.queryByText('in front', { includeHiddenElements: true })).toBeNull());
  // It is left again before everything has come to rest.
  await act(() => navigate('MAIN', { screen: 'CRYPTO' }));
  await act(() => navigate('ABOUT'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.queryByText('in front', { includeHiddenElements: true })).toBeNull();

  await act(() => navigate('MAIN', { screen: 'CRYPTO' }));
  await screen.findByText('in front');
  await fireEvent.press(screen.getByRole('tab', { name: 'Crypto-backed Loans' }));
  expect(screen.getByRole('tab', { name: 'Crypto-backed Loans' })).toBeSelected();
});
