import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

export const SubmitKYCStepForm1Style = StyleSheet.create({
  // Like the fields around it.
  birthday: { borderWidth: 0, borderBottomWidth: 1, borderRadius: 0, paddingHorizontal: 0 },
  group: { marginVertical: 10 },
  label: { fontSize: 12, color: Colors.doveGray2, marginBottom: 8 },
  wrong: { color: Colors.persianRed },
  toggle: { fontFamily: fontFamily.primary.medium },
});
