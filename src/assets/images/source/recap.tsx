/*
 * Draws the slides of a yearly recap, the gold frame that goes with them and two scenes with a
 * puppy. The slides share one layout and differ in number, colour, caption and picture, so `slide`
 * builds them whole. The scenes are composed in the table itself, from far to near: sky and sun
 * first, then hills, then the things standing on them. `tree`, `flower`, `kennel` and `step` are
 * parts for these scenes, and whatever comes later in a scene covers what came before.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { crowd, friends, globe, phone } from '../art/life';
import { mark } from '../art/logo';
import { banknote, card, pile, wallet } from '../art/money';
import { growth } from '../art/paper';
import { cloud } from '../art/party';
import { bone, bowl, puppy } from '../art/pets';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { crown, gift, sprout, trophy } from '../art/prizes';
import { heart, shield } from '../art/signs';
import { painting } from '../ink';
import type { Picture } from './picture';

/**
 * The number goes into the folder's name and nowhere else; the key in the table is written by hand
 * and has to match it. The picture is set at 48 with size 104, so its middle is at 100, the centre
 * of the two pale discs and half of the slide's width.
 */
const slide = (number: number, paint: string, text: string, picture: ReactNode): Picture => {
  // The caption is centred by its measured width: 90 units start at 100 - 45 = 55. It is a single
  // line that doesn't wrap or shrink, so it has to stay well below 200.
  const { d, width } = word(text, 15, 0, 0, 0.4);
  // With scale 1 a slide is 200 x 340 pixels, and 128 colours are half of the usual limit.
  return {
    file: `bg_end_year/slide_${number}/Bitmap.png`,
    size: [200, 340],
    scale: 1,
    colors: 128,
    art: painting(
      200,
      340,
      <G>
        <Rect width={200} height={340} fill={paint} />
        <Circle cx={100} cy={150} r={84} fill="#FFFFFF" fillOpacity={0.16} />
        <Circle cx={100} cy={150} r={62} fill="#FFFFFF" fillOpacity={0.2} />
        {ground(100, 218, 110)}
        {place(picture, 48, 96, 104)}
        {sparkle(32, 70, 12)}
        {sparkle(170, 92, 15)}
        <Path
          transform={`translate(${100 - width / 2} 272)`}
          d={d}
          stroke="#FFFFFF"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>,
    ),
  };
};

/**
 * Drawn upwards from its foot at 0, 0, so a tree is placed by the spot where it stands. The
 * crown's top is at -108 and the trunk ends at 4, so a height of 100 is nominal: with foot 336 and
 * height 58 the tree runs from about 273 to 338. The trunk comes first and the crown hides its
 * upper end.
 */
const tree = (x: number, foot: number, height: number) => (
  <G transform={`translate(${x} ${foot}) scale(${height / 100})`}>
    <Rect x={-6} y={-36} width={12} height={40} rx={5} fill="#9A5A2A" />
    <Path d="M0-108c20 0 32 14 30 30c10 6 10 24-2 30c-8 8-48 8-56 0c-12-6-12-24-2-30c-2-16 10-30 30-30z" fill="@mint" />
    <Path d="M-18-78c2-8 8-13 15-14" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={5} strokeLinecap="round" />
  </G>
);

/**
 * The five petals are one circle, 4 above the origin, turned in steps of 72 degrees. Neighbouring
 * centres lie about 4.7 apart and the radius is 3.2, so the petals overlap into a closed ring, and
 * the amber heart covers the middle. The key is set here because the flowers are made in a `map`;
 * it is x alone, so two flowers of one scene can't share it.
 */
const flower = (x: number, y: number, petals: string) => (
  <G key={x} transform={`translate(${x} ${y})`}>
    <Path d="M0 2c1 5 0 9-1 13M-1 11c-3-3-6-3-8-2" stroke="#157A3D" strokeWidth={2} strokeLinecap="round" />
    {[0, 72, 144, 216, 288].map((angle) => (
      <Circle key={angle} transform={`rotate(${angle})`} cy={-4} r={3.2} fill={petals} />
    ))}
    <Circle r={2.6} fill="@amber" />
  </G>
);

/** A puppy's house. */
const kennel = (
  <G>
    <Rect x={14} y={40} width={72} height={56} rx={5} fill="@coral" />
    <Path d="M14 58h72M14 76h72" stroke="#B8380F" strokeOpacity={0.35} strokeWidth={2} />
    <Path d="M32 96v-20a18 18 0 0 1 36 0v20z" fill="#4A1F14" />
    <Path d="M8 46l42-36l42 36" stroke="@royal" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M22 42l28-24l28 24z" fill="@coral" />
    <Circle cx={50} cy={37} r={6} fill="@gold" />
  </G>
);

