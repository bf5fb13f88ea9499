import { waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { signIn } from '../../../api/forTests';
import { store } from '../../../store';
import { change } from './change';

const backend = backendForTests();
const cancel = () => change(7, 'cancel', { url: 'api/auth/update-basic-info', data: {} });

test('one change of an investment at a time; one that a session’s end has met doesn’t stop the next', async () => {
  await signIn();
  const [first, second] = await Promise.all([cancel(), cancel()]);
  expect([first?.result, second]).toEqual(['done', undefined]);

  backend.world.sessions.clear();
  void cancel();
  await waitFor(() => expect(store.getState().account.token).toBe(''));
  await signIn();
  expect((await cancel())?.result).toBe('done');
});
