import type { ImageSourcePropType } from 'react-native';

export default require('../bg_dark/Bitmap.png') as ImageSourcePropType;
