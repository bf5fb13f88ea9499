/*
 * Bundles the order pool card through a path fixed at build time.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_order_pool/card.webp') as ImageSourcePropType;
