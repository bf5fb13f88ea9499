import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Colors, fontFamily, fontSize } from '../../../theme';
import { Text } from '../../display/text';

interface LinkProps {
  /** A text key, or the text itself. */
  text?: string;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
}

/** Underlined text that can be pressed. */
export function Link({ text, onPress, style, containerStyle, disabled, testID }: LinkProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={[styles.container, containerStyle]}
    >
      {({ pressed }) => <Text value={text} style={[styles.text, style, pressed && styles.pressed]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: {
    textDecorationLine: 'underline',
    color: Colors.doveGray,
    fontFamily: fontFamily.primary.regular,
    fontSize: fontSize.small,
    lineHeight: 24,
    letterSpacing: 0,
  },
  pressed: { opacity: 0.6 },
});
