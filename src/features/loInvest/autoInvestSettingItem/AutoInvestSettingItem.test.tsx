import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { plansOf } from '../../../../backend/areas/loInvest/plans';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { layerGone, leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const email = 'lender@example.com';
const route = { name: 'BUY_BACK_GUARANTEED_HISTORY', params: { activeKey: 'settings' } } as const;
const change = { path: 'update-package', method: 'PUT' };

/** Her diversified plan: it reinvests. */
const plan = () => plansOf(backend.world, backend.world.customerByEmail(email)!)[0]!;
const press = async (name: string) => fireEvent.press((await screen.findAllByText(name))[0]!);
const reinvest = () => screen.getAllByRole('switch', { name: 'Auto Reinvest' })[0]!;
const flip = async (isOn: boolean) => fireEvent(reinvest(), 'valueChange', isOn);

beforeEach(async () => {
  Object.assign(plan(), { reinvest: true, status: 'active', maximum: new BigNumber(900) });
  await visit(email, route);
  await screen.findAllByText('Diversified');
});
afterEach(leave);

test('a question that is closed beside its buttons changes nothing, now or with the next change', async () => {
  await flip(false);
  await fireEvent.press(await screen.findByTestId('backdrop', { includeHiddenElements: true }));
  await waitFor(() => expect(reinvest().props.value).toBe(true));
  await layerGone();

  await press('Edit');
  await fireEvent.changeText(await screen.findByTestId('loInvestAmount'), '1200');
  await press('Update');
  // It lends at once what it may lend now: soon that is as much.
  await screen.findAllByText('1,200 USD');
  expect(plan()).toMatchObject({ reinvest: true });
  expect(plan().maximum.toNumber()).toBe(1200);
  // The switch sends the new maximum along.
  await layerGone();
  await flip(false);
  await press('Yes');
  await waitFor(() => expect(plan().reinvest).toBe(false));
  expect(plan().maximum.toNumber()).toBe(1200);
});

test.each([
  ['refuse', 'The plan is being looked at.', true],
  ['lose', 'account_history_detail.buy_back_guaranteed.no_answer', false],
] as const)('after an answer that is "%s" the switch shows what is stored', async (kind, message, isOn) => {
  const body = { code: 'busy', detail: 'The plan is being looked at.' };
  backend.world.faults.add(kind === 'refuse' ? { ...change, kind, status: 400, body } : { ...change, kind });
  await flip(false);
  await press('Yes');
  await waitFor(() => expect(toast()?.message).toBe(message));
  await waitFor(() => expect(reinvest().props.value).toBe(isOn));
  expect(plan().reinvest).toBe(isOn);
});

test.each([
  ['refuse', 'The plan is being looked at.', 'active'],
  ['lose', 'account_history_detail.buy_back_guaranteed.no_answer', 'stopped'],
] as const)('a plan whose stop is met by "%s" is shown as it stands', async (kind, message, status) => {
  const body = { code: 'busy', detail: 'The plan is being looked at.' };
  backend.world.faults.add({ path: '/stop/', kind, ...(kind === 'refuse' && { status: 400, body }) });
  await press('Deactivate');
  await press('Yes');
  await waitFor(() => expect(toast()?.message).toBe(message));
  expect(plan().status).toBe(status);
  // Her other plan has been stopped before.
  await waitFor(() => expect(screen.getAllByText('Activate')).toHaveLength(status === 'active' ? 1 : 2));
});

test('a maximum is raised twice, each time from the last one', async () => {
  for (const [before, next] of [
    ['900', '1500.5'],
    ['1500.5', '2000'],
  ] as const) {
    await press('Edit');
    const field = await screen.findByTestId('loInvestAmount');
    expect(field.props.value).toBe(before);
    await fireEvent.changeText(field, next);
    await press('Update');
    await waitFor(() => expect(plan().maximum.toNumber()).toBe(Number(next)));
    await waitFor(() => expect(screen.queryByTestId('loInvestAmount')).toBeNull());
    await screen.findAllByText('Edit');
  }
});

test('two taps stop a plan once, and it can be started again', async () => {
  const button = (await screen.findAllByText('Deactivate'))[0]!;
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  const yes = await screen.findByText('Yes');
  await Promise.all([fireEvent.press(yes), fireEvent.press(yes)]);
  await waitFor(() => expect(plan().status).toBe('stopped'));
  await waitFor(() => expect(screen.getAllByText('Activate')).toHaveLength(2));
  await layerGone();
  await press('Activate');
  await press('Yes');
  await waitFor(() => expect(plan().status).toBe('active'));
});
