import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../backend/forTests';
import { toast } from '../../api/forTests';
import { getCurrentRoute } from '../../navigation';
import { leave, pressToOpen, visit } from '../../navigation/forTests';

const backend = backendForTests();
afterEach(leave);

test('the level, its end and what it brings are told with one voice', async () => {
  await visit('ada@example.com', { name: 'MEMBERSHIP' });
  const bar = await screen.findByText(/^2\d,\d{3} \/ 100,000$/);
  const [points = ''] = String(bar.props.children).split(' / ');
  expect(screen.getAllByText(new RegExp(`^${points}`))).toHaveLength(2);
  screen.getByText(/to maintain Gold membership/);
  screen.getByText(/^From /);
  screen.getByText('$15 for every friend you refer');
});

test('what is missing to a level is read where the platform says that the points stand', async () => {
  const body = {
    object_type: 'summary',
    summary: { amount: 30_000, amount_to_2_level: 20_000, amount_to_3_level: 70_000, level_remaining_days: 90 },
    settings: { 1: { REQUIREMENT: [25_000, 50_000] } },
  };
  backend.world.faults.add({ path: 'reward/membership/', kind: 'refuse', status: 200, body, times: 9 });
  await visit('ada@example.com', { name: 'MEMBERSHIP' });
  await screen.findByText('Invest $70,000 in 90 days');
  screen.getByText('Borrow $20,000 in 90 days');
  backend.world.faults.clear();
});

test('a membership that can’t be loaded can be asked for again', async () => {
  backend.world.faults.add({ path: 'reward/membership/', kind: 'drop', times: 9 });
  await visit('ada@example.com', { name: 'MEMBERSHIP' });
  const again = await screen.findByRole('button', { name: 'Try again' });
  backend.world.faults.clear();
  await fireEvent.press(again);
  await screen.findByText(/ \/ 100,000$/);
});

test.each([
  ['refused', { kind: 'refuse', status: 400 }, 'MEMBERSHIP_HISTORY_UNLOCK_REWARD'],
  ['lost', { kind: 'lose' }, 'MEMBERSHIP_HISTORY_DETAIL'],
] as const)('a review whose answer is %s is told as it is', async (_case, fault, route) => {
  await visit('ada@example.com', { name: 'MEMBERSHIP_HISTORY' });
  await pressToOpen(
    await screen.findByRole('button', { name: /Gold/ }),
    () => import('./rewards/MembershipHistoryDetail'),
  );
  await pressToOpen(
    await screen.findByRole('button', { name: 'Unlock your rewards' }),
    () => import('./rewards/MembershipHistoryUnlock'),
  );
  await fireEvent.changeText(await screen.findByLabelText('TrustPilot Username'), 'ada.m');
  backend.world.faults.add({ path: '/review/', ...fault });
  await fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  const isDone = route === 'MEMBERSHIP_HISTORY_DETAIL';
  await waitFor(() => expect(toast()).toMatchObject(isDone ? { status: 'SUCCESS' } : { no_send_report: true }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe(route));
  if (isDone) await waitFor(() => expect(screen.queryByRole('button', { name: 'Unlock your rewards' })).toBeNull());
});
