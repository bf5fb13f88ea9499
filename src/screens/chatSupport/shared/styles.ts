/*
 * Holds the text styles and the sheet bodies that several parts of the chat share, so that they
 * look alike.
 */
import { StyleSheet } from 'react-native';
import { chatSheet } from '../../../components/sheets/chatItemMenu';
import { Colors, fontFamily, getHeightBottomSpace } from '../../../theme';

const { bold, medium, regular } = fontFamily.primary;

/**
 * The bottom space is read once, when this module loads. `menu` only undoes the side padding of
 * `sheet`, so it has to come after it in a list of styles, where the later one wins.
 */
export const ChatStyle = StyleSheet.create({
  title: { flexShrink: 1, fontFamily: regular, fontSize: 18, lineHeight: 24, color: Colors.white },
  preview: { flex: 1, fontFamily: regular, fontSize: 15, lineHeight: 20, color: '#8B8B8B' },
  /** The body of a sheet with margins. */
  sheet: {
    ...chatSheet,
    paddingHorizontal: 20,
    paddingBottom: getHeightBottomSpace(),
  },
  /** Reaches the edges. */
  menu: { paddingHorizontal: 0 },
  chatUserName: {
    flexShrink: 1,
    fontFamily: bold,
    fontSize: 15,
    color: Colors.white,
    textTransform: 'capitalize',
  },
  numChatRep: { fontFamily: medium, fontSize: 10, letterSpacing: 1, textTransform: 'uppercase', color: '#8f92a1' },
  age: { flexShrink: 0, fontSize: 13, color: '#8B8B8B' },
});
