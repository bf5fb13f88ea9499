/*
 * Drives the token store with a scripted page: what it asks for is answered from a list, and the
 * tests compare the token handed out with the one still held.
 */
import { captchaTokens } from './tokens';

test('each token is given once, and nobody waits for a page that has none', async () => {
  // "expired" gives the third caller an empty string while "second" stays held. After "third" the
  // list is empty, so the last caller waits until `close` answers.
  const messages = ['first', 'second', 'expired', 'third'];
  const { handle, close } = captchaTokens((take) => {
    const message = messages.shift();
    if (message) queueMicrotask(() => take(message));
  });
  // The page asks for one by itself.
  await handle.refreshToken();
  await null;
  for (const [next, held] of [
    ['first', 'first'],
    ['second', 'second'],
    ['', 'second'],
    ['third', 'third'],
  ]) {
    expect(await handle.nextToken()).toBe(next);
    expect(handle.token).toBe(held);
  }
  // The view goes while somebody waits.
  const last = handle.nextToken();
  close();
  expect(await last).toBe('');
});

test('a token that has lain too long is not sent', async () => {
  const messages = ['old', 'new'];
  const { handle } = captchaTokens((take) => take(messages.shift() ?? ''));
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await handle.refreshToken();
  // Two minutes later by the mocked clock, the held "old" is passed over and a new one asked for.
  now.mockReturnValue(120_000);
  expect(await handle.nextToken()).toBe('new');
  now.mockRestore();
});
