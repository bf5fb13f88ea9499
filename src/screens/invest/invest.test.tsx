import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { buyOrdersOf } from '../../../backend/areas/buyOrders';
import { depositsOf, terms } from '../../../backend/areas/invest/book';
import { backendForTests } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { resetTo } from '../../navigation';
import { isAt, leave, openScreens, visit } from '../../navigation/forTests';

const backend = backendForTests();
const customer = (email: string) => backend.world.customerByEmail(email)!;
const deposits = (email: string) => depositsOf(backend.world, customer(email));
const balance = (email: string) => backend.world.ledger.balance(customer(email).ID).toNumber();
const orders = { path: 'app-term-deposits', method: 'POST' };
const [ada, grace] = ['ada@example.com', 'grace@example.com'];

const type = (amount: string) => fireEvent.changeText(screen.getByTestId('investAmount'), amount);

async function choose(days: RegExp, amount: string) {
  const cards = await screen.findAllByRole('radio');
  await fireEvent.press(cards.find((card) => within(card).queryByText(days))!);
  await type(amount);
  await waitFor(() => expect(screen.getByTestId('btnInvest')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('btnInvest'));
}
const confirm = async () => fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));

afterEach(leave);

test('two taps place one deposit, at the rates that were shown, and its screens are gone', async () => {
  await visit(ada, { name: 'INVEST' });
  const before = { count: deposits(ada).length, balance: balance(ada) };
  await choose(/180 days/, '800');
  // 500 of it are new money.
  await screen.findByText('500 USD');
  await screen.findByText('300 USD');
  await screen.findByText('6.5% - 10% APR');
  const button = await screen.findByRole('button', { name: 'Confirm' });
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await isAt('INVESTMENT_HISTORY');
  expect(openScreens()).toBe('[ABOUT,INVESTMENT_HISTORY]');
  expect(deposits(ada)).toHaveLength(before.count + 1);
  expect(balance(ada)).toBeCloseTo(before.balance - 800, 6);
  await screen.findByText('800 USD');
  await screen.findByText('10%* / 6.5%');
});

test.each([
  ['refused', { kind: 'refuse', status: 400, body: { code: 'x', message: 'Not today.' } }, 'Not today.'],
  [
    'short of money',
    { kind: 'refuse', status: 400, body: { code: 'not_enough_balance' } },
    'invest.not_enough_balance',
  ],
] as const)('an order that is %s places nothing, and can be tried again', async (_case, fault, message) => {
  await visit(ada, { name: 'INVEST' });
  const count = deposits(ada).length;
  await choose(/180 days/, '100');
  await screen.findByText('100 USD');
  backend.world.faults.add({ ...orders, ...fault });
  await confirm();
  await waitFor(() => expect(toast()?.message).toBe(message));
  expect(deposits(ada)).toHaveLength(count);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
  await confirm();
  await isAt('INVESTMENT_HISTORY');
  expect(deposits(ada)).toHaveLength(count + 1);
});

test.each([
  ['lose', 1],
  ['drop', 0],
] as const)(
  'without an answer (%s) the investments are looked at, and nothing is placed twice',
  async (kind, placed) => {
    await visit(ada, { name: 'INVEST' });
    const count = deposits(ada).length;
    await choose(/90 days/, '75');
    await screen.findByText('75 USD');
    backend.world.faults.add({ ...orders, kind });
    await confirm();
    await fireEvent.press(await screen.findByText('See my investments'));
    await isAt('INVESTMENT_HISTORY');
    expect(openScreens()).toBe('[ABOUT,INVESTMENT_HISTORY]');
    expect(deposits(ada)).toHaveLength(count + placed);
  },
);

test('a promotion that ended meanwhile is refused, and the way back leads to the rates of now', async () => {
  await visit(ada, { name: 'INVEST' });
  const count = deposits(ada).length;
  const { world } = backend;
  world.ledger.post({ customerID: customer(ada).ID, asset: 'USD', account: 'available', amount: 300, kind: 'deposit' });
  await act(async () => void resetTo([{ name: 'ABOUT' }, { name: 'INVEST' }]));
  await choose(/180 days/, '200');
  await screen.findByText('6.5% - 10% APR');
  world.clock.move(11 * 86_400_000);
  await confirm();
  await waitFor(() => expect(toast()?.message).toMatch(/promotion has just ended/));
  await screen.findByText('6.5% APR');
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await isAt('INVEST');
  await waitFor(() => expect(screen.queryByText('Promotion only')).toBeNull());
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/180 days/);
  await fireEvent.press(screen.getByTestId('btnInvest'));
  await screen.findByText('200 USD');
  await confirm();
  await isAt('INVESTMENT_HISTORY');
  expect(deposits(ada)).toHaveLength(count + 1);
  expect(deposits(ada).at(-1)).toMatchObject({ rate: 6.5, promotion: '' });
});

