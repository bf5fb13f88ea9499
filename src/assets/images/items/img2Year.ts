/*
 * Bundles the two-year gift bitmap, typed as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/img_2_year/Bitmap.png') as ImageSourcePropType;
