import { Animated, type ImageSourcePropType, type ViewStyle } from 'react-native';
import type { GroundProps } from './types';

const addressOf = (picture: ImageSourcePropType) => (picture as { uri: string }).uri;

/** Has pictures on their way before something draws them: else they would come after it, before somebody's eyes. */
export function fetchPictures(...pictures: ImageSourcePropType[]) {
  for (const picture of pictures) new Image().src = addressOf(picture);
}

/** The page draws it as soon as it has it; an image of the library's waits for a busy script. */
export const Ground = ({ source, style }: GroundProps) => (
  <Animated.View
    style={[
      style,
      {
        backgroundImage: `url(${addressOf(source)})`,
        backgroundSize: 'cover',
        backgroundPosition: 'center',
      } as ViewStyle,
    ]}
  />
);
