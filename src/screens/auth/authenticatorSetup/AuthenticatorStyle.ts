import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const AuthenticatorStyle = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingTop: 20,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  notice: {
    padding: 15,
    borderRadius: 12,
    backgroundColor: Colors.whiteLilac,
    fontSize: 14,
    lineHeight: 21,
    overflow: 'hidden',
  },
  step: { marginTop: 26, fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  text: { marginTop: 6, fontSize: 14, lineHeight: 21, color: Colors.doveGray2 },
  code: { alignSelf: 'center', width: 150, height: 150, marginVertical: 20, justifyContent: 'center' },
  codeEmpty: { borderRadius: 12, borderWidth: 1, borderColor: Colors.gallery },
  again: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  againText: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.mariner },
  key: { marginTop: 12 },
  /** It stays on one line of a usual phone. */
  keyText: { fontSize: 12 },
  fields: { marginTop: 14, gap: 4 },
  button: { marginTop: 20 },
  space: { flexGrow: 1 },

  social: { marginBottom: 10 },
  person: { flexDirection: 'row', alignItems: 'center', minHeight: 50, marginBottom: 10 },
  photo: { width: 44, height: 44, borderRadius: 22, backgroundColor: Colors.concrete },
  sign: { alignItems: 'center', justifyContent: 'center' },
  names: { flex: 1, marginHorizontal: 12 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  email: { fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  signOut: { minHeight: 44 },

  saved: { marginTop: 26, textAlign: 'center', fontFamily: fontFamily.primary.semiBold, fontSize: 15 },
  savedKey: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: Colors.silver,
    borderRadius: 12,
    gap: 12,
  },
  savedLetters: { flex: 1, fontFamily: fontFamily.primary.medium, fontSize: 15, lineHeight: 22, letterSpacing: 0.5 },

  missing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  missingText: { maxWidth: 320, fontSize: 15, lineHeight: 24, textAlign: 'center' },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
});
