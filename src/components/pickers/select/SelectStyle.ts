import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, GlobalStyle, getHeightBottomSpace, MainVertical } from '../../../theme';

/** The header and the rows of sheets that hold a list. */
export const SelectStyle = StyleSheet.create({
  header: {
    ...GlobalStyle.common.headerBorderBottom,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: MainVertical + 5,
  },
  headerBetween: { alignItems: 'center' },
  headerTitle: { fontFamily: fontFamily.primary.medium, fontSize: fontSize.small },
  container: { flex: 1, justifyContent: 'flex-end' },
  content: { ...GlobalStyle.common.borderCornerLight, paddingBottom: getHeightBottomSpace() },
  itemContainer: { paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: '#efefef' },
  itemContainerActive: { backgroundColor: Colors.dreltmercury },
  itemLabel: { fontFamily: fontFamily.primary.medium, fontSize: fontSize.small },
});
