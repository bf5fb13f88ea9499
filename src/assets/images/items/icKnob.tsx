/*
 * Draws a gold pointer that tapers downwards, with a round hub near its top.
 */
import { Circle, G, Path } from 'react-native-svg';
import { thing } from '../ink';

/**
 * The translucent brown shape comes first and reaches four units lower, so it shows as a shadow.
 */
export default thing(
  <G>
    <Path
      d="M50 98c-3 0-5-2-6-4l-22-48c-10-20 6-42 28-42s38 22 28 42l-22 48c-1 2-3 4-6 4z"
      fill="#8A4300"
      fillOpacity={0.35}
    />
    <Path d="M50 94c-3 0-5-2-6-4l-22-46c-9-20 6-42 28-42s37 22 28 42l-22 46c-1 2-3 4-6 4z" fill="@gold" />
    <Circle cx={50} cy={32} r={15} fill="@amber" />
    <Circle cx={50} cy={31} r={10} fill="@ice" />
    <Path d="M26 30a24 24 0 0 1 14-20" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={4} strokeLinecap="round" />
  </G>,
  50,
);
