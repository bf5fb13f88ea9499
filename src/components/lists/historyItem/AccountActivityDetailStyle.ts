/*
 * Styles for detail screens: a frame that keeps its content at the top and its buttons at the
 * bottom, and a centred entry within it. Two buttons of 47% in one row leave 6% of it as the gap.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, MainHorizontal, MainVertical, readable } from '../../../theme';

/** The frame of activity detail screens. */
export const AccountActivityDetailStyle = StyleSheet.create({
  container: { flex: 1, justifyContent: 'space-between' },
  qrCodeContainer: { alignItems: 'center', marginTop: 15 },
  qrCodeButton: { width: 'auto', minWidth: 160, marginTop: 10 },
  btnContainer: { flexDirection: 'row', paddingHorizontal: MainHorizontal, marginTop: 20 },
  btnTwoItem: { flexDirection: 'row', justifyContent: 'space-between' },
  btn: { width: '47%' },
  btnView: { backgroundColor: Colors.persianRed },
});

/**
 * The link's colour goes through `readable`, as `Status` does with its colour on a light ground.
 */
export const AccountActivityDetailItemStyle = StyleSheet.create({
  container: { alignItems: 'center', marginTop: MainVertical },
  title: { fontSize: 14, color: Colors.fuscousGray },
  value: { fontFamily: fontFamily.primary.bold, fontSize: fontSize.large, lineHeight: 24 },
  status: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, marginTop: 8 },
  link: { color: readable(Colors.blueRibbon) },
});
