/*
 * Bundles the testimonial card; the path must match the folder's spelling.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_testimonal/card.webp') as ImageSourcePropType;
