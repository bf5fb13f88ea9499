import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { bookOf, owedOf, passTime } from '../../../../backend/areas/debitCard/book';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { forgetNotices, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { confirmWith, leave, meetCodeScreen, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
const email = 'card@example.com';
const key = 'TARVELLETESTS234';
const clara = () => backend.world.customerByEmail(email)!;
const payments = () => bookOf(backend.world, clara()).payments;
const owed = () =>
  bookOf(backend.world, clara())
    .credits.map((credit) => owedOf(credit).toNumber())
    .filter(Boolean);

beforeAll(async () => {
  passTime(backend.world, clara());
  authenticatorsOf(backend.world).clear();
  await meetCodeScreen(email);
});
beforeEach(() => takeEveryCaptcha(backend.world));
afterEach(async () => {
  await leave();
  authenticatorsOf(backend.world).clear();
  backend.world.clock.move(30_000);
});

async function open() {
  await visit(email, { name: 'CREDIT_GROUP' });
  authenticatorsOf(backend.world).set(clara().ID, key);
  await screen.findAllByRole('button', { name: /^Pay now/ });
}
const amount = () => screen.findByLabelText('Amount');
async function confirm() {
  await fireEvent.press(screen.getByRole('checkbox'));
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION'));
  forgetNotices();
}
const enterCode = (code = codeAt(key, backend.world.clock.now())) => confirmWith(code);
const isBack = () => waitFor(() => expect(getCurrentRoute()?.name).toBe('CREDIT'));

test.each([
  ['a wrong code', undefined, '000000', 0, 'This code is not valid.', undefined],
  [
    'a refusal',
    { path: 'pay-item', kind: 'refuse', body: { message: 'Not enough balance' } },
    undefined,
    0,
    'validator.balance_not_enough',
    undefined,
  ],
  ['a lost answer', { path: 'pay-item', kind: 'lose' }, undefined, 1, undefined, 'credit.no_answer'],
  [
    'success, after which the sums can’t be loaded',
    { path: 'credits/summary', kind: 'refuse', status: 500 },
    undefined,
    1,
    'common.message.success',
    undefined,
  ],
] as const)(
  '%s ends the payment, which was made once or not at all',
  async (_case, fault, code, times, told, alert) => {
    await open();
    const before = payments().length;
    await fireEvent.press(screen.getByRole('button', { name: /^Pay now: 2\d\d/ }));
    await fireEvent.changeText(await amount(), '10');
    await confirm();
    if (fault) backend.world.faults.add(fault);
    await enterCode(code);
    await isBack();
    await waitFor(() => expect([toast()?.message, store.getState().toast.alert?.des]).toEqual([told, alert]));
    expect(payments().length - before).toBe(times);
  },
);

test('everything can be paid although the sums could not be loaded at first', async () => {
  backend.world.faults.add({ path: 'summary', kind: 'refuse', status: 500 });
  await open();
  await fireEvent.press(await screen.findByRole('button', { name: 'Pay All' }));
  expect(await amount()).toHaveDisplayValue(String(owed().reduce((sum, one) => sum + one, 0)));
});

test('one credit is paid back in parts, then all at once', async () => {
  await open();
  // Ten were paid twice before.
  expect(owed()).toEqual([60.9, 220]);
  await fireEvent.press(screen.getByRole('button', { name: 'Pay now: 60.9 USD' }));
  expect(await amount()).toHaveDisplayValue('60.9');
  await fireEvent.changeText(await amount(), '61');
  await screen.findByText('Less be than or equal $60.9');
  await fireEvent.changeText(await amount(), '20.45');
  await confirm();
  await enterCode();
  await screen.findByRole('button', { name: 'Pay now: 40.45 USD' });

  backend.world.clock.move(30_000);
  await fireEvent.press(screen.getByRole('button', { name: 'Pay All' }));
  expect(await amount()).toHaveDisplayValue('260.45');
  await confirm();
  await enterCode();
  await screen.findByText('No records');
  expect(screen.queryByRole('button', { name: 'Pay All' }) === null).toBe(true);
  expect(owed()).toEqual([]);

  await fireEvent.press(screen.getByRole('tab', { name: 'Credit Payments' }));
  await fireEvent.press(await screen.findByRole('button', { name: /^260.45 USD/ }));
  const sheet = within(await screen.findByLabelText('Paid for Credits'));
  await sheet.findByText('40.45 USD');
  sheet.getByText('220 USD');
});
