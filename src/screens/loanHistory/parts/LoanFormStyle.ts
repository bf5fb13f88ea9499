import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, MainVertical } from '../../../theme';

/** What the small forms of loans have in common. */
export const LoanFormStyle = StyleSheet.create({
  text: { marginBottom: MainVertical, lineHeight: 20, color: Colors.doveGray2 },
  warning: { fontFamily: fontFamily.primary.medium, color: '#9A5B00' },
  headerText: { marginBottom: 8, fontFamily: fontFamily.primary.bold, fontSize: fontSize.large, lineHeight: 26 },
  unit: { marginLeft: 10, fontFamily: fontFamily.primary.semiBold },
  note: { marginTop: 10, fontSize: 13, lineHeight: 19, color: Colors.doveGray2 },
});
