/*
 * Bundles the referral card image as a typed source for image components.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_referral_us/card.webp') as ImageSourcePropType;
