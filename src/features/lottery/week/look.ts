import type { ViewStyle } from 'react-native';
import type { BallColors } from '../balls';

const clear = 'transparent';

/** How a result card looks on the purple picture of the running week. */
export const purpleLook: {
  colors: BallColors;
  itemColors: BallColors;
  itemNumLastColors: BallColors;
  itemLastStyle: ViewStyle;
  containerStyle: ViewStyle;
} = {
  colors: [clear, clear],
  itemColors: ['#8B00E8', '#260E78'],
  itemNumLastColors: ['#780E5A', '#8B00E8'],
  itemLastStyle: { borderWidth: 2, borderColor: '#E986FF' },
  containerStyle: { marginTop: 0, marginHorizontal: 0 },
};
