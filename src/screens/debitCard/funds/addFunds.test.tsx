import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { bookOf, passTime } from '../../../../backend/areas/debitCard/book';
import { programmeOf } from '../../../../backend/areas/debitCard/programme';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { forgetNotices, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { confirmWith, leave, press, pressToOpen, visit } from '../../../navigation/forTests';
import { store } from '../../../store';
import { Utils } from '../../../utils';

const backend = backendForTests();
const email = 'card@example.com';
const key = 'TARVELLETESTS234';
const clara = () => backend.world.customerByEmail(email)!;
const fundings = () => bookOf(backend.world, clara()).fundings;
const onCard = () => backend.world.ledger.balance(clara().ID, 'card').toNumber();

beforeAll(() => {
  passTime(backend.world, clara());
  authenticatorsOf(backend.world).clear();
});
beforeEach(() => takeEveryCaptcha(backend.world));
afterEach(async () => {
  await leave();
  authenticatorsOf(backend.world).clear();
  clara().profile.AuthPhoneNumber = '';
  backend.world.clock.move(30_000);
});

async function open() {
  await visit(email, { name: 'APTO_GROUP' });
  // The door asks for none.
  authenticatorsOf(backend.world).set(clara().ID, key);
  await fireEvent.press(await screen.findByRole('button', { name: 'Add money' }));
  await screen.findByLabelText('Amount');
}
const type = (amount: string) => fireEvent.changeText(screen.getByLabelText('Amount'), amount);
const confirmButton = () => screen.getByRole('button', { name: 'Confirm' });
const agree = () => fireEvent.press(screen.getByRole('checkbox'));
async function confirm() {
  const button = confirmButton();
  // Twice, as hasty people do.
  void fireEvent.press(button);
  await pressToOpen(button, async () => {
    await import('../../auth/googleAuthentication/GoogleAuthentication');
    // The sheet goes first.
    await waitUntil(() => getCurrentRoute()?.name === 'GOOGLE_AUTHENTICATION');
  });
}
async function waitUntil(isSo: () => boolean) {
  while (!isSo()) await new Promise((done) => setTimeout(done, 20));
}
const code = () => codeAt(key, backend.world.clock.now());
const isHome = () => waitFor(() => expect(getCurrentRoute()?.name).toBe('APTO'));

test('money can be added once its owner has agreed to take it from a pending deposit, and within the limit', async () => {
  await open();
  await type('10');
  expect(confirmButton()).toBeDisabled();
  await agree();
  expect(confirmButton()).toBeEnabled();
  await agree();
  expect(confirmButton()).toBeDisabled();

  const amount = String(store.getState().apto[`${clara().ID}|available_balance`]?.amount);
  for (const [typed, error] of [
    [(Number(amount) + 0.01).toFixed(2), `Less be than or equal ${Utils.formatDollars(amount)}`],
    ['0', 'Must greater than $0'],
  ] as const) {
    await type(typed);
    await screen.findByText(error);
  }
  await type(amount);
  await waitFor(() => expect(screen.queryByText(/Less be|Must greater/) === null).toBe(true));
});

test('a consent is for its own source of money', async () => {
  await open();
  await agree();
  await fireEvent.press(screen.getByRole('tab', { name: 'Credit Balance' }));
  await waitFor(() => expect(screen.queryByRole('checkbox') === null).toBe(true));
  await fireEvent.press(screen.getByRole('tab', { name: 'Your Balance' }));
  expect(await screen.findByRole('checkbox')).not.toBeChecked();
});

test.each([
  ['goes through', undefined, 1, 'common.message.success', undefined],
  [
    'goes through, while the balance can’t be read again',
    { path: 'available-balance', kind: 'refuse', status: 500, times: 9 },
    1,
    'common.message.success',
    undefined,
  ],
  [
    'is refused',
    { path: 'add-fund', kind: 'refuse', body: { code: 'not_enough', message: 'Not enough balance' } },
    0,
    'validator.balance_not_enough',
    undefined,
  ],
  [
    'has no good captcha',
    { path: 'add-fund', kind: 'refuse', status: 403, body: { code: 'x', message: 'invalid recaptcha' } },
    0,
    'common.error',
    undefined,
  ],
  ['gets no answer', { path: 'add-fund', kind: 'lose' }, 1, undefined, 'apto.no_answer'],
] as const)('a deposit that %s is made once or not at all', async (_case, fault, times, told, alert) => {
  await open();
  const [before, money] = [fundings().length, onCard()];
  await type('12.5');
  await agree();
  await confirm();
  forgetNotices();
  if (fault) backend.world.faults.add(fault);
  await confirmWith(code());
  await isHome();
  await waitFor(() => expect([toast()?.message, store.getState().toast.alert?.des]).toEqual([told, alert]));
  expect(fundings().length - before).toBe(times);
  expect(onCard() - money).toBeCloseTo(12.5 * times);
  if (times) return;
  await press('Add money');
  expect(await screen.findByLabelText('Amount')).toHaveDisplayValue('12.5');
});

test('credit is drawn with both codes, after a wrong one', async () => {
  let message = '';
  backend.world.log = (line) => {
    message = /^SMS.*(\d{6})$/.exec(line)?.[1] ?? message;
  };
  clara().profile.AuthPhoneNumber = '+12025550123';
  await open();
  await fireEvent.press(screen.getByRole('tab', { name: 'Credit Balance' }));
  await waitFor(() => expect(screen.queryByRole('checkbox') === null).toBe(true));
  await type('20');
  await confirm();
  await confirmWith(code());
  await screen.findByText('SMS verification');
  const enter = (digits: string) => fireEvent.changeText(screen.getAllByTestId(/^passcode_/).at(-6)!, digits);
  await enter(message === '000000' ? '111111' : '000000');
  await screen.findByText('That code was invalid. Please try again.');
  await enter(message);
  await isHome();
  expect(fundings().at(-1)).toMatchObject({ isCredit: true });
  expect(fundings().at(-1)?.amount.toNumber()).toBe(20);
});

test('who may only use credit can’t take from the balance', async () => {
  programmeOf(backend.world, clara()).isBalanceBarred = true;
  await open();
  await type('10');
  await agree();
  await waitFor(() => expect(confirmButton()).toBeDisabled());
  programmeOf(backend.world, clara()).isBalanceBarred = false;
});
