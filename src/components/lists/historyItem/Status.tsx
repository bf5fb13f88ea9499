import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
import { Text } from '../../display/text';

interface StatusProps {
  /** A text key, or the text itself. */
  label?: string;
  /** The colour of the text: there is no background. */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The status of a row. */
export const Status = ({ label, backgroundColor = Colors.mariner, containerStyle, textStyle }: StatusProps) => (
  <View style={containerStyle}>
    <Text value={label} numberOfLines={2} style={[styles.text, { color: backgroundColor }, textStyle]} />
  </View>
);

const styles = StyleSheet.create({
  text: { fontFamily: fontFamily.primary.medium, fontSize: 13, letterSpacing: 0.2 },
});
