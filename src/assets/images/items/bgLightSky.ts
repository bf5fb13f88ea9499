/*
 * Bundles the light sky bitmap in its PNG form.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_light_sky/Bitmap.png') as ImageSourcePropType;
