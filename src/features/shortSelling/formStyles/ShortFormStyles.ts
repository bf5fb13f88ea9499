import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

const { bold, medium, regular, semiBold } = fontFamily.primary;

/** The forms of short selling: white groups on light grey. */
export const ShortFormStyles = StyleSheet.create({
  body: {
    // As high as its content, and more where there is room.
    flex: 0,
    flexGrow: 1,
    flexShrink: 0,
    flexBasis: 'auto',
    paddingHorizontal: 15,
    paddingVertical: 15,
    rowGap: 12,
    backgroundColor: '#F7F7F7',
  },
  /** The button ends where the groups above it end. */
  footer: { paddingHorizontal: 15, backgroundColor: '#F7F7F7' },
  group: {
    paddingHorizontal: 15,
    paddingVertical: 14,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.05)',
  },
  label: { fontFamily: medium, fontSize: 14, lineHeight: 20, color: Colors.fuscousGray },
  labelRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
  /** The coin beside its amount. */
  inputRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: 12 },
  /** Below the coin where a whole amount has no room beside it. */
  input: { flexGrow: 1, flexShrink: 1, flexBasis: 175 },
  coin: { width: 136 },
  coinAmount: {
    flex: 1,
    minHeight: 60,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.alto,
  },
  /** At the right end of a field. */
  symbol: { fontFamily: semiBold, color: 'rgba(0, 0, 0, .6)' },
  /** What is known beside an amount: its name, and the figure. */
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, paddingVertical: 4 },
  rowLabel: { fontFamily: regular, fontSize: 13, lineHeight: 19, color: Colors.fuscousGray },
  rowValue: { fontFamily: semiBold, fontSize: 13, lineHeight: 19, color: Colors.primary },
  warning: { marginTop: 8, fontFamily: medium, fontSize: 13, lineHeight: 19, color: '#9A5B00' },
  link: { textDecorationLine: 'underline' },
  settingTitle: { fontFamily: bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  settingDesc: { marginTop: 4, fontSize: 13, lineHeight: 19, color: Colors.fuscousGray },
});
