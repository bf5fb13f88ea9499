/*
 * Bundles the first image of the third about block as a PNG.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../ic_about_block3_1.png') as ImageSourcePropType;
