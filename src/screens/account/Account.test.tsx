import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { lend, loanByID } from '../../../backend/areas/loInvest/book';
import { backendForTests } from '../../../backend/forTests';
import { AuthServices } from '../../api';
import { answered, signIn } from '../../api/forTests';
import { getCurrentRoute } from '../../navigation';
import { openApp } from '../../navigation/forTests';
import { analytics } from '../../platform/analytics';
import { store } from '../../store';
import { type AccountMenuRow, accounts, rowsOf, type Viewer } from './menu';

const backend = backendForTests();

const viewer: Viewer = { isVerified: true, isUS: false, hasOriginators: false };
const screens = (rows: AccountMenuRow[]) => rows.map((row) => row.screen).join(' ');

test.each<[string, Partial<Viewer>, string, string]>([
  ['an American', { isUS: true }, 'BORROW', 'BORROW CRYPTO_SWAP_GROUP'],
  ['somebody unverified', { isVerified: false }, 'ACCOUNT', 'ACCOUNT_DETAIL MEMBERSHIP ACHIEVEMENT'],
  ['somebody verified', {}, 'ACCOUNT', 'PROFILE ACCOUNT_DETAIL MEMBERSHIP ACHIEVEMENT'],
  [
    'a lender to loan originators',
    { hasOriginators: true },
    'ACCOUNT_ACTIVITY',
    'INVESTMENT_HISTORY BUY_BACK_GUARANTEED_HISTORY LOTTERY SECONDARY_MARKET_LO_HISTORY SECONDARY_MARKET_HISTORY LOAN_HISTORY CRYPTO_SWAP_GROUP ACCOUNT_ACTIVITY',
  ],
])('%s is offered (%j) under %s: %s', (_who, is, key, expected) => {
  const section = accounts.find((one) => one.key === key)!;
  expect(screens(rowsOf(section, { ...viewer, ...is }))).toBe(expected);
});

async function open() {
  await signIn();
  await AuthServices.getUserProfile();
  await openApp();
  const tab = await screen.findByRole('tab', { name: 'Account' });
  await act(async () => fireEvent.press(tab));
  await screen.findByText('Deposit USD');
}

test('the history tells of loan originators once there are any, and a refused question hides nothing', async () => {
  await open();
  await fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  expect(screen.queryByText('Loan Originator')).toBeNull();

  const { world } = backend;
  lend(world, world.customers[0]!, loanByID(world, 502)!, { amount: new BigNumber(50) });
  for (const section of ['Spend', 'History']) await fireEvent.press(screen.getByRole('tab', { name: section }));
  await waitFor(() => expect(screen.getAllByText('Loan Originator')).toHaveLength(2));

  const refused = backend.world.faults.add({ path: 'investment-account-summary', kind: 'refuse', status: 500 });
  for (const section of ['Spend', 'History']) await fireEvent.press(screen.getByRole('tab', { name: section }));
  await answered(refused);
  expect(screen.getAllByText('Loan Originator')).toHaveLength(2);
});

test.each(['drop', 'refuse', undefined] as const)(
  'signing out ends the session here (the server: %s)',
  async (kind) => {
    await open();
    const forget = jest.spyOn(analytics, 'setUserID');
    if (kind) backend.world.faults.add({ path: 'auth/logout', kind, status: 500 });
    await fireEvent.press(screen.getByRole('button', { name: 'Sign Out' }));
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('SIGN_IN'));
    const { token, userProfile } = store.getState().account;
    expect([token, userProfile]).toEqual(['', '']);
    expect(forget).toHaveBeenLastCalledWith('');
  },
);
