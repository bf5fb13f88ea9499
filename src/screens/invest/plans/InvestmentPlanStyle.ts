/*
 * Styles the plan's result: the goal, the growth chart with its legend, the rows of figures and
 * the buttons and notes around them. The detail screen, PlanFigures and Growth share this one
 * sheet, so a change here reaches all three; subValue, for one, serves both the rows and the
 * legend. Some entries are incomplete by themselves: next sets only a colour and is laid over
 * value, and legendKey gets its background from Growth, which uses the colour of the matching
 * bars.
 */
import { StyleSheet } from 'react-native';
import { promotionColor } from '../../../components';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../theme';

const { bold, medium, regular, semiBold } = fontFamily.primary;

/**
 * In a row, the label and the values may both shrink, and the automatic left margin of values
 * keeps the figures at the right edge even when they wrap below the label. The bottom space of
 * content is read once, when the module loads.
 */
export const InvestmentPlanStyle = StyleSheet.create({
  pressed: { opacity: 0.6 },
  history: { minHeight: 44, minWidth: 44, alignItems: 'flex-end', justifyContent: 'center' },
  historyText: { fontFamily: medium, fontSize: 13, lineHeight: 18, color: Colors.mariner },
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  goalLabel: { marginTop: 10, fontFamily: medium, fontSize: 14, lineHeight: 18, color: Colors.doveGray2 },
  goal: { marginTop: 4, fontFamily: bold, fontSize: 32, lineHeight: 40, color: Colors.primary },
  growth: { marginTop: MainVertical },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8, marginTop: 12, marginLeft: 40 },
  legendEntry: { flexDirection: 'row', columnGap: 8, flexShrink: 1 },
  legendKey: { width: 10, height: 10, marginTop: 3, borderRadius: 3 },
  legendTexts: { flexShrink: 1 },
  legendValue: { fontFamily: semiBold, fontSize: 14, lineHeight: 20, color: Colors.primary },
  section: { marginTop: 24, marginBottom: 6, fontFamily: bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.alto5,
  },
  label: { flexShrink: 1, fontFamily: regular, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  values: {
    marginLeft: 'auto',
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  value: { fontFamily: semiBold, fontSize: 15, lineHeight: 20, textAlign: 'right', color: Colors.primary },
  subValue: { fontFamily: regular, fontSize: 12, lineHeight: 16, color: Colors.doveGray2 },
  next: { color: promotionColor },
  note: { marginTop: 24, textAlign: 'center', fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  button: { marginTop: 24 },
});
