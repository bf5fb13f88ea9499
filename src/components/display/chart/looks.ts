/*
 * Holds the colours of both themes and the styles shared by the ring, the bars and lines, and the
 * legend. Colours stay apart from the styles because the theme is chosen at each render.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/**
 * `mark` is almost clear on purpose: in bar and line charts the marked entry lies over the canvas,
 * and a solid colour would cover its values.
 */
export const chartColors = {
  light: { text: Colors.fuscousGray, strong: Colors.mineShaft4, line: Colors.gallery, mark: '#2164DD14' },
  dark: { text: Colors.manatee2, strong: Colors.white, line: '#2A2A2A', mark: '#FFFFFF14' },
};

/**
 * `column`, `line` and `tick` are absolute and get their remaining place inline from the measured
 * width and height. The line height of `text` is 12, and the amounts beside upright bars are
 * centred by half of it, so the two must change together.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fill: { flex: 1 },
  text: { fontFamily: fontFamily.primary.medium, fontSize: 10, lineHeight: 12 },
  tick: { position: 'absolute', right: 6, textAlign: 'right' },
  column: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  columnLabel: { textAlign: 'center', paddingHorizontal: 1 },
  line: { position: 'absolute', left: 0, right: 0, borderRadius: 6, flexDirection: 'row', alignItems: 'center' },
  nameAbove: { alignItems: 'flex-start' },
  lineLabel: { fontSize: 11, lineHeight: 14, paddingHorizontal: 6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 6, paddingVertical: 10 },
  legendEnd: { justifyContent: 'center' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  key: { width: 10, height: 10, borderRadius: 3 },
  name: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16, flexShrink: 1 },
  ring: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  slices: { flexGrow: 1, flexShrink: 1 },
  slice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 8, borderRadius: 8 },
  sliceName: { flex: 1, minWidth: 0 },
  share: { fontFamily: fontFamily.primary.semiBold, fontSize: 13 },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  centreShare: { fontFamily: fontFamily.primary.bold, fontSize: 18 },
  pressed: { opacity: 0.6 },
});
