import { StyleSheet } from 'react-native';

/** The bodies of the dark sheets. */
export const sheetLook = StyleSheet.create({
  menu: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: '#1C1D21' },
});
