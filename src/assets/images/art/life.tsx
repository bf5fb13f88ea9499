/*
 * Holds small drawings in a space of roughly 100 by 100, which scenes scale and place. Most are
 * elements built once, when the module loads; `briefcase` and `person` are functions because their
 * colour varies. `friends`, `crowd` and `idCard` call `person` while the module loads, so it has
 * to be defined above them, and so does `inFront` for the first two. Within a drawing, later
 * shapes cover earlier ones, and many joints rely on that overlap.
 */
import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';

/**
 * Spread into strokes so that ends and corners are rounded. A cap reaches half the stroke width
 * past the end of its line.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The window runs down to 48 and the body, painted later, starts at 46, so no gap opens between
 * them. The wheels are centred on the body's lower edge at 79 and therefore stand out 12 below it.
 */
export const car = (
  <G>
    <Path d="M20 48l9-21a10 10 0 0 1 9-6h24a10 10 0 0 1 9 6l9 21z" fill="@sky" />
    <Path d="M50 21v27" stroke="#FFFFFF" strokeWidth={4} />
    <Path d="M16 46h68a12 12 0 0 1 12 12v16a5 5 0 0 1-5 5h-82a5 5 0 0 1-5-5v-16a12 12 0 0 1 12-12z" fill="@blue" />
    <Path d="M12 54h18" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4} {...round} />
    <Rect x={84} y={56} width={9} height={8} rx={3} fill="@gold" />
    <Circle cx={27} cy={79} r={12} fill="@dark" />
    <Circle cx={73} cy={79} r={12} fill="@dark" />
    <Circle cx={27} cy={79} r={5} fill="@steel" />
    <Circle cx={73} cy={79} r={5} fill="@steel" />
  </G>
);

/**
 * Drawn with its nose straight up and then turned 45 degrees clockwise about the centre, which
 * takes the nose from 50, 2 to about 84, 16. Edit the shapes in the upright position. The body
 * comes after wings and tail to cover their roots.
 */
export const plane = (
  <G transform="rotate(45 50 50)">
    <Path d="M42 38l-38 26v9a3 3 0 0 0 4 3l34-10zM58 38l38 26v9a3 3 0 0 1-4 3l-34-10z" fill="@blue" />
    <Path d="M44 78l-14 11v6l20-4l20 4v-6l-14-11z" fill="@royal" />
    <Path d="M50 2c6 5 9 12 9 22v52c0 8-4 14-9 18c-5-4-9-10-9-18v-52c0-10 3-17 9-22z" fill="@paper" />
    <Path d="M45 20c0-4 2-7 5-9c3 2 5 5 5 9z" fill="@blue" />
  </G>
);

/**
 * The handle's ends go down to 36, while the bag starts at 30 and is painted over them.
 */
