import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

export const SettingAppleEmailStyle = StyleSheet.create({
  send: { marginVertical: 10 },
  skip: { fontFamily: fontFamily.primary.bold, fontSize: 16, color: Colors.black },
});
