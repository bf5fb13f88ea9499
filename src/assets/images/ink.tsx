import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useId } from 'react';
import Svg, { Defs, G, LinearGradient, RadialGradient, Stop, type SvgProps } from 'react-native-svg';
import { boxOf, type Drawing } from './drawing';

type Stops = [offset: number, color: string, opacity?: number][];
const even = (...colors: string[]): Stops => colors.map((color, index) => [index / (colors.length - 1), color]);
const fade = (color: string, from: number): Stops => [
  [0, color, from],
  [1, color, 0],
];

/** The colours of all illustrations, lit from the upper left. A shape takes one by name: `fill="@blue"`. */
const ramps: Record<string, Stops> = {
  blue: even('#62ADFF', '#1F78FF', '#1A55DC'),
  royal: even('#4C7DFF', '#2B4EE6', '#1F2FAE'),
  deep: even('#3264E0', '#2350D6', '#1A349F'),
  night: even('#2C478C', '#16275A', '#0D1838'),
  sky: even('#D6E8FF', '#9CC7FF'),
  ice: even('#FFFFFF', '#DCE9FB'),
  paper: even('#FFFFFF', '#EDF3FC'),
  mint: even('#7DF0D3', '#2FD0AE', '#12A88E'),
  teal: even('#4FD3E6', '#179FC4', '#0E7BA3'),
  gold: even('#FFE08A', '#FFBE3D', '#F08F0C'),
  amber: even('#F7A421', '#C96A05'),
  coral: even('#FFB08A', '#FF7A59', '#E84F3D'),
  rose: even('#FF9DB5', '#F4527C', '#CC2B5E'),
  violet: even('#A79BFF', '#6F5BF0', '#4A37C4'),
  steel: even('#F3F7FD', '#B9C8DE', '#8399BC'),
  dark: even('#4A4F5E', '#23262F', '#101218'),
  green: even('#8BE07B', '#3FBF5F', '#1D9549'),
  fur: even('#F3C48E', '#D9965A', '#B06E38'),
  bullion: even('#FBEBC0', '#E6BD67', '#B98428'),
  platinum: even('#FAFCFE', '#CCD6E5', '#97A7C0'),
  onyx: even('#414A66', '#1A1E2E', '#0B0D16'),
  forest: even('#2CB565', '#17904C', '#0E6E3A'),
};

const glows: Record<string, Stops> = {
  shadow: fade('#0B1B45', 0.32),
  glow: fade('#FFFFFF', 0.9),
  halo: fade('#62ADFF', 0.5),
};

const stops = (ramp: Stops) =>
  ramp.map(([offset, color, opacity = 1]) => (
    <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
  ));

function paint(name: string, id: string) {
  if (ramps[name]) {
    return (
      <LinearGradient key={id} id={id} x1="15%" y1="0%" x2="75%" y2="100%">
        {stops(ramps[name])}
      </LinearGradient>
    );
  }
  return glows[name] ? (
    <RadialGradient key={id} id={id} cx="50%" cy="50%" r="50%">
      {stops(glows[name])}
    </RadialGradient>
  ) : null;
}

type Shape = ReactElement<Record<string, unknown> & { children?: ReactNode }>;
const reference = /^(?:@|url\(#)(\w+)\)?$/;

/** Names inside a picture are the page's in a browser: each view of it gets its own, or one hidden view takes the paint of all. */
function own(shapes: ReactNode, view: string, used: Set<string>): ReactNode {
  return Children.map(shapes, (shape) => {
    if (!isValidElement(shape)) return shape;
    const { props } = shape as Shape;
    const changed: Record<string, unknown> = {};
    for (const name of ['fill', 'stroke', 'clipPath', 'mask', 'filter']) {
      const target = reference.exec(String(props[name]))?.[1];
      if (!target) continue;
      used.add(target);
      changed[name] = `url(#${target}${view})`;
    }
    if (props.id) changed.id = `${props.id}${view}`;
    return cloneElement(shape as Shape, changed, own(props.children, view, used));
  });
}

interface PaintingProps extends SvgProps {
  box: [width: number, height: number];
  scale: number;
  shapes: ReactNode;
}

function Painting({ box: [width, height], scale, shapes, ...settings }: PaintingProps) {
  const view = useId().replace(/\W/g, '_');
  const used = new Set<string>();
  const drawn = own(shapes, view, used);
  return (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      {...settings}
      {...boxOf(settings.width, settings.height, width * scale, height * scale)}
    >
      <Defs>{[...used].map((name) => paint(name, name + view))}</Defs>
      {/* A colour that a caller gives tints nothing here: the paints are the picture's own. */}
      <G fill="none">{drawn}</G>
    </Svg>
  );
}

/** An illustration in a box of `width` x `height` units, painted with the ramps above; `scale` gives its own size. */
export const painting =
  (width: number, height: number, shapes: ReactNode, scale = 1): Drawing =>
  (settings) => <Painting {...settings} box={[width, height]} scale={scale} shapes={shapes} />;

/** A thing of the kit alone, `size` wide and high. */
export const thing = (shapes: ReactNode, size: number) => painting(100, 100, shapes, size / 100);
