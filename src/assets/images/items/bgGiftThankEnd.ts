/*
 * Bundles the closing thank-you bitmap from the gifts folder as a PNG.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/end_thank/Bitmap.png') as ImageSourcePropType;
