/*
 * Runs the component against a test backend, so that selections, requests and stored deposits are
 * checked together. `open` renders the networks that the backend lists for a coin, `pick` and
 * `openSheet` press what a customer would, and `shown` reads the address from the label of the QR
 * code. Faults added to the backend hold back or refuse a request. USDT serves as the coin with
 * several networks, BTC as one with a single network, and BCH as one whose amount comes first.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { coinDepositsOf } from '../../../../backend/areas/coinDeposits';
import { addressOf, type Coin, coinBySymbol, coinRecord, type Network } from '../../../../backend/areas/coins';
import { backendForTests } from '../../../../backend/forTests';
import type { NetworkRecord } from '../../../api';
import { answered, signIn, toast } from '../../../api/forTests';
import { store } from '../../../store';
import { networkOptions } from './networks';
import { SelectCollateralNetwork } from './SelectCollateralNetwork';

const backend = backendForTests();
const ada = () => backend.world.customerByEmail('ada@example.com')!;
const coin = (symbol: string) => coinBySymbol(symbol) as Coin;
/**
 * The expected value, worked out by the backend for the same customer and coin. Without a `code`
 * no network is passed on.
 */
const address = (symbol: string, code?: Network['code']) => {
  const { networks } = coin(symbol);
  return addressOf(backend.world, ada(), coin(symbol), code && networks.find((one) => one.code === code));
};
const unsupported = 'Sorry, we do not support deposits for this asset.';

const open = (symbol: string, more = {}) => {
  const { Chains } = coinRecord(backend.world, coin(symbol), { host: 'localhost' });
  return render(
    <Provider store={store}>
      <SelectCollateralNetwork networks={Chains} crypto={{ Symbol: symbol }} {...more} />
    </Provider>,
  );
};
const pick = async (name: RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
const openSheet = () => fireEvent.press(screen.getByRole('button', { name: /^Network:/ }));
/** The address as it can be scanned and read: one text, or none. */
const shown = () => screen.queryAllByRole('img').map((code) => code.props['aria-label']);

beforeAll(() => signIn());

// `constructor` is a name that plain objects inherit. The lookup of chain labels takes own keys
// only, so `Display` falls back to USDC, and the missing `collateral` counts as true.
test.each<[string, NetworkRecord, object | undefined]>([
  ['a closed one', { ID: 1, DepositEnabled: false }, undefined],
  [
    'one of the exchange, which says only its chain',
    { chain: 'deposit_trc20', value: 'USDC', collateral: false },
    {
      ID: 'deposit_trc20',
      Symbol: 'USDC',
      Display: 'TRC20',
      Collateral: false,
    },
  ],
  ['an unknown chain', { ID: 2, chain: 'constructor', value: 'USDC' }, { ID: 2, Display: 'USDC', Collateral: true }],
])('networks are read alike, whoever lists them: %s', (_case, record, option) => {
  expect(networkOptions([record])).toEqual(option ? [expect.objectContaining(option)] : []);
});

test('the address always belongs to the network that was chosen last', async () => {
  await open('USDT');
  await screen.findByText('Choose Network');
  expect(screen.queryByRole('radio', { name: /Polygon/ })).toBeNull();
  // Added after the sheet is there and before the first choice, so it is the Ethereum request that
  // is held.
  const late = backend.world.faults.add({ path: 'collateral-address', kind: 'hold' });
  await pick(/Ethereum/);
  await openSheet();
  await pick(/Tron/);
  await waitFor(() => expect(shown()).toEqual([address('USDT', 'TRX')]));
  // Ethereum's answer comes in as turn 1 while the latest is 2, so it must change nothing.
  await answered(late);
  expect(shown()).toEqual([address('USDT', 'TRX')]);

  // Nothing of the last one stands under the name of the next.
  backend.world.faults.add({ path: 'collateral-address', kind: 'refuse', status: 500 });
  await openSheet();
  await pick(/Ethereum/);
  // Tron's code has to go with the choice itself, without waiting for the refusal.
  expect(shown()).toEqual([]);
  await screen.findByText(unsupported);
});

test('an only network is asked for again after a failure, and an answer without an address is one', async () => {
  backend.world.faults.add({
    path: 'collateral-address',
    kind: 'refuse',
    status: 200,
    body: { Result: { Symbol: 'BTC' } },
  });
  await open('BTC');
  await screen.findByText(unsupported);
  // No sheet opens here: with a single network the press selects it again, and the field takes the
  // press only because the failure keeps it enabled.
  await openSheet();
  await waitFor(() => expect(shown()).toEqual([address('BTC')]));
  expect(screen.queryByText(unsupported)).toBeNull();
  expect(screen.getByRole('button', { name: /^Network:/ })).toBeDisabled();
});

test('where the amount comes first, there is no address without it', async () => {
  await open('BCH');
  const field = await screen.findByLabelText('BCH Amount');
  // Zero counts as no amount, so the form stops it and nothing is announced.
  await fireEvent.changeText(field, '0');
  await fireEvent.press(screen.getByRole('button', { name: 'Deposit' }));
  await screen.findByText('Required');
  expect(shown()).toEqual([]);

  await fireEvent.changeText(field, '0.5');
  // This refuses the order, not the address: the button comes back for another try, and no address
  // may show.
  backend.world.faults.add({ path: 'collateral-deposit-fixed', kind: 'refuse', status: 400 });
  await fireEvent.press(screen.getByRole('button', { name: 'Deposit' }));
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Deposit' })).toBeEnabled());
  expect(shown()).toEqual([]);

  const button = screen.getByRole('button', { name: 'Deposit' });
  // Two presses in the same moment may leave one waiting deposit of 0.5, not two.
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await waitFor(() => expect(shown()).toEqual([address('BCH')]));
  const waiting = coinDepositsOf(backend.world, ada()).filter(({ status }) => status === 'waiting');
  expect(waiting.map(({ amount }) => amount.toNumber())).toEqual([0.5]);

  await fireEvent.press(await screen.findByRole('button', { name: 'Edit' }));
  expect(shown()).toEqual([]);
  expect(screen.getByLabelText('BCH Amount')).toHaveDisplayValue('0.5');
});

test('where no amount can be given, the address is there at once', async () => {
  // With the input switched off `isAmountFirst` stays false, so the sole network's address is
  // asked for on mount.
  await open('BCH', { isShowAmountInput: false, theme: 'light' });
  await waitFor(() => expect(shown()).toEqual([address('BCH')]));
});
