/*
 * Draws nine illustrations as SVG trees and lists them in `stories`, each with a file name and a
 * size. Small builders ahead of the list supply the recurring pieces, such as a row of houses, a
 * table or a portrait in a disc. `room` puts a lit backdrop behind six of the pictures, while the
 * last three call `painting` themselves. SVG paints in document order, so a shape that comes later
 * in a group covers the earlier ones, and moving a line changes what is hidden. No builder keeps
 * state or uses `Math.random`, so drawing a town again gives the same houses.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { cup, globe, laptop, phone } from '../art/life';
import { mark } from '../art/logo';
import { bank, card, coin, pile } from '../art/money';
import { growth, sheet } from '../art/paper';
import { cloud } from '../art/party';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { ann, ben, cleo, dana } from '../art/portrait';
import { rocket, sprout, trophy } from '../art/prizes';
import { bubble, bulb, check, heart, shield } from '../art/signs';
import { painting } from '../ink';
import { folds, glows } from './grounds';
import type { Picture } from './picture';

/**
 * Spread into stroked paths to round their ends and corners. The caps also lengthen dashes: with a
 * stroke of 3 and the pattern "2 9", each dash grows by 1.5 at both ends, so it shows as 5 long
 * with a gap of 6. `as const` keeps the literal 'round', which the SVG props expect instead of a
 * plain string.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Houses of a town on the line `floor`, their windows lit here and there. */
function town(width: number, floor: number, paint: string, windows: string, step: number, tall: number) {
  // The number of houses is rounded up so that the row reaches the right edge, and the last house
  // may run past it: 390 wide at a step of 38 gives 11 houses, the last from 380 to 414. A house
  // is `step - 4` wide (5 + `step - 14` + 5), which leaves a gap of 4 before the next.
  return (
    <G>
      {Array.from({ length: Math.ceil(width / step) }, (_, index) => {
        const chance = Math.abs(Math.sin((index + 1) * 12.9898 + step) * 43758.5453) % 1;
        // Heights run from 35% of `tall` up to `tall` itself. With `tall` 190 and a chance of 0.5
        // this is 190 * 0.675 = 128.25, rounded to 128.
        const height = Math.round(tall * (0.35 + 0.65 * chance));
        const x = index * step;
        // A window takes 8 units across, 4 of glass and 4 of wall. A step of 38 gives 30 / 8, so 3
        // columns, and a step of 50 gives 5.
        const columns = Math.floor((step - 8) / 8);
        return (
          <G key={x}>
            <Path
              d={`M${x} ${floor}v${-height + 5}a5 5 0 0 1 5-5h${step - 14}a5 5 0 0 1 5 5v${height - 5}z`}
              fill={paint}
            />
            {Array.from({ length: columns * Math.floor((height - 14) / 12) }, (_, at) => {
              // Windows come as one flat list, filled row by row from the top: with 3 columns,
              // number 7 stands in column 1 of row 2, both counted from 0. A house 128 high has
              // room for 9 rows, as (128 - 14) / 12 is rounded down.
              const column = at % columns;
              const row = Math.floor(at / columns);
              // About seven windows in ten pass this limit. The choice is repeatable too; the
              // first window of the first house has a sine of 0 and so stays dark.
              const lit = Math.abs(Math.sin(at * 5.7 + index * 3.1)) > 0.45;
              const left = x + 5 + column * 8;
              // Rows start 10 below the roof and follow every 12, so the lowest window ends at
              // least 10 above `floor`.
              const top = floor - height + 10 + row * 12;
              return lit ? (
                <Rect key={`${left} ${top}`} x={left} y={top} width={4} height={6} rx={1} fill={windows} />
              ) : null;
            })}
          </G>
        );
      })}
    </G>
  );
}

/**
 * The backdrop goes first and `shapes` last, otherwise the glows would tint the figures. The glows
 * are given as shares of the size, so they fit any picture: for 390 by 180 the first one gets 312,
 * 18, 351 and 216.
 */
const room = (width: number, height: number, from: string, to: string, shapes: ReactNode) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill={from} />
      {glows([
        [width * 0.8, height * 0.1, width * 0.9, height * 1.2, to, 0.9],
        [width * 0.1, height, width * 0.6, height * 0.9, '#FFFFFF', 0.5],
      ])}
      {shapes}
    </G>,
  );

/**
 * `y` is close to the table top's upper edge: the board spans from `y - 4` to `y + 8`, and the
 * legs end at `y + 70`. The board is drawn after the legs and the front panel to cover their upper
 * ends. Legs stand 18 in from either side, so `table(48, 130, 290)` has them at 66 and 311; there
 * they end at 200, below the picture's height of 180.
 */
