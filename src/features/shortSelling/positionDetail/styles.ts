import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

export const PositionStyle = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingBottom: 10 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 26, marginBottom: 6 },
  icon: { width: 20, height: 20, borderRadius: 10 },
  name: { flexShrink: 1, fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.black },
  /** A value that doesn't fit beside its label stands below it. */
  row: { flexWrap: 'wrap', paddingHorizontal: 0, paddingVertical: 5 },
  value: { flexGrow: 1 },
  /** Two beside each other, or one where letters are large. */
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 8 },
  tile: { flexBasis: 120, minHeight: 56, paddingHorizontal: 10, paddingVertical: 6 },
  bold: { fontFamily: fontFamily.primary.bold, fontSize: 15 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  button: { flexGrow: 1, flexBasis: 88, width: 'auto' },
  single: { marginTop: 18 },
  total: { borderBottomWidth: 0, marginBottom: 12 },
});
