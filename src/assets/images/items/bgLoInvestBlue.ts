/*
 * Bundles the blue invest image as a typed source for image components.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_lo_invest_blue/Blue.webp') as ImageSourcePropType;
