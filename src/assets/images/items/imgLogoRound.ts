/*
 * Exports a PNG as an image source; its path must match the `file` of `imgLogoRound` in
 * source/cards.tsx.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_logo/img_logo_round.png') as ImageSourcePropType;