const table = (x: number, y: number, width: number) => (
  <G>
    <Rect x={x + 24} y={y} width={width - 48} height={34} fill="#A9C6F7" />
    <Rect x={x + 24} y={y} width={width - 48} height={12} fill="#0B1B45" fillOpacity={0.1} />
    <Rect x={x + 18} y={y} width={9} height={70} rx={3} fill="#1F2FAE" />
    <Rect x={x + width - 27} y={y} width={9} height={70} rx={3} fill="#1F2FAE" />
    <Rect x={x} y={y - 4} width={width} height={12} rx={6} fill="@royal" />
    <Rect x={x + 8} y={y - 2} width={width - 16} height={2} rx={1} fill="#FFFFFF" fillOpacity={0.4} />
  </G>
);

/**
 * The sprout comes first so that the pot and its rim cover the foot of the stem.
 */
const plantPot = (
  <G>
    {place(sprout, 8, -8, 84)}
    <Path d="M24 62h52l-6 32a5 5 0 0 1-5 4h-30a5 5 0 0 1-5-4z" fill="@coral" />
    <Rect x={20} y={56} width={60} height={10} rx={4} fill="@coral" />
  </G>
);

/**
 * Drawn on a grid of 100 and then scaled, so `x` and `y` are the upper left corner and `size` the
 * diameter: at 28, 150 and 72 the white disc covers 28 to 100 across and 150 to 222 down. The
 * shadow sits 4 grid units lower and shows only beneath the disc. The radii 50 and 43 leave a
 * white ring of 7 units, about 5 at that size.
 */
const inCircle = (somebody: ReactNode, x: number, y: number, size: number) => (
  <G transform={`translate(${x} ${y}) scale(${size / 100})`}>
    <Circle cx={50} cy={54} r={50} fill="#0B1B45" fillOpacity={0.1} />
    <Circle cx={50} cy={50} r={50} fill="#FFFFFF" />
    <Circle cx={50} cy={50} r={43} fill="@sky" />
    {place(somebody, 17, 17, 66)}
  </G>
);

/**
 * In each entry `size` repeats the width and height handed to `room` or `painting`, so change them
 * together. Where two towns overlap, the farther one comes first, with taller houses and a higher
 * floor, and a strip of ground then hides the feet of the nearer one: in `ourStory2` its floor is
 * 352 and the strip starts at 350. Groups of people depend on order as well, as in `ourStory6`,
 * where the two drawn last stand in front.
 */
