/*
 * Styles for a personal details form: the birthday rules strip the box down to a bottom line,
 * while the others space the groups, grey their labels, redden what is wrong and set the weight of
 * the toggle.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

export const SubmitKYCStepForm1Style = StyleSheet.create({
  // Like the fields around it.
  birthday: { borderWidth: 0, borderBottomWidth: 1, borderRadius: 0, paddingHorizontal: 0, paddingVertical: 10 },
  birthdayLabel: { fontSize: 14, lineHeight: 18, marginBottom: 0 },
  birthdayValue: { fontFamily: fontFamily.primary.bold, fontSize: 14, lineHeight: 26 },
  usualBirthday: { fontSize: 14, lineHeight: 26 },
  group: { marginTop: 20, marginBottom: 10 },
  label: { fontSize: 14, lineHeight: 18, color: Colors.fuscousGray, marginBottom: 8 },
  wrong: { color: Colors.persianRed },
  toggle: { fontFamily: fontFamily.primary.medium },
});
