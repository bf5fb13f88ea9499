/*
 * Draws the everyday signs of the kit in a box of about 100 by 100. They share one recipe: a
 * darker copy a few units lower as an edge, the main shape, the figure on it, and a translucent
 * white line as gloss. Signs that come in several colours are functions, and the round buttons are
 * all made by one of them from a path and two paints. Lines and arcs with only a stroke count on
 * fill being none on the Svg around them, since SVG's default fill is black.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { mark } from './logo';
import { shieldShape, starShape } from './shapes';

/**
 * More than a matter of looks here: round caps are what make the zero-length lines of some buttons
 * visible as dots.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * Two discs of radius 42 with centres at 54 and 49 leave a rim of 5 units at the bottom. Rim, face
 * and gloss have the same measures as in `disc`, so change both to keep the buttons alike.
 */
export const check = (
  <G>
    <Circle cx={50} cy={54} r={42} fill="#127A3A" />
    <Circle cx={50} cy={49} r={42} fill="@green" />
    <Path d="M32 50l12 12l24-25" stroke="#FFFFFF" strokeWidth={9} {...round} />
    <Path d="M18 38a34 34 0 0 1 19-20" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={4} {...round} />
  </G>
);

/**
 * Without `inner` the shield stays plain. The shade repeats the right half of `shieldShape`, so a
 * new outline needs a new shade. The three parts of the mark are joined as text into one path; a
 * part that began with a relative move would start where the one before it ended.
 */
export const shield = (paint = '@blue', inner?: 'check' | 'mark') => (
  <G>
    <Path d={shieldShape} fill={paint} />
    <Path
      d="M50 4c12 8 24 11 36 12a5 5 0 0 1 5 5v24c0 25-16 41-38 50a8 8 0 0 1-3 0z"
      fill="#0B1B45"
      fillOpacity={0.16}
    />
    <Path d="M17 46v-20c11-1 22-4 33-11" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3} {...round} />
    {inner === 'check' && <Path d="M32 49l13 13l24-26" stroke="#FFFFFF" strokeWidth={9} {...round} />}
    {inner === 'mark' && (
      <G transform="translate(28 27) scale(.44)">
        <Path d={mark.bar + mark.left + mark.right} fill="#FFFFFF" />
      </G>
    )}
  </G>
);

/**
 * The shade retraces the right half of `starShape` and comes back to x 50, so that closing it
 * draws a straight line down the middle. It has to follow any change to that outline.
 */
export const star = (paint = '@gold') => (
  <G>
    <Path d={starShape} fill={paint} />
    <Path
      d="M50 5c2 0 4 1 5 3l11 23l25 4c5 1 7 6 3 10l-18 18l4 25c1 5-4 8-8 6l-22-12z"
      fill="#0B1B45"
      fillOpacity={0.08}
    />
    <Path d="M14 41l22-4l10-20" stroke="#FFFFFF" strokeOpacity={0.65} strokeWidth={3.5} {...round} />
  </G>
);

export const heart = (
  <G>
    <Path
      d="M50 90c-3 0-5-1-7-3c-20-17-36-31-36-51c0-15 11-26 24-26c8 0 15 4 19 11c4-7 11-11 19-11c13 0 24 11 24 26c0 20-16 34-36 51c-2 2-4 3-7 3z"
      fill="@rose"
    />
    <Path d="M17 36c0-9 5-15 13-16" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={5} {...round} />
  </G>
);

/**
 * Both hands are one line that bends at 50, 49, the centre of the face; the small disc comes last
 * and covers the bend.
 */
export const clock = (
  <G>
    <Circle cx={50} cy={54} r={42} fill="#1F2FAE" />
    <Circle cx={50} cy={49} r={42} fill="@blue" />
    <Circle cx={50} cy={49} r={32} fill="@paper" />
    <Path d="M50 29v20l13 9" stroke="#16275A" strokeWidth={6} {...round} />
    <Circle cx={50} cy={49} r={3.5} fill="#FF7A59" />
  </G>
);

/**
 * The shackle goes first: its legs reach down to 46, and the body from 40 on hides their ends.
 */
export const lock = (
  <G>
    <Path d="M30 46v-14a20 20 0 0 1 40 0v14" stroke="@steel" strokeWidth={10} {...round} />
    <Rect x={15} y={44} width={70} height={52} rx={12} fill="#C96A05" />
    <Rect x={15} y={40} width={70} height={52} rx={12} fill="@gold" />
    <Circle cx={50} cy={62} r={7} fill="#8A4300" />
    <Path d="M50 64v13" stroke="#8A4300" strokeWidth={6} {...round} />
    <Path d="M21 56v-5a6 6 0 0 1 6-6h22" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3} {...round} />
  </G>
);

