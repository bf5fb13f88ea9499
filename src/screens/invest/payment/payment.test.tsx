import { render, screen } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { signIn } from '../../../api/forTests';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { InvestConfirmationCrypto } from './InvestConfirmationCrypto';
import { InvestConfirmationFiat } from './InvestConfirmationFiat';

const backend = backendForTests();
const navigation = { navigate: jest.fn(), goBack: jest.fn() } as unknown as ScreenNavigation;

beforeAll(() => signIn());

const has = (order: { id: number; [field: string]: unknown }) =>
  backend.world.faults.add({ path: `buy-orders/${order.id}/`, kind: 'refuse', status: 200, body: { Result: order } });
const crypto = (id: number) => (
  <InvestConfirmationCrypto
    navigation={navigation}
    route={{ key: 'a', name: 'INVEST_CONFIRM_CRYPTO', params: { id } }}
  />
);

test('coins are asked for to the last digit, and never sent to the address of another order', async () => {
  has({ id: 1, fiat_amount: '0.01234567', fiat_currency: 'BTC', crypto_address: 'bc1-one' });
  await render(crypto(1));
  await screen.findByText(/^Please transfer 0.01234567 BTC /);
  expect(screen.getByText('bc1-one')).toBeTruthy();

  backend.world.faults.add({ path: 'buy-orders/2/', kind: 'refuse', status: 500 });
  await screen.rerender(crypto(2));
  expect(screen.queryByText('bc1-one')).toBeNull();
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/Please transfer/)).toBeNull();
});

test('a transfer names what is known of the bank', async () => {
  has({ id: 3, fiat_amount: 1234.5, fiat_currency: 'SGD', ref_number: 'TRV-77', bank: null });
  const route = { key: 'b', name: 'INVEST_CONFIRM_FIAT' as const, params: { id: 3, isViewDetail: true } };
  await render(<InvestConfirmationFiat navigation={navigation} route={route} />);
  await screen.findByText('1,234.5 SGD');
  expect(screen.getByText('TRV-77')).toBeTruthy();
  expect(screen.queryByText('Bank name')).toBeNull();
  expect(screen.queryByRole('button', { name: 'New order' })).toBeNull();
});
