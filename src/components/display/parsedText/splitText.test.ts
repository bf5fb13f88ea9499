/*
 * Checks how a text is cut into matched and plain fragments, which number formats count as
 * telephone numbers, and that a very long word is still handled in reasonable time.
 */
import type { ParseRule } from '.';
import { splitText } from './splitText';

/**
 * Brackets mark the fragments that a rule matched, so one list shows both the cuts and the
 * matches.
 */
const split = (text: string, rules: ParseRule[]) =>
  splitText(text, rules).map((fragment) => (fragment.rule ? `[${fragment.text}]` : fragment.text));

// A plain string is matched literally, brackets included, while an address gives back its closing
// full stop because its last character may not be one. Empty matches are skipped.
test.each<[string, string, ParseRule[], string[]]>([
  ['a phrase with signs of its own', 'Earn 4% (APY) now', [{ pattern: '4% (APY)' }], ['Earn ', '[4% (APY)]', ' now']],
  ['a pattern that finds several', '5% or 6%', [{ pattern: /\d%/ }], ['[5%]', ' or ', '[6%]']],
  [
    'an address at the end of a sentence',
    'See https://a.io/x?y=1.',
    [{ type: 'url' }],
    ['See ', '[https://a.io/x?y=1]', '.'],
  ],
  [
    'a later rule inside an earlier match',
    'mail a@b.io',
    [{ type: 'email' }, { pattern: 'b.io' }],
    ['mail ', '[a@b.io]'],
  ],
  [
    'a telephone number',
    'Call +1 (212) 555-0199 today',
    [{ type: 'phone' }],
    ['Call ', '[+1 (212) 555-0199]', ' today'],
  ],
  ['a pattern that matches nothing everywhere', 'ab', [{ pattern: /x*/ }], ['ab']],
  ['no text', '', [{ type: 'url' }], []],
])('%s', (_case, text, rules, pieces) => {
  expect(split(text, rules)).toEqual(pieces);
});

// The first entry is the text and the rest are the numbers expected in it; a row with a text alone
// expects none.
test.each([
  ['555-123-4567', '555-123-4567'],
  ['Call 1-800-555-0199 24/7', '1-800-555-0199'],
  ['212.555.0199, or after six +49 30 1234567.', '212.555.0199', '+49 30 1234567'],
  ['(212)555-0199 (office), +12125550142 (home)', '(212)555-0199', '+12125550142'],
  ['From 2027-01-02 to 02.01.2027 10:30, or 01/02/2027 - 01/05/2027'],
  ['$1,234,567.89, 12 345 678.90 and +1234567890.50 USDT, 2125550199%'],
  ['Order 100200300400, #212-555-0199, 4111 1111 1111 1111 and 4111-1111-1111-1111, 3782 822463 10005'],
  ['192.168.100.1000, x/212-555-0199, 212-555-0199-7, +123456789012345678'],
])('in "%s" only telephone numbers can be called', (text, ...numbers) => {
  const found = splitText(text, [{ type: 'phone' }]).filter(({ rule }) => rule);
  expect(found.map((fragment) => fragment.text)).toEqual(numbers);
});

// The e-mail pattern reads at most 64 characters from each of the 300,000 letters, about 19
// million; without that limit it would be some 45 billion.
test('a word without an end holds nobody up', () => {
  const word = 'a'.repeat(300_000);
  const begun = performance.now();
  expect(split(word, [{ type: 'url' }, { type: 'email' }, { type: 'phone' }])).toEqual([word]);
  expect(performance.now() - begun).toBeLessThan(5000);
});
