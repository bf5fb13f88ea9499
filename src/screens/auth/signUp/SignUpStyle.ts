import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getDimensions } from '../../../theme';

export const heightPanel = getDimensions().height / 4;

export const SignUpStyle = StyleSheet.create({
  side: { flex: 1, alignItems: 'flex-end' },
  logIn: { fontSize: 10, color: Colors.silver },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 10, paddingBottom: 48 },
  centred: { textAlign: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center' },
  hidden: { display: 'none' },
  agree: { flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingLeft: 10 },
  agreeText: { fontSize: 13, lineHeight: 20, color: Colors.white },
  termsLink: { fontFamily: fontFamily.primary.semiBold, color: Colors.malibu },
  haveAccount: { marginTop: 16 },
});