export const stories: Record<string, Picture> = {
  ourStory1: {
    file: 'img_our_story/img_1.webp',
    size: [390, 180],
    art: room(
      390,
      180,
      '#E3EEFF',
      '#FFE3C4',
      <G>
        <Rect x={224} y={18} width={96} height={74} rx={8} fill="#FFFFFF" fillOpacity={0.85} />
        <Rect x={230} y={24} width={84} height={62} rx={4} fill="@sky" />
        <Circle cx={292} cy={44} r={10} fill="@gold" />
        <Path d="M272 24v62M230 55h84" stroke="#FFFFFF" strokeWidth={4} />
        {place(bulb, 172, 8, 40)}
        {place(ann, 84, 48, 84)}
        {place(ben, 216, 46, 86)}
        {table(48, 130, 290)}
        {place(laptop, 150, 76, 62)}
        {place(cup, 66, 96, 32)}
        {place(plantPot, 304, 82, 46)}
      </G>,
    ),
  },
  ourStory2: {
    file: 'img_our_story/img_2.webp',
    size: [390, 400],
    scale: 1.5,
    art: room(
      390,
      400,
      '#DCE9FF',
      '#C6DCFF',
      <G>
        {place(cloud(), 14, 40, 90)}
        {place(cloud(0.85), 284, 74, 96)}
        {town(390, 340, '#B7D2FA', '#FFFFFF', 38, 190)}
        {town(390, 352, '#8FB8F5', '#FFF3C4', 50, 120)}
        <Rect y={350} width={390} height={50} fill="#6D9FEF" />
        <Path
          d="M78 176c40-90 200-92 238 0M64 210c50 60 220 60 264 0"
          stroke="#FFFFFF"
          strokeWidth={3}
          strokeDasharray="2 9"
          {...round}
        />
        {place(globe, 125, 112, 140)}
        {inCircle(ann, 28, 150, 72)}
        {inCircle(cleo, 292, 150, 72)}
        {inCircle(ben, 160, 34, 68)}
        {place(coin(), 92, 80, 38)}
        {place(coin('T', 'blue'), 262, 84, 34)}
        {ground(195, 372, 230)}
        {place(bank, 138, 258, 114)}
      </G>,
    ),
  },
  ourStory3: {
    file: 'img_our_story/img_3.png',
    size: [350, 200],
    scale: 1.5,
    art: room(
      350,
      200,
      '#E6F0FF',
      '#D2CCFF',
      <G>
        {folds(350, 140, 80, '#6F5BF0', 0.25)}
        {ground(175, 188, 240)}
        {place(phone, 24, 44, 140, -8)}
        {place(phone, 186, 44, 140, 8)}
        {place(phone, 88, 12, 174)}
        {place(rocket, 240, 8, 62)}
        {sparkle(64, 36, 14, '#FFBE3D')}
      </G>,
    ),
  },
  ourStory4: {
    file: 'img_our_story/img_4.png',
    size: [350, 200],
    scale: 1.5,
    art: room(
      350,
      200,
      '#FFF4E0',
      '#FFD9A8',
      <G>
        {ground(175, 186, 280)}
        {place(pile(6), 44, 62, 122)}
        {place(pile(4), 126, 66, 118)}
        {place(pile(6), 210, 58, 126)}
        {place(card(), 104, 6, 132, -8)}
        {sparkle(60, 44, 12, '#F08F0C')}
        {sparkle(300, 36, 15, '#F08F0C')}
      </G>,
    ),
  },
  ourStory5: {
    file: 'img_our_story/img_5.webp',
    size: [350, 200],
    scale: 1.5,
    art: room(
      350,
      200,
      '#E0F6F2',
      '#BFE3FF',
      <G>
        <Rect x={104} y={16} width={216} height={128} rx={12} fill="#0B1B45" fillOpacity={0.08} />
        <Rect x={104} y={12} width={216} height={128} rx={12} fill="#FFFFFF" />
        <Path d="M124 34h56M124 48h34" stroke="#B9CDEB" strokeWidth={6} {...round} />
        {place(growth, 206, 26, 100)}
        <Circle cx={146} cy={96} r={26} stroke="#DCE9FB" strokeWidth={11} />
        <Path d="M146 70a26 26 0 0 1 18 44" stroke="@coral" strokeWidth={11} {...round} />
        {place(sheet, 286, 126, 62, 10)}
        <Path d="M116 190c22-4 34-18 42-40" stroke="@violet" strokeWidth={19} {...round} />
        <Path d="M161 143l4-9" stroke="#A9683F" strokeWidth={11} {...round} />
        <Path d="M166 133l5-11" stroke="#A9683F" strokeWidth={5} {...round} />
        {place(cleo, 2, 62, 142)}
      </G>,
    ),
  },
  ourStory6: {
    file: 'img_our_story/img_6.webp',
    size: [350, 200],
    scale: 1.5,
    art: room(
      350,
      200,
      '#E3EEFF',
      '#C9DCFF',
      <G>
        {confetti(26, 10, 6, 330, 90, 8)}
        {place(ann, 14, 80, 126)}
        {place(cleo, 210, 80, 126)}
        {place(dana, 80, 88, 120)}
        {place(ben, 150, 90, 120)}
        {place(trophy, 138, 2, 76)}
      </G>,
    ),
  },
  ourStory7: {
    file: 'img_our_story/img_7.png',
    size: [230, 250],
    art: painting(
      230,
      250,
      <G>
        <Circle cx={115} cy={132} r={106} fill="#DCE9FF" />
        <Circle cx={115} cy={132} r={76} fill="#C6DCFF" />
        {ground(115, 240, 170)}
        {place(phone, 22, 18, 218, -4)}
        {place(shield('@green', 'check'), 134, 136, 84)}
        {place(coin(), 8, 92, 54)}
        {place(coin('T', 'blue'), 166, 42, 46)}
        {sparkle(44, 52, 14, '#FFBE3D')}
      </G>,
    ),
  },
  ourStory8: {
    file: 'img_our_story/img_8.webp',
    size: [376, 188],
    art: painting(
      376,
      188,
      <G>
        <Rect width={376} height={188} fill="#1B2A6B" />
        {glows([
          [188, 170, 420, 200, '#FF8A5C', 0.75],
          [188, 0, 500, 160, '#4A37C4', 0.6],
        ])}
        <Circle cx={262} cy={70} r={26} fill="@gold" />
        {town(376, 174, '#4A489F', '#FFCF7A', 32, 118)}
        {town(376, 178, '#232C66', '#FFE3A3', 44, 76)}
        <Rect y={172} width={376} height={16} fill="#141C47" />
        <Path d="M144 176v-92a10 10 0 0 1 10-10h68a10 10 0 0 1 10 10v92z" fill="@deep" />
        <Path transform="translate(170 86) scale(.36)" d={mark.bar + mark.left + mark.right} fill="#FFFFFF" />
        <Path d="M160 138h56M160 150h56M160 162h56" stroke="#FFE3A3" strokeWidth={4} strokeDasharray="8 7" />
      </G>,
    ),
  },
  ourStory9: {
    file: 'img_our_story/img_9.webp',
    size: [376, 188],
    art: painting(
      376,
      188,
      <G>
        <Rect width={376} height={188} fill="#DCE9FF" />
        {glows([
          [340, 10, 320, 240, '#A9CFFF', 0.9],
          [20, 170, 280, 200, '#D6D3FF', 0.9],
        ])}
        {place(bubble('@mint'), 92, 8, 52)}
        {place(heart, 106, 18, 22)}
        {place(bubble(), 232, 12, 48)}
        {place(check, 246, 20, 20)}
        {place(ann, 26, 72, 122)}
        {place(dana, 228, 72, 122)}
        {place(cleo, 92, 64, 132)}
        {place(ben, 156, 68, 128)}
      </G>,
    ),
  },
};
