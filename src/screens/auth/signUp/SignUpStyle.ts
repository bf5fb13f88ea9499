import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getDimensions } from '../../../theme';

export const heightPanel = getDimensions().height / 4;

export const SignUpStyle = StyleSheet.create({
  side: { flex: 1, alignItems: 'flex-end' },
  logIn: { fontSize: 10, color: Colors.silver },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 10, paddingBottom: 48 },
  centred: { textAlign: 'center' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  agree: { fontSize: 13, color: Colors.white },
  termsLink: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.malibu, paddingVertical: 12 },
  haveAccount: { marginTop: 16 },
});
