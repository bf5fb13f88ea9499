import type { ImageSourcePropType } from 'react-native';

export default require('../bg_refferal_headhunter_badge/Bitmap.png') as ImageSourcePropType;
