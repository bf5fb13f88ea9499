/*
 * Bundles the second image of the third about block as a PNG.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../ic_about_block3_2.png') as ImageSourcePropType;
