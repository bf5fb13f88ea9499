/*
 * Bundles the headhunter badge card as a typed image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_headhunter_badge/card.webp') as ImageSourcePropType;
