/*
 * Draws rewards and signs of progress in a box of about 100 by 100. Most are finished elements,
 * while those with a choice of paint are functions. Depth comes from order alone: a darker copy or
 * shade first, the main shape over it, then translucent white for the light. Shapes with only a
 * stroke need an Svg around them that sets fill to none; otherwise SVG's default black would fill
 * them, and the ring of the medal would hide its face.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { word } from './letters';
import { starShape } from './shapes';

/**
 * The round joins also blunt the sharp points of the small star on the cup.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The lid, from y 28 to 48, covers the top of the box and leaves 6 units of the shade strip
 * visible below it. The ribbon is painted again on the lid, 18 wide instead of 16, after the white
 * line, so that the line seems to pass under it.
 */
export const gift = (
  <G>
    <Rect x={12} y={44} width={76} height={50} rx={8} fill="@blue" />
    <Path d="M12 46h76v8h-76z" fill="#0B1B45" fillOpacity={0.18} />
    <Rect x={42} y={44} width={16} height={50} fill="@gold" />
    <Rect x={5} y={28} width={90} height={20} rx={7} fill="@blue" />
    <Path d="M11 33h78" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={3} {...round} />
    <Rect x={41} y={28} width={18} height={20} fill="@gold" />
    <Path d="M49 27c-6-16-17-23-26-19c-8 4-6 17 4 19zM51 27c6-16 17-23 26-19c8 4 6 17-4 19z" fill="@gold" />
    <Path
      d="M44 24c-5-8-11-12-16-10c-4 2-3 9 3 10zM56 24c5-8 11-12 16-10c4 2 3 9-3 10z"
      fill="#C96A05"
      fillOpacity={0.55}
    />
    <Circle cx={50} cy={27} r={7} fill="@amber" />
  </G>
);

/**
 * The same outline is drawn twice, 4 units apart, and the lower one shows as a thick edge; change
 * both paths together. Each notch is an exact half circle, radius 10 over a height of 20. The star
 * fills 29 to 65, centred on y 47 like the face, which runs from 18 to 76.
 */
export const ticket = (
  <G transform="rotate(-14 50 50)">
    <Path
      d="M10 22h80a6 6 0 0 1 6 6v13a10 10 0 0 0 0 20v13a6 6 0 0 1-6 6h-80a6 6 0 0 1-6-6v-13a10 10 0 0 0 0-20v-13a6 6 0 0 1 6-6z"
      fill="#C96A05"
    />
    <Path
      d="M10 18h80a6 6 0 0 1 6 6v13a10 10 0 0 0 0 20v13a6 6 0 0 1-6 6h-80a6 6 0 0 1-6-6v-13a10 10 0 0 0 0-20v-13a6 6 0 0 1 6-6z"
      fill="@gold"
    />
    <Path d="M68 22v50" stroke="#FFF3C4" strokeWidth={3} strokeDasharray="5 5" />
    <G transform="translate(24 29) scale(.36)">
      <Path d={starShape} fill="#FFFFFF" />
    </G>
    <Path d="M78 36h8M78 47h8M78 58h8" stroke="#A85504" strokeOpacity={0.7} strokeWidth={4} {...round} />
  </G>
);

/**
 * The handles come first, so the cup hides their inner ends. The stem overlaps the cup by 2 units
 * and the base covers the foot of the stem, which leaves no gaps.
 */
export const trophy = (
  <G>
    <Path
      d="M24 16h-14c-3 0-5 2-5 5c0 17 9 27 24 30M76 16h14c3 0 5 2 5 5c0 17-9 27-24 30"
      stroke="@amber"
      strokeWidth={7}
      {...round}
    />
    <Path d="M22 6h56a4 4 0 0 1 4 4v18c0 21-14 36-32 36s-32-15-32-36v-18a4 4 0 0 1 4-4z" fill="@gold" />
    <Path d="M44 62h12v16h-12z" fill="@amber" />
    <Rect x={28} y={76} width={44} height={17} rx={5} fill="@royal" />
    <Path d="M28 16v14c0 10 4 18 11 23" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4.5} {...round} />
    <Path
      d="M50 20l4 8l9 1l-7 6l2 9l-8-4l-8 4l2-9l-7-6l9-1z"
      fill="#FFFFFF"
      fillOpacity={0.9}
      stroke="#FFFFFF"
      strokeWidth={2}
      {...round}
    />
  </G>
);

