import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

export const FormStyle = StyleSheet.create({
  submit: { marginVertical: 20 },
  heading: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22 },
  text: { marginTop: 6, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginBottom: 10 },
  block: { marginTop: 20 },
  agreement: { marginVertical: 20 },
  section: { marginVertical: 20 },
  currency: { color: Colors.doveGray2 },
});
