import { createElement } from 'react';
import { Svg } from './svg';

/** Stands in for what lucide-react-native makes its line icons with: a browser needs no more than their shapes. */
export default function createIcon({ node, size: own = 24 }) {
  return ({ color = 'currentColor', size = 24, width = size, height = size, children, ...settings }) =>
    createElement(
      Svg,
      {
        viewBox: `0 0 ${own} ${own}`,
        fill: 'none',
        strokeWidth: 2,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        'aria-hidden': !settings['aria-label'],
        ...settings,
        width,
        height,
        stroke: color,
      },
      node.map(([tag, { key, ...shape }]) => createElement(tag, { key, ...shape })),
      children,
    );
}
