import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { COLOR_DOWN, COLOR_UP } from '../../../tables';

/** Candles as [where, the lowest price, where the body begins, where it ends, the highest price]: the foot is 0. */
const candles: [x: number, low: number, from: number, to: number, high: number][] = [
  [0, 10, 34, 84, 108],
  [50, 44, 62, 102, 128],
  [100, 52, 84, 70, 120],
  [150, 62, 76, 148, 166],
  [200, 118, 142, 196, 216],
  [250, 150, 190, 170, 224],
  [300, 168, 180, 262, 284],
];
const foot = 430;

/** The ground of a result: a market that rises at the right, or one that falls at the left. */
export function ResultPicture({ isWin }: { isWin: boolean }) {
  const glow = isWin ? '#6D1FB3' : '#8F2F1E';
  const left = isWin ? 520 : 46;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 896 519">
      <Defs>
        <LinearGradient id="night" x1="0" y1="0" x2={isWin ? '1' : '0'} y2="1">
          <Stop offset="0" stopColor="#0A1030" />
          <Stop offset="0.6" stopColor="#10143F" />
          <Stop offset="1" stopColor={glow} />
        </LinearGradient>
      </Defs>
      <Rect width={896} height={519} rx={28} fill="url(#night)" />
      <Circle cx={isWin ? 716 : 200} cy={270} r={210} fill={glow} fillOpacity={0.16} />
      <Circle cx={isWin ? 716 : 200} cy={270} r={140} fill={glow} fillOpacity={0.2} />
      <G opacity={0.9}>
        {candles.map(([x, low, from, to, high]) => {
          // A fall is the same market in a mirror.
          const at = left + (isWin ? x : 300 - x);
          const rises = isWin ? to > from : to < from;
          const color = rises ? COLOR_UP : COLOR_DOWN;
          return (
            <G key={x}>
              <Rect x={at + 13} y={foot - high} width={4} height={high - low} rx={2} fill={color} />
              <Rect x={at} y={foot - Math.max(from, to)} width={30} height={Math.abs(to - from)} rx={5} fill={color} />
            </G>
          );
        })}
      </G>
      <Path
        d={
          isWin
            ? 'M520 330C610 300 700 250 790 110m-46 22 48-26 8 54'
            : 'M60 110C150 250 240 300 330 330m-50-34 54 36-58 26'
        }
        fill="none"
        stroke="#D4DBED"
        strokeOpacity={0.5}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
