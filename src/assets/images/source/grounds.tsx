/*
 * Paints wide backdrops, and lends its light effects to the lottery and NFT pictures. A backdrop
 * is a stack: a flat rectangle, soft glows over it, folds or other shapes above those, and on the
 * dark ones a fade towards the bottom. The stack goes to `painting`, and the result becomes the
 * `art` of an entry as the module loads. Gradients and clips carry fixed ids such as `glow0`,
 * `fold0` and `end`, so one drawing takes `glows`, `folds` and `fade` at most once; a second call
 * would define the same ids again.
 */
import type { ReactNode } from 'react';
import { ClipPath, Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { mark, name } from '../art/logo';
import { painting } from '../ink';
import type { Picture } from './picture';

/**
 * The centre may lie outside the picture. The ellipse's radii are 0.8 of width and height, so a
 * glow of 420 x 300 reaches 336 and 240 units from its centre. Two glows of one list must not
 * share a centre, because x and y form the React key.
 */
type Glow = [x: number, y: number, width: number, height: number, color: string, opacity: number];

/**
 * Shares of a glow's opacity from its centre to its rim, at even steps of 1/8. With an opacity of
 * 0.55 the fourth stop, at 3/8 of the radius, gets 0.52 * 0.55 = 0.286. The last share has to be
 * 0, or the ellipse would show a hard rim. The values double as React keys, so no two may be
 * equal.
 */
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

/** Three folds of a cloth over the width, each lit along its upper edge. */
export const folds = (width: number, y: number, swing: number, color: string, opacity: number) => (
  <G>
    {[0, 1, 2].map((fold) => {
      // On the left the folds lie 0.34 of the swing apart: with y 250 and swing 170 they start at
      // 250, 307.8 and 365.6.
      const start = y + fold * swing * 0.34;
      // On the right they draw together, 0.12 of the swing apart: the same numbers end at 88.5,
      // 108.9 and 129.3, so the folds fan out from right to left.
      const end = y - swing * (0.95 - fold * 0.12);
      // Bends the lower folds less: 170, 132.6 and 95.2 in that example.
      const rise = swing * (1 - fold * 0.22);
      // An S-curve: its first handle lies above the start and its second below the end. It runs
      // from 20 units left of the picture to 20 units right of it, which keeps the ends of the
      // wide stroke out of sight. The clip closes this same line far below, at 2000, so just the
      // lower half of the blurred stroke remains: sharp along the edge, soft beneath it. A picture
      // taller than 2000 would cut the folds off.
      const edge = `M-20 ${start}C${width * (0.22 + fold * 0.08)} ${start - rise * 0.75} ${width * (0.48 + fold * 0.08)} ${end + rise * 1.25} ${width + 20} ${end}`;
      return (
        <G key={fold}>
          <Defs>
            <ClipPath id={`fold${fold}`}>
              <Path d={`${edge}V2000H-20z`} />
            </ClipPath>
          </Defs>
          <G clipPath={`url(#fold${fold})`}>
            <Path
              d={edge}
              stroke={color}
              strokeOpacity={opacity * (1 - fold * 0.2)}
              strokeWidth={swing * 0.55}
              filter={`blur(${swing * 0.2}px)`}
            />
          </G>
        </G>
      );
    })}
  </G>
);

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

/**
 * The fade comes last and so dims the shapes too. It isn't given `ground`, so the bottom edge ends
 * in the fade's default colour whatever the ground is. `from` is a share of the height: at 430
 * units the default 0.55 starts the fade at 236.5, and 0.45 starts it at 193.5.
 */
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

/**
 * Has no fade, so the glows alone shape the lower edge. A glow centred at y 900 with height 240
 * has a radius of 192 and begins at 708, so a picture 844 high shows its upper part as a pale rise
 * from below.
 */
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

/**
 * An entry states its box twice, in `size` and in the call that paints it, and both must agree.
 * Scale turns units into pixels: 390 x 844 at 0.5 gives 195 x 422, enough for pure blur, while 390
 * x 430 without a scale gives 780 x 860. In `bgStarting` the logo's middle, 50 in its own box,
 * lands at 147 + 50 * 0.96 = 195, half the width.
 */
export const grounds: Record<string, Picture> = {
  bgDark: {
    file: 'bg_dark/Bitmap.webp',
    size: [390, 430],
    art: dark(
      390,
      430,
      <G>
        {glows([
          [330, -30, 420, 300, '#1F5BFF', 0.55],
          [20, -20, 380, 260, '#3A35D0', 0.4],
        ])}
        {folds(390, 250, 170, '#5C93FF', 0.14)}
      </G>,
      '#0F1320',
    ),
  },
  bgHome: {
    file: 'bg_dark_home/Bitmap.webp',
    size: [390, 430],
    art: dark(
      390,
      430,
      <G>
        {glows([
          [230, -70, 520, 330, '#1F6BFF', 0.7],
          [0, 40, 300, 260, '#4A37C4', 0.4],
        ])}
        {folds(390, 270, 160, '#5C93FF', 0.16)}
      </G>,
      '#0E1220',
      0.45,
    ),
  },
  bgDarkSmall: {
    file: 'bg_dark_small/Bitmap.webp',
    size: [390, 180],
    art: dark(
      390,
      180,
      <G>
        {glows([
          [340, -20, 380, 210, '#1F5BFF', 0.6],
          [20, -20, 320, 170, '#3A35D0', 0.4],
        ])}
        {folds(390, 112, 80, '#5C93FF', 0.2)}
      </G>,
      '#0F1320',
    ),
  },
  bgBrown: {
    file: 'bg_brown/Bitmap.webp',
    size: [390, 178],
    art: dark(
      390,
      178,
      <G>
        {glows([
          [340, -20, 400, 210, '#C9781F', 0.55],
          [20, -20, 320, 170, '#7A3A1E', 0.5],
        ])}
        {folds(390, 110, 80, '#FFC27A', 0.16)}
      </G>,
      '#1B1512',
    ),
  },
  bgChatC: {
    file: 'bg_chat_c/Bitmap.webp',
    size: [390, 162],
    art: dark(
      390,
      162,
      <G>
        {glows([
          [350, -20, 360, 200, '#12A88E', 0.5],
          [60, -20, 340, 180, '#1F5BFF', 0.5],
        ])}
        {folds(390, 100, 74, '#6FE0CC', 0.16)}
      </G>,
      '#101A20',
    ),
  },
  bgReferralUs: {
    file: 'bg_referral_us/card.webp',
    size: [390, 844],
    scale: 1,
    art: dark(
      390,
      844,
      <G>
        {glows([
          [340, -20, 460, 440, '#1F5BFF', 0.6],
          [0, 120, 380, 420, '#4A37C4', 0.4],
        ])}
        {folds(390, 380, 230, '#5C93FF', 0.18)}
      </G>,
      '#0E1220',
      0.6,
    ),
  },
  bgAffiliateHeader: {
    file: 'bg_affiliate_header/Bitmap.webp',
    size: [390, 844],
    scale: 1,
    art: dark(
      390,
      844,
      <G>
        {glows([
          [40, -20, 460, 440, '#6F5BF0', 0.6],
          [390, 120, 380, 420, '#1F5BFF', 0.45],
        ])}
        {folds(390, 380, 230, '#A79BFF', 0.16)}
      </G>,
      '#11101F',
      0.6,
    ),
  },
  bgLightSky: {
    file: 'bg_light_sky/Bitmap.png',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [340, -40, 460, 380, '#A9CFFF', 0.75],
      [0, 60, 300, 300, '#DCE7FF', 0.8],
      [195, 900, 520, 240, '#DDEBFF', 0.8],
    ]),
  },
  bgLightSky1: {
    file: 'bg_light_sky_1/Bitmap.webp',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [40, -40, 460, 380, '#A9CFFF', 0.75],
      [390, 60, 300, 300, '#DAD8FF', 0.7],
      [195, 900, 520, 240, '#DDEBFF', 0.8],
    ]),
  },
  bgBlueSky: {
    file: 'bg_blue_sky/Bitmap.webp',
    size: [390, 844],
    scale: 0.5,
    art: light(390, 844, [
      [240, -60, 620, 620, '#62ADFF', 0.9],
      [0, 120, 360, 360, '#9CC7FF', 0.7],
    ]),
  },
  bgAuthOnboard: {
    file: 'bg_auth_onboard/Bitmap.webp',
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
        {folds(390, 96, 70, '#FFFFFF', 0.22)}
      </G>,
    ),
  },
  bgStarting: {
    file: 'bg_starting/Bitmap.webp',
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
        {folds(390, 660, 150, '#1F78FF', 0.3)}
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
