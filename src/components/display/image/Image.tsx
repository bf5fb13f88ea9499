import { type ImageProps, type ImageSourcePropType, Image as PlainImage } from 'react-native';

interface Props extends Omit<ImageProps, 'source'> {
  /** The address of a picture, or one of our own. */
  source?: ImageSourcePropType | string | null;
}

/** A picture. One without an address draws nothing but keeps its place. */
export function Image({ source, ...rest }: Props) {
  const given = typeof source === 'string' ? { uri: source } : source;
  const isEmpty = !given || (typeof given === 'object' && 'uri' in given && !given.uri);
  return <PlainImage {...rest} source={isEmpty ? undefined : given} />;
}
