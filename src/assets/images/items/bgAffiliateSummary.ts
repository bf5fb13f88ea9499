/*
 * Bundles the affiliate summary bitmap as a source for React Native images.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_affiliate_summary/Bitmap.webp') as ImageSourcePropType;
