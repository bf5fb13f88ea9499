/*
 * Bundles the gift background, which is stored with the other gift images.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/bg/Bitmap.webp') as ImageSourcePropType;
