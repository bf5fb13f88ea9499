/*
 * Runs the navigation, alerts, toasts and badge in one rendered tree against a test backend, and
 * checks what opens or is told when something arrives while the application is open, locked or
 * signed out. Before each test a customer signs in, biometric login is switched off, the waiting
 * target is removed and the tree is drawn, so a case starts at [MAIN]. Store, storage and
 * navigation are shared by the tests, which is why that reset matters. Locks are closed by
 * navigating to LOCK_SCREEN or by feeding watchAbsence, and opened through passLock. Held backend
 * requests let an answer arrive at a chosen moment.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import { backendForTests } from '../../backend/forTests';
import { AuthServices, sendOrder } from '../api';
import { answered, signIn } from '../api/forTests';
import { Alert as AppAlert, askAlert, UnlessLocked } from '../components';
import { CodePushUpdateNewBadge, openInstead, Toast, tellLostAnswer } from '../features';
import { AppNavigation, navigate, navigationRef, resetTo } from '../navigation';
import { shows } from '../navigation/forTests';
import { passLock } from '../navigation/navigationRef';
import { showSystemAlert } from '../platform/alert';
import { appState } from '../platform/appState';
import { files } from '../platform/files';
import { ownerOnly } from '../platform/ownerOnly';
import { storage } from '../platform/storage';
import { settings } from '../settings';
import { deleteAlert, setAlert, setEnabledBiometry, setNotifyBadge, setToast, signOut, store } from '../store';
import { Curtain } from './Curtain';
import { handleDynamicLink } from './links';
import { watchAbsence } from './lock';
import { openNotification } from './notifications';
import { watchSession } from './session';

/**
 * A target that has to wait is kept as JSON under NOTIFY_URL. A missing or empty entry is read as
 * the text "null", because JSON.parse would throw on an empty text.
 */
const waiting = async () => JSON.parse((await storage.getItem('NOTIFY_URL')) || 'null');
const link = (query: string) => act(() => handleDynamicLink({ url: `${settings.DOMAIN_URL}app?${query}` }));
const notify = (launchURL?: string) => act(() => openNotification({ launchURL, title: 'News' }));

const backend = backendForTests();

beforeEach(async () => {
  await signIn();
  // The store outlives a test, and several tests below switch this on.
  store.dispatch(setEnabledBiometry(false));
  await AuthServices.getUserProfile();
  await storage.removeItem('NOTIFY_URL');
  await render(
    <Provider store={store}>
      <AppNavigation />
      <AppAlert />
      <Toast refViewShoot={{ current: null }} />
      <UnlessLocked>
        <CodePushUpdateNewBadge />
      </UnlessLocked>
    </Provider>,
  );
  // Links and notifications need a navigation that stands, so no test begins before the first
  // screen is there.
  await shows('[MAIN]');
});

// Each row gives the query and the screens expected after it. "href=GIFT_BOX&utm=fb" yields the
// value "GIFT_BOX&utm", which names no screen. "constructor" is a name that plain objects inherit,
// so it must not pass for a known screen.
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
  // Whether a screen was opened or the address led nowhere, no target may stay stored afterwards.
  expect(await waiting()).toBeNull();
});

// The lost answer's message carries its own way on, which puts INVESTMENT_HISTORY in place of
// INVEST. A notification takes that way first and then adds its screen: [MAIN,INVEST] becomes
// [MAIN,INVESTMENT_HISTORY,MEMBERSHIP]. A sign-out with the same message open must not take it.
test('a notification in place of a lost answer’s button leaves no order’s screen behind it, and a sign-out opens nothing', async () => {
  const lose = () =>
    act(async () => {
      resetTo([{ name: 'MAIN' }, { name: 'INVEST' }]);
      const open = () => openInstead(['INVEST'], 'INVESTMENT_HISTORY');
      tellLostAnswer({ des: 'invest.no_answer', see: 'invest.see_investments', open });
    });
  await lose();
  await notify('tarvelle://membership');
  await shows('[MAIN,INVESTMENT_HISTORY,MEMBERSHIP]');

  await lose();
  await act(() => AuthServices.signOut());
  await shows('[SIGN_IN]');
});

