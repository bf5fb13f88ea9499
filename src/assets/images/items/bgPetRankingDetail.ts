/*
 * Bundles the ranking detail bitmap from the pets folder as a typed source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../pets/bg_ranking_detail/Bitmap.webp') as ImageSourcePropType;
