/*
 * Bundles the card referral PNG, typed as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../img_card_referral/Group.png') as ImageSourcePropType;