/**
 * The clapper is a half disc whose flat side lies at y 82, level with the lower edge of the bell.
 */
export const bell = (
  <G>
    <Path d="M38 82a12 12 0 0 0 24 0z" fill="@amber" />
    <Path
      d="M50 8a6 6 0 0 1 6 6v2c14 3 23 14 23 29c0 16 4 22 10 28c3 4 1 9-4 9h-70c-5 0-7-5-4-9c6-6 10-12 10-28c0-15 9-26 23-29v-2a6 6 0 0 1 6-6z"
      fill="@gold"
    />
    <Path d="M30 46c0-11 5-19 14-22" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4.5} {...round} />
  </G>
);

/**
 * The handle is drawn first so that the rim covers its round inner end. That end stops short of
 * the glass, which has a radius of 25.
 */
export const lens = (
  <G>
    <Path d="M66 66l24 24" stroke="@royal" strokeWidth={15} {...round} />
    <Circle cx={42} cy={42} r={35} fill="@blue" />
    <Circle cx={42} cy={42} r={25} fill="@ice" />
    <Path d="M26 42a16 16 0 0 1 14-16" stroke="#7DB6FF" strokeWidth={5} {...round} />
  </G>
);

/**
 * Eight teeth from 32 points. The stroke has the colour of the fill and rounds the corners, but it
 * also adds 3.5 on each side: the outline from 8.6 to 91.4 shows as 5.1 to 94.9. The hole is a
 * white disc, not a cut, so it stays white on any ground.
 */
export const gear = (
  <G>
    <Path
      d="M41.7 20.1L42.9 8.6L57.1 8.6L58.3 20.1L65.3 23.0L74.2 15.7L84.3 25.8L77.0 34.7L79.9 41.7L91.4 42.9L91.4 57.1L79.9 58.3L77.0 65.3L84.3 74.2L74.2 84.3L65.3 77.0L58.3 79.9L57.1 91.4L42.9 91.4L41.7 79.9L34.7 77.0L25.8 84.3L15.7 74.2L23.0 65.3L20.1 58.3L8.6 57.1L8.6 42.9L20.1 41.7L23.0 34.7L15.7 25.8L25.8 15.7L34.7 23.0z"
      fill="@steel"
      stroke="@steel"
      strokeWidth={7}
      {...round}
    />
    <Circle cx={50} cy={50} r={18} fill="@blue" />
    <Circle cx={50} cy={50} r={9} fill="#FFFFFF" />
  </G>
);

/**
 * The rings run from large to small, as each disc covers the middle of the one before. The shaft
 * starts at their shared centre, 46, 54, which leaves room for the arrow at the upper right.
 */
export const target = (
  <G>
    <Circle cx={46} cy={54} r={42} fill="@blue" />
    <Circle cx={46} cy={54} r={31} fill="@paper" />
    <Circle cx={46} cy={54} r={20} fill="@blue" />
    <Circle cx={46} cy={54} r={9} fill="@paper" />
    <Path d="M46 54l34-34" stroke="#B8440C" strokeWidth={5} {...round} />
    <Path d="M70 30v-13l13-13l3 10l10 3l-13 13z" fill="@coral" stroke="@coral" strokeWidth={3} {...round} />
  </G>
);

/**
 * The tail takes the space below y 74, so whatever is put in the bubble centres on y 42, not 50.
 */