// The second column closes the lock, the third is the state expected both before and after the
// arrival. It is passed as a function because navigation exists only once beforeEach has run.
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
    // The target is stored already translated into a route: "voucher?id=7" waits as EVOUCHER with
    // the id as text, "7".
    expect(await waiting()).toEqual(target);
  });
});

test('a notification that was opened while the lock closes stays behind it', async () => {
  // Taken before the spy replaces it, or the mock would call itself without end.
  const write = storage.setItem;
  // The mock does the real write and then, at one particular value, puts the lock screen up. The
  // lock so closes in the middle of opening the notification, after the storage was touched and
  // before the screen is reached.
  const slow = jest.spyOn(storage, 'setItem').mockImplementation(async (key, value) => {
    await write(key, value);
    if (value === '') resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]);
  });
  await notify('tarvelle://chat-support');
  slow.mockRestore();
  await shows('[MAIN,LOCK_SCREEN]');
  // The target has to be back in storage, or it would be lost to the owner who unlocks later.
  expect(await waiting()).toEqual({ name: 'CHAT_SUPPORT_GROUP' });
});

// The first two arrivals name screens and must leave [SIGN_IN] as it is. The third names none and
// only leaves its source, "friend", in the account.
test('signed out, nothing opens; where somebody came from is remembered all the same', async () => {
  const forget = watchSession();
  await act(() => store.dispatch(signOut()));
  forget();
  await shows('[SIGN_IN]');
  await link('href=INVEST');
  await notify('tarvelle://invest');
  await link('downloadFrom=friend');
  await shows('[SIGN_IN]');
  expect(store.getState().account.signUpFromSource).toBe('friend');
});

// Columns: biometric login on, states passed on leaving, milliseconds by the clock, milliseconds
// by the running time, screens afterwards. The limit is 300,000 ms by either measure: 1,000 by the
// clock with 300,000 running locks, 299,000 by both does not. A clock that went backwards locks
// too.
test.each([
  ['5 minutes away', true, ['inactive', 'background'], 300_000, 0, '[MAIN] LOTTERY LOCK_SCREEN'],
  ['the clock turned back by an hour', true, ['background'], -3_600_000, 0, '[MAIN] LOTTERY LOCK_SCREEN'],
  [
    '5 minutes that the clock was turned back to hide',
    true,
    ['background'],
    1000,
    300_000,
    '[MAIN] LOTTERY LOCK_SCREEN',
  ],
  ['a second less', true, ['background'], 299_000, 299_000, '[MAIN] LOTTERY'],
  ['an hour away without biometric login', false, ['background'], 3_600_000, 0, '[MAIN] LOTTERY'],
  ['biometric login came on while away', true, [], 3_600_000, 0, '[MAIN] LOTTERY'],
] as const)('%s', async (_case, enabled, leaving, clock, running, after) => {
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'LOTTERY' }]));
  await shows('[MAIN] LOTTERY');
  let now = { clock: 0, running: 0 };
  // The watcher asks for the time through a function, so replacing "now" below moves time on. An
  // empty list of states means that it starts in the background, with biometric login still off,
  // and never sees anybody leave.
  const change = watchAbsence(leaving.length ? 'active' : 'background', () => now);
  store.dispatch(setEnabledBiometry(enabled));
  for (const state of leaving) change(state);
  now = { clock, running };
  await act(() => change('active'));
  await shows(after);
});

/**
 * One message of each kind; each text matches the pattern in seen(), which therefore counts 3 when
 * all are visible and 0 when they are held back.
 */
const raise = () =>
  act(() => {
    setAlert('Your $8,000 were sent');
    setToast({ message: 'Your bank said no' });
    setNotifyBadge({ title: 'You won $5' });
  });
const seen = () => screen.queryAllByText(/Your|You won/).length;

