import type { ReactNode } from 'react';
import { ImageBackground, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface OnPictureProps {
  source: ImageSourcePropType;
  /** The picture, a purple one, is cut to the box and not drawn out to it. */
  isCut?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box as large as what it holds, on a picture. */
export const OnPicture = ({ source, isCut = false, style, children }: OnPictureProps) => (
  <ImageBackground
    source={source}
    resizeMode={isCut ? 'cover' : 'stretch'}
    // Browsers would draw it in its own size.
    imageStyle={styles.picture}
    style={[styles.box, isCut && styles.purple, style]}
  >
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  /** Light texts can be read before the picture has come. */
  purple: { backgroundColor: '#260E78' },
  picture: { width: '100%', height: '100%' },
});
