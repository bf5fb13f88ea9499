import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getDimensions, getHeightBottomSpace } from '../../../theme';

const { width } = getDimensions();
const below = getHeightBottomSpace();
/** Three circles side by side need room on a narrow phone. */
const circle = Math.min(110, Math.round(width * 0.27));
const entryWidth = Math.min(width / 3, 140);
const labelHeight = 34;

export const BrenmoorBottomMenuStyle = StyleSheet.create({
  slot: { flex: 1, alignItems: 'center' },
  // It rises out of the bar.
  button: { position: 'absolute', bottom: -17 },
  frame: { flex: 1, justifyContent: 'flex-end' },
  panel: { height: 350, alignItems: 'center' },
  entries: { width: '100%', maxWidth: 440, height: '100%' },
  shade: StyleSheet.absoluteFill,
  entry: { position: 'absolute', width: entryWidth, marginLeft: -entryWidth / 2, alignItems: 'center' },
  left: { bottom: below + 50, left: '25%' },
  middle: { bottom: below + 50 + circle * 0.62, left: '50%' },
  right: { bottom: below + 50, left: '75%' },
  entryButton: { alignItems: 'center' },
  down: { opacity: 0.7 },
  circle: {
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    borderWidth: 1,
    borderColor: '#7C90F5',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  label: {
    height: labelHeight,
    marginTop: 8,
    fontFamily: fontFamily.primary.medium,
    fontSize: 10,
    lineHeight: 13,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: '#BAC7FF',
  },
  close: { position: 'absolute', bottom: below + 5, left: '50%', marginLeft: -31 },
  closeButton: {
    width: 62,
    height: 62,
    borderRadius: 31,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.alabaster,
  },
  pressed: { opacity: 0.7 },
});
