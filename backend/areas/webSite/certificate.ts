import { drawPicture } from '../cardPicture.ts';

const [width, height] = [242, 138];
const [ground, mark] = [
  [31, 41, 55],
  [52, 199, 123],
];

/** A shield with a tick: the badge of those who protect what others have written. */
export const badge = () =>
  drawPicture(width, height, (x, y) => {
    const fromCorner = Math.hypot(Math.max(16 - x, x - (width - 17), 0), Math.max(16 - y, y - (height - 17), 0));
    if (fromCorner > 16) return [255, 255, 255];
    const [left, top] = [x - width / 2, y - 22];
    const half = top < 40 ? 38 : 38 * Math.sqrt(Math.max(1 - ((top - 40) / 54) ** 2, 0));
    const isShield = top >= 0 && top <= 94 && Math.abs(left) <= half;
    // Two strokes that meet below the middle.
    const isTick = (left < -4 ? Math.abs(top - left - 62) : Math.abs(top + left - 54)) < 7 && left > -20 && left < 22;
    return isShield ? (isTick ? [255, 255, 255] : (mark as number[])) : (ground as number[]);
  });
