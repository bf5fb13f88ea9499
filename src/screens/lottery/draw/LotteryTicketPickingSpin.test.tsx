import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { backendForTests } from '../../../../backend/forTests';
import { signIn } from '../../../api/forTests';
import type { WebPageProps } from '../../../platform/webPage';
import { settings } from '../../../settings';
import { store } from '../../../store';
import { LotteryTicketPickingSpin } from './LotteryTicketPickingSpin';

let page: WebPageProps;
jest.mock('../../../platform/webPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    return null;
  },
}));

const backend = backendForTests();
const start = Date.UTC(2027, 0, 5, 4, 55);
const setShowSpin = jest.fn();
const onGetData = jest.fn();
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const tell = (message: object, origin = new URL(settings.LOTTERY_DRAW_PAGE_URL).origin) =>
  act(() => page.onMessage?.({ data: JSON.stringify(message), origin }));
const drawn = { type: 'completed', data: '07', numIndex: 3 };
const win = () => screen.queryByText('One of your tickets has this number!');

beforeAll(() => signIn());
beforeEach(async () => {
  jest.useFakeTimers({ now: start, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  setShowSpin.mockClear();
  onGetData.mockClear();
  await render(
    <Provider store={store}>
      <LotteryTicketPickingSpin
        timePick="2027-01-05T05:00:00Z"
        setShowSpin={setShowSpin}
        onGetData={onGetData}
        tickets={[{ id: '1', number: '01020704050607' }]}
      />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a number that a ticket holds is celebrated for twelve seconds, and the customer has watched', async () => {
  await tell({ type: 'ready' });
  await tell(drawn, 'https://evil.example');
  expect([onGetData.mock.calls.length, win()]).toEqual([0, null]);
  await tell(drawn);
  expect(onGetData).toHaveBeenCalledWith(true);
  expect(win()).toBeTruthy();
  await pass(11);
  expect(setShowSpin).not.toHaveBeenCalled();
  await pass(1);
  expect(setShowSpin).toHaveBeenCalledWith(false);
  expect(backend.world.keep<number[]>('drawWatchers', () => [])).toEqual([1001]);
});

test('a number at another place of the ticket wins nothing', async () => {
  await tell({ ...drawn, numIndex: 4 });
  expect(win()).toBeNull();
});

test('a draw that tells nothing is left ten minutes after its time', async () => {
  await pass(5 * 60 + 590);
  expect(setShowSpin).not.toHaveBeenCalled();
  await pass(20);
  expect(onGetData).toHaveBeenCalledWith(true);
  expect(setShowSpin).toHaveBeenCalledWith(false);
});

test('a page that can’t be loaded is asked for again', async () => {
  await act(() => page.onFailed?.());
  expect(screen.getByText('Try again')).toBeTruthy();
});
