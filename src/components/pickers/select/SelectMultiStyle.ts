import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** The box that shows several choices as chips. */
export const SelectMultiStyle = StyleSheet.create({
  container: { flexDirection: 'row', borderWidth: 1, borderColor: Colors.gray90, borderRadius: 4 },
  itemContainer: { flexDirection: 'row', flexWrap: 'wrap', flex: 1 },
  itemWrap: {
    borderRadius: 100,
    backgroundColor: Colors.toryBlue1,
    paddingHorizontal: 12,
    paddingVertical: 5,
    margin: 3,
  },
  itemText: { fontFamily: fontFamily.primary.regular, color: Colors.white },
  itemPlaceholderText: { fontFamily: fontFamily.primary.regular, color: Colors.fuscousGray, lineHeight: 25 },
});
