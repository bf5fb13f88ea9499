/*
 * Bundles the home background, which resolves to the dark home bitmap.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_dark_home/Bitmap.webp') as ImageSourcePropType;
