/*
 * Bundles the correct-card PNG, typed as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_card_correct/img_card_correct.png') as ImageSourcePropType;
