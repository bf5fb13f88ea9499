import { crc32, deflateSync } from 'node:zlib';

const colors = { ground: [214, 228, 245], photo: [150, 165, 190], face: [236, 205, 180], line: [70, 90, 130] };

/** A card with a face at its left and lines of text. */
function colorAt(x: number, y: number): number[] {
  const [fromFace, fromBody] = [Math.hypot(x - 70, y - 85), Math.hypot(x - 70, (y - 160) * 1.1)];
  if (x > 24 && x < 116 && y > 40 && y < 160) {
    return fromFace < 24 ? colors.face : fromBody < 42 ? colors.line : colors.photo;
  }
  const isText = x > 140 && x < 290 - (y % 60) && y > 50 && y < 160 && y % 24 < 7;
  return isText || y < 22 ? colors.line : colors.ground;
}

function part(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** A PNG of so many points, each in its red, green and blue. */
export function drawPicture(width: number, height: number, colorAt: (x: number, y: number) => number[]): Buffer {
  const rows = Array.from({ length: height }, (_, y) => [
    0,
    ...Array.from({ length: width }, (_, x) => colorAt(x, y)).flat(),
  ]);
  const size = Buffer.alloc(13);
  size.writeUInt32BE(width, 0);
  size.writeUInt32BE(height, 4);
  size.set([8, 2], 8);
  const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
  const pixels = deflateSync(Buffer.from(rows.flat()));
  return Buffer.concat([signature, part('IHDR', size), part('IDAT', pixels), part('IEND', Buffer.alloc(0))]);
}

/** The picture of an identity document that nobody has. */
export const cardPicture = (): Buffer => drawPicture(320, 200, colorAt);
