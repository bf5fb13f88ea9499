import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { plansOf } from '../../../../backend/areas/loInvest/plans';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, openScreens, visit } from '../../../navigation/forTests';
import { rangeOf } from './packages';

const backend = backendForTests();
const email = 'lender@example.com';
const create = { path: 'create-package', method: 'POST' };
const plans = () => plansOf(backend.world, backend.world.customerByEmail(email)!);

beforeEach(async () => {
  await visit(email, { name: 'AUTO_INVEST_PLAN', params: { selectedPlan: { name: 'diversified-strategy' } } });
  await screen.findByText('Start Investing');
});
afterEach(leave);

const start = async (amount: string) => {
  await fireEvent.changeText(screen.getByLabelText('Amount'), amount);
  await fireEvent.press(screen.getByTestId('btnStartPlan'));
};
const confirm = async () => {
  const yes = await screen.findByText('Yes');
  await Promise.all([fireEvent.press(yes), fireEvent.press(yes)]);
};
const shown = () => waitFor(() => expect(getCurrentRoute()?.name).toBe('BUY_BACK_GUARANTEED_HISTORY'));

test('two taps start one plan, and no way back leads to its button', async () => {
  const before = plans().length;
  await start('1,000');
  await screen.findByText('Diversified confirmation');
  await screen.findByText(/a maximum investment amount of 1,000 USD\. /);
  await confirm();
  await shown();
  expect(plans()).toHaveLength(before + 1);
  expect(plans()[0]).toMatchObject({ reinvest: false, package: { id: 2 } });
  expect(plans()[0]!.maximum.toNumber()).toBe(1000);
  expect(openScreens()).not.toContain('AUTO_INVEST_PLAN');
});

test('a refusal is told, and the form stays as it was filled in', async () => {
  const before = plans().length;
  const body = { code: 'closed', detail: 'No plan can be started today.' };
  backend.world.faults.add({ ...create, kind: 'refuse', status: 400, body });
  await start('1000');
  await confirm();
  await waitFor(() => expect(toast()?.message).toBe('No plan can be started today.'));
  expect(plans()).toHaveLength(before);
  expect(screen.getByLabelText('Amount').props.value).toBe('1000');
});

test('a lost answer leads to the plans, where the new one is seen', async () => {
  const before = plans().length;
  backend.world.faults.add({ ...create, kind: 'lose' });
  await start('500');
  await confirm();
  await shown();
  expect(toast()?.message).toBe('account_history_detail.buy_back_guaranteed.no_answer');
  expect(plans()).toHaveLength(before + 1);
});

test('a package without an upper bound has the lower one for both', () => {
  expect(rangeOf('11.00', null)).toEqual({ from: '11', to: '11' });
  expect(rangeOf(9.5, '10.00')).toEqual({ from: '10', to: '10' });
});
