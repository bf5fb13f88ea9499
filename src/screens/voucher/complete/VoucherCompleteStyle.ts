import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';

const { bold, italic, semiBold } = fontFamily.primary;

export const VoucherCompleteStyle = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0 },
  bottom: { alignSelf: 'center', marginTop: 10, marginBottom: getHeightBottomSpace() },
  ticket: { alignSelf: 'center' },
  /** It meets the picture above. */
  card: { marginTop: -1, padding: 20, rowGap: 15, backgroundColor: Colors.white },
  title: { fontFamily: bold, fontSize: 22, lineHeight: 30, textAlign: 'center' },
  desc: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.doveGray2 },
  rule: { height: 2, overflow: 'hidden' },
  retailer: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  logo: { width: 83.5, height: 50, borderRadius: 8 },
  name: { flex: 1, fontFamily: bold, fontSize: 16, lineHeight: 22 },
  button: { alignSelf: 'center', width: 160 },
  code: { fontFamily: bold, fontSize: 24, lineHeight: 32, letterSpacing: 5, textAlign: 'center' },
  tips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 20, rowGap: 12 },
  /** The tear and the scallops of the picture behind lie outside. */
  foot: { marginTop: -1, paddingTop: 40, paddingBottom: 30, paddingHorizontal: 20, rowGap: 15 },
  paper: { ...StyleSheet.flatten(StyleSheet.absoluteFill) },
  section: { rowGap: 6 },
  fact: { fontFamily: semiBold, fontSize: 13, lineHeight: 20 },
  factLabel: { fontSize: 11, textTransform: 'uppercase', color: Colors.doveGray2 },
  sum: { flexDirection: 'row', justifyContent: 'space-between' },
  received: { fontFamily: bold, fontSize: 18, lineHeight: 26, color: Colors.mariner },
  saving: { fontFamily: italic, fontSize: 12, lineHeight: 18 },
  support: { fontSize: 13, lineHeight: 20 },
  mail: { fontFamily: semiBold, fontSize: 13, lineHeight: 20, color: Colors.mariner },
});
