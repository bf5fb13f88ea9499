/*
 * Bundles the crypto credit card image, a PNG, for the borrow item.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_item_br_crypto_credit/card_cryptocredit.png') as ImageSourcePropType;
