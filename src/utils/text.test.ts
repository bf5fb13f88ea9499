/*
 * Pins down, by worked values, what the text helpers behind `Utils` return for ordinary, empty and
 * missing input. Tables of cases run through `test.each`; many other tests gather several results
 * and compare them in one go, so a failure shows its neighbours too. Expected values are written
 * out, except where they come from the app's own images, country table or version. The tests share
 * no changing state and can run in any order.
 */
import { Images } from '../assets/images';
import { COUNTRY_CODE, VERSION_APP } from '../tables';
import { Utils } from '.';

// The whole text is looked up, lower-cased and with underscores for spaces: "closed soon" becomes
// closed_soon, which isn't `closed`, and falls back to black.
test.each([
  ['Processing (ACH)', '#E89000'],
  ['matched', '#0F6EFF'],
  ['Partially Cancelled', '#CE4332'],
  ['closed', '#02AA4D'],
  ['closed soon', '#000000'],
  [undefined, '#000000'],
])('the colour of the status %s', (status, color) => {
  expect(Utils.getColorStatus(status)).toBe(color);
});

// 999,999 rounds to 1000k without moving up to 1M, and a negative number isn't shortened.
test.each([
  [1500, '1.5k'],
  [2_000_000, '2M'],
  [999, '999'],
  ['1234.5', '1.23k'],
  [999_999, '1000k'],
  [-1500, '-1500'],
  [0.005, '0.01'],
  [3e18, '3E'],
  [null, '0'],
])('%p in short', (value, text) => {
  expect(Utils.abbreviateNumber(value)).toBe(text);
});

test('what stays readable of phone numbers and e-mail addresses', () => {
  // The pattern needs two runs of three digits, here 202 and 123. Six stars go between them
  // whatever the length, though only 5550 is hidden. Five digits can't match and stay as they are.
  expect(['+1 2025550123', '12345', ''].map((phone) => Utils.censorPhone(phone))).toEqual([
    '+1 202******123',
    '12345',
    '',
  ]);
  // Masking takes three word characters and at least one more before the @: `ada` has no fourth,
  // and the hyphen breaks the run in `a-b`.
  const addresses = ['ada.lovelace@mail.example.com', 'ada@mail.com', 'a-b@mail.com', ''];
  expect(addresses.map((email) => Utils.partiallyEmail(email))).toEqual([
    'ada***@mail.example.com',
    'ada@mail.com',
    'a-b@mail.com',
    undefined,
  ]);
});

test('a budgeting category has its drawing, or the one for all others', () => {
  const { defaulticon, othersexpense, fooddrinks } = Images.icCategory;
  const drawings = [Utils.getCategoryIcon('others', 'expense'), Utils.getCategoryIcon('food_drinks', 'expense')];
  expect(drawings).toEqual([othersexpense, fooddrinks]);
  expect([Utils.getCategoryIcon('no_such'), Utils.getCategoryIcon(null)]).toEqual([defaulticon, defaulticon]);
  // If two of these were the same image, the comparisons above could pass with the wrong drawing.
  expect(new Set([defaulticon, othersexpense, fooddrinks]).size).toBe(3);
});

test('how alike two names are', () => {
  // Three of four places agree, and the longer name sets the divisor: 3 / 4.
  expect(Utils.similar('warming_up_invest_1', 'warming_up_invest')).toBe(75);
  expect(Utils.similar('a_b', 'b_a')).toBe(0);
});

test('Base64 takes single bytes only', () => {
  // é is U+00E9 and fits into one byte; ł is U+0142 and doesn't.
  expect(['', '42', 'é'].map(Utils.base64EndCode)).toEqual(['', 'NDI=', '6Q==']);
  expect(() => Utils.base64EndCode('ł')).toThrow('outside of the Latin1 range');
});

test('records by a field, whatever its value', () => {
  const rows = [
    { id: 1, kind: 'constructor' },
    { id: 2, kind: 7 },
    { id: 3, kind: 'constructor' },
  ];
  // The groups are kept in an object without a prototype; in a plain one, `constructor` would find
  // an inherited function instead of an empty place.
  expect({ ...Utils.groupBy(rows, 'kind') }).toEqual({ 7: [rows[1]], constructor: [rows[0], rows[2]] });
  expect(Utils.getKeyByValue({ a: 7, b: 7 }, 7)).toBe('a');
  expect(Utils.getKeyByValue({ a: 7 }, '7')).toBeUndefined();
});

