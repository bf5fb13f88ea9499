import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const balloon = (paint = '@coral') => (
  <G>
    <Path d="M50 72c-4 8 5 12 0 27" stroke="#B9CDEB" strokeWidth={2.5} {...round} />
    <Path d="M50 70l-6 9h12z" fill={paint} stroke={paint} strokeWidth={3} {...round} />
    <Path d="M50 2c19 0 31 14 31 33s-15 38-31 38s-31-19-31-38s12-33 31-33z" fill={paint} />
    <Path d="M29 34c0-11 5-18 13-21" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4.5} {...round} />
  </G>
);

export const cake = (
  <G>
    {[30, 50, 70].map((x) => (
      <G key={x}>
        <Rect x={x - 3} y={16} width={6} height={20} rx={2} fill={x === 50 ? '@blue' : '@mint'} />
        <Path d={`M${x} 2c5 5 5 11 0 12c-5-1-5-7 0-12z`} fill="@gold" />
      </G>
    ))}
    <Rect x={18} y={34} width={64} height={28} rx={8} fill="@rose" />
    <Path
      d="M18 42a8 8 0 0 1 8-8h48a8 8 0 0 1 8 8v6c0 6-8 6-8 0c0-5-8-5-8 0v4c0 6-9 6-9 0v-4c0-5-8-5-8 0c0 7-9 7-9 0c0-5-8-5-8 0v6c0 6-8 6-8 0v-6c0-4-8-4-8 0z"
      fill="#FFFFFF"
    />
    <Rect x={6} y={60} width={88} height={30} rx={9} fill="@violet" />
    <Path
      d="M6 69a9 9 0 0 1 9-9h70a9 9 0 0 1 9 9v4c0 6-9 6-9 0c0-5-9-5-9 0v4c0 6-10 6-10 0v-4c0-5-9-5-9 0c0 7-10 7-10 0c0-5-9-5-9 0v6c0 6-10 6-10 0v-6c0-5-9-5-9 0c0 6-13 6-13 0z"
      fill="#FFF3C4"
    />
    <Ellipse cx={50} cy={92} rx={50} ry={6} fill="@sky" />
  </G>
);

export const cloud = (opacity = 1) => (
  <G opacity={opacity}>
    <Path d="M28 74a20 20 0 0 1-2-40a27 27 0 0 1 51-4a22 22 0 0 1 1 44z" fill="@ice" />
    <Circle cx={44} cy={38} r={10} fill="#FFFFFF" />
  </G>
);
