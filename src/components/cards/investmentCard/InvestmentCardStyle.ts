/*
 * Gives the look of the stacked card, its cells and the screen around it. The two strips are
 * absolute and reach 10 and 20 above the card, each inset by one more `MainHorizontal`, which
 * makes the stack taper upwards. They are 50 high, so the greater part lies hidden behind the card
 * and its round corners show no gap. The rows wrap, which lets `whole` push a cell onto its own
 * line; it must follow `clAmount` in a style list to replace the basis set by `flex: 1`.
 */
import { StyleSheet } from 'react-native';
import {
  Colors,
  fontFamily,
  GlobalStyle,
  getDimensions,
  getHeightBottomSpace,
  MainHorizontal,
  MainVertical,
  readable,
} from '../../../theme';
import { promotionColor } from '../card';

/**
 * Like these names, the window width for `lbAmountValue` is read once at load: 320 gives size 14
 * and 390 gives 17, and a later rotation or resize changes nothing.
 */
const { bold, medium, regular } = fontFamily.primary;

/** A card on top of a stack: what is about to be lent. */
export const InvestmentCardStyle = StyleSheet.create({
  container: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 30 },
  cardContent: { alignItems: 'center' },
  card: {
    width: '100%',
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 20,
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  boxShadow1: {
    position: 'absolute',
    top: -10,
    left: MainHorizontal,
    right: MainHorizontal,
    height: 50,
    borderRadius: 30,
    backgroundColor: '#9A9DA3',
  },
  boxShadow2: {
    position: 'absolute',
    top: -20,
    left: 2 * MainHorizontal,
    right: 2 * MainHorizontal,
    height: 50,
    borderRadius: 30,
    backgroundColor: '#5C5F66',
  },
  title: { fontFamily: bold, fontSize: 20, lineHeight: 26, textAlign: 'center', color: Colors.primary },
  lineDash: { ...GlobalStyle.common.lineDashed, marginVertical: MainVertical },
  clAmountWrap: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    columnGap: 12,
    marginTop: 24,
    paddingBottom: 18,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gallery,
  },
  clAmount: { flex: 1 },
  /** For large letters. */
  whole: { flexBasis: '100%' },
  lbAmount: {
    fontFamily: medium,
    fontSize: 11,
    lineHeight: 16,
    textTransform: 'uppercase',
    color: readable(Colors.greenHaze),
  },
  lbAmountValue: {
    fontFamily: bold,
    fontSize: getDimensions().width < 360 ? 14 : 17,
    lineHeight: 26,
    color: Colors.primary,
  },
  lbAmountRate: { fontFamily: medium, fontSize: 13, lineHeight: 18, color: promotionColor },
  clRateTerm: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8, paddingTop: 18 },
  lbRateTerm: { fontFamily: regular, fontSize: 12, lineHeight: 16, color: Colors.fuscousGray },
  firstInvestNoteStyle: { fontSize: 10, lineHeight: 14, marginTop: 4, color: promotionColor },
});
