/*
 * Styles for the card of one plan: a tinted header, rows of label and value, a dashed line and a
 * footer in two halves. They are worked out once, when the module is loaded, the space at the
 * phone's lower edge included.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

const { medium, semiBold } = fontFamily.primary;

/**
 * The shared shadow is spread first so that the card's own opacity and elevation win. `last` has
 * to follow `card` in the style list, since it replaces its lower margin. The header repeats the
 * card's corner radius of 12 because the card doesn't clip what it holds. `dashes` does clip: the
 * line is drawn 1000 wide and cut to the card. In a row the label shrinks and the value doesn't,
 * so a long label wraps and the sum stays whole.
 */
export const AutoInvestSettingItemStyle = StyleSheet.create({
  card: {
    ...GlobalStyle.common.itemShadow,
    shadowOpacity: 0.2,
    elevation: 3,
    marginHorizontal: MainHorizontal,
    marginBottom: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.gallery,
    backgroundColor: Colors.white,
  },
  last: { marginBottom: 16 + getHeightBottomSpace() },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.alabaster,
  },
  name: { flexShrink: 1, fontFamily: semiBold, fontSize: 16, lineHeight: 22, color: Colors.codGray },
  edit: { flexDirection: 'row', alignItems: 'center', columnGap: 6, minHeight: 44, paddingLeft: 16 },
  editText: { fontFamily: medium, color: Colors.mariner },
  pressed: { opacity: 0.6 },
  rows: { paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 16, minHeight: 38 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 19, color: Colors.fuscousGray },
  value: { flexShrink: 0, fontFamily: medium, fontSize: 14, lineHeight: 19, textAlign: 'right', color: Colors.codGray },
  badge: { borderRadius: 100, paddingHorizontal: 12, paddingVertical: 4 },
  badgeText: { fontFamily: medium, fontSize: 12, lineHeight: 16, color: Colors.white },
  dashes: { overflow: 'hidden', marginHorizontal: 16 },
  footer: { flexDirection: 'row', minHeight: 48 },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 48,
  },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: Colors.alto },
  review: { color: Colors.mariner },
});
