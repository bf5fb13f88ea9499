/*
 * Bundles the second light sky bitmap, a separate asset in WebP form.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_light_sky_1/Bitmap.webp') as ImageSourcePropType;
