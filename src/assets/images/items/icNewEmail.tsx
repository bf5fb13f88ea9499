import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '../drawing';

/** A closed envelope. Box and size are the caller's. */
const NewEmail: Drawing = (settings) => (
  <Svg {...settings}>
    <Path
      fill="#FF9F00"
      fillRule="evenodd"
      d="M1.3 0h10.4c.7 0 1.3.6 1.3 1.3v7.8c0 .7-.6 1.3-1.3 1.3h-10.4c-.7 0-1.3-.6-1.3-1.3v-7.8c0-.7.6-1.3 1.3-1.3zM1.3 2.6l5.2 3.250l5.2-3.250v-1.3l-5.2 3.250l-5.2-3.250z"
    />
  </Svg>
);
export default NewEmail;
