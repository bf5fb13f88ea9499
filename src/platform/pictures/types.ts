/*
 * Props of a picture that lies behind content, with a style that may be animated.
 */
import type { Animated, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface GroundProps {
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle> | Animated.WithAnimatedValue<StyleProp<ImageStyle>>;
}
