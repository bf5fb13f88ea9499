/*
 * Bundles the dark bitmap as a typed source for image components.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_dark/Bitmap.webp') as ImageSourcePropType;
