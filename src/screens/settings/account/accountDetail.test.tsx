/*
 * Runs the account detail page against a test backend and checks the name, the password, the
 * picture and the balance switch. Each test acts as a customer would, then compares the message,
 * the page and the backend's own record. Faults added to the backend make a request fail, or lose
 * its answer after the work is done, which is how the three outcomes of an order are reached. The
 * setup before each test restores the customer and waits for the first profile reads.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { backendForTests } from '../../../../backend/forTests';
import { answered, says, toast } from '../../../api/forTests';
import { layerGone, leave, visit, write } from '../../../navigation/forTests';
import { imagePicker } from '../../../platform/imagePicker';
import { deleteToast, store } from '../../../store';

// The photo library and the camera need a device, so both are replaced and a test sets what they
// return.
jest.mock('../../../platform/imagePicker', () => ({ imagePicker: { library: jest.fn(), camera: jest.fn() } }));

const backend = backendForTests();
const email = 'first@example.com';
/**
 * A function, so that each check reads the record as the backend holds it then.
 */
const felix = () => backend.world.customerByEmail(email)!;

/**
 * The last match is pressed, since the page and a layer above it can each have a button of that
 * name.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
/**
 * The confirm button exists nowhere but in the sheet, so its absence means that the sheet is
 * closed.
 */
const isClosed = () => waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull());
/**
 * Takes the present toast away, so that the next message can't be mistaken for it.
 */
const forget = () => act(async () => store.dispatch(deleteToast(toast()?.timestamp)));

beforeEach(async () => {
  Object.assign(felix(), { password: 'Savings2027!' });
  // The tests below change these fields. They rely on a customer without a picture and with the
  // switch on.
  Object.assign(felix().profile, { UserName: 'felix', AvatarURL: undefined, FlexOrPrimetrust: true });
  // Both the sign-in and the page ask for the profile: no test shall meet their questions.
  const asked = backend.world.faults.add({ path: 'auth/profile', times: 2 });
  await visit(email, { name: 'ACCOUNT_DETAIL' });
  await answered(asked);
});
afterEach(leave);

test('a name is changed when it is a good one, and shown as it stands when the profile can’t be read', async () => {
  await press('Edit: Name');
  // One is too short, one starts with an underscore, one contains spaces and one has two dots in a
  // row; each has to bring up the message.
  for (const name of ['ab', '_felix', 'a very long name', 'fe..lix']) {
    await write('Name', name);
    await screen.findByText(/^Your information must not include/);
  }
  // It looks like a key of our texts.
  await write('Name', 'home.spend');
  // The rename itself is accepted and just the profile read after it fails, so the new name has to
  // reach the page without that read.
  backend.world.faults.add({ path: 'auth/profile', kind: 'refuse', status: 500 });
  await press('Confirm');
  await says('common.message.success');
  await isClosed();
  expect(felix().profile.UserName).toBe('home.spend');
  await screen.findByText('home.spend');
});

async function changePassword(old: string, next: string) {
  await press('Change password');
  await write('Old password', old);
  await write('New password', next);
  await write('Confirm password', next);
}

test('a wrong old password changes nothing, and what was typed is still there', async () => {
  await changePassword('wrong', 'Lantern-Quay-9');
  await press('Confirm');
  await says('account_detail.invalid_password');
  // The sheet closes after a refusal as well, and the typed values stay in the form.
  await isClosed();
  expect(felix().password).toBe('Savings2027!');

  await press('Change password');
  expect((await screen.findByLabelText('New password')).props.value).toBe('Lantern-Quay-9');
  await write('Old password', 'Savings2027!');
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  await forget();
  // Two presses at once must send one change: a second order would carry an old password that no
  // longer holds, and would be refused.
  await Promise.all([fireEvent.press(confirm), fireEvent.press(confirm)]);
  await says('common.message.success');
  await isClosed();
  expect(felix().password).toBe('Lantern-Quay-9');
  await press('Change password');
  // After a success the form is emptied, so the new password isn't left in the field.
  expect((await screen.findByLabelText('New password')).props.value).toBe('');
});

test('nobody is told that a password is the old one when its change got no answer', async () => {
  await changePassword('Savings2027!', 'Lantern-Quay-9');
  // With 'lose' the backend does the work and its answer never arrives, which is why the password
  // has changed at the end although the page can't say so.
  backend.world.faults.add({ path: 'change-password', kind: 'lose' });
  await press('Confirm');
  await says('account_detail.password_no_answer');
  await isClosed();
  expect(felix().password).toBe('Lantern-Quay-9');
});

const picture = {
  uri: 'file:///face.png',
  fileName: 'face.png',
  type: 'image/png',
  fileSize: 9,
  base64: 'iVBORw0KGgo=',
};

// In the last case nothing but the changed picture address can show that the upload worked.
test.each([
  ['accepted', undefined, 'common.message.success'],
  ['refused', { kind: 'refuse' }, 'common.error'],
  ['accepted, with an answer that got lost', { kind: 'lose' }, 'common.message.success'],
] as const)('a picture that is %s', async (_case, fault, message) => {
  jest.mocked(imagePicker.library).mockResolvedValue({ asset: picture } as never);
  // Answers the system's action sheet at once, by the position of the wanted option.
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, choose) => choose(options.indexOf('Choose Photo')));
  if (fault) backend.world.faults.add({ path: 'update-avatar', ...fault });
  await press('Change picture');
  await says(message);
  // Without a fault, kind is undefined, so a picture is expected in every case but the refused
  // one.
  expect(Boolean(felix().profile.AvatarURL)).toBe(fault?.kind !== 'refuse');
});

describe('the choice between Veze and the custodian', () => {
  const toggle = () => screen.getByRole('switch', { name: /with Veze$/ });
  const flip = (isOn: boolean) => fireEvent(toggle(), 'valueChange', isOn);
  // Checks three places that must agree: the switch, the note under it and the backend's record.
  const stands = async (isOn: boolean) => {
    await waitFor(() => expect(toggle().props.value).toBe(isOn));
    screen.getByText(isOn ? /^Your balance is earning/ : /^Your balance is escrowed/);
    expect(felix().profile.FlexOrPrimetrust).toBe(isOn);
  };

  test('"No" and a press beside the question leave it as it is', async () => {
    await flip(false);
    // The switch already shows the proposal while the question is open, though nothing has been
    // sent.
    expect(toggle().props.value).toBe(false);
    await press('No');
    await stands(true);
    // The first question has to be gone before the second is asked, or the backdrop found next
    // could be the old one.
    await layerGone();
    await flip(false);
    await fireEvent.press(await screen.findByTestId('backdrop', { includeHiddenElements: true }));
    await stands(true);
  });

  // The last value is where the switch has to end: a refusal alone leaves it on.
  test.each([
    ['carried out', undefined, false],
    ['carried out, and the profile can’t be read', { path: 'auth/profile', kind: 'refuse', status: 500 }, false],
    ['carried out, with an answer that got lost', { path: 'flex-or-primetrust', kind: 'lose' }, false],
    ['refused', { path: 'flex-or-primetrust', kind: 'refuse' }, true],
  ] as const)('a change that is %s is shown as it is', async (_case, fault, isOn) => {
    await flip(false);
    if (fault) backend.world.faults.add(fault);
    await press('Yes');
    if (isOn) await says('common.error');
    else await screen.findByText(/^Veze is off/);
    await stands(isOn);
    // The custodian's balance is drawn just while the switch is off, so its presence is the
    // opposite of isOn.
    const balance = screen.queryByText('Your balance at Prime Trust:');
    expect(Boolean(balance)).toBe(!isOn);
  });
});
