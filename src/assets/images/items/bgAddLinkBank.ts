/*
 * Bundles the link-bank card image under a typed default export.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_add_link_bank/Card.webp') as ImageSourcePropType;
