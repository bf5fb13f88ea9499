import { StyleSheet, View } from 'react-native';
import { OverviewHistoryItem } from '../../../components';

interface FigureTilesProps {
  /** A value that isn't known yet is no zero. */
  tiles: [label: string, value: string | undefined][];
}

/** The figures of an overview, two in a row. */
export const FigureTiles = ({ tiles }: FigureTilesProps) => (
  <View style={styles.tiles}>
    {tiles.map(([label, value = '-']) => (
      <OverviewHistoryItem key={label} label={label} value={value} containerStyle={styles.tile} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexBasis: 120, minWidth: '40%' },
});
