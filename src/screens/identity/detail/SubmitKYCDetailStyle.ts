import { StyleSheet } from 'react-native';
import { fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const SubmitKYCDetailStyle = StyleSheet.create({
  page: { paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  header: { alignItems: 'center', gap: 10, marginBottom: 15 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 17, lineHeight: 23, textAlign: 'center' },
  heading: { marginTop: 22, fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 21 },
  edit: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -14, marginBottom: -10 },
  pressed: { opacity: 0.5 },
  sheet: { paddingHorizontal: MainHorizontal, paddingTop: 15, gap: 10 },
});
