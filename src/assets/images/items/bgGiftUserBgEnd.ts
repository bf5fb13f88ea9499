/*
 * Bundles the bitmap behind the user at the gift ending.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/end_user_bg/Bitmap.webp') as ImageSourcePropType;
