import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** What the screens of a coin withdrawal share. */
export const WithdrawCryptoStyle = StyleSheet.create({
  networkRow: { rowGap: 4 },
  networkName: { fontSize: 15, fontFamily: fontFamily.primary.medium },
  networkFee: { fontSize: 12, lineHeight: 17, color: '#6B6F7E' },
  hint: { fontSize: 12, lineHeight: 18, color: '#6B6F7E', marginTop: -6, marginBottom: 14 },
  /** Something keeps the withdrawal from going on. */
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 14,
    marginBottom: 18,
    borderRadius: 10,
    // White on the theme's own yellow can't be read.
    backgroundColor: '#9A5B00',
  },
  warningText: { flex: 1, fontSize: 13, lineHeight: 18, color: Colors.white },
  note: { marginTop: 18, fontSize: 13, lineHeight: 19, color: '#9A5B00' },
  feeRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 8 },
  fee: { flex: 1 },
  /** With large letters the fee and the button have a row of their own. */
  wide: { flexBasis: '100%' },
  feeLabel: { fontSize: 12, color: '#6B6F7E' },
  feeValue: { marginTop: 2, fontSize: 15, fontFamily: fontFamily.primary.semiBold },
  send: { flex: 1 },
});
