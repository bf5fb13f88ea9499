/*
 * Turns values into shares of their sum and draws each as a wedge that begins where the one before
 * it ended.
 */
import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

interface Slice {
  value: number;
  /**
   * Also the key of the slice, so no two slices may share a colour.
   */
  color: string;
}

const radius = 100;
/**
 * A quarter turn is taken off so that 0 lies at the top: 0 gives (0, -100) and 0.25 gives (100,
 * 0), as y grows downwards in SVG.
 */
const point = (part: number) => {
  const angle = 2 * Math.PI * part - Math.PI / 2;
  return `${(radius * Math.cos(angle)).toFixed(3)} ${(radius * Math.sin(angle)).toFixed(3)}`;
};

/** Parts of a whole as slices, from the top and with the clock. Less than nothing has no slice. */
export function Pie({ slices, size }: { slices: Slice[]; size: number }) {
  // Negative values count as 0 in the sum too, so the remaining slices still fill the circle.
  const values = slices.map(({ value }) => Math.max(value, 0));
  const total = values.reduce((sum, value) => sum + value, 0);
  let end = 0;
  return (
    <View aria-hidden style={{ height: size, alignItems: 'center' }}>
      <Svg width={size} height={size} viewBox="-104 -104 208 208">
        {slices.map(({ color }, at) => {
          // With nothing to divide, each part is 0 and no slice is drawn.
          const part = total > 0 ? (values[at] ?? 0) / total : 0;
          const start = end;
          end += part;
          if (part === 0) return null;
          // An arc that ends where it starts draws nothing, so a slice that is practically the
          // whole becomes a circle.
          if (part > 0.9999) return <Circle key={color} r={radius} fill={color} />;
          // The flag picks the longer way round for more than half. Values 50 and 150 give parts
          // 0.25 and 0.75; the second runs from 0.25 to 1 with the flag set.
          const arc = `A${radius} ${radius} 0 ${Number(part > 0.5)} 1 ${point(end)}`;
          return <Path key={color} d={`M0 0L${point(start)}${arc}Z`} fill={color} stroke="#FFFFFF" strokeWidth={1.5} />;
        })}
      </Svg>
    </View>
  );
}
