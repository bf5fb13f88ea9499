/*
 * Bundles the onboarding bitmap; moving the asset means changing this literal path.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_auth_onboard/Bitmap.webp') as ImageSourcePropType;
