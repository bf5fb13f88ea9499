import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, getSpacingStatusBar, MainHorizontal } from '../../../theme';

export const AccreditationCompleteStyle = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 12,
    paddingTop: getSpacingStatusBar() + 30,
    paddingBottom: 25,
    paddingHorizontal: MainHorizontal,
  },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: Colors.white,
  },
  panel: { justifyContent: 'space-between', paddingTop: 25, paddingBottom: getHeightBottomSpace() },
  rows: { gap: 22 },
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1, gap: 8, alignItems: 'flex-start' },
  label: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 0.8,
    textTransform: 'uppercase',
    color: '#6E7180',
  },
  pressed: { opacity: 0.6 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 30 },
  button: { flex: 1, width: 'auto' },
  /** With large letters a button has a row of its own. */
  wide: { flexBasis: '100%' },
});
