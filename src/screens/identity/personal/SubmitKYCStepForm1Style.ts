import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

export const SubmitKYCStepForm1Style = StyleSheet.create({
  fields: { gap: 4 },
  group: { marginVertical: 10 },
  label: { fontSize: 12, color: Colors.doveGray2, marginBottom: 8 },
  wrong: { color: Colors.persianRed },
  toggle: { fontFamily: fontFamily.primary.medium },
});
