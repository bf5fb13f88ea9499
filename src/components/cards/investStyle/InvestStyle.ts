/*
 * Holds the static looks of the investment form and of the confirmation steps for coins, bank and
 * dollars. Everything is built once, when the module loads, so theme values and the results of
 * `readable` are fixed from then on. Some entries only work together: `firstInvestPromotion` has
 * no `position` and must be laid over `promotion`. That countdown starts 60 above the edge and is
 * 90 high, so 30 of it covers the form; the smaller one, 65 high from -55, covers 10.
 * `termSection` undoes a side padding of `MainHorizontal` with a negative margin, then pads its
 * content 6 less than that.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, MainHorizontal, MainVertical, readable } from '../../../theme';
import { promotionColor } from '../card';

/**
 * These are font families, one for each weight or slant, so a style changes weight by naming
 * another family, not with `fontWeight`. Styles below that name none leave the font to whatever
 * draws the text.
 */
const { italic, medium, semiBold } = fontFamily.primary;

/** The form of an investment. */
export const InvestStyle = StyleSheet.create({
  usingBalance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  usingBalanceLabel: { flexShrink: 1, marginRight: 12, fontSize: 13, color: Colors.fuscousGray },
  balanceText: { fontFamily: medium, fontSize: 13, color: readable(Colors.blueRibbon) },
  balanceRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  note: { textAlign: 'center', lineHeight: 20, color: promotionColor },
  link: { color: readable(Colors.blueRibbon), textDecorationLine: 'underline' },
  /** Reaches the edges of the screen. */
  termSection: { marginHorizontal: -MainHorizontal, paddingHorizontal: MainHorizontal - 6 },
  /** A countdown over the top edge of the form. */
  promotion: { position: 'absolute', top: -60, height: 90, width: '100%' },
  firstInvestPromotion: { top: -55, height: 65, width: 'auto' },
  promotionTitle: { fontSize: 11, textAlign: 'center', color: promotionColor },
  promotionEnd: { fontSize: 8, textTransform: 'uppercase', textAlign: 'center', color: Colors.fuscousGray },
  footerRates: { flexDirection: 'row', alignItems: 'center', marginBottom: MainVertical },
  footerRate: { flex: 1, alignItems: 'center' },
  footerDivider: { width: 1, height: 30, backgroundColor: Colors.gallery },
});

/** The rows of a confirmation. */
export const InvestConfirmStyle = StyleSheet.create({
  row: GlobalStyle.common.confirmItem,
  label: GlobalStyle.common.confirmLabel,
  value: GlobalStyle.common.confirmValue,
});

/** Paying with coins: the address to send them to. */
export const InvestConfirmationCryptoStyle = StyleSheet.create({
  addressTitle: { fontFamily: semiBold, fontSize: 15, textAlign: 'center' },
  addressNote: GlobalStyle.common.walletAddressNote,
  qrCode: { alignSelf: 'center', marginVertical: 20 },
  noteTitle: { fontFamily: semiBold, lineHeight: 22, color: promotionColor },
  noteDetail: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
});

/** Paying from a bank. */
export const InvestConfirmationFiatStyle = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-between' },
  noteSection: { marginVertical: MainVertical, gap: 5 },
});

/** Choosing how to pay in dollars: two tiles. */
export const InvestConfirmationUsdStyle = StyleSheet.create({
  tiles: { flexDirection: 'row' },
  tile: { width: '50%' },
  tileTitle: { fontFamily: semiBold, fontSize: 15, color: Colors.white },
  tileNote: { fontFamily: italic, fontSize: 12, color: Colors.white },
  help: { marginTop: 20, lineHeight: 20, textAlign: 'center', color: Colors.doveGray },
  helpLink: { color: readable(Colors.blueRibbon), textDecorationLine: 'underline' },
});
