import { G, Path } from 'react-native-svg';
import { painting } from '../ink';

/** The foot of a ticket: torn off from what stands above it, with a scalloped edge. */
const scallops = Array.from({ length: 15 }, () => 'a11.5 11.5 0 0 1-23 0').join('');

export default painting(
  345,
  380,
  <G>
    <Path d={`M0 0h345v6a14 14 0 0 0 0 28v334${scallops}v-334a14 14 0 0 0 0-28z`} fill="#FFFFFF" />
    <Path d="M24 20h297" stroke="#C3CCDA" strokeWidth={2} strokeDasharray="7 7" strokeLinecap="round" />
  </G>,
);
