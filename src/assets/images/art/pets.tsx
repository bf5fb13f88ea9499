import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const dog = (
  <G>
    <Path d="M14 44c-8-14-8-32 0-36c8-3 20 8 26 18zM86 44c8-14 8-32 0-36c-8-3-20 8-26 18z" fill="@amber" />
    <Path d="M50 14c26 0 40 16 40 40s-16 40-40 40s-40-16-40-40s14-40 40-40z" fill="@gold" />
    <Path
      d="M50 14c6 0 10 8 10 20c0 14 14 16 14 36c0 14-10 24-24 24s-24-10-24-24c0-20 14-22 14-36c0-12 4-20 10-20z"
      fill="#FFFFFF"
    />
    <Circle cx={32} cy={50} r={5.5} fill="#23262F" />
    <Circle cx={68} cy={50} r={5.5} fill="#23262F" />
    <Ellipse cx={50} cy={62} rx={8} ry={6} fill="#23262F" />
    <Path d="M44 76c0 12 12 12 12 0z" fill="@rose" />
    <Path d="M50 68v4c-4 6-11 5-13 1M50 72c4 6 11 5 13 1" stroke="#23262F" strokeWidth={3} {...round} />
  </G>
);

export const paw = (paint = '@coral') => (
  <G>
    <Ellipse cx={20} cy={42} rx={10} ry={13} fill={paint} />
    <Ellipse cx={39} cy={22} rx={10} ry={14} fill={paint} />
    <Ellipse cx={63} cy={22} rx={10} ry={14} fill={paint} />
    <Ellipse cx={82} cy={42} rx={10} ry={13} fill={paint} />
    <Path d="M51 44c16 0 28 18 28 32c0 12-10 16-18 13c-7-2-13-2-20 0c-8 3-18-1-18-13c0-14 12-32 28-32z" fill={paint} />
  </G>
);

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
