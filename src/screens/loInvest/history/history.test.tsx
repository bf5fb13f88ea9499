import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { dueAt, type Investment, investmentsOf, lend, loanByID } from '../../../../backend/areas/loInvest/book';
import { buy, sell } from '../../../../backend/areas/loInvest/sales';
import { offerForSale } from '../../../../backend/areas/secondaryMarket/market';
import { backendForTests } from '../../../../backend/forTests';
import { answered, toast } from '../../../api/forTests';
import { getCurrentRoute, navigate, type RouteRequest } from '../../../navigation';
import { layerGone, leave, openScreens, pressToOpen, shows, visit } from '../../../navigation/forTests';
import { indexOf, latestOf, loTabs, resaleTabs, withCounts } from './tabs';

const backend = backendForTests();
const email = 'first@example.com';
const owner = () => backend.world.customerByEmail(email)!;
const own = () => investmentsOf(backend.world, owner()).map(({ amount, status }) => `${amount} ${status}`);

const at = (status: string, last_updated_at: string | null) => ({ status, count: 1, last_updated_at });
test.each<[string, ReturnType<typeof at>[], string]>([
  ['nothing', [], 'PENDING'],
  ['the later of two', [at('voided', '2027-01-02T00:00:00Z'), at('purchased_void', '2027-01-03T00:00:00Z')], 'BOUGHT'],
  ['the first of equals', [at('purchased_void', '2027-01-02T00:00:00Z'), at('voided', '2027-01-02T00:00:00Z')], 'SOLD'],
])('the resales open where something happened last: %s', (_case, summary, key) => {
  expect(resaleTabs[latestOf(withCounts(resaleTabs, summary))]?.key).toBe(key);
});

test('a tab is asked for in any case of letters, and counts what the summary says', () => {
  expect(['MATCHED', 'done', 'invest_done'].map((key) => indexOf(loTabs, key))).toEqual([2, 0, 3]);
  expect(withCounts(loTabs, [at('matched', null)]).map(({ count }) => count)).toEqual([undefined, 0, 1, 0]);
});

function invest(amount: number): Investment {
  const loan = loanByID(backend.world, 508)!;
  backend.world.ledger.post({ customerID: owner().ID, asset: 'USD', account: 'available', kind: 'deposit', amount });
  return lend(backend.world, owner(), loan, { amount: new BigNumber(amount) });
}
const detail = ({ id }: Investment): RouteRequest => ({
  name: 'ACCOUNT_HISTORY_DETAIL',
  params: { type: 'BUY_BACK_GUARANTEED', id, detailUrl: 'lo-api/lo-investment/investments/{id}/?status=active' },
});
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => backend.world.faults.clear());
afterEach(async () => {
  await leave();
  investmentsOf(backend.world, owner()).forEach((investment) => {
    investment.customerID = 0;
  });
});

async function offer(amount: string) {
  await press('End your term early');
  const field = await screen.findByLabelText('Amount');
  await fireEvent.changeText(field, amount);
  await press('Sell now');
}

test('an amount that nobody tells is no figure: neither in the list, nor for a sale', async () => {
  const row = { id: 7, status: 'active', amount: null, loan: { original_id: 'L-508' } };
  backend.world.faults.add({ path: 'type=original', kind: 'refuse', status: 200, body: { results: [row], count: 1 } });
  await visit(email, { name: 'BUY_BACK_GUARANTEED_HISTORY', params: { activeKey: 'MATCHED' } });
  await screen.findByText('-- USD');
  backend.world.faults.add({ path: 'investments/7/', kind: 'refuse', status: 200, body: row });
  await pressToOpen(screen.getByText('-- USD'), () => import('./AccountHistoryDetail'));
  await screen.findByRole('button', { name: 'Try again' });
});

test('a part is sold once, however often it is tapped, and stands among what is for sale', async () => {
  await visit(email, detail(invest(250)));
  await screen.findByText('Date invested');
  await offer('220');
  await screen.findByText(/smaller than \$200 or equal \$250/);
  expect(own()).toEqual(['250 ready']);

  await fireEvent.changeText(screen.getByLabelText('Amount'), '100');
  const button = screen.getByRole('button', { name: 'Sell now' });
  await act(async () => {
    void fireEvent.press(button);
    void fireEvent.press(button);
  });
  await shows('[MAIN,SECONDARY_MARKET_LO_HISTORY]');
  expect(own()).toEqual(['100 voiding', '150 ready']);
  await screen.findByText('100 USD');
});

