import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

export const ThankYouStyle = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: MainHorizontal,
    backgroundColor: Colors.white,
  },
  scene: { width: 100, height: 100 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 28, color: Colors.blueRibbon, marginTop: 24 },
  desc: { fontSize: 15, lineHeight: 23, textAlign: 'center', maxWidth: 340, marginTop: 10, marginBottom: 32 },
  pill: {
    width: '50%',
    maxWidth: 240,
    minHeight: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  countdown: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: Colors.white,
  },
});
