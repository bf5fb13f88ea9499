import { StyleSheet } from 'react-native';
import {
  Colors,
  fontFamily,
  GlobalStyle,
  getDimensions,
  getHeightBottomSpace,
  heightHeaderBar,
  MainHorizontal,
} from '../../../theme';

const { bold, medium, semiBold } = fontFamily.primary;

export const SignInStyle = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: heightHeaderBar, paddingHorizontal: MainHorizontal },
  back: { marginRight: 10 },
  space: { flex: 1 },
  headerLink: { ...StyleSheet.flatten(GlobalStyle.common.headerRightButtonText), paddingVertical: 14 },
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingBottom: 50 },
  title: { fontFamily: bold, fontSize: 26, lineHeight: 34, color: Colors.white, marginTop: 20 },
  des: { fontSize: 15, lineHeight: 22, color: Colors.white70, marginTop: 6, marginBottom: 24 },
  forgot: { color: Colors.white },
  panel: {
    ...StyleSheet.flatten(GlobalStyle.common.borderCornerLight),
    minHeight: getDimensions().height / 3,
    paddingTop: 50,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  caption: {
    fontFamily: medium,
    fontSize: 11,
    letterSpacing: 1,
    textTransform: 'uppercase',
    textAlign: 'center',
    marginBottom: 14,
  },
  terms: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.doveGray, marginTop: 18 },
  termsLink: { fontFamily: semiBold, fontSize: 13, color: Colors.mariner },
});
