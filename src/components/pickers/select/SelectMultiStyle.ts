import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** The box that shows several choices as chips. */
export const SelectMultiStyle = StyleSheet.create({
  container: { flexDirection: 'row', borderWidth: 0.5, borderColor: Colors.silver3, borderRadius: 4 },
  itemContainer: { flexDirection: 'row', flexWrap: 'wrap', flex: 1 },
  itemWrap: {
    borderRadius: 100,
    backgroundColor: Colors.toryBlue1,
    paddingHorizontal: 12,
    paddingVertical: 5,
    margin: 3,
  },
  itemText: { fontFamily: fontFamily.primary.regular, color: Colors.white },
  itemPlaceholderText: { fontFamily: fontFamily.primary.regular, color: Colors.gray90, lineHeight: 25 },
});
