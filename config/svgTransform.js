import { parse as parseAny } from 'react-native-svg/src/lib/extract/transform';

const number = '(-?[\\d.]+)';
const placed = new RegExp(`^translate\\(${number}[ ,]+${number}\\)(?: scale\\(${number}\\))?$`);

/** Most pictures are moved and scaled, and nothing else: that needs no reader of the whole language. */
export function parse(text) {
  const [, x, y, scale = 1] = placed.exec(text) ?? [];
  return x === undefined ? parseAny(text) : [+scale, 0, +x, 0, +scale, +y];
}
