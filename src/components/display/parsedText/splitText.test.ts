import type { ParseRule } from '.';
import { splitText } from './splitText';

const split = (text: string, rules: ParseRule[]) =>
  splitText(text, rules).map((fragment) => (fragment.rule ? `[${fragment.text}]` : fragment.text));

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

test('a word without an end holds nobody up', () => {
  const word = 'a'.repeat(300_000);
  const begun = performance.now();
  expect(split(word, [{ type: 'url' }, { type: 'email' }, { type: 'phone' }])).toEqual([word]);
  expect(performance.now() - begun).toBeLessThan(5000);
});
