import { StyleSheet } from 'react-native';
import { Colors, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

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

  boxes: { paddingHorizontal: 0 },
  box: {
    width: '11%',
    height: 56,
    paddingBottom: 0,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.whiteLilac,
  },
  digit: { color: Colors.mineShaft4 },
  sent: { marginTop: 4, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
});
