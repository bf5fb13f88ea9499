/*
 * Bundles the budget card image; its capitalised file name must match exactly.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_hiw_budget/Card.png') as ImageSourcePropType;
