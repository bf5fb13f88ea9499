/*
 * Draws a few festive shapes in a box of about 100 by 100, where later shapes cover earlier ones.
 * Paints that begin with @ are handed on as plain names. Lines here set no fill, so the Svg around
 * them must set it to none, or SVG's default black fills their curves.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/**
 * Without `as const` both values would widen to string and no longer fit the stroke props they are
 * spread into.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The body ends at y 73 and comes after string and knot, so it hides their upper ends at 72 and
 * 70.
 */
export const balloon = (paint = '@coral') => (
  <G>
    <Path d="M50 72c-4 8 5 12 0 27" stroke="#B9CDEB" strokeWidth={2.5} {...round} />
    <Path d="M50 70l-6 9h12z" fill={paint} stroke={paint} strokeWidth={3} {...round} />
    <Path d="M50 2c19 0 31 14 31 33s-15 38-31 38s-31-19-31-38s12-33 31-33z" fill={paint} />
    <Path d="M29 34c0-11 5-18 13-21" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4.5} {...round} />
  </G>
);

/**
 * Each candle is centred on its `x`: 32 gives a bar from 29.5 to 34.5. Candles reach down to 36
 * and the upper tier starts at 33, so their feet are hidden.
 */
export const cake = (
  <G>
    {[32, 50, 68].map((x) => (
      <G key={x}>
        <Rect x={x - 2.5} y={16} width={5} height={20} rx={2.5} fill="@sky" />
        <Path d={`M${x} 1c5 6 5 12 0 13c-5-1-5-7 0-13z`} fill="@gold" />
      </G>
    ))}
    <Rect x={20} y={33} width={60} height={32} rx={9} fill="@blue" />
    <Path
      d="M20 45v-3a9 9 0 0 1 9-9h42a9 9 0 0 1 9 9v3a5 5 0 0 1-10 0a5 5 0 0 0-10 0v5a5 5 0 0 1-10 0v-5a5 5 0 0 0-10 0a5 5 0 0 1-10 0a5 5 0 0 1-10 0z"
      fill="@paper"
    />
    <Rect x={7} y={58} width={86} height={33} rx={10} fill="@royal" />
    <Path
      d="M7 71v-3a10 10 0 0 1 10-10h66a10 10 0 0 1 10 10v3a5.400 5.400 0 0 1-10.800 0a5.400 5.400 0 0 0-10.700 0v6a5.400 5.400 0 0 1-10.800 0v-6a5.400 5.400 0 0 0-10.700 0a5.400 5.400 0 0 1-10.800 0a5.400 5.400 0 0 0-10.700 0v4a5.400 5.400 0 0 1-10.800 0v-4a5.400 5.400 0 0 1-10.700 0z"
      fill="@paper"
    />
    <Ellipse cx={50} cy={92} rx={49} ry={5} fill="@sky" />
  </G>
);

export const cloud = (opacity = 1) => (
  <G opacity={opacity}>
    <Path d="M28 74a20 20 0 0 1-2-40a27 27 0 0 1 51-4a22 22 0 0 1 1 44z" fill="@ice" />
    <Circle cx={44} cy={38} r={10} fill="#FFFFFF" />
  </G>
);
