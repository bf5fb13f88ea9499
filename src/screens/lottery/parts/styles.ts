import { StyleSheet } from 'react-native';
import { Colors, getHeightBottomSpace } from '../../../theme';

/** What the lottery's screens have in common. */
export const styles = StyleSheet.create({
  /** Below a page's content. */
  container: { paddingBottom: getHeightBottomSpace() },
  textHeader: { color: Colors.white },
  /** A white card on the blue ground. */
  card: {
    marginTop: 12,
    marginHorizontal: 10,
    borderRadius: 10,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
});
