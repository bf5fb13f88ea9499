import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

/** What the views of the missions have in common. */
export const styles = StyleSheet.create({
  view: { paddingHorizontal: MainHorizontal, paddingTop: 14, paddingBottom: 10 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  desc: { marginTop: 6, marginBottom: 16, fontSize: 14, lineHeight: 21, color: Colors.doveGray2 },
  strong: { fontFamily: fontFamily.primary.bold, color: Colors.primary },
});
