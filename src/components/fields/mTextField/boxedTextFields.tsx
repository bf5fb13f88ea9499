import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';
import { MTextField, type MTextFieldProps } from './MTextField';

const noLine = { lineWidth: 0, activeLineWidth: 0, disabledLineWidth: 0, isLabelCentred: true };

/** The text field in a filled box, for dark screens. */
export function MFilledTextField({ inputContainerStyle, ...rest }: MTextFieldProps) {
  return <MTextField {...noLine} {...rest} inputContainerStyle={[styles.box, styles.filled, inputContainerStyle]} />;
}

/** The text field in a bordered box. */
export function MOutlinedTextField({ inputContainerStyle, ...rest }: MTextFieldProps) {
  return <MTextField {...noLine} {...rest} inputContainerStyle={[styles.box, styles.outlined, inputContainerStyle]} />;
}

const styles = StyleSheet.create({
  box: { minHeight: 60, paddingHorizontal: 15, paddingVertical: 8, borderRadius: 10 },
  filled: { backgroundColor: Colors.white11 },
  outlined: { borderWidth: 1, borderColor: Colors.gray90 },
});
