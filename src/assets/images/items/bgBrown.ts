import type { ImageSourcePropType } from 'react-native';

export default require('../bg_brown/Bitmap.png') as ImageSourcePropType;
