/*
 * Lays out the head of a chat card: a sign of fixed size, then the children in a box that takes
 * the remaining width, so a long title wraps beside the sign.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '../../../assets/images';

/** A sign with the title beside it. */
export const CardTitle = ({ Sign, gap = 12, children }: { Sign: Drawing; gap?: number; children: ReactNode }) => (
  <View style={[styles.row, { gap }]}>
    <Sign width={40} height={40} />
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
