/*
 * Exports the bitmap img_9.webp as an image source; the cast types the result of `require`.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_our_story/img_9.webp') as ImageSourcePropType;
