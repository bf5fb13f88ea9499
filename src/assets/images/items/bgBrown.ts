/*
 * Bundles the brown bitmap; the path cannot be computed at run time.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_brown/Bitmap.webp') as ImageSourcePropType;
