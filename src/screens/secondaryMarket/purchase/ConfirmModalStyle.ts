import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

const { bold, medium, regular } = fontFamily.primary;

export const ConfirmModalStyle = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: MainHorizontal },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 420,
    maxHeight: '100%',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  body: { padding: 20, gap: 18 },
  title: { fontFamily: bold, fontSize: 24, lineHeight: 31, color: Colors.primary },
  blue: { color: Colors.mariner },
  label: { fontFamily: regular, fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  balance: { fontFamily: bold, fontSize: 22, lineHeight: 30, color: Colors.primary },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  cell: { flex: 1 },
  wide: { flex: 1.5 },
  whole: { flexBasis: '100%' },
  value: { fontFamily: medium, fontSize: 15, lineHeight: 22, color: Colors.primary },
  line: { width: 1, backgroundColor: Colors.alto },
  footer: { padding: 20, gap: 16, backgroundColor: Colors.wildSand },
  note: { fontFamily: regular, fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1, width: undefined },
});
