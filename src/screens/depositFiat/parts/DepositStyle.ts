import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** What the payment instructions have in common. */
export const DepositStyle = StyleSheet.create({
  confirmRow: { flexDirection: 'row', columnGap: 10, paddingVertical: 8 },
  /** The ground under amounts and account numbers. */
  facts: {
    marginVertical: 12,
    paddingHorizontal: 15,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: '#EEF4FE',
  },
  text: { fontSize: 13, lineHeight: 20, color: '#2D2D2D' },
  strong: { fontFamily: fontFamily.primary.bold },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
  guide: { alignSelf: 'flex-start', minHeight: 44 },
  noteText: {
    fontFamily: fontFamily.primary.italic,
    fontSize: 13,
    lineHeight: 19,
    color: '#6E6E6E',
    textAlign: 'center',
    margin: 20,
  },
});
