import { StyleSheet } from 'react-native';
import {
  Colors,
  fontFamily,
  GlobalStyle,
  getHeightStatusBar,
  getModalSpacing,
  heightHeaderBar,
  MainHorizontal,
} from '../../../theme';

const top = getHeightStatusBar() - getModalSpacing();

/** What the screens before the application have in common: light texts on the dark picture. */
export const DoorStyle = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: heightHeaderBar + top,
    paddingTop: top,
    paddingHorizontal: MainHorizontal,
  },
  headerLink: { ...StyleSheet.flatten(GlobalStyle.common.headerRightButtonText), paddingVertical: 14 },
  /** Fields stay readable on a wide screen. */
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: MainHorizontal },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 26, lineHeight: 34, color: Colors.white },
  des: { fontSize: 15, lineHeight: 22, color: Colors.white70, marginTop: 6, marginBottom: 24 },
  /** Nearly closed: the lines of the picture would strike the words through. */
  field: { backgroundColor: '#252E47F2' },
  small: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.doveGray },
  smallLink: { fontFamily: fontFamily.primary.semiBold, color: Colors.mariner },
});