/**
 * `word` runs twice: once for the width alone, then with the left edge that centres the figure. A
 * width of 24 starts it at 50 - 12 = 38. With size 20, the 53 is half the size above 63, the
 * centre of the face. A longer figure isn't shrunk, so it has to fit the ring by itself.
 */
export const medal = (figure: string, paint = '@gold', edge = '#C96A05') => (
  <G>
    <Path d="M20 4h22l14 34l-12 8z" fill="@royal" />
    <Path d="M80 4h-22l-14 34l12 8z" fill="@blue" />
    <Circle cx={50} cy={67} r={29} fill={edge} />
    <Circle cx={50} cy={63} r={29} fill={paint} />
    <Circle cx={50} cy={63} r={21} stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={2.5} />
    <Path d={word(figure, 20, 50 - word(figure, 20).width / 2, 53).d} stroke="#FFFFFF" strokeWidth={5} {...round} />
  </G>
);

/**
 * The band begins at y 73, exactly where the points end; move both together.
 */
export const crown = (
  <G>
    <Path d="M10 30c-1-5 4-8 8-5l17 14l11-21c2-3 6-3 8 0l11 21l17-14c4-3 9 0 8 5l-9 43h-62z" fill="@gold" />
    <Rect x={18} y={73} width={64} height={13} rx={5} fill="@amber" />
    <Circle cx={50} cy={56} r={6} fill="@coral" />
    <Path d="M20 38l5 26" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * The light facets are translucent white and suit any `paint`, but `deep` shades one side at 0.45
 * and stays blue unless it is given too.
 */
export const gem = (paint = '@blue', deep = '#1A3FC0') => (
  <G>
    <Path
      d="M26 14h48a6 6 0 0 1 5 3l15 21a6 6 0 0 1-1 7l-39 43a6 6 0 0 1-8 0l-39-43a6 6 0 0 1-1-7l15-21a6 6 0 0 1 5-3z"
      fill={paint}
    />
    <Path d="M32 42h36l-18 47a5 5 0 0 1-4-2z" fill="#FFFFFF" fillOpacity={0.22} />
    <Path d="M68 42h26c1 1 0 2-1 3l-39 43a6 6 0 0 1-4 1z" fill={deep} fillOpacity={0.45} />
    <Path d="M35 14h30l3 28h-36z" fill="#FFFFFF" fillOpacity={0.42} />
    <Path d="M6 41h26l-2-27l-4 0a6 6 0 0 0-5 3l-15 21a5 5 0 0 0 0 3z" fill="#FFFFFF" fillOpacity={0.2} />
  </G>
);

/**
 * Drawn upright and turned 45 degrees clockwise, so the nose at 50, 0 ends near 85, 15. Flame and
 * fins come before the body, which covers their inner edges.
 */
export const rocket = (
  <G transform="rotate(45 50 50)">
    <Path d="M38 76c0 12 5 20 12 24c7-4 12-12 12-24z" fill="@gold" />
    <Path d="M30 48l-14 16a6 6 0 0 0-1 4v14l18-9zM70 48l14 16a6 6 0 0 1 1 4v14l-18-9z" fill="@coral" />
    <Path d="M50 0c15 12 22 28 22 46c0 12-3 22-7 31h-30c-4-9-7-19-7-31c0-18 7-34 22-46z" fill="@paper" />
    <Path d="M50 0c15 12 22 28 22 46c0 12-3 22-7 31h-15z" fill="#9CC7FF" fillOpacity={0.4} />
    <Path d="M50 0c8 6 14 14 17 22h-34c3-8 9-16 17-22z" fill="@coral" />
    <Circle cx={50} cy={42} r={11} fill="@royal" />
    <Circle cx={50} cy={42} r={6} fill="@sky" />
  </G>
);

/** A young plant: savings that grow. */
export const sprout = (
  <G>
    <Path d="M50 92v-40" stroke="#1D9549" strokeWidth={6} {...round} />
    <Path d="M50 58c0-22 14-36 40-38c3 0 5 2 5 5c-1 25-15 37-45 33z" fill="@green" />
    <Path d="M50 70c1-18-11-31-35-33c-3 0-5 2-5 5c0 21 12 32 40 28z" fill="@mint" />
    <Path d="M54 54c8-12 17-19 28-23" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3} {...round} />
  </G>
);
