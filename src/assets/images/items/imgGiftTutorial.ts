/*
 * Exports a PNG as an image source; its path must match the `file` of `imgGiftTutorial` in
 * source/events.tsx.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/tutorial/img.png') as ImageSourcePropType;
