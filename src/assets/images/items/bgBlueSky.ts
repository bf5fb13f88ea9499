import type { ImageSourcePropType } from 'react-native';

export default require('../bg_blue_sky/Bitmap.png') as ImageSourcePropType;
