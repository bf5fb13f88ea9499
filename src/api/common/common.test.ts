/*
 * Checks that ids from the backend are matched with the app's own tables, and that an incomplete
 * answer rejects.
 */
import { backendForTests } from '../../../backend/forTests';
import { CommonServices } from '..';
import { signIn } from '../forTests';

const backend = backendForTests();
const answer = (Result: unknown) =>
  backend.world.faults.add({ path: 'loan-options', kind: 'refuse', status: 200, body: { Result } });

test('the loan market gets its filters, or hears that there are none', async () => {
  await signIn();

  // Every plain object inherits a constructor, yet as an id it must stay without text, like the
  // unknown z9.
  answer({ loan_type: ['car', 'constructor'], rating: ['a1', 'z9'] });
  expect(await CommonServices.getLOOptions()).toEqual({
    loanTypes: [{ id: 'car', text: 'Car Loan', icon: 'icLOCar' }, { id: 'constructor' }],
    ratings: [{ id: 'a1', text: 'A+' }, { id: 'z9' }],
  });
  // Without rating there is nothing to map, which throws.
  answer({ loan_type: ['car'] });
  await expect(CommonServices.getLOOptions()).rejects.toBeTruthy();
});
