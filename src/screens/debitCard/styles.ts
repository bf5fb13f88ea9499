import { StyleSheet } from 'react-native';
import { Colors } from '../../theme';

/** What the card's screens have in common. */
export const debitStyles = StyleSheet.create({
  /** The band behind the top of a screen. */
  bg: { height: 180 },
  /** The body of a sheet. */
  modalContainer: { backgroundColor: Colors.modalDark },
});
