import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { backendForTests } from '../../../backend/forTests';
import { BlogServices } from '../../api';
import { getCurrentRoute } from '../../navigation';
import { leave, visit } from '../../navigation/forTests';
import { inApp, plainText } from './texts';

const backend = backendForTests();
afterEach(leave);

test.each([
  ['<p>It&#8217;s yours [&hellip;]</p>\n', 'It’s yours […]'],
  ['one&nbsp;word, <em>two</em>&NBSP;tags', 'oneword, twotags'],
  ['5 &lt; 6 &amp;amp; 7', '5 < 6 &amp; 7'],
  ['&#x1F600; &unknown; &#0;', '😀 &unknown; &#0;'],
  [null, ''],
])('%j is read as %j', (html, text) => {
  expect(plainText(html)).toBe(text);
});

test.each([
  ['https://blog.example/post/', 'https://blog.example/post/?isApp=true'],
  ['https://blog.example/?p=7#top', 'https://blog.example/?p=7&isApp=true#top'],
])('%s opens inside the application as %s', (link, address) => {
  expect(inApp(link)).toBe(address);
});

test('the list ends where the blog refuses to go on, and no failure ends it earlier', async () => {
  const pages = [];
  for (let page = 1; page <= 4; page += 1) pages.push((await BlogServices.getPosts(page)).length);
  expect(pages).toEqual([10, 10, 7, 0]);
  backend.world.faults.add({ path: 'v2/posts', kind: 'refuse', status: 503, times: 2 });
  await expect(BlogServices.getPosts(2)).rejects.toMatchObject({ status: 503 });
});

test('a post without its picture shows no torn line, and opens all the same', async () => {
  backend.world.faults.add({ path: 'v2/media/500', kind: 'refuse', status: 500 });
  await visit('ada@example.com', { name: 'BLOG' });
  const first = await screen.findByText('Three habits that make saving easy');
  // She has written several: what is known of them comes one by one.
  await screen.findAllByText('Imani Cole');
  const post = screen.getByRole('link', { name: /^Three habits/ });
  expect(within(post).queryByText(/ in $/)).toBeNull();
  await act(async () => fireEvent.press(first));
  await waitFor(() =>
    expect(getCurrentRoute()).toMatchObject({ name: 'BLOG_DETAIL', params: { link: expect.any(String) } }),
  );
});
