import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';

/** The sheet of an investment. */
export const InvestHistoryStyle = StyleSheet.create({
  sheet: { paddingHorizontal: MainHorizontal },
  poolLink: {
    minHeight: 44,
    paddingVertical: 12,
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    textDecorationLine: 'underline',
    color: Colors.mariner,
  },
  /** The sheet keeps its rows off its edges. */
  row: { paddingHorizontal: 0, paddingVertical: 13 },
  toggleLabel: { color: Colors.fuscousGray },
  rates: { flexShrink: 1, alignItems: 'flex-end' },
  buttons: { marginTop: MainVertical, gap: 10 },
  buttonRow: { flexDirection: 'row', gap: 10, marginTop: MainVertical },
  buttonCell: { flex: 1, width: 'auto' },
  radioRow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: MainVertical },
  autoReinvestText: {
    marginTop: MainVertical,
    textAlign: 'center',
    lineHeight: 20,
    letterSpacing: 0.45,
  },
});

/** A part of an investment or of a loan: a band that opens. */
export const MatchedItemStyle = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 12 },
  container: { marginTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.alabaster },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    minHeight: 44,
    paddingHorizontal: 15,
    paddingVertical: 8,
    backgroundColor: '#4576AE',
  },
  headerEnd: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 20, color: Colors.white },
  btnSell: { alignSelf: 'center', width: '50%', minWidth: 190, marginVertical: MainVertical },
  btnSmall: { flex: 1, width: 'auto', marginHorizontal: 5 },
  collateralRow: { borderBottomWidth: 0.5, borderBottomColor: Colors.gallery },
});
