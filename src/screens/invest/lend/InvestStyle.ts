import { StyleSheet } from 'react-native';
import { promotionColor } from '../../../components';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';

const { bold, medium, regular, semiBold } = fontFamily.primary;

export const InvestStyle = StyleSheet.create({
  pressed: { opacity: 0.6 },
  banner: { paddingHorizontal: MainHorizontal, paddingBottom: MainVertical },
  // As high as its content, and more where there is room.
  body: { flex: 0, flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingTop: 24, paddingBottom: 0 },
  question: { fontFamily: bold, fontSize: 18, lineHeight: 24, marginBottom: 10, color: Colors.primary },
  max: {
    position: 'absolute',
    top: 14,
    right: 0,
    minWidth: 52,
    height: 44,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  maxText: { fontFamily: bold, fontSize: 13, letterSpacing: 0.5, color: promotionColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 30,
    paddingVertical: 4,
  },
  firstRow: { marginTop: 6 },
  rowLabel: { flexShrink: 1, fontFamily: regular, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  rowValue: { fontFamily: semiBold, fontSize: 14, lineHeight: 18, color: Colors.primary },
  promoted: { color: promotionColor },
  termsTitle: { marginTop: 18, alignSelf: 'flex-start' },
  termsLabel: { fontFamily: semiBold, fontSize: 15, lineHeight: 20, color: Colors.primary },
  // The cards keep 6 points free before them, and 10 behind.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -6, marginRight: -10 },
  cell: { width: '50%' },
  /** For large letters. */
  wholeCell: { width: '100%' },
  cardCaption: { fontFamily: medium, fontSize: 12, lineHeight: 16, minHeight: 16 },
  cardLength: { fontFamily: bold, fontSize: 15, lineHeight: 22 },
  cardText: { color: Colors.doveGray2 },
  cardStrong: { color: Colors.primary },
  cardFooter: { minHeight: 52 },
  cardNote: { fontFamily: medium, fontSize: 11, lineHeight: 15 },
  cardSmall: { fontSize: 13 },
  cardRates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8, rowGap: 4 },
  cardRate: { alignItems: 'center' },
  promotionOnly: { fontFamily: medium, fontSize: 10, lineHeight: 14, color: promotionColor },
  promotionOnlyActive: { color: '#FFCE7A' },
  note: { marginVertical: 24, fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.doveGray2 },
  noteText: { fontSize: 13, color: Colors.doveGray2 },
  link: { fontSize: 13, textDecorationLine: 'underline', color: Colors.mariner },
  footer: { gap: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: Colors.alto50 },
});
