import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, getHeaderSpacing } from '../../../theme';

/** The large header of screens whose head moves with the content. */
export const AnimatedHeaderStyle = StyleSheet.create({
  container: { ...GlobalStyle.common.header, paddingTop: getHeaderSpacing() },
  boxTop: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  boxBottom: { marginTop: 20 },
  titleText: { fontFamily: fontFamily.primary.bold, fontSize: 22, color: Colors.white },
  subtitleText: { fontSize: 14, marginTop: 5, color: Colors.white70 },
});
