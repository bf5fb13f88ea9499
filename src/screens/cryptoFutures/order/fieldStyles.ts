import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';

/** What the fields of the form have in common. */
export const fieldStyles = StyleSheet.create({
  label: { fontSize: 12, lineHeight: 16, color: Colors.fuscousGray },
  row: { minHeight: 44, marginTop: 6, justifyContent: 'center' },
});
