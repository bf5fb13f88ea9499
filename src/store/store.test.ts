import { storage } from '../platform/storage';
import { setAccessToken, setUserProfile, signOut, updateReduxAction } from '.';

/** The application's store as a fresh start loads it. */
function start(): typeof import('./store') {
  jest.resetModules();
  return require('./store');
}

test('a restart finds the session, and nobody else can read it', async () => {
  const first = start();
  await first.storeReady;
  first.store.dispatch(setAccessToken('secret-token', 'tomorrow'));
  first.store.dispatch(setUserProfile({ ID: 7, TaxIDNumber: '078-05-1120' }));
  first.store.dispatch(updateReduxAction('recentEmojis', ['tea']));
  await first.persistor.written();

  const stored = await storage.getItem('root');
  expect(stored).not.toMatch(/secret-token|078-05-1120|TaxIDNumber/);

  const second = start();
  await second.storeReady;
  expect(second.store.getState().account).toMatchObject({ token: 'secret-token', userProfile: { ID: 7 } });
  second.store.dispatch(signOut());
  expect(second.store.getState().account).toMatchObject({ token: '', userProfile: '', enabledBiometry: false });
  expect(second.store.getState().reducer.recentEmojis).toEqual(['tea']);
});

test('a slice that was stored before a field was added has it as in the beginning', async () => {
  await storage.setItem('root', '{"budgeting":{"isFinishGuide":true},"unknown":{}}');
  const { store, storeReady } = start();
  await storeReady;
  expect(store.getState().budgeting).toEqual({
    isFinishGuide: true,
    incomeCategory: [],
    expenseCategory: [],
    isHiddenExtendImport: false,
  });
  expect(store.getState()).not.toHaveProperty('unknown');
});

test.each([
  ['an entry from before entries were sealed', '{"account":{"token":"old"}}', 'old'],
  ['a damaged entry', 'sealed:00ff', undefined],
  ['no JSON', '{', undefined],
])('%s does not stop the start', async (_case, text, token) => {
  await storage.setItem('root', text);
  const { store, storeReady } = start();
  await storeReady;
  expect(store.getState().account.token).toBe(token);
});
