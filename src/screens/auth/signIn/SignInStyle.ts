import { StyleSheet } from 'react-native';
import { Colors, getDimensions } from '../../../theme';

export const heightPanel = getDimensions().height / 3;

export const SignInStyle = StyleSheet.create({
  back: { marginRight: 10 },
  space: { flex: 1 },
  /** Near the thumb, with the picture above. */
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20, paddingBottom: 52 },
  forgot: { color: Colors.white },
  forgotPlace: { alignSelf: 'flex-start', minHeight: 44 },
  terms: { marginTop: 18 },
});
