import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { banknote, coin } from '../art/money';
import { balloon, cake } from '../art/party';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { ann } from '../art/portrait';
import { crown, gift, ticket, trophy } from '../art/prizes';
import { star } from '../art/signs';
import { painting, thing } from '../ink';
import { fade, glows } from './grounds';
import type { Picture } from './picture';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const slice = (radius: number, from: number, to: number) => {
  const at = (angle: number) => `${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  return `M0 0L${at(from)}A${radius} ${radius} 0 0 1 ${at(to)}z`;
};
const turn = Math.PI * 2;

/** Beams of light from one point. */
const beams = (x: number, y: number, count: number, opacity: number) => (
  <G transform={`translate(${x} ${y})`}>
    {Array.from({ length: count }, (_, index) => {
      const d = slice(900, (index / count) * turn, ((index + 0.5) / count) * turn);
      return <Path key={d} d={d} fill="#FFFFFF" fillOpacity={opacity} />;
    })}
  </G>
);

const prizes = ['#FF7A59', '#FFBE3D', '#2FD0AE', '#1F78FF', '#6F5BF0', '#F4527C'];

/** The prize wheel in a box of 100 x 100. */
const wheel = (
  <G>
    <Circle cx={50} cy={53} r={48} fill="#0B1B45" fillOpacity={0.25} />
    <Circle cx={50} cy={50} r={48} fill="@gold" />
    <Circle cx={50} cy={50} r={43} fill="#850400" />
    <G transform="translate(50 50)">
      {Array.from({ length: 12 }, (_, index) => (
        <Path
          key={slice(41, index, index + 1)}
          d={slice(41, (index / 12) * turn, ((index + 1) / 12) * turn)}
          fill={prizes[index % prizes.length]}
        />
      ))}
      {Array.from({ length: 12 }, (_, index) => {
        const angle = (index / 12) * turn;
        return <Circle key={angle} cx={45.5 * Math.cos(angle)} cy={45.5 * Math.sin(angle)} r={1.8} fill="#FFFFFF" />;
      })}
    </G>
    <Path d="M50 9a41 41 0 0 1 35 20l-35 21z" fill="#FFFFFF" fillOpacity={0.14} />
    <Circle cx={50} cy={50} r={13} fill="@gold" />
    <Circle cx={50} cy={50} r={9} fill="@coral" />
    <Path d="M50-2c-6 0-9 4-7 9l7 14l7-14c2-5-1-9-7-9z" fill="@gold" stroke="#8A4300" strokeWidth={1} />
  </G>
);

/** Thick letters that stand out from the page. */
const solid = (text: string, height: number, x: number, y: number, paint: string, edge: string, weight: number) => {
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
  const { d, width } = word(text, 12, 0, 0, 0.38);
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

const night = (width: number, height: number, x: number, y: number, shapes: ReactNode) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill="#101B57" />
      {glows([
        [x, y, width * 1.5, width * 1.5, '#2F7DFF', 0.9],
        [0, height, width, height * 0.5, '#7A2FC0', 0.6],
        [width, height * 0.95, width * 0.9, height * 0.4, '#B0418F', 0.5],
      ])}
      {beams(x, y, 16, 0.05)}
      {shapes}
    </G>,
  );

const step = (figure: string, text: string, y: number, picture: ReactNode) => (
  <G transform={`translate(0 ${y})`}>
    <Rect x={36} y={0} width={318} height={128} rx={24} fill="#FFFFFF" fillOpacity={0.08} />
    <Circle cx={66} cy={30} r={17} fill="@gold" />
    <Path d={word(figure, 15, 66 - word(figure, 15).width / 2, 22.5).d} stroke="#7A3E00" strokeWidth={3.4} {...round} />
    <Path d={word(text, 12, 58, 88, 0.4).d} stroke="#FFFFFF" strokeWidth={2.4} {...round} />
    {place(picture, 246, 16, 94)}
  </G>
);

const winner = (
  <G>
    {place(ann, 0, 4, 100)}
    {place(crown, 29, -16, 40)}
  </G>
);

export const events: Record<string, Picture> = {
  bgGiftBox: {
    file: 'gifts/bg/Bitmap.png',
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
        <Circle cx={158} cy={160} r={152} fill="@halo" />
        {ground(158, 328, 250)}
        {place(balloon('@violet'), 0, 74, 104, -10)}
        {place(balloon('@mint'), 216, 68, 104, 10)}
        {place(wheel, 44, 14, 230)}
        {solid('2', 108, 158, 92, '@gold', '#A85504', 27)}
        {ribbon('YEARS TOGETHER', 158, 214, '@coral', '#B8380F')}
        {place(gift, 28, 252, 78)}
        {place(cake, 118, 260, 80)}
        {place(gift, 212, 252, 78)}
        {confetti(26, 8, 4, 300, 90, 9)}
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
    file: 'gifts/end_bg/Bitmap.png',
    size: [390, 550],
    scale: 1.5,
    art: night(
      390,
      550,
      195,
      210,
      <G>
        {place(balloon('@violet'), 4, 116, 92, -8)}
        {place(balloon('@mint'), 296, 104, 92, 8)}
        {place(wheel, 95, 104, 200)}
        {place(trophy, 142, 196, 106)}
        {confetti(44, 6, 20, 378, 240, 13)}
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
          fill="#B8380F"
          stroke="#B8380F"
          strokeWidth={5}
          {...round}
        />
        <Path
          d="M36 36c96-22 210-22 305 0v56c-95-22-209-22-305 0z"
          fill="@coral"
          stroke="@coral"
          strokeWidth={6}
          {...round}
        />
        <Path d="M42 42c92-20 200-20 293 0" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={2.5} {...round} />
        {solid('THANK YOU', 26, 188, 41, '#FFFFFF', '#A8361F', 6.5)}
        {place(star(), 164, 84, 34)}
        {place(star(), 204, 90, 24, 14)}
        {place(star(), 134, 90, 24, -14)}
      </G>,
    ),
  },
  bgGiftUserBgEnd: {
    file: 'gifts/end_user_bg/Bitmap.png',
    size: [390, 390],
    scale: 1.5,
    art: night(390, 390, 195, 180, <G>{confetti(50, 4, 4, 382, 382, 17)}</G>),
  },
  bgGiftUserAvatarEnd: {
    file: 'gifts/end_user_avatar/avatar.png',
    size: [350, 263],
    art: painting(
      350,
      263,
      <G>
        <Rect width={350} height={263} fill="#FFE3C4" />
        {glows([
          [290, 20, 360, 300, '#FFB08A', 0.9],
          [40, 200, 300, 260, '#FF9DB5', 0.6],
        ])}
        {place(balloon('@violet'), 18, 18, 92, -8)}
        {place(balloon('@blue'), 246, 10, 96, 8)}
        {place(winner, 60, 44, 230)}
        {place(banknote, 30, 116, 92, -14)}
        {place(banknote, 230, 112, 92, 12)}
        {confetti(24, 10, 6, 330, 90, 21)}
        {fade(350, 263, 0.62, '#2A1020')}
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
