/*
 * Describes the pictures of the prize wheel event as a table from a key to a bitmap's file, its
 * size and the drawing for it. `slice` supplies the geometry for both the light beams and the
 * wheel's fields. `night` builds the dark scenes, with a glow and beams from one point, and lays
 * the given shapes on top. `solid`, `ribbon` and `step` set words: they measure the text with
 * `word` first and derive its position or its frame from that width. The table calls the helpers
 * as the module loads, so they have to be defined above it.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { banknote, coin } from '../art/money';
import { balloon } from '../art/party';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { ann } from '../art/portrait';
import { gift, ticket } from '../art/prizes';
import { star } from '../art/signs';
import { painting, thing } from '../ink';
import { fade, glows } from './grounds';
import type { Picture } from './picture';

/**
 * Spread into the strokes to round their ends and corners. `as const` keeps the narrow type
 * 'round' that the props of `Path` ask for.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Builds the path of a pie slice with its tip at 0 0, between two angles in radians. Callers move
 * it into place with a group around it.
 */
const slice = (radius: number, from: number, to: number) => {
  // Since y grows downwards in SVG, growing angles run clockwise: 0 points right and a quarter
  // turn points down.
  const at = (angle: number) => `${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  // The arc's flags are 0 for the shorter way round and 1 for the direction of growing angles. A
  // slice must therefore stay below half a turn, and `to` must be larger than `from`. The uses
  // here span 15 and 45 degrees.
  return `M0 0L${at(from)}A${radius} ${radius} 0 0 1 ${at(to)}z`;
};
/**
 * A full circle in radians; multiplied by a fraction such as index / count it gives the angle of
 * that step.
 */
const turn = Math.PI * 2;

/** Beams of light from one point. */
const beams = (x: number, y: number, count: number, opacity: number) => (
  <G transform={`translate(${x} ${y})`}>
    {Array.from({ length: count }, (_, index) => {
      // Each beam fills the first half of its share and leaves the rest dark: of 12 beams, the one
      // with index 1 runs from 30 to 45 degrees and the next starts at 60. The radius of 900
      // reaches past the corners of the scenes; the farthest, in the one of 390 by 800, is about
      // 509 away.
      const d = slice(900, (index / count) * turn, ((index + 0.5) / count) * turn);
      return <Path key={d} d={d} fill="#FFFFFF" fillOpacity={opacity} />;
    })}
  </G>
);

/**
 * One colour for each field of the wheel, clockwise. The light one at every odd index keeps the
 * strong colours apart, and with an even count this also holds where the last field meets the
 * first.
 */
const fields = ['#1F78FF', '#F4F8FF', '#6F5BF0', '#F4F8FF', '#2B4EE6', '#F4F8FF', '#FFBE3D', '#F4F8FF'];

/** The prize wheel in a box of 100 x 100. */
const wheel = (
  <G>
    <Circle cx={50} cy={54} r={47} fill="#0B1B45" fillOpacity={0.3} />
    <Circle cx={50} cy={50} r={48} fill="@gold" />
    <Circle cx={50} cy={50} r={42.5} fill="#16275A" />
    <G transform="translate(50 50) rotate(-112.5)">
      {fields.map((field, index) => {
        // Eight fields take 45 degrees each. The first runs from 0 to 45, and the group's turn of
        // -112.5 brings it to between -112.5 and -67.5, so its middle points straight up at the
        // pointer. Another number of fields needs another turn: minus 90 degrees and minus half a
        // field.
        const d = slice(41, (index / fields.length) * turn, ((index + 1) / fields.length) * turn);
        return <Path key={d} d={d} fill={field} />;
      })}
    </G>
    <G transform="translate(50 50)">
      {Array.from({ length: 16 }, (_, index) => {
        // The lamps stand 22.5 degrees apart, two for each field, so they line up with the borders
        // and the middles of the fields. Their radius of 45.3 is about halfway along the gold rim,
        // between 42.5 and 48.
        const angle = (index / 16) * turn;
        return <Circle key={angle} cx={45.3 * Math.cos(angle)} cy={45.3 * Math.sin(angle)} r={1.4} fill="#FFFFFF" />;
      })}
    </G>
    <Path d="M50 9a41 41 0 0 0-41 41c18-16 50-22 76-20a41 41 0 0 0-35-21z" fill="#FFFFFF" fillOpacity={0.16} />
    <Circle cx={50} cy={51.5} r={12} fill="#0B1B45" fillOpacity={0.25} />
    <Circle cx={50} cy={50} r={12} fill="@gold" />
    <Circle cx={50} cy={50} r={7.5} fill="@paper" />
    <Path d="M50-3c-6 0-9 4-7 9l7 13l7-13c2-5-1-9-7-9z" fill="@gold" stroke="#FFFFFF" strokeWidth={1.5} />
  </G>
);

/** Thick letters that stand out from the page. */
const solid = (text: string, height: number, x: number, y: number, paint: string, edge: string, weight: number) => {
  // The word is laid out from 0 0 so that its width is known before the group shifts it left by
  // half of that, which centres it on `x`. Its layers are painted from the back: three copies in
  // `edge`, lowest first, then the face, then a thin light line above the middle. All offsets
  // follow `weight`: at 26 the copies lie 13, 9.1 and 5.2 lower, and the light is 5.2 higher.
  const { d, width } = word(text, height, 0, 0, 0.4);
  return (
    <G transform={`translate(${x - width / 2} ${y})`}>
      {[0.5, 0.35, 0.2].map((depth) => (
        <Path
          key={depth}
          transform={`translate(0 ${weight * depth})`}
          d={d}
          stroke={edge}
          strokeWidth={weight}
          {...round}
        />
      ))}
      <Path d={d} stroke={paint} strokeWidth={weight} {...round} />
      <Path
        transform={`translate(0 ${-weight * 0.2})`}
        d={d}
        stroke="#FFFFFF"
        strokeOpacity={0.45}
        strokeWidth={weight * 0.16}
        {...round}
      />
    </G>
  );
};

/** Words on a ribbon, 30 high, its middle at `x`. */
const ribbon = (text: string, x: number, y: number, paint: string, edge: string) => {
  // Letters 12 high that start at 8.5 end at 20.5, which centres them on the plate of 29.
  const { d, width } = word(text, 12, 0, 0, 0.38);
  // Half the plate's width: half the text and a margin of 18. The tails are drawn outwards from
  // this edge by 20 and come back by 34, so they reach 14 under the plate, which is painted later
  // and hides their inner ends.
  const half = width / 2 + 18;
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path
        d={`M${-half} 7h-20l8 14l-8 14h34v-28zM${half} 7h20l-8 14l8 14h-34v-28z`}
        fill={edge}
        stroke={edge}
        strokeWidth={3}
        {...round}
      />
      <Rect x={-half} y={0} width={half * 2} height={29} rx={4} fill={paint} />
      <Path transform={`translate(${-width / 2} 8.5)`} d={d} stroke="#FFFFFF" strokeWidth={2.7} {...round} />
    </G>
  );
};

/**
 * A dark scene lit from `x`, `y`: the glow and the beams share that point, so they move together.
 * The table sets it near the middle of the wheel where it shows one: in `bgGiftEnd` the light is
 * at 195 210 and the wheel's box is centred at 195 203. `shapes` come last and lie above the
 * light.
 */
const night = (width: number, height: number, x: number, y: number, shapes: ReactNode) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill="#101B57" />
      {glows([
        [x, y, width * 1.5, width * 1.5, '#2F7DFF', 0.9],
        [0, height, width, height * 0.5, '#5B45C8', 0.3],
      ])}
      {beams(x, y, 12, 0.028)}
      {shapes}
    </G>,
  );

/**
 * One numbered row of the tutorial, 128 high with its top at `y`. It runs from 36 to 354, which
 * centres it on a page 390 wide. The figure is measured by a first call of `word` and then placed
 * by a second, so that its middle falls on the disc's at 66. The rows start at 172, 332 and 492,
 * which leaves 32 between them for an arrow; moving a row means moving the arrows too, as these
 * have fixed coordinates.
 */
const step = (figure: string, text: string, y: number, picture: ReactNode) => (
  <G transform={`translate(0 ${y})`}>
    <Rect x={36} y={0} width={318} height={128} rx={24} fill="#FFFFFF" fillOpacity={0.08} />
    <Circle cx={66} cy={30} r={17} fill="@gold" />
    <Path d={word(figure, 15, 66 - word(figure, 15).width / 2, 22.5).d} stroke="#7A3E00" strokeWidth={3.4} {...round} />
    <Path d={word(text, 12, 58, 88, 0.4).d} stroke="#FFFFFF" strokeWidth={2.4} {...round} />
    {place(picture, 246, 16, 94)}
  </G>
);

/**
 * In each entry `size` repeats the measures given to the drawing, so the two must change together.
 * The `file` of `imgGiftTutorial` is also the one that items/imgGiftTutorial.ts requires. In
 * `bgGiftThankEnd` the text is laid out twice with the same arguments, once for its width and once
 * for its path; a change to one call alone would put the words off centre. In `icGiftBoxRWCoinX2`
 * the tag follows the coin because it covers the coin's lower right part.
 */
export const events: Record<string, Picture> = {
  bgGiftBox: {
    file: 'gifts/bg/Bitmap.webp',
    size: [390, 800],
    scale: 1.5,
    art: night(
      390,
      800,
      195,
      330,
      <G>
        {confetti(30, 4, 60, 382, 130, 11)}
        {confetti(18, 4, 520, 382, 160, 5)}
        {sparkle(40, 210, 16)}
        {sparkle(352, 190, 20)}
        {sparkle(36, 470, 12)}
        {sparkle(356, 482, 14)}
      </G>,
    ),
  },
  img2Year: {
    file: 'gifts/img_2_year/Bitmap.png',
    size: [317, 342],
    scale: 1.75,
    art: painting(
      317,
      342,
      <G>
        <Circle cx={158} cy={150} r={156} fill="@halo" />
        {ground(158, 328, 230, 22)}
        {confetti(20, 4, 4, 300, 120, 3)}
        {place(wheel, 24, 24, 270)}
        {solid('2', 112, 158, 88, '@gold', '#B86A0A', 26)}
        {ribbon('YEARS TOGETHER', 158, 226, '@blue', '#123A9E')}
        {place(gift, 30, 244, 88)}
        {place(coin(), 208, 262, 68)}
        {place(coin('T', 'blue'), 176, 282, 50)}
      </G>,
    ),
  },
  imgGiftTutorial: {
    file: 'gifts/tutorial/img.png',
    size: [390, 844],
    scale: 1.75,
    art: painting(
      390,
      844,
      <G>
        {solid('PRIZE WHEEL', 25, 195, 108, '@gold', '#8A4300', 6)}
        {step('1', 'EARN SPINS', 172, ticket)}
        <Path d="M195 306v18M188 318l7 7l7-7" stroke="#9CC7FF" strokeWidth={3.5} {...round} />
        {step('2', 'SPIN THE WHEEL', 332, wheel)}
        <Path d="M195 466v18M188 478l7 7l7-7" stroke="#9CC7FF" strokeWidth={3.5} {...round} />
        {step('3', 'WIN EVERY TIME', 492, gift)}
        {confetti(16, 30, 636, 330, 56, 4)}
      </G>,
    ),
  },
  bgGiftEnd: {
    file: 'gifts/end_bg/Bitmap.webp',
    size: [390, 550],
    scale: 1.5,
    art: night(
      390,
      550,
      195,
      210,
      <G>
        {confetti(36, 6, 20, 378, 240, 3)}
        {place(balloon('@blue'), 2, 124, 96, -8)}
        {place(balloon('@gold'), 294, 104, 96, 8)}
        {place(wheel, 90, 98, 210)}
      </G>,
    ),
  },
  bgGiftThankEnd: {
    file: 'gifts/end_thank/Bitmap.png',
    size: [377, 129],
    art: painting(
      377,
      129,
      <G>
        <Path
          d="M32 52h-26l16 26l-16 26h64zM345 52h26l-16 26l16 26h-64z"
          fill="#123A9E"
          stroke="#123A9E"
          strokeWidth={5}
          {...round}
        />
        <Path
          d="M36 36c96-22 210-22 305 0v56c-95-22-209-22-305 0z"
          fill="@blue"
          stroke="@blue"
          strokeWidth={6}
          {...round}
        />
        <Path d="M42 42c92-20 200-20 293 0" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={2.5} {...round} />
        <Path
          transform={`translate(${188 - word('THANK YOU', 25, 0, 0, 0.4).width / 2} 42)`}
          d={word('THANK YOU', 25, 0, 0, 0.4).d}
          stroke="#FFFFFF"
          strokeWidth={5.6}
          {...round}
        />
        {place(star(), 171, 88, 34)}
        {place(star(), 209, 94, 24, 14)}
        {place(star(), 143, 94, 24, -14)}
      </G>,
    ),
  },
  bgGiftUserBgEnd: {
    file: 'gifts/end_user_bg/Bitmap.webp',
    size: [390, 390],
    scale: 1.5,
    art: night(390, 390, 195, 180, <G>{confetti(50, 4, 4, 382, 382, 17)}</G>),
  },
  bgGiftUserAvatarEnd: {
    file: 'gifts/end_user_avatar/avatar.webp',
    size: [350, 263],
    art: painting(
      350,
      263,
      <G>
        <Rect width={350} height={263} fill="#CFE2FF" />
        {glows([
          [70, 10, 320, 260, '#FFFFFF', 0.9],
          [330, 240, 320, 280, '#7FB2FF', 0.8],
        ])}
        {confetti(26, 10, 6, 330, 130, 3)}
        {place(balloon('@violet'), -14, 54, 96, -16)}
        {place(balloon('@blue'), 24, 10, 104, -6)}
        {place(balloon('@coral'), 264, 50, 96, 16)}
        {place(balloon('@gold'), 226, 4, 108, 6)}
        {place(ann, 43, 10, 264)}
        {fade(350, 263, 0.6, '#101B57')}
      </G>,
    ),
  },
  icGiftBoxRWTicket: { file: 'gifts/ic_reward_ticket.png', size: [36, 36], scale: 3, art: thing(ticket, 36) },
  icGiftBoxRWCash: { file: 'gifts/ic_reward_cash.png', size: [36, 36], scale: 3, art: thing(banknote, 36) },
  icGiftBoxRWCoin: { file: 'gifts/ic_reward_point.png', size: [36, 36], scale: 3, art: thing(coin('T', 'blue'), 36) },
  icGiftBoxRWCoinX2: {
    file: 'gifts/ic_reward_point_x2.png',
    size: [36, 36],
    scale: 3,
    art: thing(
      <G>
        {place(coin('T', 'blue'), 0, 0, 76)}
        <Rect x={40} y={54} width={60} height={40} rx={14} fill="@coral" />
        <Path d={word('X2', 20, 50, 64).d} stroke="#FFFFFF" strokeWidth={6} {...round} />
      </G>,
      36,
    ),
  },
};