export const bubble = (paint = '@blue') => (
  <G>
    <Path
      d="M22 10h56a18 18 0 0 1 18 18v28a18 18 0 0 1-18 18h-30l-22 17c-3 2-6 1-6-3v-14a18 18 0 0 1-16-18v-28a18 18 0 0 1 18-18z"
      fill={paint}
    />
    <Path d="M12 34v-5a11 11 0 0 1 11-11h22" stroke="#FFFFFF" strokeOpacity={0.55} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * Glass and socket meet at y 74, where the filament ends too.
 */
export const bulb = (
  <G>
    <Path d="M36 74h28v8a10 10 0 0 1-10 10h-8a10 10 0 0 1-10-10z" fill="@steel" />
    <Path d="M50 6a32 32 0 0 0-20 57c4 3 6 7 6 11h28c0-4 2-8 6-11a32 32 0 0 0-20-57z" fill="@gold" />
    <Path d="M42 74v-22l8 7l8-7v22" stroke="#C96A05" strokeWidth={3.5} {...round} />
    <Path d="M27 38a23 23 0 0 1 15-20" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={4.5} {...round} />
  </G>
);

/**
 * The gold half disc sits on the right edge of the horn at x 84; move the two together.
 */
export const megaphone = (
  <G>
    <Path d="M26 62h16l6 25a5 5 0 0 1-5 6h-7a6 6 0 0 1-6-5z" fill="@royal" />
    <Path d="M10 36h26v28h-26a8 8 0 0 1-8-8v-12a8 8 0 0 1 8-8z" fill="@royal" />
    <Path d="M36 36c16-2 30-9 41-20c3-3 7-1 7 3v62c0 4-4 6-7 3c-11-11-25-18-41-20z" fill="@blue" />
    <Path d="M84 40a10 10 0 0 1 0 20z" fill="@gold" />
    <Path d="M44 42c11-2 20-6 29-13" stroke="#FFFFFF" strokeOpacity={0.55} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * The cloth starts at x 24, the right side of the pole, and its notch at y 36 is halfway between
 * 12 and 60.
 */
export const flag = (
  <G>
    <Rect x={16} y={4} width={8} height={92} rx={4} fill="@steel" />
    <Path d="M24 12h58c5 0 7 5 4 9l-11 15l11 15c3 4 1 9-4 9h-58z" fill="@coral" />
    <Path d="M30 19h40" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3.5} {...round} />
  </G>
);

export const bolt = (
  <G>
    <Path d="M58 6l-38 46c-2 3 0 6 3 6h21l-6 34c-1 4 4 6 6 3l38-47c2-3 0-6-3-6h-21l6-33c1-4-4-6-6-3z" fill="@gold" />
    <Path d="M30 49l20-25" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={3.5} {...round} />
  </G>
);

/** A round button with a white figure of lines in it. */
export const disc = (way: string, paint = '@blue', edge = '#1A3FC0') => (
  <G>
    <Circle cx={50} cy={54} r={42} fill={edge} />
    <Circle cx={50} cy={49} r={42} fill={paint} />
    <Path d={way} stroke="#FFFFFF" strokeWidth={9} {...round} />
    <Path d="M18 38a34 34 0 0 1 19-20" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={4} {...round} />
  </G>
);
/**
 * The lines cross at 50, 49, the centre of the face. The edge is given along with the paint,
 * because its default is a blue that suits only the default paint.
 */
export const plus = disc('M50 30v38M31 49h38', '@green', '#127A3A');
/**
 * The two `v0` lines have no length; their round caps alone draw dots 9 across.
 */
export const percent = disc('M65 33l-30 32M37 36v0M63 62v0', '@coral', '#B8380F');
/**
 * The dot is again a line without length. Paint and edge are the defaults.
 */
export const question = disc('M38 40a12 12 0 1 1 17 11c-4 2-5 4-5 8M50 70v0');
export const arrowIn = disc('M50 29v36M34 50l16 16l16-16', '@green', '#127A3A');
/**
 * The arrow above turned over around y 49: its tip at 66 becomes 98 - 66 = 32.
 */
export const arrowOut = disc('M50 69v-36M34 48l16-16l16 16', '@coral', '#B8380F');

/**
 * The triangle is centred on y 48, the middle of the upper plate, not of both plates together.
 */
export const video = (
  <G>
    <Rect x={4} y={18} width={92} height={68} rx={15} fill="#A3234A" />
    <Rect x={4} y={14} width={92} height={68} rx={15} fill="@rose" />
    <Path d="M42 34c0-3 3-5 6-3l22 14c2 1 2 5 0 6l-22 14c-3 2-6 0-6-3z" fill="#FFFFFF" />
    <Path d="M11 36v-6a9 9 0 0 1 9-9h20" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * Each ray ends about 4 units short of the disc once its round cap is counted: 16 + 4 = 20, and
 * the disc starts at 24.
 */
export const sun = (
  <G>
    <Path
      d="M50 6v10M50 84v10M6 50h10M84 50h10M19 19l7 7M74 74l7 7M19 81l7-7M74 26l7-7"
      stroke="@amber"
      strokeWidth={8}
      {...round}
    />
    <Circle cx={50} cy={50} r={26} fill="@gold" />
    <Path d="M33 47a17 17 0 0 1 12-13" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={4.5} {...round} />
  </G>
);
