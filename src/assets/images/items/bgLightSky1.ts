import type { ImageSourcePropType } from 'react-native';

export default require('../bg_light_sky_1/Bitmap.png') as ImageSourcePropType;
