/*
 * Serves a blog from a fixed list of posts: JSON under the paths of the WordPress interface, drawn
 * pictures, and a page for each post. A post's index in the list ties everything together, since
 * ids, dates, picture addresses and the drawing itself are computed from it. Listings lead to
 * media by an id, and media lead to picture addresses. A picture is drawn at its first request and
 * then kept in the world.
 */
import { type Area, type Call, Content, Raw, Refusal } from '../../api.ts';
import { day, iso } from '../../time.ts';
import { drawPicture } from '../cardPicture.ts';
import { escapeHTML, sitePage } from './page.ts';
import { authors, type Post, posts } from './posts.ts';

const perPage = 10;

/**
 * “Don’t panic: 5 tips!” becomes dont-panic-5-tips. Apostrophes go first, otherwise they would
 * turn into dashes. Links and page routes both use this, so they agree.
 */
const slugOf = ({ title }: Post) =>
  title
    .toLowerCase()
    .replace(/[’']/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** As blogs write their texts: every quote and dash is a reference. */
const typeset = (text: string) => escapeHTML(text).replace(/[^\x20-\x7e]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Sky, sun and hills of each column: red, green and blue. */
const palettes = [
  [
    [226, 240, 255],
    [255, 201, 92],
    [88, 150, 232],
    [23, 82, 190],
  ],
  [
    [255, 233, 214],
    [255, 118, 92],
    [242, 160, 84],
    [148, 62, 84],
  ],
  [
    [222, 246, 236],
    [255, 255, 255],
    [82, 186, 150],
    [10, 104, 88],
  ],
  [
    [236, 230, 252],
    [255, 214, 140],
    [150, 120, 224],
    [72, 48, 150],
  ],
] as const;

/**
 * The names are also the file names that the picture route accepts.
 */
const sizes = { thumbnail: [200, 200], medium_large: [640, 320] } as const;

/** A landscape of its own for each post. */
function landscape(at: number, [width, height]: readonly [number, number]): Buffer {
  // Colours go by author, so there must be a palette for each author's index.
  const [sky, sun, near, front] = palettes[posts[at]?.author ?? 0] as (typeof palettes)[number];
  // The sun stands between 0.25 and 0.74 of the width: for post 3, 111 % 50 = 11 gives 0.36.
  const [sunX, sunY, radius] = [0.25 + ((at * 37) % 50) / 100, 0.34, 0.15];
  // Edges are a point wide, so that nothing looks jagged.
  const mix = (under: readonly number[], over: readonly number[], distance: number) => {
    // Distances are parts of the height, so this turns them into points. Exactly on an edge the
    // share is 0.5; half a point to either side it is already 0 or 1.
    const share = Math.min(Math.max(distance * height + 0.5, 0), 1);
    return under.map((part, which) => Math.round(part + ((over[which] as number) - part) * share));
  };
  return drawPicture(width, height, (left, top) => {
    // Both are divided by the height, so that the sun stays round in the wide picture as well.
    const [x, y] = [left / height, top / height];
    const far = 0.62 + 0.09 * Math.sin(x * 3.1 + at) + 0.03 * Math.sin(x * 7.3 + at * 2);
    const close = 0.8 + 0.07 * Math.sin(x * 2.3 + at * 3 + 2);
    const ground = mix(sky, sun, radius - Math.hypot(x - (sunX * width) / height, y - sunY));
    // Painted from back to front: the near hills cover the sun, and the front ones cover both. y
    // grows downwards, so a positive distance lies below the line of a hill.
    return mix(mix(ground, near, y - far), front, y - close);
  });
}

/** What the application reads of the company's blog, and the posts themselves. */
export const blog: Area = (api, world) => {
  // Taken once, so that the dates of the posts don't move from one request to the next.
  const start = world.clock.now();
  const root = 'blog/wp-json/wp/v2';
  const notFound = new Refusal(404, { code: 'rest_post_invalid_id', message: 'Invalid post ID.' });
  const numbered = <Found>(found: Found | undefined): Found => {
    if (found === undefined) throw notFound;
    return found;
  };
  const addressOf = ({ host }: Call['headers'], path: string) => `http://${host}/${path}`;

  api.open.get(`${root}/posts`, ({ query, headers }) => {
    // Page 2 starts at index 10, and 0 or less counts as page 1. Text that is no number gives an
    // empty slice and is refused like a page past the end.
    const first = (Math.max(Number(query.page ?? 1), 1) - 1) * perPage;
    const shown = posts.slice(first, first + perPage);
    if (shown.length === 0) {
      const message = 'The page number requested is larger than the number of pages available.';
      throw new Refusal(400, { code: 'rest_post_invalid_page_number', message });
    }
    // The first post is the newest: it has the highest id and is dated one day before the start,
    // with nine days between one post and the next. The third is thus 19 days old.
    return new Raw(
      shown.map((post, place) => ({
        id: posts.length - first - place,
        date: iso(start - (first + place) * 9 * day - day).slice(0, 19),
        link: addressOf(headers, `blog/${slugOf(post)}/`),
        title: { rendered: typeset(post.title) },
        excerpt: { rendered: `<p>${typeset(post.text[0])} [&hellip;]</p>\n` },
        featured_media: 500 + first + place,
        author: post.author + 1,
      })),
    );
  });

  api.open.get(`${root}/media/:id`, ({ params, headers }) => {
    // Undoes the 500 that the listing adds to the index for featured_media.
    const at = Number(params.id) - 500;
    numbered(posts[at]);
    const source = (size: string) => ({ source_url: addressOf(headers, `blog/pictures/${at}/${size}.png`) });
    return new Raw({
      media_details: { sizes: { thumbnail: source('thumbnail'), medium_large: source('medium_large') } },
    });
  });

  api.open.get(`${root}/users/:id`, ({ params }) => {
    // Author ids start at 1, while the list starts at 0.
    const id = Number(params.id);
    return new Raw({ id, ...numbered(authors[id - 1]) });
  });

  api.open.get('blog/pictures/:at/:file', ({ params: { at, file = '' } }) => {
    const size = numbered(Object.entries(sizes).find(([name]) => file === `${name}.png`))[1];
    // Checked before keep, so that no picture is drawn or stored for a post that doesn't exist.
    numbered(posts[Number(at)]);
    const picture = world.keep(`blogPicture.${at}.${file}`, () => landscape(Number(at), size));
    return new Content(picture, 'image/png', { 'cache-control': 'public, max-age=86400' });
  });

  for (const [at, post] of posts.entries()) {
    const { name, description } = authors[post.author] as (typeof authors)[number];
    // The first paragraph is set in bold as the lead, and the others follow as they are. They are
    // escaped once here, not with each request.
    const [lead, ...more] = post.text.map(escapeHTML);
    api.open.get(`blog/${slugOf(post)}`, () =>
      sitePage(
        post.title,
        `<p class="lead">${name} in ${description}</p><img src="/blog/pictures/${at}/medium_large.png" alt="">
<p><b>${lead}</b></p>${more.map((text) => `<p>${text}</p>`).join('')}`,
      ),
    );
  }
};
