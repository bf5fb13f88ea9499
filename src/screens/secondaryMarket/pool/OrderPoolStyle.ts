/*
 * Holds the styles of the order pool: the rounded head with its picture, the band of figures and
 * the offer, and below them the white card of a member. The pool screen and its member cards share
 * this one sheet.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal, readable } from '../../../theme';

/**
 * The weight of a text is chosen by its font family; no style here sets `fontWeight`.
 */
const { bold, medium, regular, semiBold } = fontFamily.primary;
const rule = '#2C59B8';

/**
 * `head` hides what overflows, so the absolutely placed `picture` is cut to its round corners.
 * `whole` must come after `headerItem` in a style list: its basis of 100% makes the item fill a
 * line, and the wrapping rows move the next one below.
 */
export const OrderPoolStyle = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingBottom: 30, alignItems: 'center', gap: 10 },
  head: { borderRadius: 16, overflow: 'hidden', backgroundColor: '#0B1026' },
  picture: { position: 'absolute', top: 0, left: 0 },
  roundButton: { alignSelf: 'center', minHeight: 44 },
  round: { fontFamily: bold, fontSize: 20, lineHeight: 27, textAlign: 'center', color: Colors.white },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: rule,
  },
  headerItem: { flex: 1, alignItems: 'center' },
  whole: { flexBasis: '100%' },
  label: { fontFamily: regular, fontSize: 11, lineHeight: 16, color: Colors.cadetBlue },
  value: { fontFamily: semiBold, fontSize: 15, lineHeight: 22, color: Colors.white },
  offer: { padding: 12, gap: 14, backgroundColor: '#14235E' },
  offerRow: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  member: { width: '100%', maxWidth: 480, padding: 14, gap: 8, borderRadius: 12, backgroundColor: Colors.white },
  memberTop: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  memberTitle: { fontFamily: bold, fontSize: 13, lineHeight: 18, textTransform: 'uppercase', color: Colors.masala },
  winner: { color: readable(Colors.buttercup) },
  memberBody: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  memberLevel: { flex: 1 },
  memberText: { fontFamily: medium, fontSize: 14, lineHeight: 20, color: Colors.primary },
  memberNote: { fontFamily: regular, fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
});
