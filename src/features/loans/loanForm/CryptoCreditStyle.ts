import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

const { bold, italic, regular, semiBold } = fontFamily.primary;

/** The questions of the loan forms: a label, and an amount beside its coin. */
export const CryptoCreditStyle = StyleSheet.create({
  // As high as its content, and more where there is room.
  body: { flex: 0, flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingTop: 24, paddingBottom: 24 },
  title: { fontFamily: bold, fontSize: 18, lineHeight: 24, marginBottom: 10, color: Colors.primary },
  group: { marginTop: 22 },
  labelRow: { alignSelf: 'flex-start', minHeight: 24 },
  label: { fontFamily: semiBold, fontSize: 15, lineHeight: 20, color: Colors.primary },
  inputRow: { flexDirection: 'row', columnGap: 12 },
  input: { flex: 1 },
  wholeInput: { flexBasis: '100%' },
  coin: { maxWidth: '60%' },
  wholeCoin: { maxWidth: '100%' },
  error: { marginTop: 4, fontSize: 12, lineHeight: 16, color: Colors.persianRed },
  /** What is there of the coin, and the switch beside it. */
  balanceRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  balance: { flexShrink: 1, fontFamily: regular, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  isolate: { fontFamily: italic, fontSize: 13, color: Colors.doveGray2 },
  // The cards keep 6 points free before them, and 10 behind.
  terms: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -6, marginRight: -10 },
  term: { width: '50%' },
  /** For large letters. */
  wholeTerm: { width: '100%' },
  bottomBar: { paddingTop: 12, borderTopWidth: 1, borderTopColor: Colors.alto50 },
});
