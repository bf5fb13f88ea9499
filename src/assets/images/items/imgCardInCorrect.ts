/*
 * Bundles the incorrect-card PNG, the counterpart of imgCardCorrect.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_card_incorrect/img_card_incorrect.png') as ImageSourcePropType;
