/*
 * Bundles the membership item image, a PNG, as a typed source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_item_membership/membership.png') as ImageSourcePropType;
