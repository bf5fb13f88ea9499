/*
 * Builds one sheet of styles for headers, containers, buttons, inputs, confirmation rows and
 * alerts, and hands it out as `GlobalStyle.common`. Colours, distances and faces come from the
 * neighbouring theme modules, so a change there reaches the styles that use them. The sheet is
 * made once, when the module loads: the spacing of the status bar, the space at the bottom and the
 * choices by platform are fixed from then on and don't follow a later change of the layout. Text
 * in the buttercup colour goes through `readable` first.
 */
import { Platform, StyleSheet } from 'react-native';
import { Colors } from './Colors';
import { readable } from './contrast';
import { getHeightBottomSpace, getSpacingStatusBar } from './layout';
import { MainBorderRadius, MainHorizontal, MainVertical } from './Spacing';
import { fontFamily, fontSize } from './Typography';

/**
 * The platform has already chosen these names: bold is 'SFProDisplay-Bold' on iOS and
 * 'SF-Pro-Display-Bold' on Android, and a browser gets the latter with fallbacks behind it. The
 * weight lies in the face, which is why the styles below set `fontFamily` and no `fontWeight`.
 */
const { bold, medium, regular, semiBold } = fontFamily.primary;

/**
 * Titles and button texts are white and need a dark ground behind them. Buttons get their height
 * from padding and text: with one line of `btnTextPrimary`, `btnPrimary` is 15 + 22 + 15 = 52
 * points high and `btnDanger` 18 + 22 + 18 = 58. In `itemShadow`, iOS uses the shadow properties
 * and multiplies the opacity by the colour's alpha, 0.36 × 0.2, about 0.07; `elevation` is for
 * Android. On iOS the hidden overflow of `cardContainer` also cuts off a shadow on the same view,
 * so the shadow belongs on a view around the card.
 */
const common = StyleSheet.create({
  header: {
    paddingTop: getSpacingStatusBar(),
    paddingBottom: MainVertical,
    paddingHorizontal: MainHorizontal,
  },
  headerBorderBottom: { borderBottomColor: Colors.gallery, borderBottomWidth: 0.5 },
  content: { paddingTop: MainVertical, paddingHorizontal: MainHorizontal, flex: 1 },
  container: {
    paddingHorizontal: MainHorizontal,
    flex: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    justifyContent: 'space-between',
    paddingBottom: 40,
  },
  borderCornerLight: {
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    backgroundColor: Colors.white,
  },
  titleBold: {
    color: Colors.white,
    fontFamily: bold,
    fontSize: fontSize.larger22,
    lineHeight: 30,
    letterSpacing: 0,
    paddingVertical: 5,
  },
  titleRegular: {
    color: Colors.white,
    fontFamily: regular,
    fontSize: fontSize.larger,
    lineHeight: 24,
    letterSpacing: 0,
    textTransform: 'capitalize',
  },
  desRegular: { color: Colors.white, fontFamily: regular, fontSize: fontSize.small, lineHeight: 23, letterSpacing: 0 },
  textPrimary: {
    color: Colors.white,
    fontFamily: regular,
    fontSize: fontSize.normal,
    lineHeight: 22,
    letterSpacing: 0,
  },
  btnPrimaryWrap: {
    backgroundColor: Colors.blueRibbon,
    borderRadius: 6,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnPrimary: {
    width: '100%',
    backgroundColor: Colors.mariner,
    borderRadius: 12,
    paddingVertical: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnDanger: {
    width: '100%',
    backgroundColor: Colors.persianRed,
    borderRadius: 12,
    paddingVertical: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnTextPrimary: { color: Colors.white, fontFamily: semiBold, lineHeight: 22, letterSpacing: 0.25 },
  btnGroup: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  titleButtonGray: { fontSize: 12, color: Colors.fuscousGray, fontFamily: bold, lineHeight: 22 },
  cardContainer: { borderRadius: 16, overflow: 'hidden' },
  itemShadow: {
    shadowColor: 'rgba(0,0,0,0.2)',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.36,
    shadowRadius: 6.68,
    elevation: 11,
  },
  headerWebView: { backgroundColor: Colors.white, paddingTop: 15 },
  containerWebView: { backgroundColor: Colors.white },
  inputSpacingBottom: { marginBottom: 5 },
  inputField: { fontSize: fontSize.normal, fontFamily: bold },
  inputContainer: { borderBottomColor: Colors.gray90, borderBottomWidth: 1, paddingVertical: 10 },
  headerRightButtonText: {
    fontFamily: medium,
    fontSize: 11,
    lineHeight: 19,
    color: Colors.white,
    textTransform: 'uppercase',
  },
  questionText: { fontFamily: bold, fontSize: fontSize.normal, marginTop: 10, marginBottom: 15 },
  /** What a form asks at its top. */
  formQuestion: { fontFamily: bold, fontSize: 18, lineHeight: 25, marginTop: 10, marginBottom: 15 },
  confirmText: { fontSize: 14, color: Colors.doveGray2, textAlign: 'center', lineHeight: 24 },
  confirmEmailText: {
    fontSize: 14,
    color: readable(Colors.buttercup),
    fontFamily: semiBold,
    textAlign: 'center',
    lineHeight: 24,
  },
  /** The label of a confirmation row. */
  confirmLabel: { fontSize: 13, color: Colors.fuscousGray, fontFamily: regular, lineHeight: 20 },
  /** The value of a confirmation row. */
  confirmValue: { fontSize: 16, color: Colors.mineShaft4, fontFamily: semiBold, lineHeight: 22 },
  confirmItem: { borderBottomColor: 'rgba(0,0,0,0.05)', borderBottomWidth: 1, paddingVertical: 10 },
  confirmNoteLabel: {
    color: readable(Colors.buttercup),
    lineHeight: 24,
    fontSize: Platform.OS === 'android' ? 13 : 14,
  },
  confirmNoteValue: { color: Colors.black, fontSize: 12, lineHeight: 20, marginTop: 5 },
  walletAddressNote: { fontSize: 13, color: Colors.fuscousGray, textAlign: 'center', lineHeight: 18 },
  lineDashed: { borderColor: Colors.alto1, borderWidth: 0.5, borderStyle: 'dashed' },
  footerButtonGroup: { flexDirection: 'row', paddingBottom: getHeightBottomSpace(), paddingTop: 20 },
  textError: { fontSize: 12, color: Colors.persianRed, marginTop: 3 },
  textLink: { color: Colors.mariner, textDecorationLine: 'underline' },
  alertContentDes: { fontSize: 13, textAlign: 'center' },
  alertContentNote: { fontSize: 11, textAlign: 'center', marginTop: 5 },
  loadingWrap: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  bgWhite: { backgroundColor: '#fafafa' },
});

/** Named styles that the kit and the screens share. */
export const GlobalStyle = { common };
