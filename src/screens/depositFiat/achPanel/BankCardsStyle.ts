/*
 * Holds the styles for a row of bank cards and what stands on them. The negative margin of row and
 * the equal padding of cards belong together, and must change together: the first widens the row,
 * the second brings the first card back in line.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

const { medium, semiBold } = fontFamily.primary;

/**
 * In press, flatten gives a plain object that can be spread, in whatever form absoluteFill comes.
 */
export const BankCardsStyle = StyleSheet.create({
  /** Cards come in from the edges of the screen. */
  row: { marginHorizontal: -MainHorizontal },
  cards: { columnGap: 12, flexGrow: 1, paddingHorizontal: MainHorizontal },
  centred: { justifyContent: 'center' },
  card: { borderRadius: 16, overflow: 'hidden' },
  framed: { borderWidth: 1, borderColor: '#D5E2F8' },
  picture: { borderRadius: 16 },
  press: { ...StyleSheet.flatten(StyleSheet.absoluteFill), borderRadius: 16 },
  pressed: { backgroundColor: '#00000014' },
  dimmed: { opacity: 0.6 },
  content: { flex: 1, justifyContent: 'space-between', padding: 18 },
  name: { fontFamily: semiBold, fontSize: 16, lineHeight: 22 },
  number: { marginTop: 8, fontFamily: medium, fontSize: 15, lineHeight: 21, letterSpacing: 1 },
  owner: { marginTop: 4, fontSize: 13, lineHeight: 18 },
  onBlue: { color: Colors.white },
  add: { alignItems: 'center', justifyContent: 'center' },
  addText: { fontFamily: semiBold, fontSize: 15, lineHeight: 21, color: Colors.mariner },
});
