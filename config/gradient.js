import { createElement } from 'react';
import { View } from 'react-native';

const pointOf = (point, or) => (Array.isArray(point) ? point : point ? [point.x, point.y] : or);

/** The words of a style sheet for a gradient between two points of a box whose size nobody has to know. */
export function gradient({ colors, locations, start, end }) {
  const [from, to] = [pointOf(start, [0.5, 0]), pointOf(end, [0.5, 1])];
  const ways = [to[0] - from[0], to[1] - from[1]];
  const sides = [ways[0] && (ways[0] > 0 ? 'right' : 'left'), ways[1] && (ways[1] > 0 ? 'bottom' : 'top')];
  // How far a point lies along the way from the one side, or corner, to the other.
  const along = (point) => {
    const parts = point.flatMap((part, axis) => (ways[axis] ? [ways[axis] > 0 ? part : 1 - part] : []));
    return parts.reduce((sum, part) => sum + part, 0) / parts.length;
  };
  const [first, last] = [along(from), along(to)];
  const stops = colors.map((color, at) => {
    const part = locations?.[at] ?? at / Math.max(colors.length - 1, 1);
    return `${color} ${((first + part * (last - first)) * 100).toFixed(2)}%`;
  });
  return `linear-gradient(to ${sides.filter(Boolean).reverse().join(' ')}, ${stops.join(', ')})`;
}

/** Stands in for expo-linear-gradient in browsers: the package measures each box, and draws it again for its size. */
export const LinearGradient = ({ colors, locations, start, end, style, ...view }) =>
  createElement(View, {
    ...view,
    style: [style, { backgroundImage: gradient({ colors, locations, start, end }) }],
  });
