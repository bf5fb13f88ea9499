/*
 * Draws the lottery's balls, tickets, banners and backgrounds. Lettering is made of stroked paths:
 * `word` gives the path and its width, and the caller uses that width to centre it. Purple grounds
 * and large ticket faces both pass through `within`, which cuts light and folds off at an outline.
 * That clip has one fixed id, so a drawing uses either a purple ground or one ticket face. The
 * finished pieces are set into the table's entries in painting order, later ones on top.
 */
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { pile } from '../art/money';
import { confetti, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { gift, ticket } from '../art/prizes';
import { bolt } from '../art/signs';
import { painting } from '../ink';
import { fade, folds, glows } from './grounds';
import type { Picture } from './picture';

/**
 * Spread into the stroked paths below. `as const` keeps the type at the literal 'round'; widened
 * to string, it would no longer fit the props for caps and joins.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A drawn ball in a box of 100 x 100. */
const ball = (figure: string, paint = '@violet') => {
  // The figure is laid out from 0, 0 and moved afterwards, because its width is known only then: a
  // width of 30 puts it at 50 - 15 = 35. The 37 is 12 above the white disc's centre at 49, half of
  // the size 24. A wide figure isn't shrunk, so it has to fit the disc of radius 27 by itself.
  const { d, width } = word(figure, 24, 0, 0);
  return (
    <G>
      <Circle cx={50} cy={54} r={44} fill="#0B1B45" fillOpacity={0.25} />
      <Circle cx={50} cy={49} r={44} fill={paint} />
      <Circle cx={50} cy={49} r={27} fill="#FFFFFF" />
      <Path transform={`translate(${50 - width / 2} 37)`} d={d} stroke="#260E78" strokeWidth={6} {...round} />
      <Path d="M16 36a37 37 0 0 1 20-20" stroke="#FFFFFF" strokeOpacity={0.75} strokeWidth={5} {...round} />
    </G>
  );
};

/** Light and shapes that end at an outline. */
const within = (outline: ReactNode, shapes: ReactNode) => (
  <G>
    <Defs>
      <ClipPath id="outline">{outline}</ClipPath>
    </Defs>
    <G clipPath="url(#outline)">{shapes}</G>
  </G>
);

/**
 * Light is placed by shares of the box, so one recipe serves a flat banner and a full screen. For
 * 350 x 120 the first glow sits at 297.5, 0 with radii of 280 and 134.4, and the folds get y 86.4
 * and swing 60. Glows and folds reach past the box, so without the clip they would fill the
 * corners that `rx` rounds off. The caller's shapes come last, above the light, and are clipped as
 * well.
 */
const purple = (width: number, height: number, shapes?: ReactNode, rx = 0) =>
  painting(
    width,
    height,
    within(
      <Rect width={width} height={height} rx={rx} />,
      <G>
        <Rect width={width} height={height} fill="#260E78" />
        {glows([
          [width * 0.85, 0, width, height * 1.4, '#8B00E8', 0.6],
          [width * 0.05, height, width * 0.7, height, '#3551E0', 0.6],
        ])}
        {folds(width, height * 0.72, height * 0.5, '#B58CFF', 0.2)}
        {shapes}
      </G>,
    ),
  );

/** A ticket's outline with a notch at both sides, `y` from its top. */
const notched = (width: number, height: number, y: number, radius: number, notch: number) =>
  `M${radius} 0h${width - radius * 2}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${y - notch}a${notch} ${notch} 0 0 0 0 ${notch * 2}V${height - radius}a${radius} ${radius} 0 0 1-${radius} ${radius}H${radius}a${radius} ${radius} 0 0 1-${radius}-${radius}V${y + notch}a${notch} ${notch} 0 0 0 0-${notch * 2}V${radius}a${radius} ${radius} 0 0 1 ${radius}-${radius}z`;

/** The ground of a large ticket. */
const face = (width: number, height: number, notch: number, paint: string) => {
  // Here `notch` is the height at which the notches sit, while their radius is fixed at 10: a
  // value of 80 cuts both sides from 70 to 90. With corners of 16 it must stay between 26 and the
  // height less 26, or the path would double back over a corner.
  const outline = <Path d={notched(width, height, notch, 16, 10)} fill={paint} />;
  // The outline is used twice: as the clip, where its shape counts and its fill doesn't, and as
  // the painted ground inside it. The folds start 20 units left of the ticket and end 20 units
  // right of it, so unclipped they would show in the notches.
  return within(
    outline,
    <G>
      {outline}
      {folds(width, height * 0.76, height * 0.42, '#FFFFFF', 0.16)}
    </G>,
  );
};

/** Letters in the middle of a width, with a shadow below them. */
const lettering = (text: string, size: number, width: number, y: number, paint: string, weight: number) => {
  // `length` is the width of the text and `width` that of the box it is centred in; the path again
  // starts at 0, 0.
  const { d, width: length } = word(text, size, 0, 0, 0.4);
  // A text 150 long in a box of 350 starts at 100. One longer than the box gets a negative start
  // and sticks out equally on both sides, as nothing shrinks or wraps it. The shadow drops by 0.09
  // of the size, about 2 units for size 22, and is drawn first so that the letters cover it.
  const x = (width - length) / 2;
  return (
    <G>
      <Path
        transform={`translate(${x} ${y + size * 0.09})`}
        d={d}
        stroke="#0B1B45"
        strokeOpacity={0.45}
        strokeWidth={weight}
        {...round}
      />
      <Path transform={`translate(${x} ${y})`} d={d} stroke={paint} strokeWidth={weight} {...round} />
    </G>
  );
};

/**
 * Centred on x, y. Three spokes, each about 20 units long, cross at the origin, so `size` is
 * roughly the flake's width: 22 scales by 1.1. The stroke scales along, from 2.4 to 2.64 there and
 * to 1.44 at size 12, which keeps small flakes fine.
 */
const snow = (x: number, y: number, size: number) => (
  <Path
    transform={`translate(${x} ${y}) scale(${size / 20})`}
    d="M0-10v20M-8.700-5l17.400 10M-8.700 5l17.400-10M-3-8l3 3l3-3M-3 8l3-3l3 3"
    stroke="#9CC7FF"
    strokeWidth={2.4}
    {...round}
  />
);

/**
 * Some entries depend on exact numbers. `imgMillion` calls `word` twice, for the width and for the
 * path, and both calls need the same arguments or the text leaves its centre; that centre is 182
 * instead of 173.5, to sit between the money and the ball. `bgTicketItemInactive` gets its grey
 * rim from a white copy on top: 350 * 0.9932 + 1.2 = 348.8, which leaves about 1.2 units on either
 * side. In `bgTicketPick` the fade follows the balls and so darkens them from 0.4 * 170 = 68
 * downwards.
 */
export const lottery: Record<string, Picture> = {
  bgHeader: {
    file: 'lottery/bgHeader.webp',
    size: [390, 200],
    scale: 1.5,
    art: painting(
      390,
      200,
      <G>
        <Rect width={390} height={200} fill="#0032BE" />
        {glows([
          [330, 0, 330, 230, '#8B00E8', 0.75],
          [30, 10, 260, 200, '#1F78FF', 0.7],
        ])}
        {folds(390, 120, 90, '#A9C5FF', 0.18)}
        {/* Titles stand on it. */}
        <G opacity={0.4}>{confetti(16, 10, 8, 370, 120, 5)}</G>
        {fade(390, 200, 0.45, '#0032BE')}
      </G>,
    ),
  },
  imgPrize: {
    file: 'lottery/imgPrize.webp',
    size: [350, 102],
    art: painting(
      350,
      102,
      <G>
        {place(ball('7', '@gold'), 4, 6, 46)}
        {place(ball('45', '@coral'), 26, 50, 34)}
        {place(ball('12'), 296, 2, 40)}
        {place(ball('31', '@mint'), 306, 44, 40)}
        {lettering('WIN UP TO', 12, 350, 12, '#FFFFFF', 2.6)}
        {lettering('$10 MILLION', 22, 350, 42, '@gold', 5)}
        {sparkle(92, 24, 12)}
        {sparkle(262, 82, 10)}
      </G>,
    ),
  },
  imgWinter: {
    file: 'lottery/imgWinter.webp',
    size: [148, 129],
    art: painting(
      148,
      129,
      <G>
        {place(gift, 52, 34, 82)}
        <Path d="M56 57c6-10 14-3 20-6s14-7 22-2s14-1 20 2s10-3 12 6c-8 5-66 5-74 0z" fill="@ice" />
        {snow(30, 44, 22)}
        {snow(14, 82, 14)}
        {snow(66, 20, 16)}
        {snow(134, 22, 18)}
        {snow(36, 112, 12)}
      </G>,
    ),
  },
  imgWeek: {
    file: 'lottery/imgWeek.webp',
    size: [390, 94],
    art: painting(
      390,
      94,
      <G>
        {place(ball('3', '@coral'), 20, 22, 42)}
        {place(ball('68', '@blue'), 328, 20, 44)}
        {lettering('WEEKLY', 13, 390, 18, '#FFFFFF', 2.8)}
        {lettering('DRAW', 30, 390, 44, '@gold', 6.4)}
        {sparkle(88, 70, 11)}
        {sparkle(300, 24, 12)}
      </G>,
    ),
  },
  bgLottery: {
    file: 'lottery/bgLottery.webp',
    size: [390, 844],
    scale: 1,
    art: purple(390, 844, <G>{confetti(20, 10, 60, 370, 200, 3)}</G>),
  },
  imgMillion: {
    file: 'lottery/imgMillion.webp',
    size: [347, 92],
    art: purple(
      347,
      92,
      <G>
        {place(pile(5), 4, 10, 72)}
        {place(ball('7', '@gold'), 290, 20, 48)}
        {sparkle(262, 18, 11)}
        {sparkle(94, 74, 9)}
        <Path
          transform={`translate(${182 - word('$10 MILLION', 20, 0, 0, 0.4).width / 2} 35)`}
          d={word('$10 MILLION', 20, 0, 0, 0.4).d}
          stroke="@gold"
          strokeWidth={4.4}
          {...round}
        />
      </G>,
      12,
    ),
  },
  bgTicket: {
    file: 'lottery/bgTicket.png',
    size: [164, 34],
    art: painting(
      164,
      34,
      <G>
        <Path d={notched(164, 34, 17, 7, 5)} fill="@violet" />
        <Path d="M22 5v24M142 5v24" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={1.6} strokeDasharray="3 3" />
        <Path d="M10 3.5h144" stroke="#FFFFFF" strokeOpacity={0.4} strokeWidth={1.4} {...round} />
      </G>,
    ),
  },
  bgTicketPick: {
    file: 'lottery/bgTicketPick.webp',
    size: [390, 170],
    scale: 1.5,
    art: purple(
      390,
      170,
      <G>
        {place(ball('12'), 22, 30, 76)}
        {place(ball('45', '@coral'), 96, 74, 62)}
        {place(ball('7', '@gold'), 164, 26, 84)}
        {place(ball('31', '@mint'), 248, 76, 66)}
        {place(ball('68', '@blue'), 306, 26, 74)}
        {sparkle(150, 30, 12)}
        {sparkle(284, 48, 10)}
        {fade(390, 170, 0.4)}
      </G>,
    ),
  },
  bgTicketPickManual: {
    file: 'lottery/bgTicketPickManual.png',
    size: [350, 160],
    art: painting(
      350,
      160,
      <G>
        {face(350, 160, 80, '@deep')}
        {place(ball('7', '@gold'), 262, 16, 66)}
        {place(ball('45', '@coral'), 236, 74, 54)}
        {place(ball('12'), 286, 80, 50)}
      </G>,
    ),
  },
  bgTicketPickQuick: {
    file: 'lottery/bgTicketPickQuick.webp',
    size: [350, 160],
    art: painting(
      350,
      160,
      <G>
        {face(350, 160, 80, '@violet')}
        {place(ticket, 234, 38, 100)}
        {place(bolt, 222, 18, 54)}
      </G>,
    ),
  },
  bgTicketItem: {
    file: 'lottery/bgTicketItem.webp',
    size: [350, 180],
    art: painting(350, 180, face(350, 180, 52, '@deep')),
  },
  bgTicketItemInactive: {
    file: 'lottery/bgTicketItemInactive.png',
    size: [350, 180],
    art: painting(
      350,
      180,
      <G>
        <Path d={notched(350, 180, 52, 16, 10)} fill="#D5DEEC" />
        <Path transform="translate(1.2 1.2) scale(.9932 .9867)" d={notched(350, 180, 52, 16, 10)} fill="#FFFFFF" />
      </G>,
    ),
  },
  bgSummary: { file: 'lottery/bgSummary.webp', size: [350, 120], scale: 1, art: purple(350, 120) },
  bgResult: { file: 'lottery/bgResult.webp', size: [370, 210], scale: 1.75, art: purple(370, 210) },
};
