import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';

export const StartingStyle = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.white },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  loading: { alignItems: 'center', paddingBottom: getHeightBottomSpace() + 20 },
  text: { marginTop: 5, fontFamily: fontFamily.primary.light, fontSize: 12, color: Colors.fuscousGray70 },
});
