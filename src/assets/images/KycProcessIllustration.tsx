/*
 * Draws an isometric scene by projecting three scene axes onto the screen. Solid blocks get their
 * corners from `at` and their outlines from `face`, while flat artwork is skewed onto a plane by
 * `flat` or `upright`, whose matrices use the same 0.866 and 0.5. Nothing sorts by depth, so the
 * order in the tree decides what covers what: far and low things must come before near and high
 * ones. The stage's side, for example, is eight equal sheets painted from 16 below up to 2 below,
 * with the blue top last.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { person } from './art/life';
import { sparkle } from './art/pieces';
import { place } from './art/place';
import { clock, shield } from './art/signs';
import { painting } from './ink';

/**
 * Round caps add half the stroke width at both ends of a dash. On the dotted route, dashes of 2 at
 * width 4 therefore look 6 long, with 6 left of the gap of 10.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A point of the scene: `x` runs down to the right, `y` down to the left, `z` up. */
const at = (x: number, y: number, z = 0) => [187.5 + (x - y) * 0.866, 82 + (x + y) * 0.5 - z] as const;
/**
 * Points must follow the outline in turn, or the shape crosses itself. They are rounded to one
 * decimal and the path closes itself: `at(18, 18, 22)` is 187.5, 78 and becomes `M187.5 78.0` when
 * it comes first.
 */
