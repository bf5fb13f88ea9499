/*
 * Styles for the overview band: its badge and totals, the range pickers, the chart with its month
 * line, and the states for empty, failed and loading. Several come in pairs for normal and
 * enlarged letters, and the component picks between them. Some styles lie over others, so their
 * sizes and their order of drawing depend on each other.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal, readable } from '../../../theme';

/**
 * Each weight is a font family of its own.
 */
const { bold, medium, semiBold } = fontFamily.primary;

/**
 * The badge lies over the top left corner of the header; the header's top padding of 20 clears its
 * minimum height of 16, and pointerEvents "none" lets presses through to the header. Both total
 * styles grow, but total starts from zero width and so halves the row, while wideTotal starts from
 * the width of its content. The veil covers the open part during a reload; absoluteFill is
 * flattened so that there is a plain object to spread.
 */
export const HistoryHeaderOverviewStyle = StyleSheet.create({
  band: { minHeight: 40, backgroundColor: Colors.alabaster },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    minHeight: 16,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomRightRadius: 6,
    backgroundColor: readable(Colors.greenHaze),
    pointerEvents: 'none',
  },
  badgeText: {
    fontFamily: bold,
    fontSize: 9,
    lineHeight: 12,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: Colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 20,
    paddingBottom: 12,
    paddingRight: MainHorizontal,
  },
  pressed: { opacity: 0.7 },
  /** Labels can take more than one line: the amounts stand at one height. */
  totals: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  total: { flex: 1, alignItems: 'center', paddingHorizontal: 6 },
  /** For large letters: as wide as its amount at least. */
  wideTotal: { flexGrow: 1, flexShrink: 1, alignItems: 'center', paddingHorizontal: 6 },
  totalLabel: { fontFamily: medium, fontSize: 12, lineHeight: 16, textAlign: 'center', color: Colors.doveGray2 },
  totalValue: { fontFamily: semiBold, fontSize: 16, lineHeight: 24, color: Colors.primary },
  range: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: MainHorizontal },
  day: { flex: 1 },
  whole: { flexBasis: '100%' },
  date: { fontSize: 12 },
  search: {
    width: 50,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.blueRibbon,
  },
  chart: { marginTop: 12, marginHorizontal: 10 },
  month: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 14, paddingBottom: 14 },
  monthText: { fontFamily: medium, fontSize: 13, lineHeight: 20 },
  empty: { minHeight: 200, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MainHorizontal },
  link: {
    paddingVertical: 12,
    textAlign: 'center',
    lineHeight: 20,
    textDecorationLine: 'underline',
    color: readable(Colors.blueRibbon),
  },
  failed: { minHeight: 200 },
  error: { paddingBottom: 10, textAlign: 'center', fontSize: 12, color: Colors.persianRed },
  veil: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black06,
  },
});
