import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/** A table of narrow columns under their titles. */
export const MembershipHistoryStyle = StyleSheet.create({
  headerListContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: MainHorizontal + 10,
    paddingVertical: 12,
    backgroundColor: Colors.white,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.gallery,
  },
  headerListTitle: { flex: 1, paddingRight: 6, fontFamily: fontFamily.primary.semiBold, fontSize: 13 },
  firstColumn: { maxWidth: 50, color: Colors.doveGray },
  /** Wide enough for a date. */
  lastColumn: { minWidth: 76, paddingRight: 0, textAlign: 'right', color: Colors.doveGray },
  itemContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: MainHorizontal + 10,
    paddingVertical: 12,
  },
  itemText: { flex: 1, paddingRight: 6, flexWrap: 'wrap', fontSize: 13 },
  separator: { height: 0.5, backgroundColor: Colors.gallery },
  lstContent: { flexGrow: 1, paddingBottom: getHeightBottomSpace() },
});
