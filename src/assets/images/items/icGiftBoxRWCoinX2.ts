/*
 * Bundles the x2 reward point PNG, typed as an image source.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/ic_reward_point_x2.png') as ImageSourcePropType;
