/*
 * Exports a PNG as an image source; its path must match the `file` of `imgDepositFund` in
 * source/cards.tsx.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_deposit_funds/img.png') as ImageSourcePropType;
