import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { backendForTests } from '../../../backend/forTests';
import { AuthServices, sendOrder } from '../../api';
import { answered, forgetNotices, signIn } from '../../api/forTests';
import { getCurrentRoute, navigate, navigationRef } from '../../navigation';
import { openApp } from '../../navigation/forTests';
import { sharedStorage } from '../../platform/sharedStorage';
import { storage } from '../../platform/storage';
import { resetReduxAction, setInfoLocation, signOut, store } from '../../store';

const backend = backendForTests();

/** Called each time that the page is drawn. */
const mockDrawn = jest.fn();
jest.mock('./useHomeData', () => {
  const actual = jest.requireActual('./useHomeData');
  return {
    ...actual,
    useHomeData: () => {
      mockDrawn();
      return actual.useHomeData();
    },
  };
});

const refuse = (path: string, status = 500, body?: unknown) =>
  backend.world.faults.add({ path, kind: 'refuse', status, body });
const ada = () => backend.world.customerByEmail('ada@example.com')!;

async function start() {
  await signIn();
  await AuthServices.getUserProfile();
  await openApp();
}

async function open() {
  await start();
  // The last to come: what lies below the edge, and what the servers say of rewards.
  await screen.findByRole('heading', { name: 'History' });
  await screen.findByLabelText('Unlock your rewards');
}

const money = /^\$[1-9],\d{3}\.\d{5}$/;
const balance = () => screen.getByText(/^\.\d{5}$/).props.children;

afterEach(async () => {
  await cleanup();
  await storage.removeItem('NOTIFY_URL');
  store.dispatch(signOut());
  store.dispatch(resetReduxAction(['profileInterest', 'membership']));
  forgetNotices();
  jest.restoreAllMocks();
});

test('the balance grows while somebody looks, and nothing else is drawn again', async () => {
  await open();
  await screen.findByText('Gold Member');
  await screen.findByText(money);
  const before = balance();
  await waitFor(() => expect(balance()).not.toBe(before));
  mockDrawn.mockClear();
  const now = balance();
  await waitFor(() => expect(balance()).not.toBe(now));
  expect(mockDrawn).not.toHaveBeenCalled();
});

test.each([
  ['no list of deposits', 'matched-term-deposits', 200, { Result: null }, money],
  ['a lottery without a balance', 'saving-lottery-api/auth/balance', 200, { result: null }, money],
  ['a refused overview', 'investment-overview', 500, {}, money],
  ['no promotions', 'promotion-list', 200, { Result: null }, money],
  ['strange rewards', 'rewards/summary', 200, { Result: null }, money],
  ['no membership', 'reward/membership/', 500, {}, money],
  ['no balance', 'profile-interest', 500, {}, /couldn’t load your balance/],
  ['a balance without figures', 'profile-interest', 200, { Result: {} }, /couldn’t load your balance/],
])('%s: the rest of the page stands', async (_what, path, status, body, shown) => {
  refuse(path, status, body);
  await open();
  await screen.findByText(shown);
  for (const section of ['Activity', 'Deposit & Withdrawal', 'Invest', 'Borrow', 'Spend', 'History']) {
    expect(screen.getByRole('heading', { name: section })).toBeTruthy();
  }
});

test('what comes late stands below what somebody may be about to press', async () => {
  const late = backend.world.faults.add({ path: 'promotion-list', kind: 'hold' });
  await open();
  await screen.findByRole('heading', { name: 'History' });
  await answered(late);
  await screen.findByRole('heading', { name: 'Promotion' });
  const headings = screen.getAllByRole('heading').map((heading) => heading.props.children);
  expect(headings.slice(-5)).toEqual(['Invest', 'Borrow', 'Spend', 'History', 'Promotion']);
});

