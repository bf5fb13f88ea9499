import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../../display/text';

/** An alert's body: nothing can be used before the identity is proved. */
export const RequiredKYC = ({ textStyle }: { textStyle?: StyleProp<TextStyle> }) => (
  <Text value="notifykyc.new_user_kyc" style={[styles.text, textStyle]} />
);

const styles = StyleSheet.create({ text: { fontSize: 15, lineHeight: 20, textAlign: 'center' } });
