import type { ReactNode } from 'react';
import {
  ImageBackground,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { GlobalStyle } from '../../../theme';

interface CardItemProps {
  children?: ReactNode;
  bgImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  'aria-label'?: string;
}

/** A card on a picture that can be pressed. */
export function CardItem({ children, bgImage, style, containerStyle, onPress, disabled, ...rest }: CardItemProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.container, containerStyle, pressed && styles.pressed]}
    >
      <ImageBackground source={bgImage} imageStyle={styles.picture} style={[GlobalStyle.common.cardContainer, style]}>
        {children}
      </ImageBackground>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  pressed: { opacity: 0.8 },
});
