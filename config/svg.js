import { createElement } from 'react';
import { unstable_createElement as draw } from 'react-native';

/**
 * Stands in for react-native-svg where a browser draws the application's own pictures: they are made of plain shapes,
 * which the page can draw as they are. The package turns each of them over several times first, and home has hundreds.
 */
const shape = (tag) => (props) => (props.style ? draw(tag, props) : createElement(tag, props));
/** The outer one has the place, size and name of a view. */
const picture = () => (props) => draw('svg', { 'aria-hidden': !props['aria-label'], ...props });

export const Circle = shape('circle');
export const ClipPath = shape('clipPath');
export const Defs = shape('defs');
export const Ellipse = shape('ellipse');
export const G = shape('g');
export const Line = shape('line');
export const LinearGradient = shape('linearGradient');
export const Mask = shape('mask');
export const Path = shape('path');
export const Polygon = shape('polygon');
export const Polyline = shape('polyline');
export const RadialGradient = shape('radialGradient');
export const Rect = shape('rect');
export const Stop = shape('stop');
export const Text = shape('text');

export const Svg = picture();
export default picture();

/** A picture that comes as a text. */
export const SvgXml = ({ xml, width, height }) =>
  createElement('img', { src: `data:image/svg+xml,${encodeURIComponent(xml)}`, alt: '', style: { width, height } });
