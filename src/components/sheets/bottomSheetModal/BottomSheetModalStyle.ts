import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, getHeightStatusBar, Spacing } from '../../../theme';

export const BottomSheetModalStyle = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end', paddingTop: getHeightStatusBar() },
  /** The sheet itself. */
  content: {
    ...GlobalStyle.common.borderCornerLight,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    flexShrink: 1,
    paddingTop: Spacing.MainVertical,
  },
  headerTitle: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 21, textAlign: 'center' },
  headerText: { flex: 1 },
  still: { flexShrink: 1 },
  dark: { backgroundColor: Colors.modalDark },
  darkLine: { borderBottomColor: Colors.modalBorderDark },
  darkText: { color: Colors.white },
});
