/*
 * Checks against the test backend what storing a chosen account does: which bank becomes the
 * default, and that held membership points are dropped. The sorting of banks is checked on a plain
 * list, without the backend. The sign-in comes first, as the orders are made for that customer.
 */
import { banksOf } from '../../../../backend/areas/bank';
import { backendForTests } from '../../../../backend/forTests';
import { askShared, heldAnswer, type LinkedBank, membershipPointsUrl } from '../../../api';
import { signIn } from '../../../api/forTests';
import { sortBanks, storeBank } from '.';

const backend = backendForTests();

beforeAll(() => signIn('first@example.com'));

// The columns are the name, the number of banks stored before, whether the list can be loaded, the
// verification status and the expected default flag.
test.each([
  ['the first of all', 0, true, undefined, true],
  ['another one', 1, true, undefined, false],
  ['one beside banks that could not be loaded', 0, false, undefined, false],
  ['one whose sign-in has run out already', 0, true, 'item_login_required', false],
])('%s becomes the default bank or not', async (name, others, isKnown, verificationStatus, isDefault) => {
  // This is the backend's own list, not a copy: banks stored later turn up in it.
  const banks = banksOf(backend.world, backend.world.customerByEmail('first@example.com')!);
  const account = { id: name, institutionName: 'Harbor Bank', verificationStatus };
  if (others) await storeBank({ ...account, id: 'the other one' });
  // Makes the list fail to load, so storeBank can't know that this is the first bank and must
  // leave the default alone.
  if (!isKnown) backend.world.faults.add({ path: 'plaid/banks', kind: 'refuse', status: 500 });
  const outcome = await storeBank(account);
  expect(outcome.result).toBe('done');
  // splice(0) reads the list and empties it in one go, so that the next case starts without banks.
  expect(banks.splice(0).at(-1)).toMatchObject({ AccountID: name, IsDefault: isDefault });
});

test('a linked bank can bring points: they are asked for anew', async () => {
  // Puts an answer in place first; otherwise the check below would hold even if nothing had been
  // dropped.
  await askShared(membershipPointsUrl, async () => 5);
  await storeBank({ id: 'one', institutionName: 'Harbor Bank' });
  expect(heldAnswer(membershipPointsUrl)).toBeUndefined();
});

test('the default bank comes first, and the given list stays as it is', () => {
  const banks: LinkedBank[] = [{ ID: 1 }, { ID: 2 }, { ID: 3, IsDefault: true }];
  expect(sortBanks(banks).map(({ ID }) => ID)).toEqual([3, 1, 2]);
  expect(banks[0]?.ID).toBe(1);
});
