/*
 * Styles for the lists of an account's history: group titles, cards, column texts and the header
 * row above a list. Group titles and cards take their side margin from the same MainHorizontal, so
 * their left edges line up. The header row keeps its own side padding of 20 and does not follow
 * that constant.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, MainHorizontal } from '../../../theme';

/**
 * The weight is chosen by the family name; no style here sets a fontWeight.
 */
const { medium, semiBold } = fontFamily.primary;

/**
 * The gap of 15 above and 5 below sets a title closer to what it heads than to what went before.
 */
export const AccountHistoryStyle = StyleSheet.create({
  groupTitle: {
    marginHorizontal: MainHorizontal,
    marginTop: 15,
    marginBottom: 5,
    fontFamily: medium,
    fontSize: 14,
    color: '#292929',
  },
});

/** A white card whose columns share its width. */
export const InvestmentItemStyles = StyleSheet.create({
  itemContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 6,
    minHeight: 44,
    marginHorizontal: MainHorizontal,
    marginTop: 5,
    paddingVertical: 20,
    paddingHorizontal: MainHorizontal,
    borderRadius: 5,
    backgroundColor: Colors.white,
    shadowColor: 'rgba(19,24,43,0.09)',
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 1,
    shadowRadius: 10,
    elevation: 11,
  },
  lines: { flexDirection: 'column', alignItems: 'flex-start', rowGap: 4 },
  itemTitle: { fontFamily: semiBold, fontSize: 13, color: Colors.black },
});

/** The text of a column table. */
export const HistoryListStyle = StyleSheet.create({
  itemCol: { fontFamily: semiBold, fontSize: fontSize.smaller, lineHeight: 14, letterSpacing: 0, color: Colors.black },
});

/** The row above a list: its name, and what can be done with it. */
export const CommonStyles = StyleSheet.create({
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
  headerActions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
