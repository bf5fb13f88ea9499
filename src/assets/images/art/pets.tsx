/*
 * Draws a dog and its things in a box of about 100 by 100, later shapes over earlier ones. The
 * head is one shared element: the sitting figure shrinks it to 0.62 and paints it last, over the
 * neck. Its middle stays put, as x 50 becomes 50 * 1.28 - 14 = 50 and then 50 * 0.62 + 19 = 50.
 * Legs are drawn once and mirrored, which turns x into 100 - x, so the foot at 24 gets a twin at
 * 76. The paw print is reused too, as the badge on the bowl.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/**
 * Round ends make the short toe lines and the mouth end softly; every stroked line here spreads
 * these two settings.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The puppy of the animated drawings. */
export const dog = (
  <G transform="translate(-14 -5) scale(1.28)">
    <Path d="M50 14C68 14 78 26 78 42C78 60 66 70 50 70C34 70 22 60 22 42C22 26 32 14 50 14Z" fill="@fur" />
    <Path d="M50 14C54 22 55 32 54.5 40H45.500C45 32 46 22 50 14Z" fill="#FFF3E2" />
    <Path
      d="M50 40C60 40 66.500 47 66 55.500C65.500 64 58.500 68.600 50 68.600C41.500 68.600 34.500 64 34 55.500C33.500 47 40 40 50 40Z"
      fill="#FFF3E2"
    />
    <Path d="M43 57.500C45 66.500 55 66.500 57 57.500Z" fill="#F4728A" />
    <Path
      d="M50 52V57M50 57C48 60.500 43.500 60 42 57.500M50 57C52 60.500 56.500 60 58 57.500"
      stroke="#3A2417"
      strokeWidth={1.8}
      {...round}
    />
    <Path
      d="M50 53.500C46.500 53.500 43.800 49.500 44.200 47.400C44.600 45.400 55.400 45.400 55.800 47.400C56.200 49.500 53.500 53.500 50 53.500Z"
      fill="#3A2417"
    />
    <Ellipse cx={37.5} cy={40} rx={4} ry={4.5} fill="#3A2417" />
    <Ellipse cx={62.5} cy={40} rx={4} ry={4.5} fill="#3A2417" />
    <Circle cx={36.3} cy={38.4} r={1.4} fill="#FFFFFF" />
    <Circle cx={61.3} cy={38.4} r={1.4} fill="#FFFFFF" />
    <Path transform="translate(33 27)" d="M0 0C-12-3-20 5-21 18C-22 28-15 33-9 28C-3 22 0 12 2 6Z" fill="#9A5A2A" />
    <Path
      transform="translate(67 27) scale(-1 1)"
      d="M0 0C-12-3-20 5-21 18C-22 28-15 33-9 28C-3 22 0 12 2 6Z"
      fill="#9A5A2A"
    />
  </G>
);

/** The same puppy, whole: it sits and looks at us. */
export const puppy = (
  <G>
    <Path d="M70 88c16 3 24-8 20-22" stroke="#B06E38" strokeWidth={8} {...round} />
    <Path d="M91 72c.5-2 .3-4-.6-6" stroke="#FFF3E2" strokeWidth={8} {...round} />
    <Path d="M50 38c14 0 21 13 24 29c3 17-2 29-24 29s-27-12-24-29c3-16 10-29 24-29z" fill="@fur" />
    <Path d="M50 44c8 3 12 12 11 25c0 8-4 14-11 14s-11-6-11-14c-1-13 3-22 11-25z" fill="#FFF3E2" />
    {[1, -1].map((side) => (
      <G key={side} transform={side < 0 ? 'translate(100 0) scale(-1 1)' : undefined}>
        <Path d="M36 70c-11-2-20 6-20 16c0 6 3 9 9 9h13z" fill="@fur" />
        <Path d="M36 70c-11-2-20 6-20 16" stroke="#9A5A2A" strokeOpacity={0.35} strokeWidth={1.6} {...round} />
        <Ellipse cx={24} cy={94} rx={11} ry={5.2} fill="#FFF3E2" />
        <Path d="M50 97h-7a6 6 0 0 1-6-6l1-20c.5-9 12-9 12 0z" fill="@fur" />
        <Ellipse cx={42.6} cy={94} rx={7.6} ry={5} fill="#FFF3E2" />
        <Path
          d="M40.500 94.500v3M44.700 94.500v3M20.500 94.500v3M25.500 94.500v3"
          stroke="#C99B6B"
          strokeWidth={1.2}
          {...round}
        />
      </G>
    ))}
    <Path d="M50 70v22" stroke="#9A5A2A" strokeOpacity={0.45} strokeWidth={1.6} {...round} />
    <Path d="M33 44c8 8 26 8 34 0" stroke="@blue" strokeWidth={6} {...round} />
    <Circle cx={50} cy={55} r={5} fill="@gold" />
    <G transform="translate(19 -9) scale(.62)">{dog}</G>
  </G>
);

