/*
 * Holds the one style sheet that the screens of the budget draw on, so that their titles, cards,
 * rows, badges and empty states look alike. Several entries set only what differs and work when
 * laid over a fuller one in a style array, where the later style wins: itemDetailLastRowItem takes
 * away the line that itemDetailRowItem draws, and the two balance rows round only the outer
 * corners of the block. A change to an entry shows wherever it is used, so look up its uses before
 * changing it.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal, readable } from '../../theme';

/**
 * The indicator of the tab bar depends on this number: a left margin of 35, a line of 30 and the
 * 35 that remain make 100, which centres the line under a tab of just this width. If it becomes
 * 120, the margin has to become 45.
 */
const tabBarWidth = 100;

const { bold, medium, regular, semiBold } = fontFamily.primary;
/**
 * Spread into both kinds of card, itemContainer and itemDetailContainer, so that they cast the
 * same shadow. The last two digits of the colour are its opacity: 1A is 26 of 255, about a tenth.
 */
const shadow = { boxShadow: '0 4px 16px #13182B1A' };
/**
 * Worked out once, when the module loads, as are the other colours that the sheet passes through
 * readable. A colour put in later without that call would not get the same treatment.
 */
const orange = readable('#FA6400');

/** What the screens of the budget have in common. */
export const BudgetingStyle = StyleSheet.create({
  title: { fontSize: 30, lineHeight: 36, color: Colors.black },
  narrowTitle: { fontSize: 22, lineHeight: 28 },
  page: { paddingHorizontal: MainHorizontal, paddingBottom: 30 },

  groupSection: { marginTop: 26, marginBottom: 12 },
  groupTitle: { fontFamily: bold, fontSize: 20, lineHeight: 26, color: Colors.black },
  groupDesc: { fontSize: 14, lineHeight: 20, color: '#58667E', marginTop: 4 },

  tabBarContainer: { backgroundColor: 'transparent', boxShadow: 'none', marginHorizontal: MainHorizontal - 10 },
  tabBar: { minWidth: tabBarWidth, paddingHorizontal: 4 },
  tabBarItemText: { fontFamily: bold, fontSize: 15, lineHeight: 20, color: Colors.boulder, textAlign: 'center' },
  activeTabBarItemText: { color: Colors.black },
  tabBarIndicator: { width: 30, marginLeft: 35, backgroundColor: Colors.mariner },

  btnAdd: { width: 'auto', minWidth: 64, minHeight: 44, paddingVertical: 4, borderRadius: 10 },
  btnAddTitle: { fontSize: 13 },

  balanceRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    backgroundColor: '#EFF2F5',
    paddingVertical: 14,
    paddingHorizontal: 8,
  },
  balanceFirstRow: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  balanceSecondRow: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16, marginTop: 1 },

  bgEmptyContainer: {
    minHeight: 122,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  emptyText: { fontSize: 15, lineHeight: 22, color: '#58667E', textAlign: 'center' },

  itemContainer: { backgroundColor: Colors.white, borderRadius: 16, padding: 15, marginBottom: 15, ...shadow },
  itemDetailContainer: { backgroundColor: Colors.white, borderRadius: 16, marginHorizontal: MainHorizontal, ...shadow },
  itemDetailRowItem: { padding: 15, borderBottomWidth: 1, borderBottomColor: '#F3F5F6' },
  itemDetailLastRowItem: { borderBottomWidth: 0 },
  itemDetailRow: { flexDirection: 'row', alignItems: 'center' },
  itemDetailRowSpace: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  itemDetailIcon: { marginRight: 10 },
  itemDetailLabel: { flexShrink: 1, fontFamily: bold, fontSize: 15, lineHeight: 20, color: Colors.black },
  itemDetailValue: { fontFamily: bold, fontSize: 15, lineHeight: 20, color: orange },
  itemDetailSubLabel: { fontSize: 12, lineHeight: 17, color: readable('#A6B0C3') },
  itemDetailDate: { fontSize: 13, lineHeight: 18, color: '#53617A' },
  itemDetailStrongLabel: { fontSize: 12, lineHeight: 17, fontFamily: semiBold, color: readable(Colors.greenHaze) },
  itemDetailWallet: { flexDirection: 'row', alignItems: 'center' },
  itemDetailWalletName: {
    flexShrink: 1,
    marginLeft: 8,
    fontFamily: medium,
    fontSize: 10,
    lineHeight: 15,
    letterSpacing: 1.33,
    textTransform: 'uppercase',
    color: '#5A6980',
  },

  filterBtn: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 6 },
  filterText: { fontFamily: medium, fontSize: 14, color: Colors.black, marginRight: 8 },
  filterResultText: {
    fontFamily: fontFamily.primary.italic,
    fontSize: 12,
    lineHeight: 17,
    color: '#00000099',
    textTransform: 'capitalize',
    marginTop: 4,
  },

  badge: { borderRadius: 3, paddingHorizontal: 5, paddingVertical: 2 },
  badgeText: { fontFamily: regular, fontSize: 10, lineHeight: 13, color: Colors.white },
  /** Among the fields of a form. */
  day: { marginTop: 4, marginBottom: 18 },
  pressed: { opacity: 0.6 },
});
