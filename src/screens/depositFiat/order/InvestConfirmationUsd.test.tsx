/*
 * Runs the payment screen for an order against a simulated backend and checks what a customer sees
 * and what the ledger records. Each test places an order for Ada directly in that backend, opens
 * the screen with its id, and acts through texts and roles. The cases cover failed loading, the
 * choice of method, paying from a linked bank, and orders without a reference. Tests that alter
 * Ada's bank or tax country set the old value again in their last line, since the tests share one
 * backend object.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { banksOf } from '../../../../backend/areas/bank';
import { addOrder } from '../../../../backend/areas/buyOrders';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { AuthServices } from '../../../api';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const email = 'ada@example.com';
/**
 * A function, so that the customer is looked up at the time of use and not while the file loads.
 */
const ada = () => backend.world.customerByEmail(email)!;

/** Opens a new order of Ada's. */
async function open(type: string, amount: number, params = {}) {
  // The order has to exist before the visit, because the screen gets nothing but its id and loads
  // the rest.
  const order = addOrder(backend.world, ada(), type, amount);
  await visit(email, { name: 'INVEST_CONFIRM_USD', params: { id: order.id, ...params } });
  return order;
}

afterEach(leave);

test.each(['exchange/buy-orders/', 'deposit-banks', 'public-buy-methods'])(
  'without an answer from %s nobody is told how to pay, but how to try again',
  async (path) => {
    // `loadOrder` waits for its answers together, so a single refusal leaves the screen without
    // data. Nothing lifts the fault before the retry: the test relies on it striking only once.
    backend.world.faults.add({ path, kind: 'refuse', status: 500 });
    const { ref_number } = await open('email', 500, { paymentType: 'email' });
    await fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText(ref_number);
  },
);

test('too large an order can’t be paid by Zelle', async () => {
  // The amount has to exceed Zelle's limit. Zelle is then the `disabledItem`, and the screen
  // begins with ACH because Ada has a linked bank.
  await open('email', 2500);
  await fireEvent.press(await screen.findByRole('button', { name: /Choose the way.*ACH/ }));
  // The radios follow the order of the list in methods.ts: Zelle, ACH, wire. The middle one is
  // skipped.
  const [zelle, , wire] = await screen.findAllByRole('radio');
  expect(zelle).toBeDisabled();
  await fireEvent.press(wire!);
  await screen.findByText('9920118845');
  // The screen reports a pick without waiting for the answer, so the entry may arrive after the
  // wire panel is drawn.
  await waitFor(() =>
    expect(backend.world.keep<unknown[]>('activities', () => []).at(-1)).toMatchObject({
      Action: 'LastClickWireInvest',
    }),
  );
});

test('who looks at an order is shown only the way that it was placed with', async () => {
  // No `paymentType` is passed, so the order's own type decides, and `chooseMethods` leaves just
  // that one on offer.
  await open('primetrust', 100, { isViewDetail: true });
  await screen.findByText('9920118845');
  // Checked only after the account number is there; earlier, the button could be missing just
  // because the order was still loading.
  expect(screen.queryByRole('button', { name: /Choose the way/ })).toBeNull();
});

async function payFromBank(amount: number) {
  takeEveryCaptcha(backend.world);
  // The type 'fiat' has no influence on the choice: without `paymentType` or `isViewDetail`, the
  // linked bank makes ACH the first one.
  await open('fiat', amount);
  await fireEvent.press(await screen.findByRole('radio', { name: /Harbor Bank/ }));
  await waitFor(() => expect(screen.getByTestId('btnContinueACH')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('btnContinueACH'));
  await fireEvent.press(await screen.findByText('Confirm'));
}

test('an order that is paid from a linked bank is paid once', async () => {
  await payFromBank(1234.56);
  await screen.findByText(/Your deposit of \$1,234.56 was processed successfully/);
  backend.world.clock.move(3_600_000);
  await AuthServices.getProfileInterest();
  const received = backend.world.ledger.of(ada().ID, { kind: 'deposit' });
  // Exactly one entry rules out both a lost payment and a second one booked after the clock moved
  // on. Ledger amounts are compared as strings.
  expect(received.filter(({ amount }) => amount === '1234.56')).toHaveLength(1);
});

test('an order that the bank refused is not paid later', async () => {
  const [bank] = banksOf(backend.world, ada());
  // This mask is what sets the case apart from the successful payment above. The amount 777 is
  // used by no other test here, so the ledger can be searched for it.
  bank!.AccountMask = '0001';
  await payFromBank(777);
  await screen.findAllByText(/We’re sorry, but your deposit amount/);
  backend.world.clock.move(3_600_000);
  await AuthServices.getProfileInterest();
  const received = backend.world.ledger.of(ada().ID, { kind: 'deposit' });
  expect(received.filter(({ amount }) => amount === '777')).toHaveLength(0);
  bank!.AccountMask = '4821';
});

test('while the bank’s transfer waits for a statement, no other way to pay is offered', async () => {
  const [bank] = banksOf(backend.world, ada());
  bank!.AccountMask = '0150';
  await payFromBank(900);
  await screen.findByText(/might result in an ACH reversal/);
  // The button may be hidden from accessibility behind what is shown on top, and the query would
  // skip it without `includeHiddenElements`.
  expect(screen.getByRole('button', { name: /Choose the way/, includeHiddenElements: true })).toBeDisabled();
  bank!.AccountMask = '4821';
});

test('who looks at an order that a linked bank pays isn’t asked to pay again', async () => {
  await open('plaid', 100, { isViewDetail: true });
  await screen.findByText(/There is nothing left for you to do/);
  expect(screen.queryByTestId('btnContinueACH')).toBeNull();
});

test('nobody is told to send money without a reference', async () => {
  // The empty reference overrides the one that the order would otherwise get.
  const order = addOrder(backend.world, ada(), 'primetrust', 100, { ref_number: '' });
  await visit(email, { name: 'INVEST_CONFIRM_USD', params: { id: order.id, paymentType: 'primetrust' } });
  await screen.findByText('Try again');
  expect(screen.queryByText('9920118845')).toBeNull();
});

test('a customer who pays taxes elsewhere gets an account for each wire, and a warning', async () => {
  const { profile } = ada();
  profile.TaxCountry = 'MX';
  const { ref_number } = await open('primetrust', 100, { paymentType: 'primetrust' });
  // The account number is 9920 followed by the digits of the reference: a reference like "AB12-34"
  // would give 99201234.
  await screen.findByText(`9920${ref_number.replace(/\D/g, '')}`);
  await screen.findByText(/USD withdrawals are temporarily suspended/);
  expect(screen.queryByText('Swift code')).toBeNull();
  profile.TaxCountry = 'US';
});
