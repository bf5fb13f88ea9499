/*
 * Bundles the deposit item image; folder and file names must match the disk.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_item_deposite/deposite.png') as ImageSourcePropType;
