/*
 * Bundles the card image for the no-budget state as a typed source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_no_budget/Card.png') as ImageSourcePropType;
