/*
 * Bundles the reward ticket PNG, typed as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/ic_reward_ticket.png') as ImageSourcePropType;
