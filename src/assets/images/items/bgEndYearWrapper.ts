/*
 * Bundles the year-end wrapper image, a PNG named by a literal path.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_end_year/wrapper/Item.png') as ImageSourcePropType;
