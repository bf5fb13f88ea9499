/*
 * Styles a form with a picker, its options, the helper and error texts and a tip with an
 * underlined link. pickerWrong and error set nothing but a colour, so they lean on another style:
 * pickerWrong has to follow pickerLine in a style array, since that one gives the border its width
 * and its usual colour.
 */
import { StyleSheet } from 'react-native';
import { lightRed } from '../../../components';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';

const { medium, regular, semiBold } = fontFamily.primary;

/**
 * Least heights hold a line open while its text is empty: pickerValue keeps 26, the same as its
 * line height, and helper keeps 20, so what stands below does not jump when a text appears.
 */
export const InvestmentCalculatorStyle = StyleSheet.create({
  pressed: { opacity: 0.6 },
  listButton: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  tabs: { marginBottom: MainVertical },
  content: { flex: 1, paddingHorizontal: MainHorizontal },
  pickerLine: { borderBottomWidth: 0.5, borderBottomColor: Colors.mineShaft22 },
  pickerWrong: { borderBottomColor: lightRed },
  /** The closed picker. */
  picker: { flexDirection: 'row', alignItems: 'center', columnGap: 10, paddingVertical: 10 },
  pickerTexts: { flex: 1 },
  pickerLabel: { fontFamily: regular, fontSize: 14, lineHeight: 18, color: Colors.manatee2 },
  pickerValue: { minHeight: 26, fontFamily: medium, fontSize: 14, lineHeight: 26, color: Colors.white },
  pickerDesc: { fontFamily: regular, fontSize: 14, color: Colors.cadetBlue },
  helper: { minHeight: 20 },
  error: { color: lightRed },
  option: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  optionLabel: { fontFamily: semiBold, fontSize: 14, lineHeight: 20, color: Colors.white },
  optionDesc: { fontFamily: regular, fontSize: 13, lineHeight: 20, color: Colors.cadetBlue },
  tip: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start', marginVertical: 10 },
  tipText: { fontFamily: regular, fontSize: 13, lineHeight: 20, color: Colors.cadetBlue },
  tipLink: { fontFamily: semiBold, textDecorationLine: 'underline', color: Colors.buttercup },
});
