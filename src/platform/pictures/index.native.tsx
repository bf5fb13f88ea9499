import { Animated, type ImageSourcePropType } from 'react-native';
import type { GroundProps } from './types';

/** Has pictures on their way before something draws them. On a phone they are there. */
export const fetchPictures = (..._pictures: ImageSourcePropType[]) => undefined;

/** A picture that covers the place behind something, and says nothing. */
export const Ground = ({ source, style }: GroundProps) => (
  <Animated.Image source={source} resizeMode="cover" accessible={false} style={style} />
);
