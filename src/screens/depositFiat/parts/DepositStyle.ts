import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** What the payment instructions have in common. */
export const DepositStyle = StyleSheet.create({
  confirmRow: { flexDirection: 'row', columnGap: 10, paddingVertical: 8 },
  confirmContent: { paddingVertical: 15 },
  text: { fontSize: 13, lineHeight: 20, color: '#2D2D2D' },
  strong: { fontFamily: fontFamily.primary.bold },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
  guide: { alignSelf: 'flex-start', minHeight: 44 },
  sendTo: { fontFamily: fontFamily.primary.medium, fontSize: 14, lineHeight: 22, color: '#6E7180' },
  sendToValue: { fontFamily: fontFamily.primary.medium, color: '#272738' },
  noteText: {
    fontFamily: fontFamily.primary.italic,
    fontSize: 13,
    lineHeight: 19,
    color: '#6E6E6E',
    textAlign: 'center',
    margin: 20,
  },
});