/** A step of the winners' stand. */
const step = (x: number, y: number, width: number, height: number, number: string) => {
  // Measured first, since the figure is centred on the step by its own width.
  const sign = word(number, 22, 0, 0, 0.4);
  // The pale slab on top juts out 4 units on both sides and upwards. On the stand all three steps
  // end at 242, as in 148 + 94 and 178 + 64, so a new height needs a new y. The middle step starts
  // at 143 while its left neighbour ends at 149; it is drawn last so that it stands in front of
  // both others.
  return (
    <G>
      <Rect x={x} y={y} width={width} height={height} rx={7} fill="@blue" />
      <Rect x={x - 4} y={y - 4} width={width + 8} height={12} rx={6} fill="@paper" />
      <Path
        transform={`translate(${x + (width - sign.width) / 2} ${y + height / 2 - 6})`}
        d={sign.d}
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
};

/** The year in pictures; there is no slide 4 and no slide 9. */
export const recap: Record<string, Picture> = {
  ThumbnailSlide1: slide(1, '@deep', 'HELLO!', gift),
  ThumbnailSlide2: slide(2, '@violet', 'YOUR YEAR', phone),
  ThumbnailSlide3: slide(3, '@teal', 'SAVED', wallet),
  ThumbnailSlide5: slide(5, '@coral', 'LENT', banknote),
  ThumbnailSlide6: slide(6, '@forest', 'GREW', sprout),
  ThumbnailSlide7: slide(7, '@royal', 'EARNED', pile(6)),
  ThumbnailSlide8: slide(8, '@rose', 'SPENT', card()),
  ThumbnailSlide10: slide(10, '@teal', 'BADGES', crown),
  ThumbnailSlide11: slide(11, '@violet', 'FRIENDS', friends),
  ThumbnailSlide12: slide(12, '@deep', 'WORLD', globe),
  ThumbnailSlide13: slide(13, '@coral', 'TOGETHER', crowd),
  ThumbnailSlide14: slide(14, '@forest', 'PROFIT', growth),
  ThumbnailSlide15: slide(15, '@royal', 'SAFE', shield('@green', 'check')),
  ThumbnailSlide16: slide(16, '@rose', 'THANK YOU', heart),
  bgEndYearWrapper: {
    file: 'bg_end_year/wrapper/Item.png',
    size: [220, 360],
    scale: 1,
    art: painting(
      220,
      360,
      <G>
        <Rect x={3} y={3} width={214} height={354} rx={22} stroke="@gold" strokeWidth={6} />
        <Rect x={84} y={0} width={52} height={30} rx={12} fill="@gold" />
        <Path transform="translate(101 5) scale(.18)" d={mark.bar + mark.left + mark.right} fill="#7A3E00" />
      </G>,
    ),
  },
  bgPet: {
    file: 'pets/bg/Bitmap.webp',
    size: [390, 600],
    scale: 1,
    art: painting(
      390,
      600,
      <G>
        <Rect width={390} height={600} fill="@sky" />
        <Circle cx={306} cy={96} r={96} fill="@glow" />
        <Circle cx={306} cy={96} r={36} fill="@gold" />
        {place(cloud(), 22, 66, 112)}
        {place(cloud(0.8), 214, 150, 76)}
        <Path d="M-10 356c70-56 150-62 216-14s130 24 194-24v292h-410z" fill="#8FE3C0" />
        {tree(52, 336, 58)}
        {tree(346, 338, 74)}
        {tree(308, 352, 46)}
        <Path d="M-10 402c90-44 190-26 250 4s110 8 160-18v222h-410z" fill="@green" />
        {place(kennel, 22, 318, 128)}
        {ground(205, 480, 190, 26)}
        {place(puppy, 112, 300, 186)}
        {ground(332, 486, 76, 12)}
        {place(bowl(), 300, 426, 64)}
        {place(bone, 62, 500, 50)}
        {[
          [36, 478, '#FFFFFF'],
          [118, 552, '#FFE08A'],
          [236, 530, '#FFFFFF'],
          [300, 560, '#FF9DB5'],
          [356, 522, '#FFE08A'],
          [22, 566, '#FF9DB5'],
        ].map(([x, y, petals]) => flower(Number(x), Number(y), String(petals)))}
      </G>,
    ),
  },
  bgPetRankingDetail: {
    file: 'pets/bg_ranking_detail/Bitmap.webp',
    size: [390, 260],
    scale: 1,
    art: painting(
      390,
      260,
      <G>
        <Rect width={390} height={260} fill="@sky" />
        <Circle cx={195} cy={90} r={150} fill="@glow" />
        {confetti(34, 10, 8, 370, 130, 6)}
        <Path d="M-10 214c110-34 300-34 410 0v56h-410z" fill="@green" />
        {ground(195, 244, 320, 22)}
        {step(53, 178, 96, 64, '2')}
        {step(241, 190, 96, 52, '3')}
        {step(143, 148, 104, 94, '1')}
        {place(puppy, 147, 56, 96)}
        {place(trophy, 76, 128, 52)}
        {place(bone, 264, 142, 50)}
      </G>,
    ),
  },
};
