/*
 * Bundles the luminary badge card, a PNG, as a typed source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_luminary_badge/card.png') as ImageSourcePropType;