const face = (...points: (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}z`;

/**
 * Only three faces of a block can be seen from this viewpoint, so the others have no colour and
 * are not drawn.
 */
interface Sides {
  top: string;
  /**
   * Fills the face at `y + depth`, the one that `upright` lays artwork on.
   */
  left: string;
  right: string;
}
/**
 * In each set the top is the palest, which keeps the light coming from above across all blocks.
 */
const violet: Sides = { top: '#CFC8FF', left: '@violet', right: '#3D2CA8' };
const cyan: Sides = { top: '#B8F1F7', left: '@teal', right: '#0A6487' };
const yellow: Sides = { top: '#FFF0B8', left: '@gold', right: '@amber' };
const coral: Sides = { top: '#FFD3C0', left: '@coral', right: '#B8380F' };

/** A block that stands at `x`, `y`. */
const block = (x: number, y: number, z: number, width: number, depth: number, height: number, sides: Sides) => (
  <G strokeWidth={1} strokeLinejoin="round">
    <Path
      d={face(
        at(x, y + depth, z + height),
        at(x + width, y + depth, z + height),
        at(x + width, y + depth, z),
        at(x, y + depth, z),
      )}
      fill={sides.left}
    />
    <Path
      d={face(
        at(x + width, y, z + height),
        at(x + width, y + depth, z + height),
        at(x + width, y + depth, z),
        at(x + width, y, z),
      )}
      fill={sides.right}
    />
    <Path
      d={face(
        at(x, y, z + height),
        at(x + width, y, z + height),
        at(x + width, y + depth, z + height),
        at(x, y + depth, z + height),
      )}
      fill={sides.top}
    />
  </G>
);

/** What lies flat, or stands facing the left, with its upper left corner at a point of the scene. */
const flat = (x: number, y: number, z: number, shapes: ReactNode) => (
  <G transform={`matrix(.866 .5 -.866 .5 ${at(x, y, z).join(' ')})`}>{shapes}</G>
);
/**
 * One step right in `shapes` moves .866 right and .5 down, as along scene `x`; one step down moves
 * straight down, as against `z`. So a point 27, 11 in artwork placed at 18, 58, 22 lands where
 * `at(45, 58, 11)` does.
 */
const upright = (x: number, y: number, z: number, shapes: ReactNode) => (
  <G transform={`matrix(.866 .5 0 1 ${at(x, y, z).join(' ')})`}>{shapes}</G>
);

/**
 * Drawn face on, 118 by 80, and skewed only when `upright` places it. At height 98 it hangs down
 * to 18. The blue bar repeats the sheet's corner radius of 9, so that no paper shows at its upper
 * corners.
 */
const document = (
  <G>
    <Rect width={118} height={80} rx={9} fill="@paper" />
    <Path d="M9 0h100a9 9 0 0 1 9 9v9h-118v-9a9 9 0 0 1 9-9z" fill="@blue" />
    <Circle cx={106} cy={9} r={3} fill="#FFFFFF" />
    <Rect x={9} y={27} width={36} height={43} rx={5} fill="@sky" />
    {place(person('@violet'), 9.5, 34, 35)}
    <Path d="M55 33h50M55 44h50M55 55h34" stroke="#B9CDEB" strokeWidth={5} {...round} />
    <Path d="M55 67h24" stroke="@coral" strokeWidth={6} {...round} />
  </G>
);

/**
 * Three blocks 22 high at steps of 26 leave gaps of 4. They are built upwards, so each covers what
 * lies behind it. The lights start at `y + 40`, `z + 22`, the upper left corner of the left face,
 * so both numbers must follow the block's depth and height.
 */
const rack = (x: number, y: number, sides: Sides) => (
  <G>
    {[0, 26, 52].map((z) => (
      <G key={z}>
        {block(x, y, z, 40, 40, 22, sides)}
        {upright(
          x,
          y + 40,
          z + 22,
          <G>
            <Path d="M7 11h12" stroke="#FFFFFF" strokeOpacity={0.75} strokeWidth={3} {...round} />
            <Circle cx={27} cy={11} r={2} fill="#FFFFFF" />
            <Circle cx={33} cy={11} r={2} fill="#FFE08A" />
          </G>,
        )}
      </G>
    ))}
  </G>
);

/** Papers on their way through the check: the large picture of a verification that is being looked at. */
export const KycProcessIllustration = painting(
  375,
  319,
  <G fillRule="evenodd">
    <Circle cx={187} cy={158} r={150} fill="@halo" opacity={0.35} />
    {flat(-8, -8, -26, <Rect width={216} height={216} rx={30} fill="#0B1B45" fillOpacity={0.1} />)}
    {[16, 14, 12, 10, 8, 6, 4, 2].map((depth) => (
      <G key={depth}>{flat(0, 0, -depth, <Rect width={200} height={200} rx={24} fill="#1F2FAE" />)}</G>
    ))}
    {flat(0, 0, 0, <Rect width={200} height={200} rx={24} fill="@blue" />)}
    {flat(
      0,
      0,
      0,
      <G>
        <Rect x={8} y={8} width={184} height={184} rx={18} stroke="#FFFFFF" strokeOpacity={0.4} strokeWidth={2} />
        <Path
          d="M36 150h128v-60"
          stroke="#FFFFFF"
          strokeOpacity={0.7}
          strokeWidth={4}
          strokeDasharray="2 10"
          {...round}
        />
      </G>,
    )}
    {rack(18, 18, violet)}
    {block(126, 14, 0, 56, 34, 12, cyan)}
    {block(134, 20, 12, 40, 22, 30, cyan)}
    {upright(40, 104, 98, <Rect x={-4} y={5} width={118} height={80} rx={9} fill="#1F2FAE" />)}
    {upright(40, 104, 98, document)}
    {upright(
      40,
      104,
      60,
      <G>
        <Rect x={-8} y={0} width={134} height={26} fill="#62E6F5" fillOpacity={0.22} />
        <Path d="M-10 0h138" stroke="#39DABC" strokeWidth={3.5} {...round} />
      </G>,
    )}
    {block(18, 150, 0, 24, 24, 16, yellow)}
    {block(22, 154, 16, 16, 16, 12, coral)}
    {block(154, 146, 0, 28, 28, 10, coral)}
    {block(158, 150, 10, 20, 20, 20, yellow)}
    {place(shield('@green', 'check'), 262, 62, 66)}
    {place(clock, 52, 54, 48)}
    {sparkle(118, 26, 14, '#FFBE3D')}
    {sparkle(346, 92, 12, '#62ADFF')}
    {sparkle(30, 126, 10, '#A79BFF')}
  </G>,
);