export const bag = (
  <G>
    <Path d="M34 36v-12a16 16 0 0 1 32 0v12" stroke="@royal" strokeWidth={7} {...round} />
    <Path d="M22 30h56a6 6 0 0 1 6 5l6 50a9 9 0 0 1-9 10h-62a9 9 0 0 1-9-10l6-50a6 6 0 0 1 6-5z" fill="@coral" />
    <Path d="M36 48a14 14 0 0 0 28 0" stroke="#FFFFFF" strokeWidth={6} {...round} />
    <Path d="M22 38l-4 34" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * The basket covers the lower part of the pole, and its left side slants alongside it.
 */
export const cart = (
  <G>
    <Path d="M4 14h10a5 5 0 0 1 5 4l11 48" stroke="@royal" strokeWidth={7} {...round} />
    <Path d="M23 28h66a5 5 0 0 1 5 6l-8 29a6 6 0 0 1-6 5h-48z" fill="@blue" />
    <Path d="M46 38l2 20M62 38v20M78 38l-3 20" stroke="#FFFFFF" strokeOpacity={0.65} strokeWidth={4} {...round} />
    <Circle cx={40} cy={84} r={8} fill="@coral" />
    <Circle cx={74} cy={84} r={8} fill="@coral" />
  </G>
);

/**
 * The lettuce's lower edge swings between 53 and 58, each `s` mirroring the curve before it to
 * keep the wave smooth. Its lowest points just touch the patty, which starts at 58, so moving one
 * layer means moving the others.
 */
export const burger = (
  <G>
    <Path d="M8 44c0-20 18-32 42-32s42 12 42 32z" fill="@gold" />
    <Path
      d="M6 46h88c3 0 4 5 1 7c-6 4-10 0-15 0s-9 5-15 5s-9-5-15-5s-9 5-15 5s-10-5-15-5s-9 4-15 0c-3-2-2-7 1-7z"
      fill="@green"
    />
    <Rect x={8} y={58} width={84} height={12} rx={6} fill="#8A3A12" />
    <Path d="M10 74h80v5a13 13 0 0 1-13 13h-54a13 13 0 0 1-13-13z" fill="@amber" />
    <Ellipse cx={34} cy={28} rx={4} ry={2.5} fill="#FFF6DA" />
    <Ellipse cx={52} cy={22} rx={4} ry={2.5} fill="#FFF6DA" />
    <Ellipse cx={68} cy={31} rx={4} ry={2.5} fill="#FFF6DA" />
  </G>
);

/**
 * The board is painted over the flat top of the part below it. The cord ends at 72, inside the
 * tassel, which begins at 71.
 */
export const cap = (
  <G>
    <Path d="M22 44v25c0 8 13 14 28 14s28-6 28-14v-25z" fill="@royal" />
    <Path d="M45 16a12 12 0 0 1 10 0l40 18c4 2 4 7 0 9l-40 18a12 12 0 0 1-10 0l-40-18c-4-2-4-7 0-9z" fill="@blue" />
    <Path d="M50 38l38 12v22" stroke="@gold" strokeWidth={4.5} {...round} />
    <Circle cx={88} cy={77} r={6} fill="@gold" />
  </G>
);

/**
 * The cross spans 31 to 69 and 38 to 76, so its centre 50, 57 is that of the case. The stroke in
 * the same white rounds its corners and widens the arms from 12 to 15.
 */
export const firstAid = (
  <G>
    <Path d="M34 26v-8a8 8 0 0 1 8-8h16a8 8 0 0 1 8 8v8" stroke="@steel" strokeWidth={7} {...round} />
    <Rect x={6} y={24} width={88} height={66} rx={14} fill="@rose" />
    <Path
      d="M44 38h12v13h13v12h-13v13h-12v-13h-13v-12h13z"
      fill="#FFFFFF"
      stroke="#FFFFFF"
      strokeWidth={3}
      {...round}
    />
    <Path d="M14 44v-5a8 8 0 0 1 8-8h14" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={3.5} {...round} />
  </G>
);

export const laptop = (
  <G>
    <Rect x={14} y={14} width={72} height={54} rx={9} fill="@royal" />
    <Rect x={20} y={20} width={60} height={42} rx={4} fill="@paper" />
    <Path d="M29 51l12-12l9 7l16-16" stroke="@blue" strokeWidth={6} {...round} />
    <Path d="M2 72h96l-5 10a8 8 0 0 1-7 4h-72a8 8 0 0 1-7-4z" fill="@steel" />
    <Path d="M40 72h20l-2 5h-16z" fill="#7388AB" />
  </G>
);

/**
 * The screen's corner radius of 8.5 is smaller than the frame's 13 by about the inset, which keeps
 * the border even around the corners.
 */
export const phone = (
  <G>
    <Rect x={22} y={2} width={56} height={96} rx={13} fill="@royal" />
    <Rect x={27} y={7.5} width={46} height={85} rx={8.5} fill="@paper" />
    <Rect x={42} y={12} width={16} height={4} rx={2} fill="#2B4EE6" />
    <Rect x={33} y={24} width={34} height={22} rx={5} fill="@blue" />
    <Path d="M38 38h10" stroke="#FFFFFF" strokeWidth={3} {...round} />
    <Path d="M36 56h28M36 66h18" stroke="#B9CDEB" strokeWidth={4} {...round} />
    <Rect x={33} y={76} width={34} height={9} rx={4.5} fill="@coral" />
  </G>
);

/**
 * The collar is a crescent: its inner arc of radius 16 retraces the neckline of the shirt, and its
 * outer one has radius 22. Change the neckline in both paths.
 */
export const shirt = (
  <G>
    <Path
      d="M34 10l-25 12a7 7 0 0 0-4 8l5 18a5 5 0 0 0 6 4l8-2v36a7 7 0 0 0 7 7h38a7 7 0 0 0 7-7v-36l8 2a5 5 0 0 0 6-4l5-18a7 7 0 0 0-4-8l-25-12a16 16 0 0 1-32 0z"
      fill="@violet"
    />
    <Path d="M34 10a16 16 0 0 0 32 0l6 3a22 22 0 0 1-44 0z" fill="#3D2CA8" fillOpacity={0.6} />
    <Path d="M14 32l14-8" stroke="#FFFFFF" strokeOpacity={0.55} strokeWidth={3.5} {...round} />
  </G>
);

/**
 * The hole is a white disc, so the background does not show through it. The two strokes that are
 * hardly longer than a point become round dots through their caps, one on either side of the
 * slanted line.
 */
export const tag = (
  <G>
    <Path
      d="M12 12a8 8 0 0 1 6-3l32-2a10 10 0 0 1 8 3l35 36a9 9 0 0 1 0 13l-33 33a9 9 0 0 1-13 0l-36-35a10 10 0 0 1-3-8l2-31a8 8 0 0 1 2-6z"
      fill="@mint"
    />
    <Circle cx={29} cy={28} r={8} fill="#FFFFFF" />
    <Path d="M46 62l22-10M49 47l1 1M65 66l1 1" stroke="#FFFFFF" strokeWidth={6} {...round} />
  </G>
);

/**
 * The flap is a dark layer at a fifth of full strength rather than a colour of its own, so it
 * shades whatever `paint` is passed. Its upper corners repeat the case's radius of 12.
 */
export const briefcase = (paint = '@blue') => (
  <G>
    <Path d="M34 28v-8a8 8 0 0 1 8-8h16a8 8 0 0 1 8 8v8" stroke="#4C7DFF" strokeWidth={7} {...round} />
    <Rect x={5} y={26} width={90} height={64} rx={12} fill={paint} />
    <Path
      d="M5 38a12 12 0 0 1 12-12h66a12 12 0 0 1 12 12v9c-13 8-28 12-45 12s-32-4-45-12z"
      fill="#0B1B45"
      fillOpacity={0.2}
    />
    <Rect x={42} y={50} width={16} height={14} rx={4} fill="@gold" />
  </G>
);

/** Somebody: a sign, no likeness, so that it stays clear where it is small. */
export const person = (paint = '@blue', lit = true) => (
  <G>
    <Path d="M50 55c24 0 39 13 42 34a6 6 0 0 1-6 7h-72a6 6 0 0 1-6-7c3-21 18-34 42-34z" fill={paint} />
    <Circle cx={50} cy={26} r={22.5} fill={paint} />
    {lit && (
      <G {...round} stroke="#FFFFFF" strokeWidth={4}>
        <Path d="M35 22a16 16 0 0 1 10-10" strokeOpacity={0.7} />
        <Path d="M18 80c4-8 9-12 17-14" strokeOpacity={0.4} />
      </G>
    )}
  </G>
);

export const gamepad = (
  <G>
    <Path
      d="M30 22h40c19 0 29 21 29 45c0 14-14 18-22 6l-7-9h-40l-7 9c-8 12-22 8-22-6c0-24 10-45 29-45z"
      fill="@violet"
    />
    <Path d="M32 36v18M23 45h18" stroke="#FFFFFF" strokeWidth={6.5} {...round} />
    <Circle cx={66} cy={50} r={5} fill="@gold" />
    <Circle cx={77} cy={40} r={5} fill="@coral" />
    <Path d="M18 32c3-4 7-5 12-5h12" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={3} {...round} />
  </G>
);

/**
 * The level lines end on the outline: 14 above or below the centre, a circle of radius 44 is about
 * 41.7 wide to either side, which gives 8.3 to 91.7. A new radius needs new line ends.
 */
export const globe = (
  <G>
    <Circle cx={50} cy={50} r={44} fill="@blue" />
    <Path
      d="M50 6c-26 24-26 64 0 88c26-24 26-64 0-88zM8 36h84M8 64h84"
      stroke="#FFFFFF"
      strokeOpacity={0.75}
      strokeWidth={4}
      {...round}
    />
  </G>
);

/** Somebody in front of others, who end a little before the outline. */
const inFront = (others: ReactNode) => (
  <G>
    <Defs>
      <ClipPath id="behind">
        <Path d="M-150-150v400h400v-400zM29 46a29 29 0 1 1 42 0c18 6 28 20 29 44v30h-100v-30c1-24 11-38 29-44z" />
      </ClipPath>
    </Defs>
    <G clipPath="url(#behind)">{others}</G>
    {person()}
  </G>
);

/**
 * `inFront` clips the second figure with a large square and a hole that runs the opposite way
 * round, so the hole is left out. The hole's arc of radius 29 shares its centre with the front
 * head of 22.5, which leaves a clear rim of 6.5 on any background. The two scales put both
 * figures' lower edges near 92.5, and the pair spans about 4 to 98.
 */
export const friends = (
  <G transform="translate(-3 13) scale(.83)">
    {inFront(<G transform="translate(45 15) scale(.84)">{person('@violet', false)}</G>)}
  </G>
);

/**
 * Shares the clip id `behind` with `friends`, which works because both use the same outline. The
 * figures at the sides are unlit and smaller, reach from about 3 to 97, and end near the same
 * lower edge as the front one, about 84.
 */
export const crowd = (
  <G transform="translate(17 21) scale(.66)">
    {inFront(
      <G>
        <G transform="translate(-28 20) scale(.79)">{person('@coral', false)}</G>
        <G transform="translate(49 20) scale(.79)">{person('@mint', false)}</G>
      </G>,
    )}
  </G>
);

/**
 * The same rectangle 4 lower gives the card its thickness. At a scale of .36 the figure takes up
 * about 15 to 45 across, clear of the lines that start at 58.
 */
export const idCard = (
  <G>
    <Rect x={3} y={20} width={94} height={66} rx={11} fill="#123A9E" />
    <Rect x={3} y={16} width={94} height={66} rx={11} fill="@paper" />
    <Path d="M14 16h72a11 11 0 0 1 11 11v5h-94v-5a11 11 0 0 1 11-11z" fill="@blue" />
    <G transform="translate(12 38) scale(.36)">{person('@blue')}</G>
    <Path d="M58 46h27M58 57h27M58 68h15" stroke="#B9CDEB" strokeWidth={5} {...round} />
  </G>
);

/**
 * The handle is painted first and starts inside the cup, whose right side is at 80, so its open
 * ends stay hidden.
 */
export const cup = (
  <G>
    <Path d="M30 6c-5 6 5 9 0 16M46 6c-5 6 5 9 0 16M62 6c-5 6 5 9 0 16" stroke="#B9CDEB" strokeWidth={5} {...round} />
    <Path d="M72 42h9a13 13 0 0 1 0 26h-12" stroke="@royal" strokeWidth={8} {...round} />
    <Path d="M12 32h64a4 4 0 0 1 4 4v28a24 24 0 0 1-24 24h-24a24 24 0 0 1-24-24v-28a4 4 0 0 1 4-4z" fill="@blue" />
    <Path d="M17 41v20a16 16 0 0 0 5 11" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={4} {...round} />
    <Rect x={6} y={88} width={76} height={7} rx={3.5} fill="@sky" />
  </G>
);

/**
 * The goods come first and reach below the basket's rim at 42, the red one down to 49, so they
 * seem to lie inside.
 */
export const basket = (
  <G>
    <Circle cx={36} cy={34} r={15} fill="@coral" />
    <Circle cx={62} cy={32} r={13} fill="@gold" />
    <Path d="M76 44c-2-16 0-26 8-34c5 9 5 22 0 34z" fill="@green" />
    <Path d="M6 42h88a4 4 0 0 1 4 5l-9 39a8 8 0 0 1-8 6h-62a8 8 0 0 1-8-6l-9-39a4 4 0 0 1 4-5z" fill="@blue" />
    <Path d="M30 54l4 26M50 54v26M70 54l-4 26" stroke="#FFFFFF" strokeOpacity={0.65} strokeWidth={5} {...round} />
  </G>
);

/** A service bell on a counter. */
export const serviceBell = (
  <G>
    <Circle cx={50} cy={20} r={7} fill="@amber" />
    <Path d="M12 72c0-24 16-44 38-44s38 20 38 44z" fill="@gold" />
    <Path d="M24 62c2-12 8-20 17-24" stroke="#FFFFFF" strokeOpacity={0.75} strokeWidth={5} {...round} />
    <Rect x={4} y={70} width={92} height={15} rx={7} fill="@royal" />
  </G>
);
