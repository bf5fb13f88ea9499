import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { programmeOf } from '../../../../backend/areas/debitCard/programme';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices, DebitCardServices, keepCardRecord, readCardRecord } from '../../../api';
import { toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, openScreens, pressToOpen, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
beforeAll(() => authenticatorsOf(backend.world).clear());
afterEach(leave);

const open = (email: string) => visit(email, { name: 'APTO_GROUP' });
/** Nothing of the customer's cards is stored on this phone. */
const forgetCards = () => store.dispatch({ type: 'RESET_APTO', reduceKey: Object.keys(store.getState().apto) });

test('the money of a card is shown, with its daily limit', async () => {
  await open('diamond@example.com');
  // In the last minutes of a day the first purchase of the card lies in it.
  await screen.findByText(/^(5,000\.00|4,9\d\d\.\d\d) USD$/);
  screen.getByText(/^8,3\d\d,\d{3}\.\d\d USD$/);
  await fireEvent.press(screen.getByRole('button', { name: 'Daily balance' }));
  await screen.findByText('Your daily available balance has a 5,000 USD limit.');
});

test('the answer about the card’s rules leads to them', async () => {
  await open('card@example.com');
  await fireEvent.press(await screen.findByRole('button', { name: 'Where can I read the rules of the card?' }));
  screen.getByRole('link', { name: 'terms and conditions' });
});

test('whoever has no card is offered one, but not when nobody can tell', async () => {
  forgetCards();
  backend.world.faults.add({ path: 'debit/cards', kind: 'refuse', status: 500 });
  await open('applicant@example.com');
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Add new Debit Card' }));

  // Nor does a failure later on end an application.
  backend.world.faults.add({ path: 'debit/cards/', method: 'GET', kind: 'refuse', status: 500, times: 2 });
  await fireEvent.press(await screen.findByRole('button', { name: 'Change the address' }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('PICK_ADDRESS'));
  await fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
  await screen.findByRole('button', { name: 'Change the address' });
});

test('a balance that couldn’t be loaded is no empty one', async () => {
  forgetCards();
  backend.world.faults.add({ path: '/balance/', kind: 'refuse', status: 500 });
  await open('card@example.com');
  await screen.findByText('We couldn’t load the balance of your card.');
  expect(screen.queryByText('0.00 ')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findAllByText(/\d\.\d\d USD$/);
});

test.each([
  ['answered', 'delay'],
  ['lost', 'lose'],
] as const)('a card whose phone is asked for tells its balance once the code is right: %s', async (_case, kind) => {
  const programme = programmeOf(backend.world, backend.world.customerByEmail('phone@example.com')!);
  programme.asksPhone = true;
  let code = '';
  backend.world.log = (line) => {
    code = /^SMS to 6195550184: (\d{6})$/.exec(line)?.[1] ?? code;
  };
  await open('phone@example.com');
  await screen.findByText('SMS verification');
  screen.getByText(/\(\+1\) 6195550184/);
  const enter = (digits: string) => fireEvent.changeText(screen.getAllByTestId(/^passcode_/)[0]!, digits);
  await enter(code === '111111' ? '222222' : '111111');
  await screen.findByText('That code was invalid. Please try again.');
  await waitFor(() => expect(screen.getAllByTestId(/^passcode_/)[0]).toBeEnabled());
  backend.world.faults.add({ path: 'verify-phone', kind, delay: 1 });
  await enter(code);
  await waitFor(() => expect(screen.queryByText('SMS verification') === null).toBe(true));
  await screen.findAllByText(/\d\.\d\d USD$/);
  expect(programme.asksPhone).toBe(false);
});

test('who gets no message can leave, and is asked again at the next visit', async () => {
  const programme = programmeOf(backend.world, backend.world.customerByEmail('phone@example.com')!);
  programme.asksPhone = true;
  await open('phone@example.com');
  await screen.findByText('SMS verification');
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await waitFor(() => expect(screen.queryByText('SMS verification')).toBeNull());
  await open('phone@example.com');
  await screen.findByText('SMS verification');
  programme.asksPhone = false;
});

test('another phone number leaves the address that was chosen for the card', async () => {
  const paul = backend.world.customerByEmail('applicant@example.com')!;
  await open(paul.Email);
  await screen.findByRole('button', { name: 'Add new Debit Card' });
  expect(readCardRecord('address')).toMatchObject({ street: '48 Harbor Street', region: 'CA', zip_code: '92101' });
  keepCardRecord('address', { street: '1 Elm Road' });
  paul.profile.PhoneNumber = '6195550199';
  await act(AuthServices.getUserProfile);
  expect(readCardRecord('address')?.street).toBe('1 Elm Road');
  paul.profile.AddressCity = 'Oakland';
  await act(AuthServices.getUserProfile);
  await waitFor(() => expect(readCardRecord('address')?.city).toBe('Oakland'));
});

test('somebody unverified proves who they are in place of the card', async () => {
  await open('returned@example.com');
  const button = await screen.findByRole('button', { name: 'Verify KYC Now' });
  await pressToOpen(button, () => import('../../identity/entry/SubmitKYC'));
  await waitFor(() => expect(openScreens()).toBe('[ABOUT,SUBMIT_KYC_GROUP]'));
});

test('people outside of the United States are told that there is no card for them', async () => {
  const abroad = { country_code: 'VN', country: 'Vietnam' };
  for (const name of ['APTO_GROUP', 'CREDIT_GROUP'] as const) {
    backend.world.faults.add({ path: 'ip/me', kind: 'refuse', status: 200, body: abroad });
    await visit('hanoi@example.com', { name });
    await screen.findByText(/available for US residents only/);
    expect(getCurrentRoute()?.name).toBe('APTO_NON_US');
    await leave();
    await screen.unmount();
  }
});

test.each([
  ['is told of a refusal', { path: 'claim-all', kind: 'refuse', body: { message: 'Not now' } }, 'Not now'],
  ['isn’t told of a failure where the answer got lost', { path: 'claim-all', kind: 'drop' }, 'common.no_answer_see'],
  ['claims all tickets', undefined, 'common.message.success'],
] as const)('a card holder %s', async (_case, fault, message) => {
  await open('card@example.com');
  // As the home tab does.
  await act(DebitCardServices.getRewards);
  if (fault) backend.world.faults.add(fault);
  await fireEvent.press(await screen.findByRole('button', { name: 'Claim all tickets' }));
  await waitFor(() => expect(toast()?.message).toBe(message));
  expect(screen.queryByRole('button', { name: 'Claim all tickets' }) === null).toBe(!fault);
});
