/*
 * Lays out a screen in three parts: a top block for a heading and a person, a middle that takes
 * the height left over, and a bottom strip. The texts are in light colours, so they need a dark
 * background.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * Evaluated once, on load: a bottom space of 34 gives `bottom` a margin of 44 from then on.
 */
export const LockScreenStyle = StyleSheet.create({
  top: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: MainHorizontal, paddingTop: 30 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 26, lineHeight: 34, color: Colors.white },
  person: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  names: { flexShrink: 1, marginLeft: 12 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 16, lineHeight: 22, color: Colors.white },
  email: { fontSize: 13, lineHeight: 18, color: Colors.white70 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MainHorizontal },
  pressed: { opacity: 0.6 },
  tap: { fontSize: 15, lineHeight: 22, color: Colors.white, textAlign: 'center', marginTop: 18 },
  bottom: { minHeight: 48, marginBottom: getHeightBottomSpace() + 10 },
  password: { color: Colors.white },
});
