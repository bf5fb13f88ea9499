/*
 * Composes the scene from SVG shapes and shared drawings in a 335 by 250 space. Order in the tree
 * is paint order: the card comes before the phone, so the phone covers its right side, and the two
 * rings come after the face. The green ring is about 289 long (2π × 46); its dash of 196 paints
 * two thirds, and the gap of 300 outlasts the rest, so one arc shows.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { idCard } from './art/life';
import { ground, sparkle } from './art/pieces';
import { place } from './art/place';
import { ann } from './art/portrait';
import { shield } from './art/signs';
import { painting } from './ink';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A phone that looks at a face, and the document beside it. */
export const InquiryIllustration = painting(
  335,
  250,
  <G>
    <Circle cx={168} cy={122} r={120} fill="@halo" opacity={0.4} />
    {ground(168, 236, 240, 20)}
    {place(idCard, 26, 84, 118, -9)}
    <Rect x={112} y={14} width={116} height={218} rx={22} fill="#070D20" />
    <Rect x={112} y={10} width={116} height={218} rx={22} fill="@night" />
    <Rect x={117} y={15} width={106} height={208} rx={17.5} fill="@paper" />
    <Rect x={153} y={20} width={34} height={7} rx={3.5} fill="#0D1838" />
    <Circle cx={170} cy={98} r={41} fill="@sky" />
    {place(ann, 136, 62, 68)}
    <Circle cx={170} cy={98} r={44} stroke="#FFFFFF" strokeWidth={6} />
    <Circle cx={170} cy={98} r={46} stroke="#2FD0AE" strokeWidth={4} strokeDasharray="196 300" {...round} />
    <Path d="M146 164h48M154 177h32" stroke="#B9CDEB" strokeWidth={5} {...round} />
    <Rect x={130} y={192} width={80} height={17} rx={8.5} fill="@blue" />
    {place(shield('@mint', 'check'), 226, 128, 76)}
    {sparkle(84, 52, 15, '#FFBE3D')}
    {sparkle(262, 66, 13, '#62ADFF')}
    {sparkle(306, 150, 10, '#A79BFF')}
  </G>,
);
