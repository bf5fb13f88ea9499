/*
 * Bundles the small dark bitmap, kept in a folder of its own.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_dark_small/Bitmap.webp') as ImageSourcePropType;