test('what is told above the screens waits for its owner, and goes with their session', async () => {
  await act(async () => void navigate('LOCK_SCREEN'));
  await shows('[MAIN,LOCK_SCREEN]');
  await raise();
  expect(seen()).toBe(0);
  // A public question is shown over the lock, while the three private messages stay hidden.
  await act(async () => void askAlert({ title: 'The session can’t be renewed', buttons: [], isPublic: true }));
  expect(screen.getByText(/can’t be renewed/)).toBeTruthy();
  // Takes away the public question; the three raised earlier are still kept, as the count after
  // unlocking proves.
  await act(() => store.dispatch(deleteAlert()));
  await act(async () => void passLock(() => navigationRef.goBack()));
  await shows('[MAIN]');
  expect(seen()).toBe(3);

  await act(() => AuthServices.signOut());
  await act(() => resetTo([{ name: 'SIGN_IN' }]));
  expect(store.getState().toast).toMatchObject({ alert: null, toasts: [], notifyBadge: null });
  await raise();
  // Without a session even newly raised messages stay unseen, so clearing the store at sign-out
  // isn't enough.
  expect(seen()).toBe(0);
});

test('what became of an order is told to its owner, and to nobody else', async () => {
  const order = { url: 'api/auth/report/error', data: { Note: 'pay' } };
  const told: string[] = [];
  // Sends an order whose answer the backend holds, and returns the handle that answered() needs to
  // let it through. The name tells in "told" which of the orders was reported.
  const place = (name: string) => {
    const answer = backend.world.faults.add({ path: 'report/error', kind: 'hold' });
    void sendOrder(order).then(({ result }) => told.push(`${name} ${result}`));
    return answer;
  };
  const locked = place('under the lock:');
  await act(async () => void navigate('LOCK_SCREEN'));
  await answered(locked);
  // The answer has come, but its promise stays open until the lock is passed.
  expect(told).toEqual([]);
  await act(async () => void passLock(() => navigationRef.goBack()));
  await shows('[MAIN]');
  expect(told).toEqual(['under the lock: done']);

  const late = place('after the session:');
  await act(() => AuthServices.signOut());
  await signIn('grace@example.com');
  await answered(late);
  // Still only the first entry: the second answer belonged to a session that had ended, and the
  // next customer learns nothing of it.
  expect(told).toHaveLength(1);
});

test('who orders in a session that is over learns just that, and where to go on', async () => {
  await act(() => setAlert('Your balance is $5,000'));
  // Ends the sessions on the backend alone; the application still believes it is signed in and
  // finds out through the order.
  backend.world.sessions.clear();
  const told = jest.fn();
  await act(async () => void sendOrder({ url: 'api/auth/update-basic-info', data: {} }).then(told));
  await shows('[SIGN_IN]');
  await screen.findByText('You have been signed out. Please sign in again.');
  expect(seen()).toBe(0);
  // Nor does it lie over the next screen, once they are back.
  await signIn();
  await act(() => AuthServices.getUserProfile());
  await act(() => resetTo([{ name: 'MAIN' }]));
  await shows('[MAIN]');
  // The order's promise never settles here; the sign-in screen and its message are the whole
  // answer.
  expect(told).not.toHaveBeenCalled();
});

// A changed setting clears nothing, a sign-in by another customer clears once, and the sign-out
// after it makes two. The clearing may come a little later than the change, hence the waiting.
test('what a customer has fetched or photographed goes with their session, also when somebody else takes its place', async () => {
  const clear = jest.spyOn(files, 'clear');
  const forget = watchSession();
  await act(() => store.dispatch(setEnabledBiometry(true)));
  expect(clear).not.toHaveBeenCalled();
  await signIn('grace@example.com');
  await waitFor(() => expect(clear).toHaveBeenCalledTimes(1));
  await act(() => store.dispatch(signOut()));
  await waitFor(() => expect(clear).toHaveBeenCalledTimes(2));
  forget();
});

test('what was told into the void between two sessions doesn’t lie over the next one', async () => {
  const forget = watchSession();
  await act(() => AuthServices.signOut());
  // Raised while nobody is signed in, so these messages belong to no customer and must be gone
  // when the next one reaches [MAIN].
  await raise();
  await signIn();
  await act(() => AuthServices.getUserProfile());
  await act(() => resetTo([{ name: 'MAIN' }]));
  await shows('[MAIN]');
  expect(seen()).toBe(0);
  forget();
});

