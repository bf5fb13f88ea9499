import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';

/** The sections of a filter. */
export const ActivityFilterStyle = StyleSheet.create({
  section: { marginBottom: 20 },
  label: { marginBottom: 15, fontSize: 10, letterSpacing: 2, textTransform: 'uppercase', color: Colors.fuscousGray },
});
