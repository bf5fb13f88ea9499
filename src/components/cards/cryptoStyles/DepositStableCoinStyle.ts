import { Platform, StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainBorderRadius, MainHorizontal } from '../../../theme';

/** The white lists in which somebody picks the coin to deposit or to withdraw. */
export const DepositStableCoinStyle = StyleSheet.create({
  searchBox: { marginTop: 5, marginBottom: 20 },
  listContainer: {
    flex: 1,
    // Below a high head there is room for a coin all the same: in a browser the whole page scrolls then.
    ...Platform.select({ web: { minHeight: 260 } }),
    borderTopLeftRadius: MainBorderRadius,
    borderTopRightRadius: MainBorderRadius,
    backgroundColor: Colors.white,
  },
  /** The last row stays clear of the phone's bottom edge. */
  listContent: { paddingBottom: getHeightBottomSpace() + 20 },
  listHeader: {
    paddingHorizontal: MainHorizontal,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gallery,
  },
  listTitle: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: Colors.black },
});
