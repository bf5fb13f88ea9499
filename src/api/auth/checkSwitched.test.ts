/*
 * Checks what `checkSwitched` answers, and what the store then shows, when an order was accepted
 * or its answer got lost, with the profile readable or not.
 */
import { backendForTests } from '../../../backend/forTests';
import { store } from '../../store';
import { AuthServices, checkSwitched } from '..';
import { signIn } from '../forTests';

const backend = backendForTests();

// After the title come the order's result, the fault, the server's name, the expected answer and
// the name shown. In the second row the server says `countess`, but the read fails, so the wanted
// `lovelace` is shown.
test.each([
  ['accepted', 'done', undefined, 'countess', true, 'countess'],
  ['accepted, but the profile can’t be read', 'done', 'refuse', 'countess', true, 'lovelace'],
  ['without an answer, and carried out', 'unknown', undefined, 'lovelace', true, 'lovelace'],
  ['without an answer, and not carried out', 'unknown', undefined, 'ada', false, 'ada'],
  ['without an answer, and the profile can’t be read', 'unknown', 'refuse', 'lovelace', false, 'ada'],
] as const)('a change %s is told as it is', async (_case, result, fault, named, isDone, shown) => {
  const customer = backend.world.customerByEmail('ada@example.com')!;
  customer.profile.UserName = 'ada';
  await signIn();
  await AuthServices.getUserProfile();
  // Changed only after the first read, so the store still holds `ada` and shows whether a second
  // read succeeded.
  customer.profile.UserName = named;
  if (fault) backend.world.faults.add({ path: 'auth/profile', kind: fault, status: 500 });
  expect(await checkSwitched({ result }, { UserName: 'lovelace' })).toBe(isDone);
  expect(store.getState().account.userProfile).toMatchObject({ UserName: shown });
});

test('off, empty and absent are the same', async () => {
  await signIn();
  const result = 'unknown';
  expect(await checkSwitched({ result }, { TwoFAOn: false, AuthPhoneNumber: '', BankAccountNumber: '' })).toBe(true);
  expect(await checkSwitched({ result }, { WithdrawConfirmedEmailOn: true })).toBe(false);
});
