import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

export const InternationalBankAddStyle = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: 20 },
  owner: { marginTop: 4, fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  strong: { fontFamily: fontFamily.primary.bold },
  groupTitle: { marginTop: 12, fontFamily: fontFamily.primary.medium, fontSize: 13, lineHeight: 18 },
  group: { flexDirection: 'row' },
  choice: { flex: 1 },
  /** For large letters. */
  wholeChoice: { flexBasis: '100%' },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1, width: 'auto' },
});
