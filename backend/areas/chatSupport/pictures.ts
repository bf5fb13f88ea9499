/*
 * Makes the files that messages in the chat refer to: small landscapes, each computed from four
 * colors, and one PDF. `sharedAddress` gives the path to put into a message, and `sharedFile`
 * turns the name from that path back into content, or undefined for an unknown name. A landscape
 * is drawn when first asked for and then kept.
 */
import { Content } from '../../api.ts';
import { pdf } from '../../pdf.ts';
import { drawPicture } from '../cardPicture.ts';

type Color = [red: number, green: number, blue: number];
/** Sky above, sky below, hills behind, hills in front. */
const views: Record<string, [Color, Color, Color, Color]> = {
  harbor: [
    [64, 105, 170],
    [244, 196, 150],
    [70, 88, 130],
    [34, 48, 82],
  ],
  dunes: [
    [120, 175, 215],
    [250, 232, 205],
    [226, 176, 120],
    [178, 118, 76],
  ],
  lake: [
    [150, 205, 230],
    [232, 246, 246],
    [92, 150, 140],
    [38, 96, 92],
  ],
  dusk: [
    [44, 32, 78],
    [232, 110, 106],
    [92, 48, 96],
    [36, 22, 56],
  ],
  meadow: [
    [112, 180, 228],
    [226, 242, 250],
    [130, 180, 96],
    [72, 128, 62],
  ],
  snow: [
    [126, 158, 196],
    [238, 242, 248],
    [200, 214, 230],
    [150, 172, 200],
  ],
  night: [
    [10, 16, 40],
    [48, 62, 112],
    [28, 36, 72],
    [12, 16, 36],
  ],
};

/**
 * The heights in `draw` are fixed for this size and have to change along with it.
 */
const [width, height] = [420, 315];

function draw([high, low, far, near]: [Color, Color, Color, Color]): Buffer {
  // Two waves of different length, so the crests look uneven. The line stays within 1.4 times
  // `size` of `base`: for the hills in front, between about 215 and 265, counted from the top.
  const hill = (x: number, base: number, size: number, bend: number) =>
    base + Math.sin(x / bend) * size + Math.sin(x / (bend * 0.37) + 2) * size * 0.4;
  return drawPicture(width, height, (x, y) => {
    // The first match wins, so what is nearer has to be asked first: front hills, back hills, the
    // sun, then sky.
    if (y > hill(x, 240, 18, 60)) return near;
    if (y > hill(x + 90, 185, 26, 85)) return far;
    if (Math.hypot(x - 300, y - 92) < 26) return [255, 244, 214];
    // Fades from the upper color to the lower one, reached at 220. Red in the harbor goes from 64
    // to 244 and is 154 at height 110.
    return high.map((color, at) => Math.round(color + (((low[at] ?? 0) - color) * y) / 220));
  });
}

const drawn = new Map<string, Buffer>();

/** What people show each other: "harbor.png", or a document. */
export function sharedFile(file: string): Content | undefined {
  if (file === 'Fees and limits.pdf') {
    const rows = [
      ['Deposit by bank transfer', 'free'],
      ['Withdrawal to a linked bank', 'free'],
      ['Withdrawal by wire', '$20.00'],
    ];
    return new Content(pdf('Fees and limits', rows, [0, 260]), 'application/pdf');
  }
  const name = file.replace('.png', '');
  // Only the table's own names count; "constructor" would otherwise find something that every
  // object inherits.
  const view = Object.hasOwn(views, name) ? views[name] : undefined;
  if (!view) return undefined;
  const picture = drawn.get(name) ?? draw(view);
  drawn.set(name, picture);
  return new Content(picture, 'image/png', { 'cache-control': 'public, max-age=86400' });
}
/**
 * The name has spaces in one case: "Fees and limits.pdf" becomes "Fees%20and%20limits.pdf".
 */
export const sharedAddress = (file: string) => `/outside/chat/files/${encodeURIComponent(file)}`;
