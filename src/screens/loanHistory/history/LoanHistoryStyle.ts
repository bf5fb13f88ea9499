/*
 * Spacing for the loan history: its overviews, the switch with two equally wide buttons, and the
 * footer under the lists.
 */
import { StyleSheet } from 'react-native';
import { MainHorizontal } from '../../../theme';

export const LoanHistoryStyle = StyleSheet.create({
  overview: { paddingHorizontal: MainHorizontal, paddingVertical: 10 },
  toggle: { marginVertical: 14 },
  buttons: { flexDirection: 'row', columnGap: 10 },
  button: { flex: 1, width: 'auto' },
  footer: { paddingHorizontal: MainHorizontal, paddingTop: 10 },
});
