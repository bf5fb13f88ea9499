import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const ScanQRCodeStyle = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: MainHorizontal },
  heading: { alignItems: 'center', marginVertical: 15 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 26, textAlign: 'center' },
  des: { marginTop: 6, textAlign: 'center', color: Colors.doveGray },
  camera: { flex: 1, justifyContent: 'center' },
  preview: { borderRadius: 12, backgroundColor: Colors.black },
  scan: { ...StyleSheet.absoluteFill },
  permission: { alignItems: 'center' },
  permissionText: { marginVertical: 20, textAlign: 'center', lineHeight: 20, color: Colors.doveGray },
  footerGroup: { paddingTop: 15, paddingBottom: getHeightBottomSpace() },
});
