/*
 * Bundles the reward point PNG; Metro needs the literal require path.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../gifts/ic_reward_point.png') as ImageSourcePropType;
