/*
 * Paints a scene of 390 by 340 around a phone that shows a balance, a chart and three rows of
 * entries. The phone is one constant element, while `face` and `panel` are small functions that
 * draw a part at a given place. Nothing sets a depth, so the order of the elements decides what
 * covers what: the discs and the ground come first, then the phone, and then the faces, coins,
 * card and panel that overlap its edges.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { mark, name } from '../art/logo';
import { card, coin } from '../art/money';
import { growth } from '../art/paper';
import { ground } from '../art/pieces';
import { place } from '../art/place';
import { ann, cleo } from '../art/portrait';
import { shield } from '../art/signs';
import { painting } from '../ink';

/**
 * Spread into the stroked paths to round their ends and corners. `as const` keeps the type of each
 * value at 'round'; widened to string, it would no longer fit the props of `Path`.
 */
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
    <Path d={word('$12,480', 13, 18, 69, 0.3).d} stroke="#FFFFFF" strokeWidth={2.8} {...round} />
    <Path d="M18 116c14-2 16-12 28-12s16 8 28 4s14-14 26-16l18-3" stroke="#FFFFFF" strokeWidth={3} {...round} />
    <Circle cx={118} cy={89} r={4.5} fill="@gold" />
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

/**
 * Puts a portrait in a white-rimmed disc 62 wide whose box starts at `x`, `y`. The rim is 5 wide,
 * from radius 31 down to 26, and the shadow is the same disc 3 lower. The portrait gets 44 units
 * from 9 on, so it runs from 9 to 53 with its middle on the disc's, at 31.
 */
const face = (x: number, y: number, somebody: ReactNode) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle cx={31} cy={34} r={31} fill="#0B1B45" fillOpacity={0.08} />
    <Circle cx={31} cy={31} r={31} fill="#FFFFFF" />
    <Circle cx={31} cy={31} r={26} fill="@sky" />
    {place(somebody, 9, 12, 44)}
  </G>
);

/**
 * A white plate with a soft shadow, which is the same rectangle drawn first and 5 lower. It holds
 * no content: whatever belongs on it has to be placed after it, in the coordinates of the whole
 * scene.
 */
const panel = (x: number, y: number, width: number, height: number) => (
  <G>
    <Rect x={x} y={y + 5} width={width} height={height} rx={18} fill="#0B1B45" fillOpacity={0.08} />
    <Rect x={x} y={y} width={width} height={height} rx={18} fill="#FFFFFF" />
  </G>
);

/**
 * The faces mirror each other: their middles lie at 53 and 337, both 142 from the middle of the
 * picture at 195. The shield comes last because it overlaps the lower left corner of the panel.
 */
export default painting(
  390,
  340,
  <G>
    <Circle cx={195} cy={176} r={164} fill="#F0F5FF" />
    <Circle cx={195} cy={176} r={124} fill="#DFEBFF" />
    <Path d="M62 92c44-84 222-84 266 0" stroke="#62ADFF" strokeWidth={3} strokeDasharray="1 10" {...round} />
    {ground(196, 326, 220, 16)}
    <G transform="translate(127 38)">{phone}</G>
    {face(22, 92, ann)}
    {face(306, 92, cleo)}
    {place(coin(), 76, 22, 44)}
    {place(coin('T', 'blue'), 274, 24, 38)}
    {place(card('@royal', '#17237F'), 18, 186, 132, -10)}
    {panel(256, 186, 104, 84)}
    {place(growth, 278, 196, 62)}
    {place(shield('@green', 'check'), 232, 262, 54)}
  </G>,
);
