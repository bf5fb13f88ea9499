/*
 * Lists names, each behind a square of its colour, in a row that wraps where the width ends.
 */
import { View } from 'react-native';
import { Text } from '../text';
import { chartColors, styles } from './looks';

interface LegendProps {
  /**
   * The labels serve as React keys, so they must differ within one legend.
   */
  entries: { label: string; color: string }[];
  theme: 'light' | 'dark';
  isCentred?: boolean;
}

export const Legend = ({ entries, theme, isCentred }: LegendProps) => (
  <View style={[styles.legend, isCentred && styles.legendEnd]}>
    {entries.map(({ label, color }) => (
      <View key={label} style={styles.entry}>
        <View style={[styles.key, { backgroundColor: color }]} />
        <Text value={label} style={[styles.name, { color: chartColors[theme].text }]} />
      </View>
    ))}
  </View>
);
