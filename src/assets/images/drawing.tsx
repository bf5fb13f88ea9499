import type Bell from 'lucide-react-native/icons/bell';
import type { ComponentType, ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';

/** A still vector picture. Every setting reaches its outer shape; what isn't given keeps the picture's own value. */
export type Drawing = ComponentType<SvgProps>;

type Length = SvgProps['width'];

/** The drawn box: a missing side follows the given one in the picture's own proportions. */
export function boxOf(width: Length, height: Length, ownWidth: number, ownHeight: number) {
  if (typeof width === 'number' && height == null) return { width, height: (width * ownHeight) / ownWidth };
  if (typeof height === 'number' && width == null) return { width: (height * ownWidth) / ownHeight, height };
  return { width: width ?? ownWidth, height: height ?? ownHeight };
}

interface Line {
  size?: number;
  color?: string;
  strokeWidth?: number;
  /** How much of the colour fills the closed shapes. */
  soft?: number;
}

/** Lines that are as strong to the eye in a large icon as in a small one. */
const lineFor = (strokeWidth: number, ...sides: unknown[]) => {
  const size = Math.min(...sides.map(Number));
  return size > 0 ? strokeWidth * Math.min(1.3, Math.max(0.42, (24 / size) ** 0.45)) : strokeWidth;
};

/** An icon of the line set: `fill` and `stroke` both mean its one colour. */
export function icon(
  Icon: typeof Bell,
  { size = 24, color = '#1C1C1C', strokeWidth = 1.75, soft = 0 }: Line = {},
): Drawing {
  return ({ fill, stroke, width, height, ...settings }) => {
    const line = (stroke ?? fill ?? color) as string;
    const box = boxOf(width, height, size, size);
    return (
      <Icon
        strokeWidth={lineFor(strokeWidth, box.width, box.height)}
        {...settings}
        {...box}
        color={line}
        fill={soft ? line : 'none'}
        fillOpacity={soft}
      />
    );
  };
}

/** A sign of our own in one colour: `fill` and `stroke` both mean that colour. */
export function sign(
  width: number,
  height: number,
  shapes: (color: string) => ReactNode,
  { size = height, color = '#1C1C1C' }: Pick<Line, 'size' | 'color'> = {},
): Drawing {
  const scale = size / height;
  return ({ fill, stroke, width: givenWidth, height: givenHeight, ...settings }) => (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      {...settings}
      {...boxOf(givenWidth, givenHeight, width * scale, height * scale)}
    >
      {shapes((fill ?? stroke ?? color) as string)}
    </Svg>
  );
}
