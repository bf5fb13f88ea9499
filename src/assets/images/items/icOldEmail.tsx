import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '../drawing';

/** An opened envelope. Box and size are the caller's. */
const OldEmail: Drawing = (settings) => (
  <Svg {...settings}>
    <Path
      fill="#949AA9"
      fillRule="evenodd"
      d="M6.5 0l5.9 3.7c.4.2.6.6.6 1.1v6.9c0 .7-.6 1.3-1.3 1.3h-10.4c-.7 0-1.3-.6-1.3-1.3v-6.9c0-.5.2-.9.6-1.1zM1.4 4.8l5.1 3.2l5.1-3.2l-5.1-3.2z"
    />
  </Svg>
);
export default OldEmail;
