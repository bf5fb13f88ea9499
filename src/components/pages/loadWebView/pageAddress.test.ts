import { settings } from '../../../settings';
import { pageAddress } from '.';

const own = settings.DOMAIN_URL;

// The token opens the customer's account: it goes to the platform's own pages and nowhere else.
test.each([
  ['an own page', { fullUri: `${own}help` }, `${own}help?token=T`],
  ['an own page with a query', { fullUri: `${own}help?isApp=true` }, `${own}help?isApp=true&token=T`],
  ['an own page with a place in it', { fullUri: `${own}help#fees` }, `${own}help?token=T#fees`],
  ['the blog', { fullUri: `${own}blog/news?isApp=true` }, `${own}blog/news?isApp=true`],
  ['another site', { fullUri: 'https://example.com/' }, 'https://example.com/'],
  ['a host that only begins alike', { fullUri: `${own.slice(0, -1)}.evil.com/` }, `${own.slice(0, -1)}.evil.com/`],
  ['an own page for a stranger', { fullUri: `${own}help`, isAnonymous: true }, `${own}help`],
  ['a path of the web site', { nextRoute: 'me/profile' }, `${own}webview?nextRoute=me/profile&token=T&isApp=true`],
])('%s', (_case, page, address) => {
  expect(pageAddress({ ...page, token: 'T' })).toBe(address);
});

test('without a session no word stands for the token', () => {
  expect(pageAddress({ fullUri: `${own}help` })).toBe(`${own}help`);
  expect(pageAddress({ nextRoute: '/agreements' })).toBe(`${own}webview?nextRoute=/agreements&token=&isApp=true`);
});
