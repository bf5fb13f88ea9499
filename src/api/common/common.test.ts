import { backendForTests } from '../../../backend/forTests';
import { setAccessToken, store, storeReady } from '../../store';
import { AuthServices, CommonServices } from '..';

const backend = backendForTests();
const answer = (Result: unknown) =>
  backend.world.faults.add({ path: 'loan-options', kind: 'refuse', status: 200, body: { Result } });

test('the loan market gets its filters, or hears that there are none', async () => {
  await storeReady;
  const { token } = await AuthServices.signIn({ email: 'ada@example.com', password: 'Savings2027!' });
  store.dispatch(setAccessToken(token, ''));

  answer({ loan_type: ['car', 'constructor'], rating: ['a1', 'z9'] });
  expect(await CommonServices.getLOOptions()).toEqual({
    loanTypes: [{ id: 'car', text: 'Car Loan', icon: 'icLOCar' }, { id: 'constructor' }],
    ratings: [{ id: 'a1', text: 'A+' }, { id: 'z9' }],
  });
  answer({ loan_type: ['car'] });
  await expect(CommonServices.getLOOptions()).rejects.toBeTruthy();
});
