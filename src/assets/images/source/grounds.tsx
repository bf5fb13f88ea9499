import type { ReactNode } from 'react';
import { Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { mark, name } from '../art/logo';
import { painting } from '../ink';
import type { Picture } from './picture';

type Glow = [x: number, y: number, width: number, height: number, color: string, opacity: number];

const mist = [1, 0.93, 0.75, 0.52, 0.31, 0.15, 0.06, 0.015, 0];

/** Light through mist. */
export const glows = (list: Glow[]) => (
  <G>
    {list.map(([x, y, width, height, color, opacity], index) => (
      <G key={`${x} ${y}`}>
        <Defs>
          <RadialGradient id={`glow${index}`}>
            {mist.map((part, step) => (
              <Stop key={part} offset={step / (mist.length - 1)} stopColor={color} stopOpacity={part * opacity} />
            ))}
          </RadialGradient>
        </Defs>
        <Ellipse cx={x} cy={y} rx={width * 0.8} ry={height * 0.8} fill={`url(#glow${index})`} />
      </G>
    ))}
  </G>
);

/** Threads that swing over the width, like silk in the wind. */
export function silk(width: number, y: number, swing: number, count: number, color: string, opacity: number) {
  return (
    <G>
      {Array.from({ length: count }, (_, index) => {
        const at = index / (count - 1);
        const start = y + at * swing * 0.9;
        const end = y - swing * 0.75 + at * swing * 0.35;
        const d = `M-10 ${start}C${width * (0.24 + at * 0.06)} ${start - swing * (1.1 - at * 0.5)} ${width * (0.5 + at * 0.1)} ${end + swing * (1.35 - at * 0.35)} ${width + 10} ${end}`;
        const strength = opacity * (0.25 + 0.75 * Math.sin(at * Math.PI));
        return <Path key={d} d={d} stroke={color} strokeOpacity={strength} strokeWidth={0.9} />;
      })}
    </G>
  );
}

/** Ends in the dark screens' own colour. */
export const fade = (width: number, height: number, from: number, color = '#161616') => (
  <G>
    <Defs>
      <LinearGradient id="end" x1="0%" y1="0%" x2="0%" y2="100%">
        <Stop offset={from} stopColor={color} stopOpacity={0} />
        <Stop offset={1} stopColor={color} stopOpacity={1} />
      </LinearGradient>
    </Defs>
    <Rect width={width} height={height} fill="url(#end)" />
  </G>
);

const dark = (width: number, height: number, shapes: ReactNode, ground = '#161616', from = 0.55) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill={ground} />
      {shapes}
      {fade(width, height, from)}
    </G>,
  );

const blueNight: Glow[] = [
  [330, 20, 360, 260, '#1F5BFF', 0.62],
  [60, 60, 300, 220, '#2334D0', 0.42],
  [210, 190, 240, 120, '#0E7BA3', 0.2],
];

const light = (width: number, height: number, list: Glow[], shapes?: ReactNode) =>
  painting(
    width,
    height,
    <G>
      <Rect width={width} height={height} fill="#F7FAFF" />
      {glows(list)}
      {shapes}
    </G>,
  );

