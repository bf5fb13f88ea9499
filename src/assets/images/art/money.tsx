/*
 * Draws coins, cards and other signs of money in a space of roughly 100 by 100. `coin` and `pile`
 * take their colours from one table of metals, so a metal added there is open to both. Letters
 * come from `word` as stroked paths rather than text. Thickness is mostly suggested by painting a
 * shape twice, first lower in a darker colour and then in its own place.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { word } from './letters';

/**
 * `face` and `ring` colour the top, `edge` the side. `sign` is used by `coin` alone, since piled
 * coins carry no letter.
 */
const metals = {
  gold: { face: '@gold', edge: '@amber', ring: '#FFF0B8', sign: '#B45F06' },
  blue: { face: '@blue', edge: '@royal', ring: '#A9D2FF', sign: '#FFFFFF' },
  steel: { face: '@steel', edge: '#7388AB', ring: '#FFFFFF', sign: '#4A5E82' },
  violet: { face: '@violet', edge: '#3D2CA8', ring: '#CFC8FF', sign: '#FFFFFF' },
  mint: { face: '@mint', edge: '#0B8470', ring: '#C4FBEC', sign: '#FFFFFF' },
};
type Metal = keyof typeof metals;

/** A coin with one letter or figure on it. */
export function coin(letter = '$', metal: Metal = 'gold') {
  const { face, edge, ring, sign } = metals[metal];
  // The first call only measures; the second draws with the left end moved back by half the width,
  // so that letters of any width sit in the middle. A width of 20 would start at 40. Both calls
  // must use the same size, 34.
  const { width } = word(letter, 34);
  const { d } = word(letter, 34, 50 - width / 2, 31);
  // The edge lies 6 below the face with the same radius, so it shows only as a crescent
  // underneath.
  return (
    <G>
      <Circle cx={50} cy={54} r={43} fill={edge} />
      <Circle cx={50} cy={48} r={43} fill={face} />
      <Circle cx={50} cy={48} r={33} stroke={ring} strokeWidth={3} strokeOpacity={0.75} />
      <Path d={d} stroke={sign} strokeWidth={6.5} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M17 36a36 36 0 0 1 21-21" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={4} strokeLinecap="round" />
    </G>
  );
}

/** Coins lying on each other, `count` high. */
export const pile = (count: number, metal: Metal = 'gold') => (
  <G>
    {Array.from({ length: count }, (_, index) => {
      // The first coin is the lowest, and each next one is 13 higher and covers the back of the
      // one below: faces are centred at 74, 61, 48. The side drawn below each face is 9 high,
      // which leaves a strip of the lower face in view. The top of the fifth face is at 8, while a
      // sixth would reach -5, above the space. A count of 0 gives an empty group.
      const y = 82 - index * 13;
      const { face, edge, ring } = metals[metal];
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the coins never change places
        <G key={index}>
          <Path d={`M14 ${y - 8}v9c0 8 16 14 36 14s36-6 36-14v-9z`} fill={edge} />
          <Ellipse cx={50} cy={y - 8} rx={36} ry={14} fill={face} />
          <Ellipse cx={50} cy={y - 8} rx={26} ry={9} stroke={ring} strokeOpacity={0.8} strokeWidth={2.5} />
        </G>
      );
    })}
  </G>
);

/** A payment card. */
export const card = (paint = '@blue', edge = '#123A9E') => (
  <G>
    <Rect x={3} y={22} width={94} height={62} rx={10} fill={edge} />
    <Rect x={3} y={18} width={94} height={62} rx={10} fill={paint} />
    <Path d="M97 40v30a10 10 0 0 1-10 10h-46c8-26 28-40 56-40z" fill="#FFFFFF" fillOpacity={0.12} />
    <Rect x={13} y={32} width={16} height={12} rx={3} fill="@gold" />
    <Path d="M13 60h30M13 69h18" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={4} strokeLinecap="round" />
    <Circle cx={76} cy={66} r={7} fill="#FFFFFF" fillOpacity={0.85} />
    <Circle cx={85} cy={66} r={7} fill="#FFFFFF" fillOpacity={0.45} />
    <Path d="M8 28a7 7 0 0 1 7-7h70" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={2} strokeLinecap="round" />
  </G>
);

