import { banksOf } from '../../../../backend/areas/bank';
import { backendForTests } from '../../../../backend/forTests';
import type { LinkedBank } from '../../../api';
import { signIn } from '../../../api/forTests';
import { sortBanks, storeBank } from '.';

const backend = backendForTests();

beforeAll(() => signIn('first@example.com'));

const other: LinkedBank = { ID: 1, IsDefault: true };

test.each([
  ['the first of all', [], undefined, true],
  ['another one', [other], undefined, false],
  ['one beside banks that could not be loaded', undefined, undefined, false],
  ['one whose sign-in has run out already', [], 'item_login_required', false],
])('%s becomes the default bank or not', async (name, known, verificationStatus, isDefault) => {
  const outcome = await storeBank({ id: name, institutionName: 'Harbor Bank', verificationStatus }, known);
  expect(outcome.result).toBe('done');
  const banks = banksOf(backend.world, backend.world.customerByEmail('first@example.com')!);
  expect(banks.splice(0)).toMatchObject([{ AccountID: name, IsDefault: isDefault }]);
});

test('the default bank comes first, and the given list stays as it is', () => {
  const banks: LinkedBank[] = [{ ID: 1 }, { ID: 2 }, { ID: 3, IsDefault: true }];
  expect(sortBanks(banks).map(({ ID }) => ID)).toEqual([3, 1, 2]);
  expect(banks[0]?.ID).toBe(1);
});
