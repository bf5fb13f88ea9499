/*
 * Draws a grey envelope from two subpaths, raised flap and body. It spans 13 by 13 units, taller
 * than icNewEmail, so the two need different viewBoxes.
 */
import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '../drawing';

/** An opened envelope. Box and size are the caller's. */
const OldEmail: Drawing = (settings) => (
  <Svg {...settings}>
    <Path
      fill="#949AA9"
      d="M5.800.200c.400-.300 1-.300 1.400 0l5.200 3.300c.400.200.600.600.600 1v.200l-6.500 4l-6.500-4v-.200c0-.400.200-.800.600-1zM0 6l6 3.700c.300.200.700.200 1 0l6-3.700v5.600c0 .800-.600 1.400-1.400 1.400h-10.200c-.800 0-1.400-.600-1.400-1.400z"
    />
  </Svg>
);
export default OldEmail;
