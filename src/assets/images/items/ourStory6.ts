/*
 * Exports the bitmap img_6.webp as an image source; the cast types the result of `require`.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_our_story/img_6.webp') as ImageSourcePropType;
