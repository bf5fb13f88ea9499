/** Where a dot stands on the track, and how far the track is filled up to it. Without a width it is full. */
export type DotPosition = { left: number; width: number } | { right: 0; width?: undefined; left?: undefined };

/** `track` is its length. */
export function getDotPosition(value: number, max: number, track: number): DotPosition {
  if (value <= 0) return { left: 0, width: 0 };
  if (value >= max) return { right: 0 };
  const left = (value * track) / max;
  return { left, width: left + 10.5 };
}
