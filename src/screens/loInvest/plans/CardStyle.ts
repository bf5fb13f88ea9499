/*
 * Styles of the plan cards, and widthOf, which fits a card to the window. It takes off both side
 * margins and 10 more, up to 340 at most: with margins of 20, a window of 360 gives 310, and one
 * of 400 gives 340 instead of 350.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

const { bold, medium } = fontFamily.primary;

/** A little of the next card is seen beside it. */
export const widthOf = (window: number) => Math.min(window - 2 * MainHorizontal - 10, 340);

/**
 * The gap of 14 belongs together with the 10 in widthOf: below the limit of 340, the next card
 * shows by MainHorizontal less 4. `picture` fills the header from behind the title, and the hidden
 * overflow of `card` cuts it to the round corners.
 */
export const CardStyle = StyleSheet.create({
  cards: { flexGrow: 1, columnGap: 14, paddingHorizontal: MainHorizontal, paddingVertical: 20 },
  nothing: { flexGrow: 1, justifyContent: 'center' },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  header: { overflow: 'hidden', justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  title: { fontFamily: bold, fontSize: 16, lineHeight: 22, color: Colors.white },
  /** Large letters need the room. */
  tight: { padding: 8 },
  body: { flexGrow: 1, padding: 20, rowGap: 10 },
  desc: { fontSize: 14, lineHeight: 20, color: Colors.doveGray2 },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: Colors.alabaster,
  },
  factText: { flex: 1, fontFamily: medium, fontSize: 15, lineHeight: 20, color: Colors.codGray },
  footer: {
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.alto,
  },
  more: { minHeight: 44 },
  moreText: { fontSize: 13, lineHeight: 18 },
});
