/*
 * Checks the form rules and the patterns they rest on, mostly through one table that runs lists of
 * good and bad values against each rule. A rule answers undefined for a good value and a text key
 * for a bad one. The remaining tests cover custom messages, the speed of the e-mail pattern, what
 * the link patterns capture, and the formatting of a number during typing.
 */
import { emailRegex, isYoutubeUrl, linkRegex, Validators, youtubeRegex } from '.';

/**
 * These four build a rule from a limit or a message, while the members used directly in the table
 * are finished rules.
 */
const { isRequired, maxValue, minValue, checkValueBetween } = Validators;

// A row holds a name, a rule, values it accepts and values it refuses. Falsy values count as
// empty, so 0 passes `minValue(15)` while `required` refuses it, yet takes '0'. An unknown limit
// becomes NaN: `maxValue` only refuses what is greater and lets 1e9 pass, but `checkValueBetween`
// needs both comparisons to hold and refuses 5.
test.each([
  ['required', Validators.required, ['0', 'a', 5], [0, '  ', '', null, undefined, false]],
  ['an amount', Validators.requiredAmount, [' 5 ', 0.01], ['0', '-5', 'abc', '1,000', '', null]],
  [
    'an e-mail address',
    Validators.checkEmail,
    ['', null, 'ada.l@mail.example.com', '"ada l"@mail.com', 'ada@[10.0.0.1]'],
    ['ada', 'ada..l@mail.com', 'ada@mail', 'ada@mail.c', 'a da@mail.com', 'ada@mail.com '],
  ],
  [
    'a password',
    Validators.checkPassword,
    ['Abcdefg1'],
    ['abcdefg1', 'Abcdef1', 'ABCDEFG1', 'Abcdefgh', '', undefined],
  ],
  [
    'a phone number',
    Validators.checkPhoneNumber,
    ['+1 2025550123', '+12025550123', '+849123456789'],
    ['+1 202555', '2025550123', '+15551234', ''],
  ],
  ['a wallet address', Validators.validWalletAddress, ['a', 'a'.repeat(255)], ['', 'a'.repeat(256), undefined]],
  ['no bech32 address', Validators.isBTCAddress, ['BC1q', '3J98', ''], ['bc1qw508']],
  ['a memo', Validators.validMemoAddress, ['0123'], ['', '12a', '1'.repeat(101)]],
  ['a routing number', Validators.isRoutingNumber, ['123456789'], ['12345678', '', 123456789]],
  ['a code of the card service', Validators.isAptoOTP, ['123456'], ['12345', '1234567', '']],
  ['an account number', Validators.isAccountNumber, ['1234', '1'.repeat(30)], ['123', '1'.repeat(31), '']],
  [
    'a user name',
    Validators.validNameUserName,
    ['john.doe', 'john doe', 'ab1', ' ada '],
    ['ab', 'john..doe', 'john._doe', '_john', 'john_', 'a'.repeat(16), 'jöhn', ''],
  ],
  ['at most 1,000', maxValue('1,000'), ['1,000', 999, '', null], ['1,000.01', 1001]],
  ['at least 15', minValue(15), ['15', 15.5, '', 0], ['14.99', 14]],
  ['at most nothing known', maxValue(undefined), [1e9], []],
  ['from 5 to 10', checkValueBetween(5, 10), ['5', 10, ''], [4.99, '10.01']],
  ['between nothing known', checkValueBetween(undefined, 10), [''], [5]],
  [
    'a video link',
    isYoutubeUrl,
    ['https://youtu.be/abc-123', 'www.youtube.com/watch?v=abc_1&t=5'],
    ['https://youtu.be', 'https://vimeo.com/1', ''],
  ],
])('%s', (_, validator, right, wrong) => {
  // Comparing the misjudged values with an empty list makes a failure name them.
  expect(right.filter((value) => validator(value) !== undefined)).toEqual([]);
  expect(wrong.filter((value) => validator(value) === undefined)).toEqual([]);
});

test('a rule can have its own words', () => {
  expect(isRequired('common.error')('')).toBe('common.error');
  expect(minValue(5, 'short_selling.min_borrow_validate')(4)).toBe('short_selling.min_borrow_validate');
});

test('a long wrong address is refused at once', () => {
  const start = Date.now();
  // The part between dots can't itself contain a dot, so these 40,001 characters split in only one
  // way and the match fails without countless retries.
  expect(emailRegex.test(`${'a.'.repeat(20_000)}@`)).toBe(false);
  expect(Date.now() - start).toBeLessThan(500);
});

test('the id of a video', () => {
  const links = ['https://youtu.be/abc-123', '//m.youtube.com/embed/x_1?start=3', 'http://www.youtube.com/v/q'];
  // The first group skips `embed/` or `v/` and stops before a query.
  expect(links.map((link) => youtubeRegex.exec(link)?.[1])).toEqual(['abc-123', 'x_1', 'q']);
});

test('links in a text', () => {
  const texts = ['see https://a-b.example/x/y?z=1#top now', 'www.example.com', 'ada@example.com', 'no link here'];
  // The pattern isn't anchored and has no global flag, so each call finds the first link from the
  // start of its text.
  expect(texts.map((text) => linkRegex.exec(text)?.[0])).toEqual([
    'https://a-b.example/x/y?z=1#top',
    'www.example.com',
    'ada@example.com',
    undefined,
  ]);
});

test('a social security number while it is typed', () => {
  // Hyphens are stripped and set anew each time, so formatted text can be fed back in. Empty
  // groups are dropped, which keeps 123 free of a trailing hyphen, and a tenth digit is cut off.
  const typed = ['', '123', '1234', '12345', '123456', '123-45-67890'];
  expect(typed.map((value) => Validators.normalizeSSN(value))).toEqual([
    '',
    '123',
    '123-4',
    '123-45',
    '123-45-6',
    '123-45-6789',
  ]);
});
