/*
 * Draws an orange envelope from two subpaths, flap and body. The shape spans 13 by 10.4 units, so
 * the caller's viewBox must cover that.
 */
import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '../drawing';

/** A closed envelope. Box and size are the caller's. */
const NewEmail: Drawing = (settings) => (
  <Svg {...settings}>
    <Path
      fill="#FF9F00"
      d="M1.400 0h10.200c.600 0 1.100.400 1.300.900l-6.400 3.900l-6.400-3.900c.200-.500.700-.900 1.300-.900zM0 2.100l6 3.700c.300.200.700.200 1 0l6-3.700v6.900c0 .800-.600 1.400-1.400 1.400h-10.200c-.800 0-1.400-.600-1.400-1.400z"
    />
  </Svg>
);
export default NewEmail;
