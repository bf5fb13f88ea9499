import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const SettingBiometryLoginStyle = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MainHorizontal },
  sensor: {
    width: 132,
    height: 132,
    borderRadius: 66,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white11,
    marginBottom: 28,
  },
  pressed: { opacity: 0.6 },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 22,
    lineHeight: 30,
    color: Colors.white,
    textAlign: 'center',
  },
  detail: { fontSize: 14, lineHeight: 21, color: '#FFFFFFCC', textAlign: 'center', marginTop: 8, maxWidth: 320 },
  bottom: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  warning: { fontSize: 14, lineHeight: 20, color: '#FFFFFF9C', textAlign: 'center', marginBottom: 20 },
  later: { marginTop: 10 },
});
