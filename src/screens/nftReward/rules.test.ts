/*
 * Pins down the rules that the NFT reward screens rely on, by calling their plain functions
 * without rendering anything. Most cases are tables in which each row holds the input and the
 * expected result. Items go through nftItemOf first, so its reading of the raw data is tested
 * along with them.
 */
import type { NFTReward } from '../../api';
import { nftItemOf } from '../../api/nftReward';
import { readMarkdown } from './parts/readMarkdown';
import { bodyOf, groupRewards, uniqueNumber, validateAddress } from './parts/rewards';

/**
 * Thirteen times three makes 39 digits, one short of the 40 needed. Each row then completes the
 * address with "0", overfills it with "00" or spoils it, for instance with "g", which is no
 * hexadecimal digit.
 */
const digits = 'aB3'.repeat(13);
test.each([
  ['', 'validator.required'],
  [`0x${digits}0`, undefined],
  [`0X${digits}0`, 'validator.valid_coin_address'],
  [`0x${digits}`, 'validator.valid_coin_address'],
  [`0x${digits}00`, 'validator.valid_coin_address'],
  [`0x${digits}g`, 'validator.valid_coin_address'],
  [` 0x${digits}0`, 'validator.valid_coin_address'],
  [`0x${digits}0\n`, 'validator.valid_coin_address'],
])('the address %j: %s', (address, error) => expect(validateAddress(address)).toBe(error));

// The last two rows hold a list that is undefined: the tabs stay, even if the other list is empty.
test.each([
  [[1], [1], 'tabs'],
  [[], [1], 'owned'],
  [[1], [], 'claim'],
  [[], [], 'intro'],
  [undefined, [], 'tabs'],
  [[1], undefined, 'tabs'],
])('with %j to claim and %j owned there is: %s', (rewards, owned, body) => expect(bodyOf(rewards, owned)).toBe(body));

test('colours of one reward stand together, in the order of their first one', () => {
  // The cast allows a reward with two fields only: grouping reads nothing but the type, and the id
  // tells the rewards apart below.
  const reward = (id: string, type: string) => ({ id, type }) as NFTReward;
  const groups = groupRewards([reward('1', 'five_years'), reward('2', 'other'), reward('3', 'five_years')]);
  expect(groups.map(({ title, data }) => [title, data.map(({ id }) => id)])).toEqual([
    ['Your Five-Year Tarvelle Anniversary!', ['1', '3']],
    ['', ['2']],
  ]);
});

// The number is filled up to eight digits, and a longer one is never cut.
test.each([
  [7, '00000007'],
  [123_456_789, '123456789'],
])('the number %s is written %s', (id, text) => {
  expect(uniqueNumber(nftItemOf({ id }))).toBe(text);
});

// Absent, empty, broken off, of another shape or null: each must end as undefined and not as an
// exception.
test.each([undefined, '', '{"signup_date":', '[]', '{"signup_date": null}'])('%j tells no date', (extra_data) => {
  expect(nftItemOf({ id: 1, extra_data }).signup_date).toBeUndefined();
});

// The single line break within the second text becomes a space, "-" becomes a bullet and "2."
// keeps its number.
test('Markdown is read as blocks; what looks like HTML stays text', () => {
  expect(
    readMarkdown('# For **you**\nA [link](https://example.com)\nand more\n\n- one\n2. _two_\n\n<img onerror=x>'),
  ).toEqual([
    { kind: 'heading', pieces: [{ text: 'For ' }, { text: 'you', isBold: true }] },
    { kind: 'text', pieces: [{ text: 'A ' }, { text: 'link', link: 'https://example.com' }, { text: ' and more' }] },
    { kind: 'item', mark: '•', pieces: [{ text: 'one' }] },
    { kind: 'item', mark: '2.', pieces: [{ text: 'two', isItalic: true }] },
    { kind: 'text', pieces: [{ text: '<img onerror=x>' }] },
  ]);
});
