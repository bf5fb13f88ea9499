/*
 * Writes RGBA pixels as a PNG with a palette. `paletteOf` splits the picture's colours into boxes
 * and takes one shade from each, `placesIn` turns the pixels into palette indexes while spreading
 * the rounding error, and `png` packs palette and indexes into chunks. An index is one byte, so
 * the palette can't exceed 256 colours.
 */
import { crc32, deflateSync } from 'node:zlib';

type Color = [red: number, green: number, blue: number, alpha: number];
interface Box {
  colors: Color[];
  /**
   * Weights that run parallel to `colors`: square roots of the pixel counts, not the counts
   * themselves.
   */
  counts: number[];
}

/**
 * The weighted mean: red 0 on 9 pixels and red 100 on 1 pixel weigh 3 and 1, which gives 25 and
 * not 10.
 */
const shadeOf = ({ colors, counts }: Box): Color => {
  const total = counts.reduce((sum, count) => sum + count, 0);
  const part = (channel: number) =>
    Math.round(colors.reduce((sum, color, index) => sum + color[channel]! * counts[index]!, 0) / total);
  return [part(0), part(1), part(2), part(3)];
};

/** The channel in which the colours of a box differ most, and how much that is seen. */
function spread({ colors, counts }: Box) {
  // Starts at -1 so that a box of a single colour, with a spread of 0, still gets a channel.
  let best = { channel: 0, weight: -1 };
  const total = counts.reduce((sum, count) => sum + count, 0);
  for (let channel = 0; channel < 4; channel++) {
    const mean = colors.reduce((sum, color, index) => sum + color[channel]! * counts[index]!, 0) / total;
    const weight = colors.reduce((sum, color, index) => sum + (color[channel]! - mean) ** 2 * counts[index]!, 0);
    if (weight > best.weight) best = { channel, weight };
  }
  return best;
}

/** The few colours that stand best for all of a picture. */
function paletteOf(pixels: Uint8Array, size: number): Color[] {
  const found = new Map<number, number>();
  // Reads four bytes as one number, with red lowest on a little-endian machine. The view throws
  // unless the pixels start at a multiple of 4 in their buffer.
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4);
  for (const word of words) found.set(word, (found.get(word) ?? 0) + 1);
  const all: Box = { colors: [], counts: [] };
  for (const [word, count] of found) {
    all.colors.push([word & 255, (word >> 8) & 255, (word >> 16) & 255, word >>> 24]);
    // A large flat area needs no more shades than a small one.
    all.counts.push(Math.sqrt(count));
  }
  const boxes = [{ box: all, ...spread(all) }];
  while (boxes.length < size) {
    boxes.sort((a, b) => a.weight - b.weight);
    const last = boxes.at(-1)!;
    // The heaviest box is last; if it can't be split, none is worth splitting, and the palette
    // stays smaller than `size`.
    if (last.box.colors.length < 2 || last.weight <= 0) break;
    boxes.pop();
    const order = last.box.colors.map((_, index) => index);
    order.sort((a, b) => last.box.colors[a]![last.channel]! - last.box.colors[b]![last.channel]!);
    const half = last.box.counts.reduce((sum, count) => sum + count, 0) / 2;
    let seen = 0;
    let cut = 0;
    // Cuts where half the weight is reached: weights 3, 1, 1, 1 have a half of 3, so the first
    // colour stands alone. Stopping before the last one keeps the second part from being empty.
    while (cut < order.length - 1 && seen < half) seen += last.box.counts[order[cut++]!]!;
    for (const part of [order.slice(0, Math.max(cut, 1)), order.slice(Math.max(cut, 1))]) {
      const box = { colors: part.map((at) => last.box.colors[at]!), counts: part.map((at) => last.box.counts[at]!) };
      boxes.push({ box, ...spread(box) });
    }
  }
  // Least opaque first: the transparency chunk lists alphas from the palette's start and leaves
  // out the opaque rest.
  return boxes.map(({ box }) => shadeOf(box)).sort((a, b) => a[3] - b[3]);
}

/** Each pixel's place in the palette; what a colour misses goes on to its neighbours, so that fine ramps stay smooth. */
function placesIn(palette: Color[], pixels: Uint8Array, width: number, height: number) {
  const places = new Uint8Array(width * height);
  const known = new Map<number, number>();
  const nearest = (r: number, g: number, b: number, a: number) => {
    // Unique because the four values are already rounded and held within 0 to 255.
    const key = (r << 24) | (g << 16) | (b << 8) | a;
    const before = known.get(key);
    if (before !== undefined) return before;
    let best = 0;
    let least = Number.POSITIVE_INFINITY;
    palette.forEach(([red, green, blue, alpha], index) => {
      const away = (red - r) ** 2 * 2 + (green - g) ** 2 * 4 + (blue - b) ** 2 + (alpha - a) ** 2 * 4;
      if (away < least) [best, least] = [index, away];
    });
    known.set(key, best);
    return best;
  };
  // One spare pixel at either end lets the neighbours of the first and last pixel be written
  // without a check.
  let missed = new Float32Array((width + 2) * 4);
  for (let y = 0; y < height; y++) {
    const below = new Float32Array((width + 2) * 4);
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const want = [0, 1, 2, 3].map((channel) => {
        const value = pixels[at + channel]! + missed[(x + 1) * 4 + channel]!;
        return Math.max(0, Math.min(255, Math.round(value)));
      });
      const place = nearest(want[0]!, want[1]!, want[2]!, want[3]!);
      places[y * width + x] = place;
      for (let channel = 0; channel < 4; channel++) {
        // Half the error is passed on: a miss of 8 sends out 4, of which 1.75 goes right and 2.25
        // to the row below.
        const error = (want[channel]! - palette[place]![channel]!) * 0.5;
        missed[(x + 2) * 4 + channel]! += (error * 7) / 16;
        below[x * 4 + channel]! += (error * 3) / 16;
        below[(x + 1) * 4 + channel]! += (error * 5) / 16;
        below[(x + 2) * 4 + channel]! += error / 16;
      }
    }
    missed = below;
  }
  return places;
}

function chunk(type: string, data: Uint8Array) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  // The checksum covers type and data, while the length counts the data alone.
  check.writeUInt32BE(crc32(body) >>> 0);
  return Buffer.concat([length, body, check]);
}

/** A PNG file of RGBA pixels in at most `colors` colours. */
export function png(pixels: Uint8Array, width: number, height: number, colors = 256): Buffer {
  const palette = paletteOf(pixels, colors);
  const places = placesIn(palette, pixels, width, height);
  // One extra byte leads each row, the filter type; it stays 0, meaning unfiltered.
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) rows.set(places.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((color) => color.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.filter(([, , , alpha]) => alpha < 255).map(([, , , alpha]) => alpha))),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
