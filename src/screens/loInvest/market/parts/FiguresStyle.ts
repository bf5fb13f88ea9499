/*
 * Two style sheets: one for the components that draw a label with its value, one for the pages
 * they stand on. Some entries are made to lie over another and work only when they come later in
 * the style array: whole over cell, equalWhole and wide over equalCell, link over rowValue. Widths
 * in percent count on a wrapping row such as `cells`: two cells of 50% fill a line, and three of
 * 33.3% come to 99.9%, so the third doesn't slip to the next.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../../theme';

const { medium, semiBold, bold } = fontFamily.primary;

/**
 * `whole` sets alignItems again because it comes after the style a caller hands in: a cell that
 * was centred or set to the right goes back to the left edge once it has a line of its own. The 36
 * of `content` is more than the 26 of a line of text and the 30 of an icon, so cells with either
 * keep the same height.
 */
export const FiguresStyle = StyleSheet.create({
  /** A label of two lines leaves the values of its row side by side. */
  cell: { width: '50%', alignItems: 'flex-start', justifyContent: 'space-between', paddingRight: 4, marginBottom: 12 },
  /** With large letters each figure has a line of its own. */
  whole: { width: '100%', alignItems: 'flex-start' },
  equalWhole: { flexBasis: '100%' },
  label: { fontSize: 13, lineHeight: 18, color: Colors.fuscousGray },
  help: { minHeight: 24 },
  /** As high as a drawing, whatever stands in it. */
  content: { minHeight: 36, justifyContent: 'center' },
  value: { fontFamily: bold, fontSize: 20, lineHeight: 26, color: Colors.codGray },
  equalCell: { flex: 1, alignItems: 'flex-start', justifyContent: 'space-between' },
  equalValue: { marginTop: 4, fontFamily: semiBold, fontSize: 14, lineHeight: 19, color: Colors.codGray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 34,
    paddingVertical: 4,
  },
  rowLabel: { flexShrink: 1 },
  rowValue: {
    flexShrink: 1,
    fontFamily: medium,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'right',
    color: Colors.codGray,
  },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});

/** The pages of a loan and of its originator. */
export const LOManualInvestDetailStyle = StyleSheet.create({
  page: { paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: 30 },
  heading: { marginBottom: 14, fontFamily: bold, fontSize: 18, lineHeight: 24, color: Colors.codGray },
  listed: { fontFamily: medium, fontSize: 13, color: Colors.fuscousGray },
  section: { marginTop: 24 },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  full: { width: '100%', paddingRight: 0 },
  third: { width: '33.3%' },
  centred: { alignItems: 'center' },
  right: { alignItems: 'flex-end', paddingRight: 0 },
  chip: {
    borderRadius: 20,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: Colors.mariner,
  },
  term: { fontSize: 16, lineHeight: 22 },
  card: {
    flexDirection: 'row',
    columnGap: 14,
    marginBottom: 10,
    borderRadius: 10,
    padding: 15,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 14px #13182b17',
  },
  wide: { flex: 2 },
  about: { marginTop: 16, marginBottom: 6, fontFamily: semiBold, fontSize: 15, color: Colors.codGray },
  text: { fontSize: 14, lineHeight: 21, color: Colors.mineShaft4 },
});
