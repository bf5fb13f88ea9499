import { StyleSheet } from 'react-native';
import { Colors, MainHorizontal } from '../../../theme';

/** The loans of the crypto tab. */
export const CryptoBackedLoanStyle = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 40 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
  },
  history: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  figures: { marginTop: 20, paddingHorizontal: MainHorizontal },
  row: { flexDirection: 'row', columnGap: 10, marginBottom: 15 },
  light: { color: Colors.white },
  buttons: { flexDirection: 'row', columnGap: 6, marginTop: 5, marginBottom: 20, paddingHorizontal: MainHorizontal },
  button: { flex: 1, width: 'auto' },
  list: { flexGrow: 1, paddingHorizontal: 10 },
  loan: { flexDirection: 'row', columnGap: 10 },
  wide: { flex: 1 },
  end: { alignItems: 'flex-end' },
  faint: { marginTop: 4, fontSize: 12, lineHeight: 17, color: Colors.cadetBlue },
});
