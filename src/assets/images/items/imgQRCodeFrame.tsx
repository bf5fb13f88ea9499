/*
 * Frames a square of 240 with four rounded corners and leaves the sides open between them. One
 * corner path is drawn four times, and the group around them gives all four the same stroke width
 * and caps.
 */
import { G, Path } from 'react-native-svg';
import { painting } from '../ink';

/**
 * The top left corner, from 4 62 up and round to 62 4. The other three are this path turned about
 * 120 120, the middle of the box, so a change of the box's size must change that point too.
 */
const corner = 'M4 62v-34a24 24 0 0 1 24-24h34';

export default painting(
  240,
  240,
  <G strokeWidth={7} strokeLinecap="round">
    <Path d={corner} stroke="#62ADFF" />
    <Path d={corner} stroke="#1F78FF" transform="rotate(90 120 120)" />
    <Path d={corner} stroke="#2334D0" transform="rotate(180 120 120)" />
    <Path d={corner} stroke="#1F78FF" transform="rotate(270 120 120)" />
  </G>,
);
