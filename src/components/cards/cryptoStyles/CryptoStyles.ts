import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, MainHorizontal } from '../../../theme';

const { bold, medium, semiBold } = fontFamily.primary;

/** Large labels are read as sentences; the small ones of the cards stand in capitals. */
const sentence = { textTransform: 'none', letterSpacing: 0 } as const;

/** What the sub-tabs of the crypto tab have in common. */
export const CryptoStyles = StyleSheet.create({
  header: { paddingHorizontal: MainHorizontal },
  itemRow: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 15 },
  topLabel: { ...sentence, fontSize: 14, color: Colors.white },
  topValue: { fontFamily: medium, fontSize: 20, color: Colors.white },
  midTopLabel: { ...sentence, fontSize: 13, color: Colors.gray },
  midTopValue: { fontSize: 13, color: Colors.white },
});

/** The dark cards of the crypto tab. */
export const CryptoItemStyles = StyleSheet.create({
  itemContainer: {
    backgroundColor: Colors.codGray16,
    borderRadius: 10,
    marginBottom: 3,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  itemRow: { flexDirection: 'row', alignItems: 'center' },
  itemCol: { flex: 1 },
  marginItemRow: { marginBottom: 10 },
  itemIcon: { width: 18, height: 18, marginRight: 10 },
  itemName: { fontFamily: bold, fontSize: fontSize.small, color: '#F5F5F5' },
  itemValue: { fontFamily: semiBold, fontSize: 15, color: '#F5F5F5' },
  itemLabel: { fontSize: 9, letterSpacing: 0.9, textTransform: 'uppercase', color: Colors.gray },
  pnlValue: { fontFamily: semiBold, fontSize: 15 },
});
