import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { depositsOf, passTerms, place } from '../../../backend/areas/invest/book';
import { marketOf, offerForSale, withdrawOffer } from '../../../backend/areas/secondaryMarket/market';
import { backendForTests } from '../../../backend/forTests';
import { reload, termPoolUrl } from '../../api';
import { answered, says, toast } from '../../api/forTests';
import { getCurrentRoute, navigate } from '../../navigation';
import { leave, press, visit } from '../../navigation/forTests';
import { readCached } from '../../store';

const backend = backendForTests();
const ada = 'ada@example.com';
const minute = 60_000;
const day = 1440 * minute;
const customer = () => backend.world.customerByEmail(ada)!;
const bought = () => depositsOf(backend.world, customer()).filter(({ type }) => type === 'void');
const orders = { path: 'app-term-deposits', method: 'POST' };
/** Something that a stranger sells. */
const sell = (amount: number) => {
  const { world } = backend;
  return offerForSale(world, {
    kind: 'term',
    amount: new BigNumber(amount),
    rate: 6.5,
    dueAt: world.clock.now() + 90 * day,
  });
};
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

// What her deposits have earned until now is paid at her first request.
beforeAll(async () => {
  await visit(ada, { name: 'ABOUT' });
  await leave();
});
beforeEach(() => {
  marketOf(backend.world).stock = 0;
  marketOf(backend.world).offers.length = 0;
});
afterEach(leave);

async function choose(amount: string) {
  await press(new RegExp(`^Amount \\${amount},`));
  await press('Invest');
  await screen.findByText('Start date');
}

test('two taps join a pool once, and the balance has paid', async () => {
  sell(120);
  const [count, balance] = [bought().length, backend.world.ledger.balance(customer().ID)];
  await visit(ada, { name: 'PRO' });
  await choose('$120');
  const button = await screen.findByRole('button', { name: 'Confirm' });
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await screen.findByText(/joined the matching queue/);
  expect(bought()).toHaveLength(count + 1);
  expect(balance.minus(backend.world.ledger.balance(customer().ID)).toFixed(2)).toBe('120.00');
  await press('History');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECONDARY_MARKET_HISTORY'));
  await screen.findByText('Matching');
});

test.each([
  ['refused', { kind: 'refuse', body: { code: 'x' } }, /matched unsuccessfully/, 0],
  ['a second one', { kind: 'refuse', body: { code: 'already_bought_void_term_deposit' } }, /already joined/, 0],
  ['of unknown fate', { kind: 'lose' }, /didn’t get an answer/, 1],
] as const)('an order that is %s is told, and not sent again', async (_case, fault, text, placed) => {
  sell(130);
  const count = bought().length;
  await visit(ada, { name: 'PRO' });
  await choose('$130');
  backend.world.faults.add({ ...orders, ...fault });
  await press('Confirm');
  await screen.findByText(text);
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  expect(bought()).toHaveLength(count + placed);
});

test('who has too little is told how much is missing', async () => {
  const balance = backend.world.ledger.balance(customer().ID).dp(2, BigNumber.ROUND_DOWN);
  sell(balance.plus(50.01).toNumber());
  await visit(ada, { name: 'PRO' });
  const known = () => readCached('profileInterest')?.BrenmoorBalance;
  await waitFor(() => expect(known()).toBe(balance.times(100).toNumber()));
  await press(/6.50%/);
  await screen.findByText(/Please deposit 50.01 USD to complete/);
  expect(screen.queryByText('Start date')).toBeNull();
});

test('a link opens its offer once; only the server says that it has been taken', async () => {
  const offer = sell(140);
  const params = { tabIndex: '1', id: String(offer.poolID) };
  await visit(ada, { name: 'PRO', params });
  await screen.findByText('Amount $140');
  await leave();

  backend.world.faults.add({ path: 'voiding-available', kind: 'refuse', status: 500 });
  await visit(ada, { name: 'PRO', params });
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  expect(screen.queryByText(/already been taken/)).toBeNull();
  await leave();

  withdrawOffer(backend.world, offer);
  await visit(ada, { name: 'PRO', params });
  await screen.findByText(/already been taken/);
  await screen.findByText('No record');
});

/** Opens the pool of something that a stranger sells, in its first round. */
async function openPool(amount: number) {
  const offer = sell(amount);
  backend.world.clock.move(2 * minute);
  const { id, poolID: borrow_id, rate, days } = offer;
  const url = termPoolUrl(borrow_id);
  const data = { id, borrow_id, amount, rate, days };
  await visit(ada, { name: 'SECONDARY_MARKET_PENDING', params: { url, data } });
  await screen.findByText('Diamond round');
  return { offer, url };
}

test('a pool is joined where it is watched, also when nobody answers', async () => {
  await openPool(150);
  await press('Invest');
  // The answer is lost: what the pool says next counts.
  backend.world.faults.add({ ...orders, kind: 'lose' });
  await press('Confirm');
  await screen.findByText(/didn’t get an answer/);
  await screen.findByText('You');
  expect(screen.queryByRole('button', { name: 'Invest' })).toBeNull();
});

test('who joins a pool and opens another screen meanwhile hears that they are in', async () => {
  await openPool(155);
  await press('Invest');
  const late = backend.world.faults.add({ ...orders, kind: 'hold' });
  await press('Confirm');
  await act(() => navigate('SECURITY'));
  await answered(late);
  await says('common.message.success');
});

test('a pool whose seller has thought better of it says so, and is left', async () => {
  const { offer, url } = await openPool(160);
  withdrawOffer(backend.world, offer);
  await act(() => reload(url));
  await screen.findByText(/seller has canceled the sale/);
  await screen.findByText('Round cancelled');
  await press('OK');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
});

test('only a part that leaves enough is sold, and a refusal keeps the amount', async () => {
  const { world } = backend;
  const deposit = place(world, customer(), { amount: new BigNumber(140), terms: 6, rate: 6.5 });
  world.clock.move(2 * minute);
  passTerms(world, customer());
  const part = deposit.parts[0]!;
  await visit(ada, { name: 'INVESTMENT_SELLING', params: { matchedItem: { id: part.id, amount: '140.00' } } });
  const field = await screen.findByDisplayValue('140');
  await fireEvent.changeText(field, '100');
  await press('Sell now');
  await screen.findByText('Please enter a number smaller than $90 or equal $140');
  expect(part.status).toBe('matched');

  await fireEvent.changeText(field, '90');
  world.faults.add({ path: 'cancel/', kind: 'refuse', status: 400, body: { code: 'cannot_split_amount' } });
  await press('Sell now');
  await waitFor(() => expect(toast()?.message).toBe('account_history_detail.invest.cannot_split_amount'));
  expect(field).toHaveDisplayValue('90');
  await press('Sell now');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
  expect([part.status, part.amount.toNumber(), deposit.parts.at(-1)?.amount.toNumber()]).toEqual(['voiding', 90, 50]);
  await act(async () => undefined);
  await gone('Sell now');
});
