/*
 * Bundles the bitmap for the active referral reward, stored as a PNG.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../referral_us_reward_active/Bitmap.png') as ImageSourcePropType;
