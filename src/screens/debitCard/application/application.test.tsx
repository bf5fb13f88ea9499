import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { programmeOf } from '../../../../backend/areas/debitCard/programme';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { forgetCardRecords } from '../../../api';
import { toast } from '../../../api/forTests';
import { leave, press, visit } from '../../../navigation/forTests';
import type { WebPageProps } from '../../../platform/webPage';

jest.mock('../../../platform/webPage', () => {
  const { useEffect } = jest.requireActual('react');
  return {
    WebPage({ onLoaded }: WebPageProps) {
      useEffect(() => onLoaded?.(), []);
      return null;
    },
  };
});

const backend = backendForTests();
const email = 'applicant@example.com';
const paul = () => backend.world.customerByEmail(email)!;
const programme = () => programmeOf(backend.world, paul());
const asked: string[] = [];
const fault = (path: string, kind: 'refuse' | 'lose', more = {}) => backend.world.faults.add({ path, kind, ...more });

const log: string[] = [];
const sentCode = () => /SMS to \S+: (\d{6})/.exec(log.findLast((line) => line.startsWith('SMS')) ?? '')?.[1] ?? '';

beforeAll(() => {
  backend.world.log = (line) => log.push(line);
  const take = backend.world.faults.take.bind(backend.world.faults);
  backend.world.faults.take = (method, path) => {
    const [, order] = path.split('debit/cards/');
    if (method === 'POST' && order) asked.push(order);
    return take(method, path);
  };
});
beforeEach(() => {
  authenticatorsOf(backend.world).delete(paul().ID);
  asked.length = 0;
});
afterEach(async () => {
  forgetCardRecords('issue_card', 'account_apply', 'verification');
  await leave();
  backend.world.faults.clear();
  Object.assign(programme(), { card: undefined, applicant: undefined, verification: undefined });
});

const type = async (code: string) => {
  await waitFor(() => expect(screen.getAllByTestId(/^passcode_/)[0]).toBeEnabled());
  await fireEvent.changeText(screen.getAllByTestId(/^passcode_/)[0]!, code);
};
const ready = async (name: string) => waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());

async function open() {
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Confirm');
}

test('a phone is proved, its owner registered, the agreement accepted, and one card issued', async () => {
  await open();
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await fireEvent.press(confirm);
  await fireEvent.press(confirm);
  await screen.findByText('Resend OTP');
  await type('000000');
  await screen.findByText('That code was invalid. Please try again.');
  await type(sentCode());
  await ready('Accept Agreement');
  expect(programme().applicant).toEqual({
    phone: '6195550183',
    dob: '1985-06-01',
    first_name: 'Paul',
    last_name: 'Hadley',
    address_street1: '48 Harbor Street',
    address_street2: '',
    address_city: 'San Diego',
    address_region: 'CA',
    address_postal_code: '92101',
    address_country: 'US',
  });
  await press('Accept Agreement');
  await screen.findByText('Transaction history');
  expect(asked).toEqual(['verify/', 'register/', 'register/', 'issue/']);
});

const applicant = { phone: '6195550183' };

test.each([
  ['its answer is lost', () => fault('cards/issue', 'lose')],
  ['the balance can’t be read', () => fault('/balance/', 'refuse', { status: 500, times: 9 })],
])('a card that was issued is shown when %s', async (_case, break_) => {
  programme().applicant = applicant;
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Accept Agreement');
  break_();
  await press('Accept Agreement');
  await screen.findByText('Transaction history');
  await waitFor(() => expect(toast()?.message).toBe('common.message.success'));
  expect(asked).toEqual(['issue/']);
});

test('while nobody can tell whether a card was issued, no other one is offered', async () => {
  programme().applicant = applicant;
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Accept Agreement');
  fault('cards/issue', 'lose');
  backend.world.faults.add({ path: 'debit/cards/', method: 'GET', kind: 'drop', times: 9 });
  await press('Accept Agreement');
  await waitFor(() => expect(toast()?.message).toBe('debit_card.no_answer'));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('button', { name: /^(Accept Agreement|Add new Debit Card)$/ })).toBeNull();
  backend.world.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText('Transaction history');
  expect(asked).toEqual(['issue/']);
});

test('whoever closes the sheet while a card is issued, and opens it again, gets one card', async () => {
  programme().applicant = applicant;
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Accept Agreement');
  const card = backend.world.faults.add({ path: 'cards/issue', kind: 'hold' });
  const accept = await screen.findByRole('button', { name: 'Accept Agreement' });
  await fireEvent.press(accept);
  await fireEvent.press(accept);
  await fireEvent.press(screen.getByTestId('backdrop'));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Accept Agreement' })).toBeNull());
  await press('Add new Debit Card');
  expect(await screen.findByRole('button', { name: 'Accept Agreement' })).toBeDisabled();
  card.letGo();
  await screen.findByText('Transaction history');
  expect(asked).toEqual(['issue/']);
});

test('a refused card claims nothing, and the application goes on where it stood', async () => {
  programme().applicant = applicant;
  fault('cards/issue', 'refuse', { body: { code: 'declined', message: 'Please call us.' } });
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Accept Agreement');
  await press('Accept Agreement');
  await waitFor(() => expect(toast()?.message).toBe('Please call us.'));
  await ready('Accept Agreement');
  expect(programme().card).toBeUndefined();
});

test('somebody who is registered without an agreement can still get their card', async () => {
  programme().applicant = applicant;
  fault('cards/step', 'refuse', { status: 200, body: { step: 2 } });
  await visit(email, { name: 'APTO_GROUP' });
  await press('Add new Debit Card');
  await ready('Accept Agreement');
  await screen.findByText('Date of Birth');
  await press('Accept Agreement');
  await screen.findByText('Transaction history');
  expect(asked).toEqual(['issue/']);
});

test.each([
  ['failed', { status: 200, body: { external_id: '1', status: 'failed' } }, 'common.error'],
  ['refused', { body: { message: 'Not this phone.' } }, 'Not this phone.'],
])('a code that could not be sent (%s) leads back to the details', async (_case, answer, message) => {
  await open();
  fault('cards/verify', 'refuse', answer);
  await press('Confirm');
  await waitFor(() => expect(toast()?.message).toBe(message));
  await ready('Confirm');
  expect(screen.queryByText('Resend OTP')).toBeNull();
});
