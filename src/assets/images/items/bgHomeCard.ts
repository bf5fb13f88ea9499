/*
 * Bundles the home card image and types it for image components.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_home_card/card.webp') as ImageSourcePropType;
