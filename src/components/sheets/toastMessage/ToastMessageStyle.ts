import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getDimensions, getHeightStatusBar, getSpacingStatusBar, Spacing } from '../../../theme';

const window = getDimensions();
/** The back button stays in sight beside the message. */
const widthButtonBack = 40;
const maxWidth = window.width - 4 * Spacing.MainHorizontal - widthButtonBack;

export const ToastMessageStyle = StyleSheet.create({
  container: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 40,
    minWidth: maxWidth / 3,
    maxWidth,
    marginTop: getHeightStatusBar() + getSpacingStatusBar() + 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 100,
    backgroundColor: Colors.rhino,
    boxShadow: '0 6px 20px #00000026',
  },
  text: { color: Colors.white, fontFamily: fontFamily.primary.semiBold, fontSize: 12, textAlign: 'center' },
});

/** The frame of the messages, and the window that offers to report an error. */
export const ToastStyle = StyleSheet.create({
  container: { position: 'absolute', top: -10, left: 10, right: 10 },
  errorContainer: {
    position: 'absolute',
    width: window.width,
    height: window.height,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  errorContent: {
    width: window.width - Spacing.MainHorizontal,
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
