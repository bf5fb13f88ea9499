import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

const side = 2 * MainHorizontal;

export const SignInScanBarcodeStyle = StyleSheet.create({
  camera: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  picture: { ...StyleSheet.flatten(StyleSheet.absoluteFill), backgroundColor: Colors.black },
  /** Clear itself; its wide shadow pales the rest of the picture. */
  window: {
    height: 300,
    marginHorizontal: side,
    marginBottom: getHeightBottomSpace(),
    borderRadius: 12,
    boxShadow: `0 0 0 2000px ${Colors.white55}`,
  },
  refused: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: MainHorizontal },
  notice: { marginBottom: 25 },
  line: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
  strong: { fontFamily: fontFamily.primary.bold, fontSize: 15 },
});
