import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { mark, name } from '../art/logo';
import { card, coin } from '../art/money';
import { growth } from '../art/paper';
import { ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { ann, cleo } from '../art/portrait';
import { sprout } from '../art/prizes';
import { shield } from '../art/signs';
import { painting } from '../ink';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A phone with an open account. */
const phone = (
  <G>
    <Rect x={0} y={5} width={138} height={276} rx={26} fill="#070D20" />
    <Rect width={138} height={276} rx={26} fill="@night" />
    <Rect x={6} y={6} width={126} height={264} rx={21} fill="@paper" />
    <Path d="M27 6h84a21 21 0 0 1 21 21v97c-40 22-86 22-126 0v-97a21 21 0 0 1 21-21z" fill="@blue" />
    <Path d="M84 6h27a21 21 0 0 1 21 21v42a46 46 0 0 1-48-63z" fill="#FFFFFF" fillOpacity={0.1} />
    <Rect x={52} y={12} width={34} height={8} rx={4} fill="#0D1838" />
    <Path transform="translate(18 30) scale(.13)" d={mark.bar + mark.left + mark.right} fill="#FFFFFF" />
    <Path transform="translate(36 31) scale(.105)" d={name} stroke="#FFFFFF" strokeWidth={16} {...round} />
    <Path d="M19 58h34" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={4} {...round} />
    <Path d={word('$12 480', 14, 18, 69, 0.3).d} stroke="#FFFFFF" strokeWidth={2.8} {...round} />
    <Path d="M18 112c14-2 16-14 28-14s16 10 28 6s14-18 26-20l18-4" stroke="#FFFFFF" strokeWidth={3} {...round} />
    <Circle cx={118} cy={80} r={4.5} fill="@gold" />
    {[152, 182, 212].map((y, index) => (
      <G key={y}>
        <Rect x={17} y={y} width={22} height={22} rx={8} fill={['@mint', '@coral', '@violet'][index]} />
        <Path d={`M48 ${y + 7}h${[34, 26, 38][index]}`} stroke="#16275A" strokeWidth={4} {...round} />
        <Path d={`M48 ${y + 16}h20`} stroke="#B9CDEB" strokeWidth={3.5} {...round} />
        <Path d={`M104 ${y + 11}h15`} stroke={index === 1 ? '#B9CDEB' : '#2FD0AE'} strokeWidth={4} {...round} />
      </G>
    ))}
    <Rect x={17} y={243} width={104} height={16} rx={8} fill="@blue" />
  </G>
);

const face = (x: number, y: number, somebody: ReactNode) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle cx={31} cy={34} r={31} fill="#0B1B45" fillOpacity={0.08} />
    <Circle cx={31} cy={31} r={31} fill="#FFFFFF" />
    <Circle cx={31} cy={31} r={26} fill="@sky" />
    {place(somebody, 9, 12, 44)}
  </G>
);

const panel = (x: number, y: number, width: number, height: number) => (
  <G>
    <Rect x={x} y={y + 5} width={width} height={height} rx={18} fill="#0B1B45" fillOpacity={0.08} />
    <Rect x={x} y={y} width={width} height={height} rx={18} fill="#FFFFFF" />
  </G>
);

export default painting(
  390,
  340,
  <G>
    <Path d="M0 0h390v206c-24 62-98 62-160 84s-140 14-176-34s-54-46-54-90z" fill="#EAF2FF" />
    <Path d="M64 0h326v120c-14 78-96 66-142 104s-124 26-156-34c-32-62-50-128-28-190z" fill="#DCE9FF" />
    <Path d="M58 84c30-66 240-70 276 2" stroke="#62ADFF" strokeWidth={3} strokeDasharray="2 9" {...round} />
    {ground(198, 322, 230, 20)}
    <G transform="translate(128 36)">{phone}</G>
    {face(26, 72, ann)}
    {face(302, 74, cleo)}
    {place(card('@royal', '#17237F'), 16, 178, 134, -10)}
    {panel(262, 168, 104, 84)}
    {place(growth, 284, 178, 62)}
    {place(coin(), 96, 12, 40)}
    {place(coin('T', 'blue'), 268, 16, 32)}
    {place(shield('@green', 'check'), 240, 258, 56)}
    {place(sprout, 62, 266, 60)}
    {sparkle(36, 46, 14, '#FFBE3D')}
    {sparkle(356, 44, 18, '#62ADFF')}
    {sparkle(362, 276, 12, '#FFBE3D')}
    <Circle cx={22} cy={168} r={5} fill="#9CC7FF" />
    <Circle cx={340} cy={288} r={4} fill="#FF7A59" />
  </G>,
);
