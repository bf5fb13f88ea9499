/*
 * Draws one horizontal dashed stroke across `width` and hides it from screen readers, as it says
 * nothing.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Colors } from '../../../theme';

interface LineDashProps {
  width?: number;
  /**
   * Sets the room of the drawing only: the stroke stays 1 thick at its top edge, whatever the
   * height.
   */
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A dashed line that separates two parts. */
export const LineDash = ({ width = 100, height = 2, color = Colors.silverChalice, style }: LineDashProps) => (
  <View aria-hidden style={style}>
    <Svg width={width} height={height}>
      <Line
        x1={0}
        y1={0}
        x2={width}
        y2={0}
        stroke={color}
        strokeWidth={1}
        strokeDasharray="5,8"
        strokeLinecap="round"
      />
    </Svg>
  </View>
);
