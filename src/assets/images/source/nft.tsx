/*
 * Draws the NFT pictures: a dark ground with two glows, a faint constellation and one or more
 * objects in front. `card` fixes a layout shared by three entries, while the wider pictures
 * arrange their own shapes; both hand them to `night`, which adds the light and clips the whole.
 * The artist's portrait goes straight to `painting`, in a box of 100 x 100 for a size of 40 x 40,
 * which works because the proportions are the same.
 */
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Line, Rect } from 'react-native-svg';
import { pile } from '../art/money';
import { sparkle } from '../art/pieces';
import { place } from '../art/place';
import { cleo } from '../art/portrait';
import { crown, gem } from '../art/prizes';
import { painting } from '../ink';
import { glows } from './grounds';
import type { Picture } from './picture';

/** A star sign in a box of 100 x 100: its stars, and the lines between them. */
const stars = [
  [8, 62],
  [26, 40],
  [48, 48],
  [66, 22],
  [92, 14],
  [74, 58],
  [88, 84],
] as const;
/**
 * Pairs of indexes into `stars`, so the order of the stars matters: moving one redraws the figure.
 * Three lines meet at star 2, where the figure branches. As both lists are `as const`, an index
 * beyond the last star is a type error.
 */
const lines = [
  [0, 1],
  [1, 2],
  [2, 3],
  [3, 4],
  [2, 5],
  [5, 6],
] as const;

/**
 * Size 150 scales by 1.5, strokes and stars included: a small star's radius grows from 2 to 3.
 * Stars 0, 3 and 6 are the larger ones. The group's opacity multiplies that of the lines, so 0.5
 * leaves them at 0.275. The stars' x values serve as keys and must differ.
 */
const constellation = (x: number, y: number, size: number, opacity = 0.9) => (
  <G transform={`translate(${x} ${y}) scale(${size / 100})`} opacity={opacity}>
    {lines.map(([from, to]) => (
      <Line
        key={`${from} ${to}`}
        x1={stars[from][0]}
        y1={stars[from][1]}
        x2={stars[to][0]}
        y2={stars[to][1]}
        stroke="#FFFFFF"
        strokeOpacity={0.55}
        strokeWidth={0.9}
      />
    ))}
    {stars.map(([starX, starY], index) => (
      <Circle key={starX} cx={starX} cy={starY} r={index % 3 ? 2 : 3} fill="#FFFFFF" />
    ))}
  </G>
);

/** A night of two lights, cut at its corners. */
const night = (
  [width, height]: [number, number],
  [ground, high, low]: [string, string, string],
  shapes: ReactNode,
  radius = 0,
) =>
  painting(
    width,
    height,
    <G>
      <Defs>
        <ClipPath id="outline">
          <Rect width={width} height={height} rx={radius} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#outline)">
        <Rect width={width} height={height} fill={ground} />
        {glows([
          [width * 0.85, height * 0.1, width * 0.8, height * 0.8, high, 0.85],
          [width * 0.1, height, width * 0.8, height * 0.7, low, 0.8],
        ])}
        {shapes}
      </G>
    </G>,
  );

/**
 * Colours go in the order ground, upper right glow, lower left glow. The object is set at 40 with
 * size 100, so its middle is at 90, half of 180; it comes after the constellation and hides the
 * part behind it.
 */
const card = (file: string, colors: [string, string, string], thing: ReactNode): Picture => ({
  file: `nft/${file}.webp`,
  size: [180, 225],
  art: night(
    [180, 225],
    colors,
    <G>
      {constellation(24, 50, 150, 0.5)}
      {place(thing, 40, 82, 100)}
      {sparkle(150, 92, 14)}
      {sparkle(30, 156, 10)}
    </G>,
  ),
});

/**
 * One element shared by three pictures; elements are never changed once made, so it can stand in
 * several trees.
 */
const jewel = gem('@ice', '#5AA9FF');

/** NFT rewards: what they are for, and those who are new to them. */
export const nft: Record<string, Picture> = {
  nftMembership: card('membership', ['#111A4A', '#3C7BFF', '#8B3DF0'], jewel),
  nftFirstDeposit: card('firstDeposit', ['#0B2B3F', '#14B8A6', '#2457E6'], pile(4)),
  nftFiveYears: card('fiveYears', ['#3A1147', '#FF7A59', '#8B2BE2'], crown),
  nftIntro: {
    file: 'nft/intro.webp',
    size: [390, 220],
    art: night(
      [390, 220],
      ['#0E1440', '#7A4DFF', '#1B7BEA'],
      <G>
        {constellation(30, -8, 230, 0.6)}
        {constellation(220, 40, 180, 0.35)}
        {place(jewel, 135, 50, 120)}
      </G>,
    ),
  },
  nftWhat: {
    file: 'nft/what.webp',
    size: [390, 243],
    art: night(
      [390, 243],
      ['#0E1440', '#1B7BEA', '#B03DF0'],
      <G>
        {constellation(100, 0, 240, 0.6)}
        {place(gem('@coral', '#B3261E'), 48, 96, 76)}
        {place(jewel, 140, 62, 112)}
        {place(gem('@gold', '#B45F06'), 266, 96, 76)}
        {sparkle(120, 60, 16)}
        {sparkle(284, 56, 12)}
      </G>,
    ),
  },
  nftArtist: {
    file: 'nft/artist.webp',
    size: [40, 40],
    scale: 4,
    art: painting(
      100,
      100,
      <G>
        <Rect width={100} height={100} fill="#E9E2FF" />
        {place(cleo, 0, 0, 100)}
      </G>,
    ),
  },
};
