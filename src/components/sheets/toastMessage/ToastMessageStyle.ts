import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, Spacing } from '../../../theme';

export const ToastMessageStyle = StyleSheet.create({
  container: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 40,
    minWidth: 90,
    maxWidth: 400,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: Colors.rhino,
    boxShadow: '0 6px 20px #00000026',
  },
  text: { color: Colors.white, fontFamily: fontFamily.primary.semiBold, fontSize: 12, textAlign: 'center' },
});

/** The frame of the messages, and the window that offers to report an error. */
export const ToastStyle = StyleSheet.create({
  /** Above the menu at the bottom. Titles and tabs stand at the top. */
  container: { position: 'absolute', bottom: getHeightBottomSpace() + 80, left: 20, right: 20 },
  errorContainer: {
    flex: 1,
    paddingHorizontal: Spacing.MainHorizontal / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  errorContent: {
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 10,
    paddingVertical: 15,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  errorContentRow: { flexDirection: 'row', alignItems: 'center' },
  contentMessage: { flex: 1 },
  contentMessageTitle: {
    color: '#D73F3E',
    fontFamily: fontFamily.primary.bold,
    fontSize: 14,
    textAlign: 'center',
  },
  contentMessageDesc: { color: '#57667E', lineHeight: 16, marginTop: 10, marginBottom: 20, textAlign: 'center' },
  btn: { flex: 1, marginHorizontal: 5, borderRadius: 10 },
});
