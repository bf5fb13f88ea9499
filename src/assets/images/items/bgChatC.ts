/*
 * Bundles the chat bitmap from its own folder as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_chat_c/Bitmap.webp') as ImageSourcePropType;
