/*
 * Styles for a screen that lists loans: a heading row with a square filter button, a bar for
 * sorting, the cards and a rounded button. The heading row, the bar and the cards all take their
 * side distance from MainHorizontal, so their edges line up.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../../theme';

const { medium, semiBold, bold } = fontFamily.primary;

/**
 * The things to press (auto, filter, sort) are at least 44 high, however small their text is.
 * title and sortBy have flexShrink so that long or enlarged words wrap instead of pushing their
 * neighbour out of the row.
 */
export const LOManualInvestStyle = StyleSheet.create({
  auto: {
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 100,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: '#0045BA',
  },
  autoText: { fontFamily: medium, fontSize: 14, lineHeight: 18, textTransform: 'capitalize', color: Colors.white },
  pressed: { opacity: 0.6 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
    paddingTop: 10,
  },
  title: { flexShrink: 1, fontFamily: bold, fontSize: 28, lineHeight: 34, color: Colors.black },
  filter: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.whiteLilac,
  },
  sortBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    marginHorizontal: MainHorizontal,
    marginBottom: 6,
  },
  sort: { minHeight: 44, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  sortBy: { flexShrink: 1 },
  prefix: { fontSize: 12, color: Colors.fuscousGray },
  sortText: { fontFamily: semiBold, fontSize: 13, color: Colors.black },
  card: { marginHorizontal: MainHorizontal },
  option: { textAlign: 'center' },
});
