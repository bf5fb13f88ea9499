/*
 * Bundles the slide 10 bitmap; `require` needs its path as a literal.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_end_year/slide_10/Bitmap.png') as ImageSourcePropType;
