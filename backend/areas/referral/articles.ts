/*
 * Publishes a page and a picture for each referral and affiliate article, open to people who
 * haven't signed in. An article's place in the joined lists chooses its colours and how far apart
 * its figures stand, while its slug finds the text. Pictures are computed point by point when they
 * are first asked for, and then kept.
 */
import { articles } from '../../../src/screens/referral/resources/articles.ts';
import { type Area, Content } from '../../api.ts';
import { drawPicture } from '../cardPicture.ts';
import { sitePage } from '../webSite/page.ts';

type Colour = readonly [red: number, green: number, blue: number];
/** Ground, and two people who meet. */
const palettes: [Colour, Colour, Colour][] = [
  [
    [222, 235, 255],
    [23, 98, 224],
    [255, 178, 74],
  ],
  [
    [226, 246, 238],
    [10, 122, 98],
    [250, 206, 92],
  ],
  [
    [240, 230, 254],
    [104, 66, 190],
    [255, 128, 110],
  ],
];
const [width, height] = [450, 270];

/** Two figures side by side, further apart from one article to the next. */
function drawFriends(at: number): Buffer {
  // The colours start over after the last palette: with three of them, the article at place 3
  // looks like the one at 0, only with its figures further apart.
  const [ground, one, other] = palettes[at % palettes.length] as (typeof palettes)[number];
  const mix = (under: readonly number[], over: Colour, distance: number) => {
    // Softens the edge over one pixel: half a pixel outside nothing is covered, on the edge one
    // half, and half a pixel inside everything. A red of 222 under one of 23 becomes 123 on the
    // edge.
    const share = Math.min(Math.max(distance + 0.5, 0), 1);
    return under.map((part, which) => Math.round(part + ((over[which] as number) - part) * share));
  };
  // How deep a point lies inside a figure, negative when outside. The larger value joins head and
  // body: a circle of 36 around height 105, and a slightly narrowed one of 84 around 246, which
  // the picture's lower edge cuts off.
  const figure = (x: number, y: number, middle: number) =>
    Math.max(36 - Math.hypot(x - middle, y - 105), 84 - Math.hypot((x - middle) * 1.05, y - 246));
  // The inner mix comes first, so the left figure covers the right one where they overlap. Their
  // middles are 100 apart at place 0, and 16 more with each article.
  return drawPicture(width, height, (x, y) =>
    mix(mix(ground, other, figure(x, y, 275 + at * 8)), one, figure(x, y, 175 - at * 8)),
  );
}

/** The gist of each; the company's own texts take their place. */
const texts: Record<string, string> = {
  'membership-rewards':
    'Every dollar that you invest or borrow is a point. With 25,000 of them each friend brings half as much again, and with 100,000 twice as much.',
  'explain-p2p-investing':
    'Some people have money that rests, others need some for a while. We bring them together, and collateral stands behind every loan. That’s all there is to explain.',
  'tell-your-friends':
    'Send your link to people who have asked you about money before. They start with a trial bonus, and you get a share of what their balance earns.',
  'affiliate-programme':
    'You publish your link, somebody signs up with it, and their first deposit or loan brings you $20. A fifth of their instant-access interest is yours on top.',
  'write-a-review':
    'Say what you use yourself, and what you don’t like. Readers forgive a weakness sooner than a hidden advertisement.',
  milestones:
    'Ten referees in thirty days are one every third day. Begin with those who have signed up already: a reminder costs you a tap.',
};

/** What customers read before they recommend the platform. */
export const articlePages: Area = (api, world) => {
  for (const [at, { slug, desc }] of [...articles.referral, ...articles.affiliate].entries()) {
    api.open.get(`outside/articles/${slug}.png`, () => {
      // Kept by place, not by slug: an article that moves in the lists gets another picture.
      const picture = world.keep(`articlePicture.${at}`, () => drawFriends(at));
      // Browsers may keep it for 86400 seconds, so a changed picture can take a day to show.
      return new Content(picture, 'image/png', { 'cache-control': 'public, max-age=86400' });
    });
    api.open.get(`outside/articles/${slug}`, () =>
      sitePage(desc, `<img src="/outside/articles/${slug}.png" alt=""><p>${texts[slug]}</p>`),
    );
  }
};
