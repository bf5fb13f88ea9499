import { contentOf, edited, keywordAt, named, shownText } from './markup';

const at = (end: number) => ({ start: end, end });
const alpha = { user_id: 42, display_name: 'Alpha' };

test.each([
  ['Hi @[Alpha](42) see this', '["Hi ",{"type":"mention","text":"@Alpha","id":42}," see this"]'],
  ['@[Alpha](42)@[Bo](b7)', '[{"type":"mention","text":"@Alpha","id":42},{"type":"mention","text":"@Bo","id":"b7"}]'],
  ['{a} @[Al {b}](4) {"c"', '["{a} ",{"type":"mention","text":"@Al {b}","id":4}," {\\"c\\""]'],
  ['  [not a list]  ', '[not a list]'],
])('%s is sent as %s', (value, content) => {
  expect(contentOf(value)).toBe(content);
});

test.each([
  ['writing before a name', 'Hi @Alpha!', 'Hi you @Alpha!', 'Hi you @[Alpha](42)!'],
  ['writing right after it', 'Hi @Alpha!', 'Hi @Alpha, you!', 'Hi @[Alpha](42), you!'],
  ['taking a letter from it', 'Hi @Alpha!', 'Hi @Alph!', 'Hi @Alph!'],
  ['writing over it', 'Hi @Alpha!', 'Hi all!', 'Hi all!'],
  ['emptying the field', 'Hi @Alpha!', '', ''],
])('%s keeps whoever was not touched', (_case, before, text, value) => {
  const written = 'Hi @[Alpha](42)!';
  expect(shownText(written)).toBe(before);
  expect(edited(written, text)).toBe(value);
});

test.each([
  ['Hi @al', 6, 'al', 'Hi @[Alpha](42)'],
  ['@ada mar and', 8, 'ada mar', '@[Alpha](42) and'],
  ['@', 1, '', '@[Alpha](42)'],
  ['mail@al', 7, undefined, 'mail@al'],
  ['@[Bo](7) al', 6, undefined, '@[Bo](7) al'],
  ['@[Bo](7) @al', 7, 'al', '@[Bo](7) @[Alpha](42)'],
])('in %s at %i, somebody is looked for by "%s"', (value, end, keyword, chosen) => {
  expect(keywordAt(value, at(end))).toBe(keyword);
  expect(named(value, at(end), alpha)).toBe(chosen);
});

test('a name can’t break the markup', () => {
  expect(named('@a', at(2), { user_id: 9, display_name: 'A [b](3)' })).toBe('@[A b(3)](9)');
  expect(shownText('@[A b(3)](9)')).toBe('@A b(3)');
});
