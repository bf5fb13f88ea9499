/*
 * Bundles the avatar image for the gift ending as a typed source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/end_user_avatar/avatar.webp') as ImageSourcePropType;
