// Loads the browser's storage with `localStorage` throwing and follows one key from absent to
// written to removed.
it('remembers until the page closes where a browser may keep nothing: nobody could sign in otherwise', async () => {
  const get = () => {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  };
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, get });
  // Required only now: the module looks for `localStorage` once, while it loads.
  const { storage } = require('./index.ts') as typeof import('./index');
  expect(await storage.getItem('session')).toBeNull();
  await storage.setItem('session', 'one');
  expect(await storage.getItem('session')).toBe('one');
  await storage.removeItem('session');
  expect(await storage.getItem('session')).toBeNull();
});
