import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadTexts } from '../../../i18n';
import { Picker } from '../picker';

const coins = [
  { Name: 'Bitcoin', Symbol: 'BTC' },
  { Name: 'Ethereum', Symbol: 'ETH' },
  { Symbol: null, note: 'an incomplete record' },
];
type Coin = (typeof coins)[number];
const readers = { getLabelOption: (coin: Coin) => coin.Name, getValueOption: (coin: Coin) => coin.Symbol };
const wait = () => act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
const open = async () => {
  await fireEvent.press(screen.getByRole('combobox'));
  await wait();
};
const rows = () => screen.getAllByRole('radio').map((row) => row.props['aria-label'] ?? row.props.accessibilityLabel);

beforeAll(() => loadTexts());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a search finds by symbol, shows when nothing fits, and is forgotten with the list', async () => {
  const onChange = jest.fn();
  await render(<Picker label="Coin" options={coins} value={coins[1]} onChange={onChange} {...readers} />);
  await open();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Ethereum');

  await fireEvent.changeText(screen.getByLabelText('Search'), ' btc ');
  await wait();
  expect(rows()).toEqual(['Bitcoin']);
  await fireEvent.changeText(screen.getByLabelText('Search'), 'doge');
  await wait();
  expect(screen.getByText('No records')).toBeTruthy();

  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await wait();
  await open();
  expect(rows()).toHaveLength(3);
  await fireEvent.press(screen.getByText('Bitcoin'));
  await wait();
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(onChange).toHaveBeenCalledWith(coins[0]);
  expect(screen.queryByRole('radio')).toBeNull();
});
