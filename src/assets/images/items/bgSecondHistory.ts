/*
 * Bundles the second market history image through a literal path.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_2ndmarket_history/Second.png') as ImageSourcePropType;
