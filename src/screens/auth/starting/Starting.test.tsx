import { backendForTests } from '../../../../backend/forTests';
import { AccountServices } from '../../../api';
import { signIn } from '../../../api/forTests';
import { openApp, shows } from '../../../navigation/forTests';
import { setBiometryType, setEnabledBiometry, setUserProfile, signOut, store, storeReady } from '../../../store';
import { beginStart, findFirstScreen, loadForAll } from './firstScreen';

const backend = backendForTests();
const account = () => store.getState().account;
const refuse = (path: string, status: number) => () =>
  backend.world.faults.add({ path, kind: 'refuse', status, times: 2 });

const silence = (path: string) => () => backend.world.faults.add({ path, kind: 'delay', delay: 60_000 });
const keepSession = async () => {
  await signIn();
  await AccountServices.getUserProfile();
};
const lockWith = (sensor: 'FaceID' | '') => () => {
  store.dispatch(setEnabledBiometry(true));
  store.dispatch(setBiometryType(sensor));
};
/** Somebody's tokens had come, and their profile not yet, when the application was closed. */
const forgetOwner = () => store.dispatch(setUserProfile(''));

test.each<[string, (() => unknown)[], string, boolean]>([
  ['nobody signed in', [], 'SIGN_IN', false],
  ['a session', [keepSession], 'MAIN', true],
  ['a session, while the cards are down', [keepSession, refuse('available-credit', 500)], 'MAIN', true],
  ['a session, while nobody can tell where the phone is', [keepSession, silence('outside/ip')], 'MAIN', true],
  ['a session that the platform has ended', [keepSession, () => backend.world.sessions.clear()], 'SIGN_IN', false],
  ['a session without its profile', [keepSession, refuse('auth/profile', 500)], 'SIGN_IN', false],
  ['a locked session', [keepSession, lockWith('FaceID')], 'LOCK_SCREEN', true],
  ['a locked session whose sensor has gone', [keepSession, lockWith('')], 'SIGN_IN', false],
  ['a session of nobody knows whom over the lock', [keepSession, lockWith('FaceID'), forgetOwner], 'SIGN_IN', false],
])('a start with %s', async (_case, before, first, isKept) => {
  await storeReady;
  store.dispatch(signOut());
  for (const step of before) await step();
  await openApp();
  await shows(`[${first}]`);
  expect(Boolean(account().token)).toBe(isKept);
});

test('a start that fails late leaves alone who has signed in meanwhile', async () => {
  await storeReady;
  await signIn();
  const before = account().token;
  // The profile of the stored session never comes, and its answer is late.
  const late = backend.world.faults.add({ path: 'auth/profile', kind: 'hold' });
  const first = findFirstScreen();
  await signIn('grace@example.com');
  late.letGo();
  await first;
  expect(account().token).toBeTruthy();
  expect(account().token).not.toBe(before);
});

test('who has signed in since the start of the process is not asked to do so again', async () => {
  await storeReady;
  store.dispatch(signOut());
  beginStart();
  await signIn();
  expect(await findFirstScreen()).toEqual({ name: 'MAIN' });
});

test('what is loaded behind the sign-in form leaves alone who has signed in there meanwhile', async () => {
  await storeReady;
  await signIn();
  const before = account().token;
  refuse('auth/profile', 500)();
  await loadForAll();
  expect(account().token).toBe(before);
  backend.world.faults.clear();
});
