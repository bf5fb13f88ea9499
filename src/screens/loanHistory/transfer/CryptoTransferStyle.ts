/*
 * Spacing of the transfer screen; the least height of amount holds its place while the limit
 * loads.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';

export const CryptoTransferStyle = StyleSheet.create({
  advice: { marginTop: 16, marginBottom: 0, textAlign: 'center' },
  coin: { marginTop: 10, borderBottomWidth: 1, borderBottomColor: Colors.gallery },
  amount: { minHeight: 90, marginTop: 16 },
});
