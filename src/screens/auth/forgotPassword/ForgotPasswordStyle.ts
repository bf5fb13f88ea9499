import { StyleSheet } from 'react-native';
import { getHeightBottomSpace } from '../../../theme';

export const ForgotPasswordStyle = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 20, paddingBottom: getHeightBottomSpace() },
  des: { marginBottom: 30 },
  /** Between the form and what sends it, which stays near the thumb. */
  space: { flexGrow: 1, minHeight: 10 },
});