/**
 * The letter is fixed, so its left end is a plain 46 instead of being measured as in `coin`.
 */
export const banknote = (
  <G>
    <Rect x={4} y={28} width={92} height={52} rx={7} fill="#0E8A6F" />
    <Rect x={4} y={24} width={92} height={52} rx={7} fill="@mint" />
    <Rect x={11} y={31} width={78} height={38} rx={4} stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={2.5} />
    <Circle cx={50} cy={50} r={12} fill="#FFFFFF" fillOpacity={0.9} />
    <Path d={word('$', 12, 46, 44).d} stroke="#0E8A6F" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={22} cy={50} r={3.5} fill="#FFFFFF" fillOpacity={0.8} />
    <Circle cx={78} cy={50} r={3.5} fill="#FFFFFF" fillOpacity={0.8} />
  </G>
);

/**
 * The strap's round end joins two points 23 apart with a radius of 11. That is too small to span
 * them, so SVG enlarges it to 11.5 and draws a half circle. The strap runs to 99, past the
 * wallet's side at 92.
 */
export const wallet = (
  <G>
    <Path d="M16 22l54-13a7 7 0 0 1 9 6v16h-63z" fill="@sky" />
    <Rect x={6} y={24} width={86} height={64} rx={12} fill="#123A9E" />
    <Rect x={6} y={21} width={86} height={64} rx={12} fill="@blue" />
    <Path d="M12 31a8 8 0 0 1 8-7h58" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={2.5} strokeLinecap="round" />
    <Path d="M66 42h30a3 3 0 0 1 3 3v17a3 3 0 0 1-3 3h-30a11 11 0 0 1 0-23z" fill="@royal" />
    <Circle cx={68} cy={53} r={5} fill="@gold" />
  </G>
);

/**
 * The columns are 12 wide with centres at 23, 50 and 77, and they stand directly on the slab that
 * starts at 75.
 */
export const bank = (
  <G>
    <Path d="M45 9a10 10 0 0 1 10 0l36 20a5 5 0 0 1-2 10h-78a5 5 0 0 1-2-10z" fill="@blue" />
    <Circle cx={50} cy={26} r={6} fill="#FFFFFF" fillOpacity={0.9} />
    <Path d="M17 43h12v32h-12zM44 43h12v32h-12zM71 43h12v32h-12z" fill="@sky" />
    <Rect x={10} y={75} width={80} height={8} rx={3} fill="@blue" />
    <Rect x={4} y={83} width={92} height={9} rx={4} fill="@royal" />
  </G>
);

/**
 * The legs come before the body, which hides their square tops and leaves the feet, down to 92, in
 * view.
 */
export const piggy = (
  <G>
    <Path d="M28 74h14v14a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4zM60 74h14v14a4 4 0 0 1-4 4h-6a4 4 0 0 1-4-4z" fill="#CC2B5E" />
    <Path d="M10 44c-6-2-8-10-3-14" stroke="#F4527C" strokeWidth={4} strokeLinecap="round" />
    <Path
      d="M84 46c-2-5-5-9-9-12l1-13c0-2-2-3-4-2l-14 7a46 46 0 0 0-13-2c-21 0-37 14-37 31s16 31 37 31c17 0 31-8 36-21h9a4 4 0 0 0 4-4v-11a4 4 0 0 0-4-4z"
      fill="@rose"
    />
    <Path d="M32 35a30 30 0 0 1 22 0" stroke="#CC2B5E" strokeOpacity={0.7} strokeWidth={4.5} strokeLinecap="round" />
    <Circle cx={71} cy={46} r={3.5} fill="#5E1030" />
    <Path d="M16 48c2-8 7-13 13-16" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={4} strokeLinecap="round" />
  </G>
);