test('only a later version is an update', () => {
  // Derived from the current version, so that a release doesn't break the test. Ten more in the
  // second part catches a comparison as text, where 12 would sort before 2.
  const [major = 0, minor = 0, patch = 0] = VERSION_APP.split('.').map(Number);
  const later = [
    `${major}.${minor}.${patch + 1}`,
    `${major}.${minor + 1}.0`,
    `${major + 1}`,
    `${major}.${minor + 10}.0`,
  ];
  // A missing part counts as 0, and parts beyond those of `VERSION_APP` aren't compared.
  const others = [VERSION_APP, `${major - 1}.99.99`, `${major}.${minor}`, `${VERSION_APP}.1`, '', null];
  expect([...later, ...others].filter((version) => Utils.checkVersionUpdate(version))).toEqual(later);
});

test('names and initials', () => {
  expect(Utils.getUserName({ UserName: '', FullName: ' Ada Lovelace ', Email: 'a@b.c' })).toBe('Ada Lovelace');
  expect(Utils.getUserName('')).toBe('');
  expect(['ada lovelace', 'Ada', 'a', 'ada  lovelace', '', undefined].map((name) => Utils.getAvatarName(name))).toEqual(
    ['AL', 'AD', 'A', 'AD', '', ''],
  );
});

test('who is verified, and where', () => {
  expect([0, 5, 6, 7, undefined].map((level) => Utils.isKyc(level))).toEqual([false, false, true, true, false]);
  // A contact id that is absent doesn't matter, but an empty one does.
  expect(Utils.checkUserPT({ VerifiedLevel: 6 })).toBe(true);
  expect(Utils.checkUserPT({ VerifiedLevel: 6, PrimetrustContactID: '' })).toBe(false);
  expect(Utils.isUserUS({ TaxCountry: 'VN' }, { country_code: 'US' })).toBe(true);
  expect(Utils.isUserUS('', undefined)).toBe(false);
});

const address = { street: '1 Main St', city: 'Austin', region: 'TX', zip_code: '78701', country: 'US' };
test.each([
  [address, '1 Main St, Austin, TX 78701, United States'],
  [{ ...address, region: '', country: '' }, '1 Main St, Austin, '],
  [{ ...address, country: 'IE' }, '1 Main St, Austin, TX 78701, Ireland'],
  [{ country: 'CI' }, 'Cote D"Ivoire'],
  [{}, ''],
])('an address on one line', (given, text) => {
  expect(Utils.getAddress(given)).toBe(text);
});

test('countries whose codes the bank form uses for others keep their own name in addresses', () => {
  for (const code of ['BL', 'CD', 'IR', 'NU', 'TM', 'VA']) {
    expect(Utils.getCountryLabel(code)).toBe(COUNTRY_CODE.find((row) => row.country_code === code)?.name);
  }
});

test('calling codes', () => {
  const codes = ['VN', 'AS', 'PR', 'DO', 'HM'].map((code) => {
    const country = COUNTRY_CODE.find((row) => row.country_code === code);
    // A code missing from the table gives undefined, which fails even for HM, whose expected code
    // is an empty text.
    return country && Utils.getCallingCode(country);
  });
  expect(codes).toEqual(['84', '1-684', '1', '1', '']);
});

test('base64 back to text', () => {
  // Each byte becomes one character: w6k= holds C3 A9, the UTF-8 form of é, and comes back as two
  // characters.
  expect([Utils.base64DeCode('w6k='), Utils.base64DeCode('QWRh'), Utils.base64DeCode('QW Rh ')]).toEqual([
    'Ã©',
    'Ada',
    'Ada',
  ]);
  expect(() => Utils.base64DeCode('QWRhQ')).toThrow('not correctly encoded');
});

test('sections of a list', () => {
  const rows = [{ kind: 'b' }, { kind: 10 }, { kind: 2 }, { kind: 'b' }];
  // Object keys that look like whole numbers come first in ascending order, so 2 precedes 10, and
  // both precede the earlier `b`.
  expect(Utils.groupByList(rows, 'kind').map(({ title, data }) => [title, data.length])).toEqual([
    ['2', 1],
    ['10', 1],
    ['b', 2],
  ]);
  expect(Utils.getRandomColor()).toMatch(/^#[\dA-F]{6}$/);
  expect(Utils.calcFood(250)).toBe(2.5);
});
