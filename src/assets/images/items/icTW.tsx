import { Path } from 'react-native-svg';
import { social } from '../art/social';

export default social(
  '#23A6E8',
  <Path
    d="M9 26c10 4 19-1 19-11l2-3h-3c-3-4-9-2-8 3c-4 0-7-2-9-5c-1 4 0 7 3 9l-3 0c1 3 3 4 5 4c-2 2-4 3-6 3z"
    fill="#FFFFFF"
  />,
);
