import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getDimensions, MainHorizontal } from '../../../theme';

export const GoogleAuthenticationStyle = StyleSheet.create({
  /** Above the keyboard: the boxes have the focus from the start. */
  content: { maxHeight: getDimensions().height / 2, paddingTop: 20 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
    color: Colors.white,
  },
  des: {
    maxWidth: 320,
    alignSelf: 'center',
    marginTop: 12,
    marginBottom: 10,
    paddingHorizontal: MainHorizontal,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.white70,
  },
  sheetDes: { marginTop: 10, fontSize: 14, lineHeight: 20, color: Colors.cadetBlue },
  phone: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.white },
  sheetContent: { paddingHorizontal: MainHorizontal, paddingVertical: 24 },
});
