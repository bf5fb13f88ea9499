/*
 * Bundles the pet background, which is stored with the other pet images.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../pets/bg/Bitmap.webp') as ImageSourcePropType;
