/*
 * Holds the styles that the deposit page and its parts share, built once when the module loads;
 * the space at the bottom is therefore measured only then.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

const { bold, italic, semiBold } = fontFamily.primary;

/**
 * The card has no horizontal padding, so the texts inside it bring their own. Facts grow from a
 * basis of 120 with gaps of 20: a row of 300 takes two of them (260) and wraps the third, which
 * would need 400.
 */
export const CryptoDepositStyle = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  content: { paddingBottom: getHeightBottomSpace() + 20 },
  card: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    marginBottom: 10,
    paddingVertical: 15,
    borderWidth: 1,
    borderColor: '#2A2A2A',
    borderRadius: 20,
    backgroundColor: Colors.codGray16,
  },
  stablecoinNote: { paddingHorizontal: MainHorizontal, paddingTop: 15, lineHeight: 20, color: Colors.buttercup },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 12, padding: MainHorizontal },
  fact: { flexGrow: 1, flexBasis: 120 },
  factLabel: { fontSize: 13, lineHeight: 18, color: Colors.cadetBlue },
  factValue: { fontFamily: semiBold, fontSize: 14, lineHeight: 20, color: Colors.white },
  capWarning: { paddingHorizontal: MainHorizontal, paddingBottom: 5, lineHeight: 20, color: Colors.buttercup },
  notes: { paddingHorizontal: MainHorizontal, gap: 12 },
  noteTitle: { fontFamily: bold, fontSize: 16, lineHeight: 22, textAlign: 'center', color: Colors.white },
  note: { lineHeight: 20, textAlign: 'center', color: Colors.cadetBlue },
  italic: { fontFamily: italic },
  warning: { padding: 12, borderWidth: 1, borderColor: Colors.buttercup, borderRadius: 10 },
  warningText: { lineHeight: 20, textAlign: 'center', color: Colors.buttercup },
  link: { fontFamily: bold, textDecorationLine: 'underline' },
});
