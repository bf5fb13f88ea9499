import {
  arriving,
  fill,
  group,
  type Layer,
  leaving,
  line,
  linear,
  move,
  oval,
  type Pose,
  path,
  shadeLine,
  shadeRound,
  shape,
} from './draw';

/** The colours of the still illustrations, each from its lit side to its shaded one. The light comes from the top left. */
export const tones = {
  blue: ['#62ADFF', '#1F78FF', '#1A55DC'],
  royal: ['#4C7DFF', '#2B4EE6', '#1F2FAE'],
  night: ['#2C478C', '#16275A', '#0D1838'],
  sky: ['#D6E8FF', '#B9D7FF', '#9CC7FF'],
  ice: ['#FFFFFF', '#EDF3FC', '#D3E1F7'],
  mint: ['#7DF0D3', '#2FD0AE', '#12A88E'],
  gold: ['#FFE08A', '#FFBE3D', '#F08F0C'],
  coral: ['#FFB08A', '#FF7A59', '#E84F3D'],
  rose: ['#FF9DB5', '#F4527C', '#CC2B5E'],
  violet: ['#A79BFF', '#6F5BF0', '#4A37C4'],
  green: ['#8BE07B', '#3FBF5F', '#1D9549'],
  steel: ['#F3F7FD', '#B9C8DE', '#8399BC'],
  fur: ['#F3C48E', '#D9965A', '#B06E38'],
} as const satisfies Record<string, readonly [string, string, string]>;
export type Tone = readonly [string, string, string];

/** A tone over a box, from its top left to its lower right. */
export const across = ([x, y, w, h]: [number, number, number, number], tone: readonly string[]) =>
  shadeLine([x + w * 0.15, y], [x + w * 0.75, y + h], [...tone]);

/** A soft shadow on the ground. */
export const shadow = (x: number, y: number, rx: number, strength = 30) =>
  shape([oval(0, 0, rx)], [shadeRound([0, 0], rx, ['#0B1B45FF', '#0B1B4500'], strength)], {
    at: [x, y],
    size: [100, 15],
  });

/** A four-pointed glint of radius 6 around 0, 0. */
const glint = 'M0-6C.7-1.9 1.9-.7 6 0C1.9.7 .7 1.9 0 6C-.7 1.9-1.9.7-6 0C-1.9-.7-.7-1.9 0-6Z';
const sparkle = (color: string, how: Pose = {}) => shape([path(glint)], [fill(color)], how);

/** A glint that opens at `start`, turns a little and closes. */
export const twinkle = (color: string, at: [number, number], size: number, start: number, length = 44) =>
  sparkle(color, {
    at: [...at],
    size: move([start, 0, arriving], [start + length * 0.4, size], [start + length, 0]),
    turn: move([start, -25], [start + length, 25]),
  });

const dollar =
  'M5.6-5.4C5.3-8 3-9.4 0-9.4C-3.2-9.4-5.6-7.7-5.6-5C-5.6-2-2.8-1 0-.3C2.9.4 5.8 1.6 5.8 4.8C5.8 7.7 3.3 9.4 0 9.4C-3.3 9.4-5.7 7.9-5.9 5.1M0-12.4V12.4';

/** A coin of the given radius around 0, 0. */
export const coin = (radius: number, how: Pose = {}) => {
  const drawn = group(
    [
      shape([oval(0, 3, 21.5)], [fill('#C96A05')]),
      shape([oval(0, 0, 21.5)], [across([-21, -21, 42, 42], tones.gold)]),
      shape([oval(0, 0, 16.5)], [line('#FFF0B8', 1.5, 75)]),
      shape([path(dollar)], [line('#B45F06', 3)], { size: 84 }),
      shape([path('M-17-5A18 18 0 0 1-6-16.4')], [line('#FFFFFF', 2, 80)]),
    ],
    { size: (radius / 21.5) * 100 },
  );
  return group([drawn], how);
};

const bits = [
  'M-1.5-4.2H1.5V4.2H-1.5Z',
  'M-2 0A2 2 0 1 0 2 0A2 2 0 1 0-2 0Z',
  'M-5 2C-4.4-3.2 2.6-4.6 5.2-.8',
  'M-1.3 0A1.3 1.3 0 1 0 1.3 0A1.3 1.3 0 1 0-1.3 0Z',
  'M-1.5-3H1.5V3H-1.5Z',
];

/**
 * Paper that bursts from around 0, 0 as far as 100, sinks and fades. The whole handful grows and sinks as one; its
 * pieces only turn, which keeps the scene small.
 */
export const paper = (
  name: string,
  [x, y]: [number, number],
  reach: number,
  start: number,
  length: number,
  colors: string[],
  { count = 16, hollow = 0.35, turn = 0, size = 1 } = {},
): Layer => ({
  name,
  shapes: Array.from({ length: count }, (_, index) => {
    // The golden angle spreads them evenly without a pattern.
    const angle = index * 2.39996;
    const far = 100 * (hollow + (1 - hollow) * Math.sqrt((index + 0.5) / count));
    const piece = bits[(index * 2) % bits.length]!;
    const color = colors[(index + Math.floor(index / 5)) % colors.length]!;
    return shape([path(piece)], [piece.endsWith('Z') ? fill(color) : line(color, 2)], {
      at: [Math.round(Math.cos(angle) * far), Math.round(Math.sin(angle) * far)],
      turn: move([start, index * 50, arriving], [start + length, index * 50 + (index % 2 ? 240 : -200)]),
      size: Math.round(size * (80 + ((index * 37) % 50)) * (100 / reach)),
    });
  }),
  at: move([start, [x, y]], [start + length * 0.3, [x, y], leaving], [start + length, [x, y + reach * 0.3]]),
  turn,
  size: move([start, 8, arriving], [start + length * 0.55, reach * 0.94, linear], [start + length, reach]),
  opacity: move([start, 0, linear], [start + 5, 100], [start + length * 0.62, 100], [start + length, 0]),
  from: start,
  to: start + length,
});

/** A light that fades towards its edge. */
export const glow = (x: number, y: number, radius: number, color: string, opacity: Pose['opacity'] = 100) =>
  shape([oval(x, y, radius)], [shadeRound([x, y], radius, [`${color}FF`, `${color}00`], opacity)]);
