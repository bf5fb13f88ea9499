import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { pile } from '../art/money';
import { confetti, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { ticket } from '../art/prizes';
import { bolt } from '../art/signs';
import { painting } from '../ink';
import { folds, glows } from './grounds';
import type { Picture } from './picture';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A drawn ball in a box of 100 x 100. */
const ball = (figure: string, paint = '@violet') => {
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
  const outline = <Path d={notched(width, height, notch, 16, 10)} fill={paint} />;
  return within(
    outline,
    <G>
      {outline}
      {folds(width, height * 0.76, height * 0.42, '#FFFFFF', 0.16)}
    </G>,
  );
};

export const lottery: Record<string, Picture> = {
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
