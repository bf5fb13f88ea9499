import type { ImageSourcePropType } from 'react-native';

export default require('../pets/bg/Bitmap.png') as ImageSourcePropType;
