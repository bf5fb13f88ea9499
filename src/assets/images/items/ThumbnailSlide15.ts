/*
 * Bundles the slide 15 bitmap, cast because `require` itself carries no image type.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_end_year/slide_15/Bitmap.png') as ImageSourcePropType;
