import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/bg/Bitmap.png') as ImageSourcePropType;
