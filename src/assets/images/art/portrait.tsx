/*
 * Builds busts of people from one set of shapes, varied by haircut and three paints. Each haircut
 * is a pair of outlines: the first is painted before the head, the second after the face, so hair
 * can both frame the head and fall over the forehead. The face takes the hair colour for its
 * brows, and its other colours are fixed. The finished people are elements made once, when the
 * module loads, so the haircuts and the builders have to be declared above them.
 */
import { Ellipse, G, Path } from 'react-native-svg';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Hair behind the head, and over it. */
const cuts = {
  short: [
    '',
    'M30.500 37c-1 0-3-4-3-9c0-16 9-25 23-25s23 9 23 25c0 5-2 9-3 9c-1-6-2-10-5-13c-9 2-21 0-27-5c-4 4-7 9-8 18z',
  ],
  long: [
    'M50 3c16 0 26 11 26 28c0 14 1 24 7 34c-9 7-20 9-33 9s-24-2-33-9c6-10 7-20 7-34c0-17 10-28 26-28z',
    'M30 40c-3-3-4-8-4-13c2-14 11-22 24-22s22 8 24 22c0 5-1 10-4 13c-1-9-6-16-14-21c-5 9-15 15-26 21z',
  ],
  bun: [
    'M50-6a10 10 0 1 1 0 20a10 10 0 1 1 0-20z',
    'M30.500 38c-2-2-4-6-4-11c0-14 10-22 23.500-22s23.500 8 23.500 22c0 5-2 9-4 11c-1-9-8-17-19.500-17s-18.500 8-19.500 17z',
  ],
  curls: [
    'M50 1c6 0 10 2 13 6c6 1 10 6 10 12c4 4 5 10 2 15c1 6-3 11-8 12h-34c-5-1-9-6-8-12c-3-5-2-11 2-15c0-6 4-11 10-12c3-4 7-6 13-6z',
    'M31 34c-3-1-4-5-2-8c-2-8 4-14 11-14h20c8 0 13 6 11 13c2 3 2 7 0 10c-3-1-5-4-5-7c-4 1-8-1-9-4c-4 2-9 1-11-2c-2 3-6 4-9 3c0 4-2 8-6 9z',
  ],
};

/** A friendly look. Everything is large enough to stay one where the picture is small. */
const face = (brows: string) => (
  <G>
    <Path
      d="M38 32.500c1.600-1.900 4.800-2.300 7-.8M55 31.700c2.200-1.500 5.400-1.100 7 .8"
      stroke={brows}
      strokeWidth={1.7}
      {...round}
    />
    {[42, 58].map((x) => (
      <G key={x}>
        <Ellipse cx={x} cy={38.5} rx={2.3} ry={2.9} fill="#2B1B22" />
        <Ellipse cx={x - 0.7} cy={37.4} rx={0.8} ry={0.9} fill="#FFFFFF" />
      </G>
    ))}
    <Ellipse cx={37.4} cy={44.6} rx={3.4} ry={2.1} fill="#F4527C" fillOpacity={0.24} />
    <Ellipse cx={62.6} cy={44.6} rx={3.4} ry={2.1} fill="#F4527C" fillOpacity={0.24} />
    <Path d="M48.400 43.400c1 .8 2.200 .8 3.200 0" stroke="#7A2B14" strokeOpacity={0.5} strokeWidth={1.4} {...round} />
    <Path
      d="M44.500 47.600c3.500 1.100 7.500 1.100 11 0c-.5 3.700-2.700 5.700-5.500 5.700s-5-2-5.500-5.700z"
      fill="#8E2B33"
    />
    <Path
      d="M44.500 47.600c3.500 1.100 7.500 1.100 11 0c-.1 .8-.3 1.500-.6 2.100c-3.100 .8-6.700 .8-9.800 0c-.3-.6-.5-1.300-.6-2.100z"
      fill="#FFFFFF"
    />
  </G>
);

/**
 * Order matters here. The back hair is painted twice, the second time as a dark veil of 0.16 that
 * sets it behind the head. The neck runs from y 48 to 73: the head, which ends at 58, covers its
 * top, and its lower end lies over the shirt from 62 on and forms the neckline.
 */
const portrait = (cut: keyof typeof cuts = 'short', shirt = '@blue', hair = '#33294F', skin = '#F5BE9B') => (
  <G>
    <Path d={cuts[cut][0]} fill={hair} />
    <Path d={cuts[cut][0]} fill="#0B1B45" fillOpacity={0.16} />
    <Path d="M50 62c25 0 40 11 43 28a6 6 0 0 1-6 7h-74a6 6 0 0 1-6-7c3-17 18-28 43-28z" fill={shirt} />
    <Path d="M40.500 48h19v14c0 7-4 11-9.500 11s-9.500-4-9.500-11z" fill={skin} />
    <Path d="M40.500 54c6 5 13 5 19 0v7c-6 6-15 5-19-1z" fill="#7A2B14" fillOpacity={0.25} />
    <Path
      d="M50 12c12 0 19.500 9 19.500 20.500c0 14-8.500 25.500-19.500 25.500s-19.500-11.500-19.500-25.500c0-11.500 7.500-20.500 19.500-20.500z"
      fill={skin}
    />
    <Path
      d="M57 13c8 3 12.500 10.500 12.500 19.500c0 14-8.500 25.500-19.500 25.500c-2 0-4-.4-6-1.200c12-5 19-20 13-43.800z"
      fill="#7A2B14"
      fillOpacity={0.08}
    />
    {face(hair)}
    <Path d={cuts[cut][1]} fill={hair} />
    <Path d="M36 15c3-4 7-6 11-6" stroke="#FFFFFF" strokeOpacity={0.22} strokeWidth={3} {...round} />
    <Path d="M17 84c3-7 9-11 16-13" stroke="#FFFFFF" strokeOpacity={0.4} strokeWidth={3.5} {...round} />
  </G>
);

/** The people of the larger pictures. Small ones take the sign of a person. */
export const ann = portrait('long', '@coral', '#7A4324', '#F8CDAE');
/**
 * Takes all four defaults, so a change to them changes this person and no other here.
 */
export const ben = portrait();
/**
 * The third paint colours the brows as well as the hair.
 */
export const cleo = portrait('curls', '@violet', '#241B2B', '#A9683F');
/**
 * This haircut starts at y -6, so a frame that cuts at 0 takes off the top of the knot.
 */
export const dana = portrait('bun', '@mint', '#B5651D', '#FFD9BD');
