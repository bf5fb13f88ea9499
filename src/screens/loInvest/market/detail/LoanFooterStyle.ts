/*
 * Styles the footer's two amounts: equal halves of one row, or a full row each when `whole` is
 * laid over `half`.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../../theme';

export const LoanFooterStyle = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 12, marginBottom: 12 },
  half: { flex: 1 },
  whole: { flexBasis: '100%' },
  label: { fontSize: 12, lineHeight: 17, color: Colors.fuscousGray },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.codGray },
});
