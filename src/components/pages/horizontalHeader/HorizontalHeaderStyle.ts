import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, Spacing } from '../../../theme';

export const HorizontalHeaderStyle = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.MainHorizontal,
    minHeight: Spacing.heightHeaderBar,
    paddingVertical: 4,
    zIndex: 1,
  },
  titleText: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    lineHeight: 20,
    color: Colors.codGray,
    textAlign: 'center',
  },
  longText: { fontSize: 13, lineHeight: 17 },
  subTitleText: {
    fontFamily: fontFamily.primary.regular,
    fontSize: fontSize.tiny,
    color: Colors.fuscousGray,
    textAlign: 'center',
    marginTop: 3,
  },
  onDark: { color: Colors.white },
  subOnDark: { color: Colors.cadetBlue },
  boxLeft: { flex: 1, alignItems: 'flex-start' },
  boxCenter: { maxWidth: '77%', alignItems: 'center' },
  /** A text leaves room for what stands beside it. */
  boxText: { width: '56%', flexShrink: 1 },
  boxRight: { flex: 1, alignItems: 'flex-end' },
  /** Letters of twice their size make a text narrower, not what stands beside it. */
  beside: { minWidth: 44 },
  wide: { flex: 2 },
  /** The title has a row of its own. */
  twoRows: { flexWrap: 'wrap', paddingVertical: 12, rowGap: 8 },
  below: { width: '100%', maxWidth: '100%' },
  /** Without a size, screen readers would pass it over. */
  heard: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
