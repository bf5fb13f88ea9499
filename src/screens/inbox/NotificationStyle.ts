/*
 * Styles shared by the inbox page, its list and its rows: a fixed column of 60 for the categories,
 * and the list in the rest of the width.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../theme';

const { bold, semiBold } = fontFamily.primary;
/**
 * Used for the days and the rows, so that their texts begin at the same left edge.
 */
const inset = 15;

/**
 * Both mark and dot are absolute, so showing them doesn't shift the icon. In a category of 60 by
 * 60 an icon of 26 runs from 17 to 43; the dot, 14 from the right and 8 wide, runs from 38 to 46
 * and overlaps its upper right corner.
 */
export const NotificationStyle = StyleSheet.create({
  settings: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  content: { flex: 1, flexDirection: 'row' },
  categories: { width: 60, paddingTop: 10, backgroundColor: Colors.alto10 },
  category: { height: 60, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 3, backgroundColor: Colors.blueRibbon },
  dot: {
    position: 'absolute',
    top: 14,
    right: 14,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.torchRed,
  },
  list: { flex: 1 },

  day: {
    marginLeft: inset,
    paddingTop: 12,
    paddingBottom: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.gray90,
    backgroundColor: Colors.white,
  },
  dayText: { fontFamily: semiBold, fontSize: 16, lineHeight: 22, color: Colors.codGray },
  item: { paddingVertical: 15, paddingHorizontal: inset },
  unread: { backgroundColor: Colors.alto50 },
  title: { fontFamily: bold, fontSize: 14, lineHeight: 20, textTransform: 'capitalize', color: Colors.codGray },
  date: { marginTop: 2, fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  text: { marginTop: 8, fontSize: 13, lineHeight: 19, color: Colors.codGray },
});
