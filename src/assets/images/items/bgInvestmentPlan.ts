/*
 * Bundles the investment plan card as a typed image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_investment_plan/card.webp') as ImageSourcePropType;
