/*
 * Bundles the headhunter line bitmap, taken from the referral badge's folder.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_refferal_headhunter_badge/Bitmap.webp') as ImageSourcePropType;
