/*
 * Holds three style sheets for the dark market screen and what belongs to it. `ProStyle` serves
 * the page, its offer cards and the form in the sheet, and `MatchStatItemStyle` the row of figures
 * above them. `TakenStyle` stands apart, with centred texts in colours of its own.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * Weights come from the font family; `fontWeight` is set nowhere in these sheets.
 */
const { bold, medium, regular, semiBold } = fontFamily.primary;

/**
 * In an offer, `wide` gives the first cell 1.3 of 3.3 shares, about 39% of the room that the gaps
 * leave, and the other two about 30% each. `line` has to follow `cell` and `wide` in a style list,
 * so that its basis of 100% puts each cell on its own row. `pool` keeps at least 44 by 44 to
 * press, though its icon is 15. `tag` aligns itself to the start, or its background would stretch
 * over the whole form. The bottom space of `form` is measured once, when the module loads.
 */
export const ProStyle = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingTop: 22, paddingBottom: 30, gap: 14 },
  title: { fontFamily: bold, fontSize: 22, lineHeight: 30, color: Colors.white },
  desc: { fontFamily: regular, fontSize: 14, lineHeight: 21, color: Colors.cadetBlue },
  offers: { flexGrow: 1, gap: 8 },
  card: { flexDirection: 'row', borderRadius: 12, backgroundColor: Colors.mineShaft22 },
  offer: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 14, paddingLeft: 14 },
  pressed: { opacity: 0.6 },
  cell: { flex: 1 },
  wide: { flex: 1.3 },
  line: { flexBasis: '100%' },
  label: { fontFamily: regular, fontSize: 11, lineHeight: 16, color: Colors.cadetBlue },
  value: { fontFamily: semiBold, fontSize: 15, lineHeight: 22, color: Colors.white },
  green: { color: Colors.apple },
  pool: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  form: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace(), gap: 10 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: semiBold,
    fontSize: 10,
    lineHeight: 15,
    textTransform: 'uppercase',
    color: Colors.white,
    backgroundColor: Colors.mariner,
  },
  amount: { fontFamily: bold, fontSize: 22, lineHeight: 30, color: Colors.white },
  ends: { fontFamily: regular, fontSize: 13, lineHeight: 19, color: Colors.cadetBlue },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.mineShaft31,
  },
  rowLabel: { fontFamily: regular, fontSize: 14, lineHeight: 20, color: Colors.cadetBlue },
  rowValue: { fontFamily: medium, fontSize: 15, lineHeight: 20, color: Colors.white },
  invest: { marginTop: 10 },
});

/**
 * `item` has no width here, because `MatchStatList` works out the least width from the window and
 * adds it at each render.
 */
export const MatchStatItemStyle = StyleSheet.create({
  row: { paddingHorizontal: MainHorizontal },
  item: { alignItems: 'center', paddingHorizontal: 10 },
  label: { fontFamily: regular, fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.alto },
  value: { fontFamily: bold, fontSize: 22, lineHeight: 30, textAlign: 'center', color: Colors.white },
});

/**
 * The gap of `box` keeps its children 10 apart, so `text` and `note` need no margins.
 */
export const TakenStyle = StyleSheet.create({
  box: { gap: 10 },
  text: { fontFamily: medium, fontSize: 16, lineHeight: 23, textAlign: 'center', color: Colors.primary },
  note: { fontFamily: regular, fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.doveGray2 },
});
