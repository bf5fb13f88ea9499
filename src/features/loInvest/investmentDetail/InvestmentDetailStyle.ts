/*
 * Styles shared by the parts of the investment's detail, from the heading down to the sheet for
 * selling.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

/**
 * `frame` and `body` both grow, so a short page still pushes its footer to the bottom. `pool`
 * takes the free space on its left and so stands at the far end of the heading. Shrinking is
 * weighted: where a label and a `linkValue` of equal width are 50 too wide together, the link
 * gives up 40 and the label 10. `file` keeps 44 by 44 to press, however small its drawing.
 */
export const InvestmentDetailStyle = StyleSheet.create({
  frame: { flexGrow: 1 },
  body: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingTop: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  number: { flexShrink: 1, fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 26, color: Colors.black },
  pool: { marginLeft: 'auto', paddingVertical: 12 },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
  status: { marginTop: 4, fontFamily: fontFamily.primary.semiBold, fontSize: 13 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 16, minHeight: 44 },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  // A long name breaks before its label does.
  linkValue: { flexShrink: 4, paddingVertical: 8, fontFamily: fontFamily.primary.semiBold, textAlign: 'right' },
  title: { marginTop: 28, marginBottom: 6, fontFamily: fontFamily.primary.bold, fontSize: 16, color: Colors.black },
  listed: { fontFamily: fontFamily.primary.regular, fontSize: 13, color: Colors.doveGray2 },
  file: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  sheet: { paddingHorizontal: MainHorizontal, paddingTop: 16 },
  question: { lineHeight: 21, marginBottom: 10 },
  whole: { alignSelf: 'center', color: Colors.doveGray2 },
  sell: { marginTop: 20 },
});
