import type { ImageSourcePropType } from 'react-native';

export default require('../bg_starting/Bitmap.png') as ImageSourcePropType;
