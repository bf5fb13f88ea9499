import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';

export const PDFViewerStyle = StyleSheet.create({
  document: { flex: 1, backgroundColor: Colors.alabaster },
  pressed: { opacity: 0.6 },
});
