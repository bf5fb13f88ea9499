import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { buyOrdersOf } from '../../../../backend/areas/buyOrders';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const customer = (email: string) => backend.world.customerByEmail(email)!;
const orders = (email: string) => buyOrdersOf(backend.world, customer(email));
const posts = { path: 'exchange/buy-orders/', method: 'POST' };

const depositFiat = { name: 'DEPOSIT_FIAT' } as const;
async function open(email: string) {
  await visit(email, depositFiat);
  await screen.findByTestId('depositFiatAmount');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
}
const type = (amount: string) => fireEvent.changeText(screen.getByTestId('depositFiatAmount'), amount);
const submit = () => fireEvent.press(screen.getByTestId('btnSubmitDeposit'));

beforeEach(() => takeEveryCaptcha(backend.world));
afterEach(leave);

test('two taps are one order, and its payment instructions follow', async () => {
  const email = 'first@example.com';
  await open(email);
  await type('1500.25');
  await Promise.all([submit(), submit()]);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('INVEST_CONFIRM_USD'));
  expect(orders(email)).toHaveLength(1);
  const [order] = orders(email);
  expect(order).toMatchObject({ amount: '1500.25', payment_type: 'email' });
  await screen.findByText(order!.ref_number);
  await screen.findByText('1,500.25 USD');
  await screen.findByText('deposits@tarvelle.example');
});

test.each([
  ['refused', { kind: 'refuse', status: 400, body: { message: 'Not today.' } }, 'Not today.'],
  ['refused without a word', { kind: 'refuse', status: 400 }, 'common.error'],
  ['refused six times for its captcha', { kind: 'refuse', status: 403, times: 6 }, 'common.error'],
  [
    'without a reference',
    { kind: 'refuse', status: 400, body: { code: 'not_able_to_generate_ref_code', message: 'x' } },
    'deposit_fiat.not_able_to_generate_ref_code',
  ],
] as const)('an order that is %s claims no success, and the amount stays', async (_case, fault, message) => {
  const email = 'grace@example.com';
  const before = orders(email).length;
  await open(email);
  await fireEvent.press(screen.getByTestId('btnSelectUSDPayment'));
  await fireEvent.press((await screen.findAllByRole('radio'))[0]!);
  await type('20');
  backend.world.faults.add({ ...posts, ...fault });
  await submit();
  await waitFor(() => expect(toast()?.message).toBe(message));
  expect(orders(email)).toHaveLength(before);
  expect(getCurrentRoute()?.name).toBe('DEPOSIT_FIAT');
  expect(screen.getByTestId('depositFiatAmount').props.value).toBe('20');
  await waitFor(() => expect(screen.getByTestId('btnSubmitDeposit')).toBeEnabled());
});

test('a limit that has fallen since the form was opened is shown once an order is refused for it', async () => {
  await open('first@example.com');
  await type('1800');
  const fallen = { Result: [{ payment_type: 'email', limit: '1500' }] };
  backend.world.faults.add({ ...posts, kind: 'refuse', status: 400, body: { message: 'Too much.' } });
  backend.world.faults.add({ path: 'public-buy-methods', kind: 'refuse', status: 200, body: fallen });
  await submit();
  await screen.findByText(/The maximum you can send through Zelle is \$1,500.00/);
});

test('a lost answer leads to the history, not to a second order', async () => {
  const email = 'first@example.com';
  const before = orders(email).length;
  await open(email);
  await type('20');
  backend.world.faults.add({ ...posts, kind: 'lose' });
  await submit();
  await fireEvent.press(await screen.findByText('See my deposits'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ACCOUNT_ACTIVITY'));
  expect(getCurrentRoute()?.params).toEqual({ activeTab: 'DEPOSIT', type: 'fiat' });
  expect(orders(email)).toHaveLength(before + 1);
});

test('nothing can be ordered before a way to pay is chosen', async () => {
  const banks = backend.world.faults.add({ path: 'plaid/banks', kind: 'hold' });
  await visit('grace@example.com', depositFiat);
  expect(await screen.findByTestId('btnSubmitDeposit')).toBeDisabled();
  banks.letGo();
  // Her linked bank speaks for ACH.
  await screen.findByText('Continue');
  expect(screen.getByTestId('btnSubmitDeposit')).toBeEnabled();
});

test.each([
  ['the ways to pay', 'public-buy-methods', 'first@example.com'],
  ['what a linked bank may still send', 'get-remain-ach', 'grace@example.com'],
])('without %s there is a way to try again', async (_case, path, email) => {
  backend.world.faults.add({ path, kind: 'refuse', status: 500 });
  await visit(email, depositFiat);
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByTestId('depositFiatAmount');
});
