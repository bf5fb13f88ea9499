import { StyleSheet } from 'react-native';
import { ownFocus } from '../../../components';
import { Colors, fontFamily, fontSize, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const SmsConfirmationStyle = StyleSheet.create({
  panel: {
    ...StyleSheet.flatten(GlobalStyle.common.borderCornerLight),
    flexGrow: 1,
    marginTop: 10,
    paddingTop: 30,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  column: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center' },
  space: { flexGrow: 1, minHeight: 24 },

  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    borderWidth: 1,
    borderColor: Colors.whiteLilac,
    borderRadius: 12,
    backgroundColor: Colors.whiteLilac,
  },
  focused: { borderColor: Colors.mariner },
  country: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 60, paddingHorizontal: 15 },
  code: { fontFamily: fontFamily.primary.semiBold, fontSize: fontSize.normal },
  divider: { width: 1, height: 28, backgroundColor: Colors.silver },
  number: {
    ...ownFocus,
    flex: 1,
    minWidth: 0,
    height: 58,
    paddingHorizontal: 15,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: fontSize.normal,
    color: Colors.mineShaft4,
  },
  locked: { color: Colors.doveGray2 },

  boxes: { paddingHorizontal: 0 },
  box: { height: 56, paddingBottom: 0, justifyContent: 'center', borderRadius: 8, backgroundColor: Colors.whiteLilac },
  digit: { color: Colors.mineShaft4 },
  sent: { marginTop: 4, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
});
