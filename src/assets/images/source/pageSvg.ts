import { type ComponentType, createElement, type PropsWithChildren } from 'react';

/** What the drawings take from the vector toolkit, as the page's own elements: bitmaps are rendered in a browser. */
type Shape = ComponentType<PropsWithChildren<Record<string, unknown>>>;
const element =
  (tag: string): Shape =>
  ({ children, ...settings }) =>
    createElement(tag, settings, children);

export const Circle = element('circle');
export const ClipPath = element('clipPath');
export const Defs = element('defs');
export const Ellipse = element('ellipse');
export const G = element('g');
export const Line = element('line');
export const LinearGradient = element('linearGradient');
export const Path = element('path');
export const RadialGradient = element('radialGradient');
export const Rect = element('rect');
export const Stop = element('stop');
export default element('svg');
