import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, readable } from '../../../theme';
import { Text } from '../../display/text';
import { useOnDark } from '../../pages/wrapper/onDark';

interface StatusProps {
  /** A text key, or the text itself. */
  label?: string;
  /** The colour of the text: there is no background. */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The status of a row. */
export function Status({ label, backgroundColor = Colors.mariner, containerStyle, textStyle }: StatusProps) {
  const color = useOnDark() ? backgroundColor : readable(backgroundColor);
  return (
    <View style={containerStyle}>
      <Text value={label} numberOfLines={2} style={[styles.text, { color }, textStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: fontFamily.primary.medium, fontSize: 13, letterSpacing: 0.2 },
});
