import { StyleSheet } from 'react-native';
import { Colors, getHeightBottomSpace } from '../../../theme';

export const SMSAuthenticationStyle = StyleSheet.create({
  title: { textAlign: 'center' },
  resend: { minHeight: 44, marginTop: 'auto', marginBottom: getHeightBottomSpace() },
  resendText: { color: Colors.white },
});
