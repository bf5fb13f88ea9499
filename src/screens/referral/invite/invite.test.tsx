import { act, fireEvent, screen } from '@testing-library/react-native';
import { deadNumber } from '../../../../backend/areas/referral/invitations';
import { backendForTests } from '../../../../backend/forTests';
import { says } from '../../../api/forTests';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const sent = (kind: 'E-mail' | 'SMS') =>
  jest
    .mocked(backend.world.log)
    .mock.calls.flatMap(([line]) => new RegExp(`^${kind} to ([^:]+):`).exec(line)?.[1] ?? []);

beforeEach(() => {
  backend.world.log = jest.fn();
});
afterEach(leave);

async function write(label: string, ...texts: string[]) {
  for (const [index, text] of texts.entries()) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
    if (index < texts.length - 1) await fireEvent.press(screen.getByRole('button', { name: 'Add' }));
  }
}
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

test.each([
  ['refused', { kind: 'refuse', status: 400 }],
  ['cut off', { kind: 'drop' }],
  ['lost on its way back', { kind: 'lose' }],
] as const)('invitations that were %s are sent once in the end, and nothing typed is lost', async (_case, fault) => {
  await visit('ada@example.com', { name: 'REFERRAL_INVITE_EMAIL', params: { type: 'referral' } });
  const friends = ['one@example.com', 'two@example.com', 'three@example.com'];
  await write('Friends’ email addresses', ...friends);
  backend.world.faults.add({ path: 'referral-invitation', ...fault });
  await send();
  await says('common.error');
  screen.getByText('one@example.com');
  screen.getByDisplayValue('three@example.com');
  await act(async () => {
    void send();
    void send();
  });
  await says('common.message.success');
  expect(sent('E-mail')).toEqual(friends);
  expect(screen.queryByText('one@example.com')).toBeNull();
});

test('an invitation that was begun waits, and leaves another one to the friends whom it is for', async () => {
  const open = (params: object) => visit('ada@example.com', { name: 'REFERRAL_INVITE_EMAIL', params });
  await open({});
  await write('Friends’ email addresses', 'one@example.com', 'two@example.com');
  await leave();
  await open({ emails: ['three@example.com'] });
  await screen.findByText('three@example.com');
  expect(screen.queryByText('one@example.com')).toBeNull();
  await leave();
  await open({});
  await screen.findByText('one@example.com');
});

test('a message to phones goes to the list and the typed number, and tells whom it hasn’t reached', async () => {
  await visit('ada@example.com', { name: 'REFERRAL_SMS', params: { type: 'referral' } });
  await write('Friends’ phone numbers', '6195550181', deadNumber, '619 555 0183');
  await send();
  await screen.findByText(/sent to 2 contacts, but the following failed \(something went wrong\)/);
  // It is named there, and stays to be mended.
  expect(screen.getAllByText(deadNumber)).toHaveLength(2);
  expect(sent('SMS')).toEqual(['+16195550181', '+16195550183']);
});

test('an allowance that nobody could tell blocks nothing', async () => {
  backend.world.faults.add({ path: 'sms/limit', kind: 'drop' });
  await visit('grace@example.com', { name: 'REFERRAL_SMS', params: { type: 'referral' } });
  await write('Friends’ phone numbers', '6195550185');
  await send();
  await says('referral.sms.send_success');
});
