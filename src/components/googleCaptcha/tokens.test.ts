import { captchaTokens } from './tokens';

test('a page that has no token to give takes none away, and nobody waits for it', async () => {
  const messages = ['first', 'expired', 'second'];
  const { handle, close } = captchaTokens((take) => {
    const message = messages.shift();
    if (message) queueMicrotask(() => take(message));
  });
  expect(handle.token).toBe('');
  for (const [next, held] of [
    ['first', 'first'],
    ['', 'first'],
    ['second', 'second'],
  ]) {
    expect(await handle.nextToken()).toBe(next);
    expect(handle.token).toBe(held);
  }
  // The view goes while somebody waits.
  const last = handle.nextToken();
  close();
  expect(await last).toBe('');
});
