import * as crypto from 'expo-crypto';
import { keychainSeal } from './keychainSeal';
import { phoneSeal } from './phoneSeal';

const text = JSON.stringify({ name: 'Zoë Nguyễn 🏦', balance: '1234567.89' });

test.each([
  ['the phone opens what was closed before it could', keychainSeal, phoneSeal],
  ['what the phone has closed can be opened without it', phoneSeal, keychainSeal],
])('%s', async (_case, from, to) => {
  const closed = await from.close(text);
  expect(closed).not.toBe(await from.close(text));
  expect(await to.open(closed)).toBe(text);
  await expect(to.open(`${closed.slice(0, -2)}${closed.endsWith('00') ? '01' : '00'}`)).rejects.toThrow();
});

test('a phone that can encrypt does it alone', async () => {
  const others = [jest.spyOn(keychainSeal, 'close'), jest.spyOn(keychainSeal, 'open')];
  expect(await phoneSeal.open(await phoneSeal.close(text))).toBe(text);
  for (const other of others) expect(other).not.toHaveBeenCalled();
});

test('a phone that cannot encrypt loses nothing', async () => {
  const closed = await phoneSeal.close(text);
  for (const name of ['aesEncryptAsync', 'aesDecryptAsync'] as const)
    jest.spyOn(crypto, name).mockRejectedValue(new Error('no cipher'));
  expect(await phoneSeal.open(closed)).toBe(text);
  expect(await phoneSeal.open(await phoneSeal.close(text))).toBe(text);
});
