/*
 * Styles one entry of the sign-in list: label and value share a line, where the value takes the
 * remaining width and ends at the right edge.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

export const LoginActivityStyle = StyleSheet.create({
  row: { paddingHorizontal: MainHorizontal },
  lines: { paddingVertical: 14, gap: 6 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { minWidth: '25%', marginRight: 10, fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
  value: { flex: 1, fontFamily: fontFamily.primary.medium, fontSize: 14, lineHeight: 19, textAlign: 'right' },
});
