import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, MainVertical } from '../../../theme';

export const DepositFiatStyle = StyleSheet.create({
  picker: { marginBottom: 20 },
  /** Room for the promotion's card, which stands over the panel's upper edge. */
  panelUnderCard: { marginTop: 45 },
  question: GlobalStyle.common.formQuestion,
  underCard: { marginTop: 45 },
  reason: { marginTop: 10 },
  reminder: { marginBottom: MainVertical },
  reasonText: { fontFamily: fontFamily.primary.medium, fontSize: 13, color: Colors.persianRed },
});
