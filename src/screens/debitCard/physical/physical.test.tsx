import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { issueCard } from '../../../../backend/areas/debitCard/programme';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const customer = (email: string) => backend.world.customerByEmail(email)!;
const card = () => issueCard(backend.world, customer('diamond@example.com'));
const ordered: string[] = [];

beforeAll(() => {
  const take = backend.world.faults.take.bind(backend.world.faults);
  backend.world.faults.take = (method, path) => {
    if (path.includes('-physical')) ordered.push(path);
    return take(method, path);
  };
});
afterEach(async () => {
  await leave();
  card().physical = undefined;
  ordered.length = 0;
});

async function open(email = 'diamond@example.com') {
  authenticatorsOf(backend.world).delete(customer(email).ID);
  await visit(email, { name: 'APTO_GROUP' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Physical card' }));
}
const request = () => screen.findByRole('button', { name: 'Request Tarvelle Card' });

test.each([
  ['an ordinary answer', undefined],
  ['a lost answer', { path: 'order-physical', kind: 'lose' }],
  ['a card that can’t be read anew', { path: '/info/', kind: 'refuse', status: 500, times: 9 }],
] as const)('two taps order one card, which is then to be activated: %s', async (_case, fault) => {
  await open();
  const button = await request();
  if (fault) backend.world.faults.add(fault);
  await fireEvent.press(button);
  await fireEvent.press(button);
  await waitFor(() => expect(toast()?.message).toBe('common.message.success'));
  await waitFor(() => expect(screen.queryByText(/^Spend your money world over/)).toBeNull());
  await fireEvent.press(screen.getByRole('button', { name: 'Physical card' }));
  await screen.findByLabelText('Activate code');
  expect(ordered).toHaveLength(1);
});

test('a refused order, or one of unknown fate, claims nothing and can be tried again', async () => {
  await open();
  for (const [fault, message] of [
    [{ kind: 'refuse', body: { message: 'Not today.' } }, 'Not today.'],
    [{ kind: 'drop' }, 'debit_card.order_no_answer'],
  ] as const) {
    backend.world.faults.add({ path: 'order-physical', ...fault });
    await fireEvent.press(await request());
    await waitFor(() => expect(toast()?.message).toBe(message));
    await waitFor(async () => expect(await request()).toBeEnabled());
  }
  expect(card().physical).toBeUndefined();
});

test('a plastic card is for Diamond members', async () => {
  await open('card@example.com');
  await screen.findByText(/you must reach Diamond membership/);
  expect(screen.queryByRole('button', { name: 'Request Tarvelle Card' })).toBeNull();
});