test.each([
  ['refused', { kind: 'refuse', body: { code: 'x', detail: 'Not today.' } }, 'Not today.', ['200 ready']],
  ['unanswered', { kind: 'lose' }, 'account_history_detail.buy_back_guaranteed.no_answer', ['200 voiding']],
] as const)(
  'a sale that is %s claims no success, and the investment tells what it is',
  async (_case, fault, told, left) => {
    await visit(email, detail(invest(200)));
    await screen.findByText('Date invested');
    backend.world.faults.add({ path: '/void/', method: 'POST', ...fault });
    await offer('200');
    await waitFor(() => expect(toast()?.message).toBe(told));
    expect(own()).toEqual(left);
    expect(getCurrentRoute()?.name).toBe('ACCOUNT_HISTORY_DETAIL');
    await screen.findByRole('button', { name: left[0] === '200 ready' ? 'End your term early' : 'Cancel' });
  },
);

test('what has been repaid can’t be sold: the way leads to the schedule', async () => {
  await visit(email, detail(invest(60)));
  await screen.findByText('Date invested');
  backend.world.faults.add({
    path: '/void/',
    method: 'POST',
    kind: 'refuse',
    body: { code: 'already_paid_principal' },
  });
  await press('End your term early');
  await fireEvent.press(await screen.findByText('Yes'));
  const link = await screen.findByText('view your payment schedule');
  await act(async () => void fireEvent.press(link));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('LOAN_PAYMENT_SCHEDULE'));
});

test('a sale is taken back, and the investment stands where it was', async () => {
  const investment = invest(200);
  sell(backend.world, investment, '200');
  await visit(email, detail(investment));
  await screen.findByText('Date invested');
  backend.world.faults.add({ path: 'cancel-void', method: 'POST', kind: 'refuse', body: { detail: 'Too late.' } });
  const cancel = async () => {
    await press('Cancel');
    await fireEvent.press(await screen.findByText('Yes'));
  };
  await cancel();
  await waitFor(() => expect(toast()?.message).toBe('Too late.'));
  expect(own()).toEqual(['200 voiding']);
  await layerGone();
  await cancel();
  await shows('[MAIN,BUY_BACK_GUARANTEED_HISTORY]');
  await screen.findByRole('tab', { name: 'Matched (1)', selected: true });
  expect(own()).toEqual(['200 void_cancelled']);
});

test('a purchase that waits is given up; one that was drawn meanwhile says so', async () => {
  const { loan } = invest(300);
  const wait = () => {
    const offer = { kind: 'loan', amount: new BigNumber(120), rate: 6, dueAt: dueAt(loan) } as const;
    return buy(backend.world, owner(), loan, offerForSale(backend.world, offer));
  };
  backend.world.ledger.post({
    customerID: owner().ID,
    asset: 'USD',
    account: 'available',
    kind: 'deposit',
    amount: 240,
  });
  const [first, second] = [wait(), wait()];
  const giveUp = async (investment: Investment) => {
    await visit(email, detail(investment));
    await screen.findByText('Order Pool');
    await press('Cancel');
    await fireEvent.press(await screen.findByText('Yes'));
  };
  await giveUp(first);
  await shows('[ABOUT]');
  expect(own()).toEqual(['300 ready', '120 cancelled', '120 pending']);
  await leave();

  const refused = backend.world.faults.add({
    path: 'cancel-purchase',
    kind: 'refuse',
    body: { code: 'unable_to_cancel' },
  });
  await giveUp(second);
  await screen.findByText(/^You can’t cancel this order/);
  await answered(refused);
  expect(getCurrentRoute()?.name).toBe('ACCOUNT_HISTORY_DETAIL');
  await fireEvent.press(screen.getByText('OK'));
  await shows('[ABOUT]');
});

test('an open history follows who asks for a tab, and shows what is new there', async () => {
  invest(75);
  await visit(email, { name: 'BUY_BACK_GUARANTEED_HISTORY', params: { activeKey: 'matched' } });
  await screen.findByText('75 USD');
  await fireEvent.press(screen.getByRole('tab', { name: 'Overview' }));
  invest(85);
  await act(async () => navigate('BUY_BACK_GUARANTEED_HISTORY', { activeKey: 'matched' }));
  await screen.findByRole('tab', { name: 'Matched (2)', selected: true });
  await screen.findByText('85 USD');
  expect(openScreens()).toBe('[ABOUT,BUY_BACK_GUARANTEED_HISTORY]');
});