// Unlike the order above that ends at [SIGN_IN], this one has biometric login on and returns to
// [MAIN] after the lock. The order is reported as refused, with the message
// common.session_renewed, rather than repeated silently.
test('an order that was refused because the session had run out under the lock says so, and that nothing was sent', async () => {
  store.dispatch(setEnabledBiometry(true));
  backend.world.sessions.clear();
  const told = jest.fn();
  const late = backend.world.faults.add({ path: 'update-basic-info', kind: 'hold' });
  void sendOrder({ url: 'api/auth/update-basic-info', data: {} }).then(({ result, ...rest }) => told(result, rest));
  await act(async () => void navigate('LOCK_SCREEN'));
  await answered(late);
  await act(async () => void passLock(() => navigationRef.goBack()));
  await shows('[MAIN]');
  await waitFor(() => expect(told).toHaveBeenCalledWith('refused', expect.anything()));
  expect(told.mock.lastCall?.[1].message).toBe('common.session_renewed');
});

test('a vendor’s window opens to the owner only, and nothing is taken from one that the lock found open', async () => {
  // Replaced by the resolver as soon as the window opens, so the test decides when a bank is
  // chosen.
  let choose = (_bank: string) => {};
  const open = jest.fn(() => new Promise<string>((resolve) => (choose = resolve)));
  const answers = [ownerOnly('nothing', open)];
  await act(async () => void navigate('LOCK_SCREEN'));
  await shows('[MAIN,LOCK_SCREEN]');
  // The first window was opened by the owner, but the choice comes under the lock, so its result
  // is dropped for the fallback "nothing".
  choose('the bank of a thief');
  answers.push(ownerOnly('nothing', open));
  expect(await Promise.all(answers)).toEqual(['nothing', 'nothing']);
  // The second request came under the lock and never opened a window.
  expect(open).toHaveBeenCalledTimes(1);
});

test('a question above the screens is not answered once the lock has closed', async () => {
  const sell = jest.fn();
  const system = jest.spyOn(Alert, 'alert');
  const answer = showSystemAlert({ title: 'Sell?', buttons: [{ text: 'Sell', onPress: sell }] });
  store.dispatch(setEnabledBiometry(true));
  let now = { clock: 0, running: 0 };
  const change = watchAbsence('active', () => now);
  change('background');
  now = { clock: 300_000, running: 0 };
  await act(() => change('active'));
  await shows('[MAIN,LOCK_SCREEN]');
  // Presses the first button of the system alert, whose buttons are the third argument. The alert
  // still lies there after the lock has closed, so the press itself must be ignored: the answer is
  // undefined and onPress isn't run.
  system.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(await answer).toBeUndefined();
  expect(sell).not.toHaveBeenCalled();
});

// Both ways out of the lock end at [MAIN], so the state alone can't tell them apart. Going back
// means that the owner returned, and the question is put once; a reset to a new [MAIN] drops it.
test.each([
  ['its owner once they are back', () => void navigationRef.goBack(), 1],
  ['nobody who has signed in over the lock', () => void resetTo([{ name: 'MAIN' }]), 0],
])('a question that came up under the lock is put to %s', async (_who, open, times) => {
  // Clears the calls that an earlier test's spy on the same method may have counted.
  const system = jest.spyOn(Alert, 'alert').mockClear();
  await act(async () => void navigate('LOCK_SCREEN'));
  await shows('[MAIN,LOCK_SCREEN]');
  void showSystemAlert({ title: 'Sell your $5,000?' });
  await act(async () => passLock(open));
  await shows('[MAIN]');
  expect(system).toHaveBeenCalledTimes(times);
});

test.each([
  ['who locks the application', true],
  ['others', false],
])('the list of open applications shows nothing of %s: %s', async (_who, locks) => {
  // Set before drawing, because the curtain reads the current state while it renders. "inactive"
  // alone isn't enough: the curtain also needs biometric login to be on.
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
