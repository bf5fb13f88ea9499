/*
 * Bundles the affiliate header bitmap, found by a path fixed at build time.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_affiliate_header/Bitmap.webp') as ImageSourcePropType;
