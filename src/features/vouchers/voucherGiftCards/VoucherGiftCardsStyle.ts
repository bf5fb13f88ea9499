import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

export const VoucherGiftCardsStyle = StyleSheet.create({
  container: { rowGap: 15 },
  field: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.gray90,
  },
  pressed: { opacity: 0.6 },
  grow: { flex: 1 },
  whole: { flexBasis: '100%' },
  label: { fontSize: 12, lineHeight: 18, color: Colors.doveGray2 },
  retailer: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginTop: 6 },
  logo: { width: 83.5, height: 50, borderRadius: 8 },
  name: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 21 },
  note: { marginTop: -5, fontFamily: fontFamily.primary.italic, fontSize: 11, lineHeight: 16, color: Colors.doveGray2 },
  amounts: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  pay: { width: 76 },
  option: { paddingHorizontal: MainHorizontal },
  balance: { rowGap: 4 },
  hint: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  missing: { color: Colors.persianRed },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
  tips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 25, rowGap: 12 },
});
