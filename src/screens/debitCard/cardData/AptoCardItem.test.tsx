import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { DebitCardServices, readCardRecord } from '../../../api';
import { leave, visit } from '../../../navigation/forTests';
import { navigate } from '../../../navigation/navigationRef';
import { type AppStateName, appState } from '../../../platform/appState';
import type { WebPageProps } from '../../../platform/webPage';
import { setToast } from '../../../store';

let page: WebPageProps;
/** Whether a page is there with all its parts as soon as it is drawn. */
let mockIsQuick = true;
const mockRun = jest.fn();
jest.mock('../../../platform/webPage', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    WebPage(props: WebPageProps) {
      page = props;
      useImperativeHandle(props.ref, () => ({ run: mockRun }));
      useEffect(() => {
        if (mockIsQuick) props.onLoaded?.();
      }, [props.html]);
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
  mockIsQuick = true;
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
  ['an error can be reported', () => setToast({ message: 'common.error' })],
])('the data go as soon as %s', async (_case, leaveThem) => {
  await show();
  await act(async () => leaveThem());
  await waitFor(() => expect(last()).toBe('AptoPCISdk.hidePCIData()'));
});

test('another page begins masked, the eye says so, and what it is asked for meanwhile is shown once it is there', async () => {
  await show();
  eye('Hide');
  const before = page.html;
  mockIsQuick = false;
  const { id = '' } = readCardRecord('issue_card') ?? {};
  await act(() => DebitCardServices.getCardInfo(id));
  expect(page.html).not.toBe(before);
  mockRun.mockClear();
  await show();
  expect(mockRun).not.toHaveBeenCalled();
  await act(async () => page.onLoaded?.());
  expect(mockRun.mock.calls).toEqual([['AptoPCISdk.showPCIData()']]);
  eye('Hide');

  // The same one, loaded anew.
  await act(async () => page.onLoaded?.());
  expect(last()).toBe('AptoPCISdk.hidePCIData()');
  await show();
  expect(last()).toBe('AptoPCISdk.showPCIData()');
});
