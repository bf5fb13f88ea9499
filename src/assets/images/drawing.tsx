import type Bell from 'lucide-react-native/icons/bell';
import type { ComponentType, ReactNode } from 'react';
import Svg, { Rect, type SvgProps } from 'react-native-svg';

/** A still vector picture. Every setting reaches its outer shape; what isn't given keeps the picture's own value. */
export type Drawing = ComponentType<SvgProps>;

type Length = SvgProps['width'];

/** The drawn box: a missing side follows the given one in the picture's own proportions. */
function boxOf(width: Length, height: Length, ownWidth: number, ownHeight: number) {
  if (typeof width === 'number' && height == null) return { width, height: (width * ownHeight) / ownWidth };
  if (typeof height === 'number' && width == null) return { width: (height * ownWidth) / ownHeight, height };
  return { width: width ?? ownWidth, height: height ?? ownHeight };
}

/** A picture of our own, drawn in a box of `width` x `height` units. */
export function drawing(width: number, height: number, shapes: ReactNode, own?: SvgProps): Drawing {
  return (settings) => {
    return (
      <Svg
        viewBox={`0 0 ${width} ${height}`}
        fill="none"
        {...own}
        {...settings}
        {...boxOf(settings.width, settings.height, width, height)}
      >
        {shapes}
      </Svg>
    );
  };
}

interface Line {
  size?: number;
  color?: string;
  strokeWidth?: number;
}

/** An icon of the line set: `fill` and `stroke` both mean the colour of its lines. */
export function icon(Icon: typeof Bell, { size = 24, color = '#1C1C1C', strokeWidth = 1.75 }: Line = {}): Drawing {
  return ({ fill, stroke, width, height, ...settings }) => {
    const line = (stroke ?? fill ?? color) as string;
    return (
      <Icon strokeWidth={strokeWidth} {...settings} {...boxOf(width, height, size, size)} color={line} fill="none" />
    );
  };
}

/** Stands for a picture that isn't drawn yet. */
export const plain = drawing(
  48,
  48,
  <>
    <Rect x={4} y={10} width={40} height={28} rx={6} fill="#2164DD" />
    <Rect x={4} y={16} width={40} height={5} fill="#0B1633" />
    <Rect x={10} y={28} width={14} height={3} rx={1.5} fill="#A5C6ED" />
  </>,
);
