/*
 * Bundles the blue circle bitmap, so importers need not know its folder.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_blue_circle/Bitmap.webp') as ImageSourcePropType;
