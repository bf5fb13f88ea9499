/*
 * Follows links from their text to a screen, and checks the texts built around links: the
 * browser's name, the referral address and document addresses. A link first becomes route JSON,
 * which followNotifyRoute then turns into a call of navigate. That call is mocked, so the tests
 * read the target and its parameters from the mock.
 */
import { Utils } from '.';

// Jest lifts this call above the imports, so the code under test already gets the mocked navigate
// when it loads.
jest.mock('../navigation/navigationRef', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../navigation/navigationRef');

// The slug must match exactly, so a capital or a trailing slash leaves no name, and "constructor"
// finds nothing because only own keys count. Of a repeated key the last value stays, a value ends
// at "&" or "#", and a key runs on to its "=".
test.each([
  ['tarvelle://invest', { name: 'INVEST' }],
  ['tarvelle://voucher?id=7', { name: 'EVOUCHER', params: { id: '7' } }],
  ['tarvelle://lottery?id=5&id=6', { name: 'LOTTERY', params: { id: '6' } }],
  ['tarvelle://borrow?note=a%20b+c&x=#y=1', { name: 'BORROW', params: { note: 'a%20b+c', x: '' } }],
  ['tarvelle://Invest', {}],
  ['tarvelle://invest/', {}],
  ['tarvelle://constructor', {}],
  ['tarvelle://nothing-here?x=1', { params: { x: '1' } }],
  ['https://example.com/invest?a&b=1', { params: { 'a&b': '1' } }],
  [undefined, {}],
])('the link %s names a route', (link, route) => {
  // JSON.stringify leaves out undefined fields, so a link without a name or a query comes back as
  // an empty object.
  expect(JSON.parse(Utils.convertDeepLinkToRoute(link))).toEqual(route);
});

test('following a route reaches screens inside a group, and says when there is none', () => {
  const follow = (link: string) => Utils.followNotifyRoute(Utils.convertDeepLinkToRoute(link));
  expect(follow('tarvelle://deposit-usd?amount=5')).toBe(true);
  expect(navigate).toHaveBeenLastCalledWith('FLEX', { amount: '5' });
  expect(follow('tarvelle://submit-kyc')).toBe(true);
  expect(navigate).toHaveBeenLastCalledWith('SUBMIT_KYC_GROUP', undefined);
  // Forgets the two calls above; otherwise the last expectation, that nothing navigated, would
  // fail.
  navigate.mockClear();
  expect([follow('https://example.com'), Utils.followNotifyRoute('')]).toEqual([false, false]);
  expect(navigate).not.toHaveBeenCalled();
});

const webkit = 'AppleWebKit/537.36 (KHTML, like Gecko)';
// Chrome's text ends in Safari/ too, but the Safari pattern wants Version/ before it, so only one
// browser is told.
test.each([
  [`Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${webkit} Chrome/91.0.4472 Safari/537.36`, 'Chrome 91 - Windows.'],
  [`Mozilla/5.0 (Linux; Android 11) ${webkit} Chrome/90.0 Mobile Safari/537.36`, 'Chrome 90 - Linux.'],
  [`Mozilla/5.0 (Macintosh; Intel) ${webkit} Version/14.1.1 Safari/605.1`, 'Safari 14 - Mac OS X.'],
  ['Mozilla/5.0 (compatible; MSIE 10.0; Windows NT 6.2)', 'MSIE 10 - Windows.'],
  ['curl/8', ''],
])('who asks to sign in: %s', (userAgent, text) => {
  expect(Utils.getBrowserAndOS(userAgent)).toBe(text);
});

test('a referral code keeps its characters in the link', () => {
  expect(Utils.getLinkReferral('ada_1')).toMatch(/\/sign-up\/\?r=ada_1$/);
  // Unescaped, "&" would end the parameter and "#" the query; parsing the address gives back the
  // whole code.
  expect(new URL(Utils.getLinkReferral('a&b #1')).searchParams.get('r')).toBe('a&b #1');
});

test('the address of a document holds no key to the account', () => {
  expect(Utils.getKYCDocument('w9')).toMatch(/\/api\/auth\/tax-image\?type=w9$/);
  expect(Utils.getUriImage('logo.png')).toMatch(/\/dist\/web\/assets\/logo\.png$/);
});
