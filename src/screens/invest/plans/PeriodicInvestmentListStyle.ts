/*
 * Styles the cards of the plan list: a head with name and goal, and below it a tinted box of rows.
 * With large letters the list lays aloneName over name and below over goal. The order matters
 * there, as below has to lift the 65% limit that goal sets.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

const { bold, medium, regular, semiBold } = fontFamily.primary;

/**
 * The automatic left margin in below and value keeps the goal and the figures at the right edge
 * when they wrap onto a line of their own.
 */
export const PeriodicInvestmentListStyle = StyleSheet.create({
  pressed: { opacity: 0.8 },
  card: {
    marginHorizontal: MainHorizontal,
    marginTop: 5,
    marginBottom: 10,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.gallery,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginBottom: 14 },
  name: { flexGrow: 1, flexShrink: 1 },
  goal: { maxWidth: '65%', alignItems: 'flex-end' },
  /** For large letters. */
  aloneName: { flexBasis: '55%' },
  below: { maxWidth: '100%', marginLeft: 'auto' },
  caption: { fontFamily: medium, fontSize: 12, lineHeight: 16, color: Colors.doveGray2 },
  right: { textAlign: 'right' },
  title: { fontFamily: bold, fontSize: 16, lineHeight: 22, color: Colors.primary },
  rows: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 14, backgroundColor: Colors.wildSand },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 32,
    paddingVertical: 4,
  },
  label: { flexShrink: 1, fontFamily: regular, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  value: {
    marginLeft: 'auto',
    fontFamily: semiBold,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'right',
    color: Colors.primary,
  },
});