/**
 * Toes and pad share one paint and mirror around x 51, not 50: the outer toes stand at 20 and 82,
 * the inner ones at 39 and 63. Allow for that one unit when centring the print on something.
 */
export const paw = (paint = '@coral') => (
  <G>
    <Ellipse cx={20} cy={42} rx={10} ry={13} fill={paint} />
    <Ellipse cx={39} cy={22} rx={10} ry={14} fill={paint} />
    <Ellipse cx={63} cy={22} rx={10} ry={14} fill={paint} />
    <Ellipse cx={82} cy={42} rx={10} ry={13} fill={paint} />
    <Path d="M51 44c16 0 28 18 28 32c0 12-10 16-18 13c-7-2-13-2-20 0c-8 3-18-1-18-13c0-14 12-32 28-32z" fill={paint} />
  </G>
);

/**
 * Drawn level and then turned 38 degrees anticlockwise, so the right end points up. While level
 * its ends reach a little past 0 and 100; the turn brings them back inside the box, so a smaller
 * angle may need a smaller bone.
 */
export const bone = (
  <G transform="rotate(-38 50 50)">
    <Path
      d="M22 40c-4-16-24-10-20 4c-8 4-6 16 0 18c-2 14 16 18 20 4h56c4 14 22 10 20-4c6-2 8-14 0-18c4-14-16-20-20-4z"
      fill="@ice"
      stroke="#B9CDEB"
      strokeWidth={2.5}
      {...round}
    />
  </G>
);

/**
 * The food comes first because the rim and the front must cover its flat lower edge at y 48. The
 * rim follows `full` as well: over food it is a brown tint at 0.6 that lets the food show through,
 * and in an empty bowl it is solid dark blue. The print is scaled to 0.28, which puts its axis at
 * 36 + 51 * 0.28, about 50.3.
 */
export const bowl = (full = true) => (
  <G>
    {full && (
      <G>
        <Path d="M18 48c4-18 14-26 22-18c4-12 18-12 22 0c10-6 18 4 20 18z" fill="@amber" />
        <Circle cx={34} cy={40} r={3} fill="#FFF3C4" />
        <Circle cx={54} cy={34} r={3} fill="#FFF3C4" />
        <Circle cx={68} cy={42} r={3} fill="#FFF3C4" />
      </G>
    )}
    <Ellipse cx={50} cy={48} rx={42} ry={7} fill={full ? '#C96A05' : '#123A9E'} fillOpacity={full ? 0.6 : 1} />
    <Path d="M8 48h84l8 32a8 8 0 0 1-8 10h-84a8 8 0 0 1-8-10z" fill="@blue" />
    <G transform="translate(36 54) scale(.28)">{paw('#FFFFFF')}</G>
    <Rect x={4} y={50} width={92} height={3} rx={1.5} fill="#FFFFFF" fillOpacity={0.5} />
  </G>
);
