import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineDash, Text } from '../../../components';
import { Colors, useDimensions } from '../../../theme';

/** Tells the tickets of an investment where its card can be torn off. `ground` is the colour around the card. */
export function TicketBand({ ground, children }: { ground: string; children: ReactNode }) {
  const { width } = useDimensions();
  return (
    <View style={styles.band}>
      <LineDash width={width} color="#B9C2D0" style={styles.above} />
      <View style={[styles.notch, styles.left, { backgroundColor: ground }]} />
      <View style={[styles.notch, styles.right, { backgroundColor: ground }]} />
      <Text value="lottery.lending_form.total_ticket" style={styles.label} />
      {children}
      <LineDash width={width} color="#B9C2D0" style={styles.below} />
    </View>
  );
}

const notch = 22;
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    marginVertical: 18,
    marginHorizontal: -20,
    paddingVertical: 16,
    paddingHorizontal: 24,
    gap: 8,
    backgroundColor: '#F4F6FA',
    overflow: 'hidden',
  },
  above: { position: 'absolute', top: 0, left: 0 },
  below: { position: 'absolute', bottom: -1, left: 0 },
  notch: {
    position: 'absolute',
    top: '50%',
    width: notch,
    height: notch,
    marginTop: 16 - notch / 2,
    borderRadius: notch / 2,
  },
  left: { left: -notch / 2 },
  right: { right: -notch / 2 },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: Colors.doveGray2 },
});
