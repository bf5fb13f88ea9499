/*
 * Hands in statements through the real component, store and test backend, with only the pickers
 * and the menu replaced. pick sets up a file, renders the modal and presses the button; the cases
 * then wait for the file name or a toast before they look at what the backend received. Toasts and
 * received statements are cleared between cases, because the store and the backend outlive each
 * one.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { statementsOf } from '../../../../backend/areas/bank';
import { backendForTests } from '../../../../backend/forTests';
import { signIn } from '../../../api/forTests';
import { pickDocument } from '../../../platform/documentPicker';
import { imagePicker } from '../../../platform/imagePicker';
import { deleteToast, store } from '../../../store';
import { BankStatementModal } from '.';

// Both pickers are bare mocks here; pick gives them their answers for each case.
jest.mock('../../../platform/imagePicker', () => ({ imagePicker: { library: jest.fn() } }));
jest.mock('../../../platform/documentPicker', () => ({ pickDocument: jest.fn() }));

const backend = backendForTests();
/**
 * The 41 has to match the reserverId that pick renders with, or the faults would miss the upload.
 */
const upload = 'bank-verify/upload/41';
/**
 * 2 × 1024 × 1024 bytes, the 2MB that the toast names.
 */
const limit = 2_097_152;

beforeAll(() => signIn());

/** People look for their file for a moment. */
const found =
  <Found,>(file: Found) =>
  () =>
    new Promise<Found>((resolve) => setTimeout(resolve, 10, file));

/** Takes an entry of the menu: 1 is the photo library, 2 the documents. */
async function pick(entry: 1 | 2, size: number) {
  // Holds a single byte. The size is stated beside it, so the limit can be tried without building
  // a large file.
  const file = new Blob(['x']);
  const asset = { uri: 'file:///a/statement.jpg', type: 'image/jpeg', fileSize: size, file };
  const document = { uri: 'file:///a/statement.pdf', name: 'statement.pdf', type: 'application/pdf', size, file };
  jest.mocked(imagePicker.library).mockImplementation(found({ asset }));
  jest.mocked(pickDocument).mockImplementation(found(document));
  // Chooses the entry as soon as the menu is asked for, so that no native sheet has to open.
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation((_options, choose) => choose(entry));
  await render(<BankStatementModal reserverId={41} />);
  await fireEvent.press(screen.getByText('Upload receipt'));
}
const toast = () => store.getState().toast.toasts[0];
// Without this, the toast of one case would still be the first in the next and could satisfy its
// check.
afterEach(() => void store.dispatch(deleteToast(toast()?.timestamp)));
/**
 * delete tells whether the statement was there and takes it away, so it can be asked once per
 * case.
 */
const received = () => statementsOf(backend.world).delete('1001 41');

// The picture has exactly the limit, which is still allowed; together with the next test, which
// adds one byte, this pins the border at 2,097,152.
test.each([
  ['a picture of the limit', 1, limit, 'statement.jpg'],
  ['a document', 2, 9, 'statement.pdf'],
] as const)('%s is handed in and shown', async (_case, entry, size, name) => {
  await pick(entry, size);
  await screen.findByText(name);
  expect(toast()).toMatchObject({ message: 'withdraw_fiat.upload_bank_statement_success', status: 'SUCCESS' });
  expect(received()).toBe(true);
});

test.each([1, 2] as const)('a file above the limit stays here, from menu entry %i', async (entry) => {
  await pick(entry, limit + 1);
  // Waits for the toast first: a look at the backend before the picker has answered would find
  // nothing in any case.
  await waitFor(() => expect(toast()?.message_props).toEqual({ value: '2MB' }));
  expect(received()).toBe(false);
});

const captcha = { Error: { Code: -1076, Message: 'invalid recaptcha' } };
// Five refusals are followed by a sixth try that gets through; with six refusals that one fails
// too, and the customer sees the error.
test.each([
  ['five times', 5, true],
  ['six times', 6, false],
] as const)('a captcha refused %s', async (_case, times, isSent) => {
  backend.world.faults.add({ path: upload, kind: 'refuse', body: captcha, times });
  await pick(2, 9);
  // Each branch waits for the end it expects, so that the tries are over before the backend is
  // asked.
  if (isSent) await screen.findByText('statement.pdf');
  else await waitFor(() => expect(toast()?.message).toBe('common.error'));
  expect(received()).toBe(isSent);
});
