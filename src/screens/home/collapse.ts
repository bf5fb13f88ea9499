import type { Animated } from 'react-native';
import { MainVertical } from '../../theme';
import { cardMemberHeight } from './card/CardMemberStyle';

/** Scrolled this far, the card is hidden. */
export const collapseDistance = cardMemberHeight + MainVertical;

const half = Math.trunc(collapseDistance / 2);

const follow = (offset: Animated.Value, inputRange: number[], outputRange: number[]) =>
  offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

/** The card fades and shrinks on its way out, and grows a little when it is pulled down. */
export const cardMotion = (offset: Animated.Value) => ({
  opacity: follow(offset, [0, half, collapseDistance], [1, 0.5, 0]),
  transform: [{ scale: follow(offset, [-20, 0, half], [1.05, 1, 0.95]) }],
});

/** The picture behind it fades with it: the sections stand on a plain ground. */
export const pictureMotion = (offset: Animated.Value) => ({
  opacity: follow(offset, [0, collapseDistance], [1, 0]),
});

/** What scrolls below the header fades into it. */
export const edgeMotion = (offset: Animated.Value) => ({
  opacity: follow(offset, [half, collapseDistance], [0, 1]),
});

/**
 * Where a scroll that ended here shall come to rest; nowhere else once the card is hidden. A finger may have gone too far;
 * a wheel or a key goes a step at a time, and gets where it leads.
 */
export function restOf(offset: number, step = 0): number | undefined {
  // Phones measure in pixels, and may end a fraction beside.
  if (offset < 1 || offset > collapseDistance - 1) return undefined;
  if (step) return step < 0 ? 0 : collapseDistance;
  return offset < (collapseDistance * 2) / 3 - MainVertical ? 0 : collapseDistance;
}