test('rates that have changed are refused, and the next try lends at those of now', async () => {
  const half = terms.find((term) => term.terms === 6)!;
  await visit(ada, { name: 'INVEST' });
  const count = deposits(ada).length;
  await choose(/180 days/, '100');
  await screen.findByText('6.5% APR');
  half.rate = 6.1;
  await confirm();
  await waitFor(() => expect(toast()?.message).toMatch(/rates have just changed/));
  await screen.findByText('6.1% APR');
  await confirm();
  await isAt('INVESTMENT_HISTORY');
  expect(deposits(ada).slice(count)).toMatchObject([{ rate: 6.1 }]);
  half.rate = 6.5;
});

test('the first investment earns more, up to its limit', async () => {
  await visit(grace, { name: 'INVEST' });
  await screen.findByText('18% APR* - 6% APR');
  await fireEvent.press(await screen.findByRole('button', { name: 'MAX' }));
  const all = screen.getByTestId('investAmount').props.value;
  expect(Number(all)).toBeCloseTo(Math.floor(balance(grace) * 100) / 100, 2);
  await type('1200');
  await fireEvent.press(screen.getByTestId('btnInvest'));
  await screen.findByText('1,000 USD');
  await screen.findByText('200 USD');
  await confirm();
  await isAt('INVESTMENT_HISTORY');
  const parts = deposits(grace)[0]!.parts.map(({ amount, rate }) => [amount.toNumber(), rate]);
  expect(parts[0]).toEqual([1000, 18]);
  expect(parts.slice(1).every(([, rate]) => rate === 6)).toBe(true);
});

test('instant access is a deposit of new money', async () => {
  const count = buyOrdersOf(backend.world, customer(ada)).length;
  await visit(ada, { name: 'INVEST' });
  // The captcha's first token is refused: a fresh one goes with the same order.
  backend.world.faults.add({ path: 'exchange/buy-orders/', method: 'POST', kind: 'refuse', status: 403 });
  await choose(/Instant Access/, '25.5');
  await isAt('INVEST_CONFIRM_USD');
  const placed = buyOrdersOf(backend.world, customer(ada));
  expect(placed).toHaveLength(count + 1);
  expect(placed.at(-1)).toMatchObject({ amount: '25.5', payment_type: 'fiat' });
});

test('a promotion service that says nothing keeps nobody from lending', async () => {
  backend.world.faults.add({ path: 'lottery-promotion', kind: 'delay', delay: 60_000, times: 2 });
  await visit(ada, { name: 'INVEST' });
  await choose(/180 days/, '60');
  await screen.findByText('60 USD');
});

test.each([
  ['has begun', '60', /30 days/],
  ['only looks', '', /360 days/],
])('a promotion that comes late recommends its term to whoever %s', async (_case, amount, chosen) => {
  const { faults, ledger } = backend.world;
  ledger.post({ customerID: customer(ada).ID, asset: 'USD', account: 'available', amount: 300, kind: 'deposit' });
  const late = faults.add({ path: 'high-term-deposit-promotion', kind: 'hold' });
  await visit(ada, { name: 'INVEST' });
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent(/30 days/);
  if (amount) await type(amount);
  await answered(late);
  await screen.findAllByText('Promotion only');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(chosen);
});

test('without the fixed terms there is instant access, and another try that keeps the amount', async () => {
  backend.world.faults.add({ path: 'term-deposit-settings', kind: 'refuse', status: 500 });
  await visit(ada, { name: 'INVEST' });
  expect(await screen.findAllByRole('radio')).toHaveLength(1);
  await type('70');
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(5));
  expect(screen.getByTestId('investAmount').props.value).toBe('70');
});
