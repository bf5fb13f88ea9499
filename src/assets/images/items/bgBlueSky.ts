/*
 * Bundles the blue sky bitmap and types it as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_blue_sky/Bitmap.webp') as ImageSourcePropType;
