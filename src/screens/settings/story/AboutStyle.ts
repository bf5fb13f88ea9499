import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, readable } from '../../../theme';

const { medium, semiBold } = fontFamily.primary;
/**
 * The frame has no left border because it starts at `middle`, where the line already runs in this
 * colour and at the same width of 3.
 */
const accent = Colors.blueRibbon;
/**
 * It fills both the band at the foot of `block6` and all of `block7`, so the two join without a
 * seam.
 */
const dark = Colors.prussianBlue;

/** The middle of the line, and what stands beside it. */
const middle = 30;
/**
 * A marker covers 20 to 40, which leaves a gap of 18 before the content. The `today` row repeats
 * this by hand: its margin of -38 brings the marker back to 20, and 20 + 20 + 18 is 58 again.
 */
const beside = 58;
/**
 * The `today` row is 20 high and starts 11.5 above its block, so its centre lies 1.5 above the
 * edge, in the middle of the frame's bottom border.
 */
const step = 20;
/** How far the cards reach into the next block, and the last picture into the one before. */
const cardsBelow = 70;
/**
 * `block7` ends with 160 of padding: 120 lie under `block8`, and 40 stay free below the white
 * card.
 */
const lastAbove = 120;

/**
 * The cards are at least 140 high and hang 70 out of `block3`, whose `zIndex` keeps the next
 * background from covering them. `block4` pads by 100, so 30 remain below them.
 */
export const AboutStyle = StyleSheet.create({
  stacked: { flexDirection: 'column', rowGap: 20 },
  whole: { flex: undefined, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  block: { paddingTop: 30, paddingLeft: beside, paddingRight: MainHorizontal, backgroundColor: Colors.white },
  grey: { backgroundColor: Colors.wildSand },
  line: { position: 'absolute', left: middle - 1.5, top: 0, bottom: 0, width: 3, backgroundColor: accent },
  step: {
    width: step,
    height: step,
    borderRadius: step / 2,
    borderWidth: 2,
    borderColor: accent,
    backgroundColor: Colors.white,
  },
  stepAside: { position: 'absolute', left: middle - step / 2, top: 30 },

  since: { fontFamily: medium, fontSize: 16, lineHeight: 20, color: Colors.doveGray2 },
  title: { marginTop: 12, fontFamily: semiBold, fontSize: 14, lineHeight: 22, color: Colors.codGray },
  des: { marginTop: 10, marginBottom: 50, fontSize: 14, lineHeight: 20, color: Colors.codGray },
  strong: { fontFamily: semiBold },
  blue: { flexShrink: 1, marginTop: 0, color: dark },
  green: { color: readable(Colors.greenHaze) },
  black: { fontFamily: semiBold, color: Colors.black },

  picture1: { width: '100%', height: 180, marginTop: 15, borderRadius: 8 },
  picture2: { width: '100%', height: 400, borderRadius: 8 },
  picture: { width: '100%', height: 200, marginTop: 15, borderRadius: 8 },

  block3: { zIndex: 1 },
  cards: { flexDirection: 'row', columnGap: 12, marginTop: -25, marginBottom: -cardsBelow },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 6,
    minHeight: 2 * cardsBelow,
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 6px 20px #0000001F',
  },
  cardIcon: { width: 50, height: 50 },
  cardText: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.codGray },

  block4: { paddingTop: cardsBelow + 30, paddingLeft: middle },
  frame: {
    flexDirection: 'row',
    paddingVertical: 20,
    borderWidth: 3,
    borderLeftWidth: 0,
    borderColor: accent,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
  },
  milestone: { flex: 1, alignItems: 'center', rowGap: 10, paddingHorizontal: 10 },
  milestoneTitle: { marginTop: 0, textAlign: 'center', color: dark },

  block5: { paddingTop: 0 },
  today: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    columnGap: beside - middle - step / 2,
    marginTop: -step / 2 - 1.5,
    marginLeft: middle - step / 2 - beside,
    paddingRight: 12,
    backgroundColor: Colors.white,
  },
  todayTitle: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginTop: 20 },

  block6: { paddingBottom: 0 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, backgroundColor: dark },
  aims: { flexDirection: 'row', columnGap: 12, marginTop: -20 },
  aim: { flex: 0.8 },
  aimText: { marginTop: 6, fontSize: 14, lineHeight: 20, color: Colors.codGray },
  aimPicture: { flex: 1.2 },
  picture7: { width: '100%', height: 250, resizeMode: 'contain' },

  block7: { paddingTop: 40, paddingBottom: lastAbove + 40, paddingHorizontal: MainHorizontal, backgroundColor: dark },
  bar: { position: 'absolute', top: 0, alignSelf: 'center', width: 3, height: 60, backgroundColor: Colors.white },
  promise: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.white },
  // A picture of ours brings its own height.
  wide: { width: '100%', height: 'auto', aspectRatio: 939 / 470 },
  promiseTexts: { rowGap: 10, paddingVertical: 25, paddingHorizontal: 20 },
  promiseText: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: Colors.doveGray2 },

  block8: {
    marginTop: -lastAbove,
    paddingTop: 30,
    paddingHorizontal: MainHorizontal,
    paddingBottom: 30 + getHeightBottomSpace(),
  },
  last: { borderRadius: 12 },
  end: { marginTop: 25, fontSize: 16, textAlign: 'center' },
});
