import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addOrder } from '../../../../backend/areas/buyOrders';
import { backendForTests } from '../../../../backend/forTests';
import { goodbye, visit } from '../forTests';

const backend = backendForTests();
const email = 'ada@example.com';
const ada = () => backend.world.customerByEmail(email)!;

/** Opens a new order of Ada's. */
async function open(type: string, amount: number, params = {}) {
  const order = addOrder(backend.world, ada(), type, amount);
  await visit(email, { name: 'INVEST_CONFIRM_USD', params: { id: order.id, ...params } });
  return order;
}

afterEach(goodbye);

test.each(['exchange/buy-orders/', 'deposit-banks', 'public-buy-methods'])(
  'without an answer from %s nobody is told how to pay, but how to try again',
  async (path) => {
    backend.world.faults.add({ path, kind: 'refuse', status: 500 });
    const { ref_number } = await open('email', 500, { paymentType: 'email' });
    await fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText(ref_number);
  },
);

test('too large an order can’t be paid by Zelle', async () => {
  await open('email', 2500);
  await fireEvent.press(await screen.findByRole('button', { name: /Choose the way.*ACH/ }));
  const [zelle, , wire] = await screen.findAllByRole('radio');
  expect(zelle).toBeDisabled();
  await fireEvent.press(wire!);
  await screen.findByText('9920118845');
  await waitFor(() =>
    expect(backend.world.keep<unknown[]>('activities', () => []).at(-1)).toMatchObject({
      Action: 'LastClickWireInvest',
    }),
  );
});

test('who looks at an order is shown only the way that it was placed with', async () => {
  await open('primetrust', 100, { isViewDetail: true });
  await screen.findByText('9920118845');
  expect(screen.queryByRole('button', { name: /Choose the way/ })).toBeNull();
});

test('a customer who pays taxes elsewhere gets an account for each wire, and a warning', async () => {
  const { profile } = ada();
  profile.TaxCountry = 'MX';
  const { ref_number } = await open('primetrust', 100, { paymentType: 'primetrust' });
  await screen.findByText(`9920${ref_number.replace(/\D/g, '')}`);
  await screen.findByText(/USD withdrawals are temporarily suspended/);
  expect(screen.queryByText('Swift code')).toBeNull();
  profile.TaxCountry = 'US';
});
