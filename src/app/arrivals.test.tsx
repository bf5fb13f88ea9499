import { act, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import { backendForTests } from '../../backend/forTests';
import { AuthServices } from '../api';
import { signIn } from '../api/forTests';
import { CodePushUpdateNewBadge } from '../features';
import { AppNavigation, resetTo } from '../navigation';
import { shows } from '../navigation/forTests';
import { showSystemAlert } from '../platform/alert';
import { appState } from '../platform/appState';
import { storage } from '../platform/storage';
import { settings } from '../settings';
import { setAlert, setEnabledBiometry, setNotifyBadge, setToast, signOut, store } from '../store';
import { Curtain } from './Curtain';
import { handleDynamicLink } from './links';
import { watchAbsence } from './lock';
import { openNotification } from './notifications';
import { UnlessLocked } from './UnlessLocked';

const waiting = async () => JSON.parse((await storage.getItem('NOTIFY_URL')) || 'null');
const link = (query: string) => act(() => handleDynamicLink({ url: `${settings.DOMAIN_URL}app?${query}` }));
const notify = (launchURL?: string) => act(() => openNotification({ launchURL, title: 'News' }));

backendForTests();

beforeEach(async () => {
  await signIn();
  store.dispatch(setEnabledBiometry(false));
  await AuthServices.getUserProfile();
  await storage.removeItem('NOTIFY_URL');
  await render(
    <Provider store={store}>
      <AppNavigation />
      <UnlessLocked>
        <CodePushUpdateNewBadge />
      </UnlessLocked>
    </Provider>,
  );
  await shows('[MAIN]');
});

test.each([
  ['href=GIFT_BOX', '[MAIN,GIFT_BOX]'],
  ['href=SHORT_SELLING_BASIC', '[MAIN,SHORT_SELLING_MENU,SHORT_SELLING_BASIC]'],
  ['href=NFT_REWARD', '[MAIN] NFT_REWARD_GROUP'],
  ['href=LOTTERY_DASHBOARD', '[MAIN] LOTTERY'],
  ['href=BUDGETING_BOTTOM_TAB', '[MAIN] BUDGETING_BOTTOM_TAB'],
  // Only one pair is read, to its next "=".
  ['href=GIFT_BOX&utm=fb', '[MAIN]'],
  ['href=LOCK_SCREEN', '[MAIN]'],
  ['href=constructor', '[MAIN]'],
])('the web address ?%s opens %s', async (query, after) => {
  await link(query);
  await shows(after);
});

test.each([
  ['tarvelle://membership', '[MAIN,MEMBERSHIP]'],
  ['tarvelle://submit-kyc', '[MAIN,SUBMIT_KYC_GROUP]'],
  ['tarvelle://lottery?id=5', '[MAIN] LOTTERY'],
  ['tarvelle://chat-support?id=7', '[MAIN,CHAT_SUPPORT,CHAT_SUPPORT_GROUP]'],
  ['tarvelle://nowhere', '[MAIN]'],
  [undefined, '[MAIN]'],
])('a notification about %s opens %s', async (launchURL, after) => {
  await notify(launchURL);
  await shows(after);
  expect(await waiting()).toBeNull();
});

describe.each([
  ['the lock screen is open', () => resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]), '[MAIN,LOCK_SCREEN]'],
  [
    'a password is asked for over it',
    () => resetTo([{ name: 'LOCK_SCREEN' }, { name: 'SIGN_IN' }]),
    '[LOCK_SCREEN,SIGN_IN]',
  ],
  // Without a finger to show, a stored session ends there.
  ['the sign-in screen is open', () => resetTo([{ name: 'SIGN_IN' }]), '[SIGN_IN]'],
])('while %s', (_case, lock, locked) => {
  test.each([
    ['a link', () => link('href=LOTTERY_DASHBOARD'), { name: 'LOTTERY', params: { screen: 'LOTTERY_DASHBOARD' } }],
    ['a notification', () => notify('tarvelle://voucher?id=7'), { name: 'EVOUCHER', params: { id: '7' } }],
  ])('%s waits', async (_what, arrive, target) => {
    await act(lock);
    await shows(locked);
    await arrive();
    await shows(locked);
    expect(await waiting()).toEqual(target);
  });
});

test('a notification that was opened while the lock closes stays behind it', async () => {
  const write = storage.setItem;
  const slow = jest.spyOn(storage, 'setItem').mockImplementation(async (key, value) => {
    await write(key, value);
    if (value === '') resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]);
  });
  await notify('tarvelle://chat-support');
  slow.mockRestore();
  await shows('[MAIN,LOCK_SCREEN]');
  expect(await waiting()).toEqual({ name: 'CHAT_SUPPORT_GROUP' });
});

test('signed out, nothing opens; where somebody came from is remembered all the same', async () => {
  await act(() => store.dispatch(signOut()));
  await link('href=INVEST');
  await notify('tarvelle://invest');
  await link('downloadFrom=friend');
  // What the home tab asks for is refused from now on.
  await shows('[SIGN_IN]');
  expect(store.getState().account.signUpFromSource).toBe('friend');
});

test.each([
  ['5 minutes away', true, ['inactive', 'background'], 300_000, '[MAIN,LOCK_SCREEN]'],
  ['an hour with the clock turned back', true, ['background'], -3_600_000, '[MAIN,LOCK_SCREEN]'],
  ['a second less', true, ['background'], 299_000, '[MAIN] LOTTERY'],
  ['an hour away without biometric login', false, ['background'], 3_600_000, '[MAIN] LOTTERY'],
  ['biometric login came on while away', true, [], 3_600_000, '[MAIN] LOTTERY'],
] as const)('%s', async (_case, enabled, leaving, away, after) => {
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'LOTTERY' }]));
  await shows('[MAIN] LOTTERY');
  let now = 0;
  const change = watchAbsence(leaving.length ? 'active' : 'background', () => now);
  store.dispatch(setEnabledBiometry(enabled));
  for (const state of leaving) change(state);
  now += away;
  await act(() => change('active'));
  await shows(after);
});

test('what lay above the screens is neither seen nor answered once the lock has closed', async () => {
  const sell = jest.fn();
  const system = jest.spyOn(Alert, 'alert');
  const answer = showSystemAlert({ title: 'Sell?', buttons: [{ text: 'Sell', onPress: sell }] });
  await act(() => {
    store.dispatch(setAlert('Sell?'));
    store.dispatch(setToast({ message: 'Your bank said no' }));
    store.dispatch(setNotifyBadge({ title: 'You won $5' }));
  });
  await screen.findByText('You won $5');
  store.dispatch(setEnabledBiometry(true));
  let now = 0;
  const change = watchAbsence('active', () => now);
  change('background');
  now = 300_000;
  await act(() => change('active'));
  await shows('[MAIN,LOCK_SCREEN]');
  expect(store.getState().toast).toMatchObject({ alert: null, toasts: [] });
  expect(screen.queryByText('You won $5')).toBeNull();
  system.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(await answer).toBeUndefined();
  expect(sell).not.toHaveBeenCalled();
  store.dispatch(setNotifyBadge(null));
});

test.each([
  ['who locks the application', true],
  ['others', false],
])('the list of open applications shows nothing of %s: %s', async (_who, locks) => {
  const current = jest.spyOn(appState, 'current').mockReturnValue('inactive');
  store.dispatch(setEnabledBiometry(locks));
  await render(
    <Provider store={store}>
      <Curtain />
    </Provider>,
  );
  expect(screen.queryByTestId('curtain') !== null).toBe(locks);
  current.mockRestore();
});
