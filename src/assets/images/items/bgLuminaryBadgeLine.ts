/*
 * Bundles the luminary line bitmap, taken from the referral badge's folder.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_referral_lunmin_badge/Bitmap.webp') as ImageSourcePropType;
