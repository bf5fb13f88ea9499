import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { crowd, friends, globe, phone } from '../art/life';
import { mark } from '../art/logo';
import { banknote, card, pile, wallet } from '../art/money';
import { growth } from '../art/paper';
import { dog } from '../art/pets';
import { confetti, ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { crown, gift, sprout, trophy } from '../art/prizes';
import { heart, shield } from '../art/signs';
import { painting } from '../ink';
import type { Picture } from './picture';

const slide = (number: number, paint: string, text: string, picture: ReactNode): Picture => {
  const { d, width } = word(text, 15, 0, 0, 0.4);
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
        <Circle cx={310} cy={90} r={40} fill="@gold" />
        <Path d="M-10 360c80-70 160-60 220-10s130 20 190-30v290h-410z" fill="@mint" />
        <Path d="M-10 430c100-50 190-20 250 10s110 10 160-20v190h-410z" fill="@green" />
        {ground(195, 478, 170)}
        {place(dog, 115, 316, 160)}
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
        <Rect width={390} height={260} fill="@mint" />
        <Circle cx={195} cy={130} r={110} fill="@glow" opacity={0.6} />
        {confetti(30, 10, 10, 370, 160, 6)}
        {place(trophy, 140, 60, 110)}
        {place(dog, 40, 130, 84)}
        {place(dog, 266, 130, 84)}
      </G>,
    ),
  },
};
