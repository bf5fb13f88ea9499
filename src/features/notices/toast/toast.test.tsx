import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { backendForTests } from '../../../../backend/forTests';
import { setToast, store, storeReady, type ToastItem, updateReduxAction } from '../../../store';
import { Toast } from './Toast';

interface Report {
  Device: string;
  Note: string;
  File: { FileName: string; Base64Data: string };
}

const backend = backendForTests();
const reports = () => backend.world.keep<Report[]>('errorReports', () => []);
const capture = jest.fn(async () => 'picture');

const raise = (toast: ToastItem) => act(() => void setToast(toast));
const isGone = () => waitFor(() => expect(store.getState().toast.toasts).toEqual([]));

beforeEach(async () => {
  await storeReady;
  reports().length = 0;
  capture.mockClear();
  store.dispatch(updateReduxAction('requestErrorInfo', { url: 'api/plaid/banks' }));
  await render(
    <Provider store={store}>
      <Toast refViewShoot={{ current: { capture } }} />
    </Provider>,
  );
});

test.each([
  ['an error', {}, true],
  ['an error that needs no report', { no_send_report: true }, false],
  ['a success', { status: 'SUCCESS' }, false],
] as const)('%s can be reported: %#', async (_case, toast, canBeReported) => {
  await raise({ message: 'common.error', ...toast });
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Send Report' }) !== null).toBe(canBeReported);
});

test('what a newer message has replaced doesn’t come up again after it', async () => {
  await raise({ message: 'Your code was wrong' });
  await raise({ message: 'Please try another code', no_send_report: true, isPublic: true, duration: 1 });
  expect(screen.queryByText('Your code was wrong')).toBeNull();
  await isGone();
});

test('a report names what failed, also when the first tokens are refused', async () => {
  const refused = { error: { code: -1076, message: 'invalid recaptcha' } };
  backend.world.faults.add({ path: 'report/error', kind: 'refuse', body: refused, times: 2 });
  await raise({ message: 'Your bank said no' });
  await fireEvent.press(screen.getByRole('button', { name: 'Send Report' }));
  await isGone();
  expect(capture).toHaveBeenCalledTimes(3);
  expect(reports()).toEqual([
    {
      Device: expect.stringMatching(/^ios - .+ - .+ - \d+\.\d+\.\d+\(\d+\)$/),
      Note: expect.stringMatching(
        /^Your bank said no - \[api\/plaid\/banks\] - \[\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d\]$/,
      ),
      File: { FileName: expect.stringMatching(/^guest_\d+\.jpg$/), Base64Data: 'picture' },
    },
  ]);
});

test.each([
  ['every token is refused', { body: { error: { code: -1076 } } }, 6],
  ['the server has a fault', { status: 500 }, 1],
])('a report ends quietly when %s', async (_case, fault, sent) => {
  backend.world.faults.add({ path: 'report/error', kind: 'refuse', times: 9, ...fault });
  await raise({ message: 'Your bank said no' });
  await fireEvent.press(screen.getByRole('button', { name: 'Send Report' }));
  await isGone();
  expect(capture).toHaveBeenCalledTimes(sent);
});

test('who cancels sends nothing', async () => {
  await raise({ message: 'Your bank said no' });
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await isGone();
  expect(reports()).toEqual([]);
});