test('coming back asks for the balance and the bell alone; an order shows in it without that', async () => {
  const { faults, ledger } = backend.world;
  const last = faults.add({ path: 'investment-account-summary' });
  await open();
  await answered(last);
  const take = jest.spyOn(faults, 'take');
  const balance = faults.add({ path: 'profile-interest' });
  const asked = () => take.mock.calls.map(([, path]) => path).filter((path) => !path.includes('activity'));
  await act(async () => navigate('ABOUT'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('HOME'));
  await answered(balance);
  await waitFor(() => expect(asked()).toHaveLength(2));
  expect(asked().sort()).toEqual(
    ['profile-interest', 'unread-notification'].map((path) => expect.stringContaining(path)),
  );

  const deposit = { customerID: ada().ID, asset: 'USD', account: 'available', kind: 'deposit' };
  ledger.post({ ...deposit, amount: 50_000 });
  await act(async () => void sendOrder({ url: 'api/auth/report/error', data: { Note: 'pay' } }));
  await screen.findByText(/^\$5\d,\d{3}\.\d{5}$/);
  ledger.post({ ...deposit, amount: -50_000 });
});

test('an investment that finds its borrower meanwhile stays in the total', async () => {
  await open();
  const total = () => {
    const shown = within(screen.getByRole('button', { name: /^Total Balance/ })).getByText(/^\$/);
    return Number(shown.props.children.replace(/[$,]/g, ''));
  };
  const before = total();
  const hear = () => ['profile-interest', 'matched-term-deposits'].map((path) => backend.world.faults.add({ path }));
  const isKnown = (asked: ReturnType<typeof hear>) => Promise.all(asked.map(answered));
  // One borrower takes most of it at once, another one the rest in a minute.
  const ordered = hear();
  const data = { amount: 1000, term_days: 90, term_rate: 6.25 };
  await act(async () => void (await sendOrder({ url: 'saving-api/saving/app-term-deposits/', data })));
  await isKnown(ordered);
  backend.world.clock.move(61_000);
  // For the phone's own clock the other answers are still young.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 10_000);
  const seen = hear();
  await act(async () => navigate('ABOUT'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
  await act(async () => navigationRef.goBack());
  await isKnown(seen);
  expect(total()).toBeCloseTo(before, 0);
});

test('a balance that could not be had is asked for again', async () => {
  refuse('profile-interest');
  await open();
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(money);
});

test('a part of the total that is not known is no zero', async () => {
  refuse('investment-overview');
  await open();
  await screen.findByText(money);
  await fireEvent.press(screen.getByText('Total Balance'));
  const amounts = screen.getAllByText(/^(\$[\d,]+\.\d\d|Not available now)$/).map(({ props }) => props.children);
  const some = expect.stringMatching(/^\$[1-9]/);
  // The total itself, then its parts: available, held, lent, with loan originators, in the lottery.
  expect(amounts).toEqual([some, some, '$0.00', some, 'Not available now', '$0.00']);
});

interface Visit {
  is: Record<string, unknown>;
  tile: string;
  /** What stands in the way, and the button that leads on. */
  told?: [notice: RegExp, button: string];
  at: { name: string; params?: object };
}
const suspended = { TwoFAOn: true, SuspendWithdrawalTo: '2099-01-01T00:00:00Z' };
test.each<Visit>([
  {
    is: { VerifiedLevel: 1 },
    tile: 'btnWithdrawCrypto',
    told: [/2-Factor/, 'Enable 2FA now'],
    at: {
      name: 'GOOGLE_AUTHENTICATION_ENABLE',
      params: { nextScreen: 'WITHDRAW', nextParams: { tabIndex: 1 } },
    },
  },
  { is: suspended, tile: 'btnWithdrawFiat', told: [/until/, 'OK'], at: { name: 'HOME' } },
  { is: suspended, tile: 'btnDepositCrypto', at: { name: 'DEPOSIT_CRYPTO' } },
  {
    is: { TwoFAOn: true, VerifiedLevel: 1 },
    tile: 'btnWithdrawFiat',
    told: [/verify your identity/, 'Verify now'],
    at: { name: 'SUBMIT_KYC_GROUP', params: { nextScreen: 'WITHDRAW', nextParams: { tabIndex: 0 } } },
  },
  {
    is: { TwoFAOn: true, VerifiedLevel: 2 },
    tile: 'btnWithdrawFiat',
    told: [/is being processed/, 'OK'],
    at: { name: 'HOME' },
  },
  { is: { TwoFAOn: true }, tile: 'btnWithdrawCrypto', at: { name: 'WITHDRAW', params: { tabIndex: 1 } } },
])('a customer with $is presses $tile', async ({ is, tile, told, at }) => {
  const { profile } = ada();
  ada().profile = { ...profile, ...is };
  await open();
  await fireEvent.press(screen.getByTestId(tile));
  if (told) {
    await screen.findByText(told[0]);
    await fireEvent.press(screen.getByText(told[1]));
  }
  await waitFor(() => expect(getCurrentRoute()).toMatchObject(at));
  ada().profile = profile;
});

test('futures are kept from Americans only, who get more for a friend', async () => {
  const { profile } = ada();
  await open();
  screen.getByText('$30');
  await fireEvent.press(screen.getByText('Crypto Future'));
  await screen.findByText(/only available to customers outside the US/);
  await fireEvent.press(screen.getByText('Close'));
  ada().profile = { ...profile, TaxCountry: 'DE' };
  await act(() => AuthServices.getUserProfile());
  await act(() => store.dispatch(setInfoLocation({ country_code: 'DE' })));
  screen.getByText('$20');
  await fireEvent.press(screen.getByText('Crypto Future'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('CRYPTO_FUTURES'));
  ada().profile = profile;
});

test('what stands above the menu of the account tab is known before anybody opens that', async () => {
  await start();
  await waitFor(() =>
    expect(store.getState().account.referralPromotion).toMatchObject({ to_date: expect.any(String) }),
  );
});

test('a notification that waited for the sign-in opens its screen once', async () => {
  await storage.setItem('NOTIFY_URL', JSON.stringify({ name: 'LOAN_HISTORY' }));
  await start();
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('LOAN_HISTORY'));
  await waitFor(async () => expect(await storage.getItem('NOTIFY_URL')).toBe(''));
});

test('after the sign-out no figure reaches the phone’s own side', async () => {
  const share = jest.spyOn(sharedStorage, 'set');
  await open();
  await waitFor(() => expect(share).toHaveBeenCalled());
  expect(JSON.parse(share.mock.lastCall![0])).toMatchObject({
    MembershipTitle: 'Gold Member',
    TotalBalance: expect.stringMatching(/^[1-9]/),
  });
  await act(() => AuthServices.signOut());
  await waitFor(() => expect(share).toHaveBeenLastCalledWith('""'));
});
