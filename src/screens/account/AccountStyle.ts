import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../theme';

export const AccountStyle = StyleSheet.create({
  promotion: { marginTop: 10 },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    marginHorizontal: MainHorizontal,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.denimBlue,
  },
  startTexts: { flex: 1 },
  startTitle: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 22, color: Colors.white },
  startDesc: { fontSize: 13, lineHeight: 18, color: Colors.white },
  pressed: { opacity: 0.6 },
  menu: { flexDirection: 'row', marginTop: 16, marginLeft: MainHorizontal, marginRight: 10 },
  sections: { minWidth: '32%' },
  rows: { flex: 1, marginTop: 2, marginLeft: 10 },
  // With large letters two columns would break their words.
  stacked: { flexDirection: 'column', marginRight: MainHorizontal },
  inLine: { flexDirection: 'row', columnGap: 20 },
  below: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginLeft: -10 },
  links: { marginTop: 24, marginHorizontal: MainHorizontal, paddingBottom: 40, alignItems: 'flex-start' },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { fontSize: 16, color: Colors.cadetBlue },
});
