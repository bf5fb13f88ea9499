import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { DebitCardServices, readCardRecord } from '../../../api';
import { leave, visit } from '../../../navigation/forTests';
import { navigate } from '../../../navigation/navigationRef';
import { type AppStateName, appState } from '../../../platform/appState';
import type { WebPageProps } from '../../../platform/webPage';
import { setToast, store } from '../../../store';

let page: WebPageProps;
const mockRun = jest.fn();
jest.mock('../../../platform/webPage', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    WebPage(props: WebPageProps) {
      page = props;
      useImperativeHandle(props.ref, () => ({ run: mockRun }));
      return null;
    },
  };
});

const listeners = new Set<(state: AppStateName) => void>();
jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const setAppState = (state: AppStateName) => {
  for (const listener of listeners) listener(state);
};

const backend = backendForTests();
const email = 'card@example.com';
const eye = (name: string) => screen.getByRole('button', { name: `${name} card details` });
const show = () => fireEvent.press(eye('Show'));
const last = () => mockRun.mock.lastCall?.[0];

beforeEach(async () => {
  authenticatorsOf(backend.world).delete(backend.world.customerByEmail(email)!.ID);
  await visit(email, { name: 'APTO_GROUP' });
  await screen.findByRole('button', { name: 'Show card details' });
  await waitFor(() => expect(page.html).toContain('apto-pci-sdk'));
});
afterEach(async () => {
  jest.useRealTimers();
  await leave();
  mockRun.mockClear();
});

test('the data go after 300 seconds in all, and again after as many', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  await show();
  expect(last()).toBe('AptoPCISdk.showPCIData()');
  await pass(100);
  await fireEvent.press(eye('Hide'));
  expect(last()).toBe('AptoPCISdk.hidePCIData()');
  await pass(500);
  await show();
  await pass(199);
  expect(last()).toBe('AptoPCISdk.showPCIData()');
  await pass(1);
  expect(last()).toBe('AptoPCISdk.hidePCIData()');
  await show();
  await pass(299);
  expect(last()).toBe('AptoPCISdk.showPCIData()');
  await pass(1);
  expect(last()).toBe('AptoPCISdk.hidePCIData()');
});

test.each([
  ['another screen lies above', () => navigate('APTO_GROUP', { screen: 'APTO_STATEMENT' })],
  ['another application is in front', () => setAppState('inactive')],
  ['an error can be reported', () => store.dispatch(setToast({ message: 'common.error' }))],
])('the data go as soon as %s', async (_case, leaveThem) => {
  await show();
  await act(async () => leaveThem());
  await waitFor(() => expect(last()).toBe('AptoPCISdk.hidePCIData()'));
});

test('a page that loads anew is masked, and the eye says so', async () => {
  await show();
  eye('Hide');
  const before = page.html;
  const { id = '' } = readCardRecord('issue_card') ?? {};
  await act(() => DebitCardServices.getCardInfo(id));
  expect(page.html).not.toBe(before);
  await act(async () => page.onLoaded?.());
  // It can have been asked for them while it was loading.
  expect(last()).toBe('AptoPCISdk.hidePCIData()');
  await show();
  expect(last()).toBe('AptoPCISdk.showPCIData()');
});
