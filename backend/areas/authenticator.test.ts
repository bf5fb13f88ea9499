import { codeAt, isCode } from './authenticator.ts';

// The published test key, "12345678901234567890", and the last six digits of its values.
const key = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

test.each([
  [59, '287082'],
  [1_111_111_109, '081804'],
  [20_000_000_000, '353130'],
])('the code at second %d', (second, code) => {
  expect(codeAt(key, second * 1000)).toBe(code);
  expect(isCode(key, code, second * 1000 + 30_000)).toBe(true);
  expect(isCode(key, code, second * 1000 + 61_000)).toBe(false);
});
