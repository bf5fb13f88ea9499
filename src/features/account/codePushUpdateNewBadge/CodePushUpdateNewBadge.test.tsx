import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { loadTexts } from '../../../i18n';
import { type BadgeNotice, setNotifyBadge, store } from '../../../store';
import { CodePushUpdateNewBadge } from '.';

const raise = (notice: BadgeNotice) => act(async () => void setNotifyBadge(notice));
const wait = () => act(async () => void (await jest.advanceTimersByTimeAsync(2000)));
const press = async (text: string) => {
  await fireEvent.press(await screen.findByText(text));
  await wait();
};

beforeAll(() => loadTexts());
beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <Provider store={store}>
      <CodePushUpdateNewBadge />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a notice that comes while another leaves is shown next', async () => {
  const onClose = jest.fn();
  await raise({ title: 'First', onClose, btnPress: () => setNotifyBadge({ title: 'Second' }) });
  await press('Go!');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Close'));
  await wait();
  expect(screen.queryByText('Second')).toBeNull();
  expect(store.getState().toast.notifyBadge).toBeNull();
});

// The link comes from a push message.
test.each([
  ['https://example.com/prize', 1],
  ['tarvelle://gift', 1],
  ['javascript:alert(1)', 0],
  ['file:///etc/passwd', 0],
  ['tel:+1900555', 0],
])('a notice that leads to %s', async (actionLink, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockRejectedValue(new Error('nobody'));
  await raise({ actionLink });
  await press('Go!');
  expect(openURL).toHaveBeenCalledTimes(opened);
});