export const grounds: Record<string, Picture> = {
  bgDark: {
    file: 'bg_dark/Bitmap.png',
    size: [390, 430],
    art: dark(
      390,
      430,
      <G>
        {glows(blueNight)}
        {silk(390, 200, 130, 26, '#9CC7FF', 0.2)}
      </G>,
      '#10141F',
    ),
  },
  bgHome: {
    file: 'bg_dark_home/Bitmap.png',
    size: [390, 430],
    art: dark(
      390,
      430,
      <G>
        {glows([
          [195, -10, 420, 250, '#1F6BFF', 0.75],
          [20, 150, 220, 180, '#4A37C4', 0.45],
          [380, 170, 220, 160, '#0E9BC0', 0.35],
        ])}
        {silk(390, 230, 150, 30, '#BFD9FF', 0.18)}
      </G>,
      '#0E1220',
    ),
  },
  bgDarkSmall: {
    file: 'bg_dark_small/Bitmap.png',
    size: [390, 180],
    art: dark(
      390,
      180,
      <G>
        {glows([
          [340, 0, 300, 180, '#1F5BFF', 0.6],
          [40, 20, 240, 140, '#2334D0', 0.4],
        ])}
        {silk(390, 96, 70, 18, '#9CC7FF', 0.32)}
      </G>,
      '#10141F',
    ),
  },
  bgBrown: {
    file: 'bg_brown/Bitmap.png',
    size: [390, 178],
    art: dark(
      390,
      178,
      <G>
        {glows([
          [330, 10, 320, 170, '#B8691B', 0.6],
          [50, 10, 240, 130, '#6B3A1E', 0.6],
          [190, 100, 160, 60, '#F5A623', 0.2],
        ])}
        {silk(390, 94, 74, 20, '#FFD9A0', 0.36)}
      </G>,
      '#1B1512',
    ),
  },
  bgChatC: {
    file: 'bg_chat_c/Bitmap.png',
    size: [390, 162],
    art: dark(
      390,
      162,
      <G>
        {glows([
          [350, 0, 300, 170, '#12A88E', 0.5],
          [110, 0, 260, 130, '#1F5BFF', 0.5],
        ])}
        {silk(390, 88, 66, 18, '#A9E9DE', 0.3)}
      </G>,
      '#101A20',
    ),
  },
  bgReferralUs: {
    file: 'bg_referral_us/card.png',
    size: [390, 844],
    scale: 1.5,
    art: dark(
      390,
      844,
      <G>
        {glows([
          [360, 40, 420, 380, '#1F5BFF', 0.6],
          [20, 260, 300, 340, '#4A37C4', 0.42],
          [330, 560, 260, 260, '#0E7BA3', 0.28],
        ])}
        {silk(390, 330, 190, 30, '#9CC7FF', 0.3)}
      </G>,
      '#0E1220',
      0.72,
    ),
  },
  bgAffiliateHeader: {
    file: 'bg_affiliate_header/Bitmap.png',
    size: [390, 844],
    scale: 1.5,
    art: dark(
      390,
      844,
      <G>
        {glows([
          [40, 30, 420, 360, '#6F5BF0', 0.6],
          [370, 200, 320, 320, '#1F5BFF', 0.5],
          [120, 520, 280, 260, '#B0418F', 0.2],
        ])}
        {silk(390, 300, 170, 30, '#CFC8FF', 0.3)}
      </G>,
      '#11101F',
      0.72,
    ),
  },
  bgLightSky: {
    file: 'bg_light_sky/Bitmap.png',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [330, 60, 380, 300, '#9CC7FF', 0.8],
      [20, 220, 260, 260, '#C9E4FF', 0.9],
      [360, 600, 260, 300, '#DDE7FF', 0.9],
      [60, 800, 300, 200, '#D5F3EE', 0.6],
    ]),
  },
  bgLightSky1: {
    file: 'bg_light_sky_1/Bitmap.png',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [40, 40, 400, 320, '#A9CFFF', 0.8],
      [370, 260, 280, 300, '#D6D3FF', 0.7],
      [40, 640, 260, 300, '#D5EAFF', 0.9],
    ]),
  },
  bgBlueSky: {
    file: 'bg_blue_sky/Bitmap.png',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [195, 0, 620, 620, '#62ADFF', 0.95],
      [20, 420, 300, 300, '#9CC7FF', 0.8],
    ]),
  },
  bgAuthOnboard: {
    file: 'bg_auth_onboard/Bitmap.png',
    size: [390, 150],
    art: painting(
      390,
      150,
      <G>
        <Rect width={390} height={150} fill="#1A4FD0" />
        {glows([
          [330, 10, 300, 200, '#3F93FF', 0.9],
          [40, 130, 280, 160, '#2334D0', 0.9],
        ])}
        {silk(390, 96, 70, 18, '#FFFFFF', 0.22)}
      </G>,
    ),
  },
  bgStarting: {
    file: 'bg_starting/Bitmap.png',
    size: [390, 844],
    art: painting(
      390,
      844,
      <G>
        <Rect width={390} height={844} fill="#FFFFFF" />
        {glows([
          [360, 30, 360, 340, '#BFDBFF', 0.75],
          [10, 800, 420, 320, '#CFE3FF', 0.8],
        ])}
        {silk(390, 660, 150, 26, '#1F78FF', 0.3)}
        <G transform="translate(147 300) scale(.96)">
          <Ellipse cx={50} cy={118} rx={40} ry={5} fill="@shadow" />
          <Path d={mark.bar} fill="@blue" />
          <Path d={mark.left} fill="@blue" />
          <Path d={mark.right} fill="@royal" />
        </G>
        <Path
          transform="translate(107 436) scale(.352)"
          d={name}
          stroke="#16275A"
          strokeWidth={14}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>,
    ),
  },
};
