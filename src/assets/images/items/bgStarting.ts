/*
 * Bundles the starting bitmap, so importers depend on this name alone.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_starting/Bitmap.webp') as ImageSourcePropType;
