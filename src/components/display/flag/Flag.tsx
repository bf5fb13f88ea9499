import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';

interface FlagProps {
  /** One country code, or several with a comma in between. */
  id?: string | null;
  width?: number;
  height?: number;
}

/** The flags of countries. */
export function Flag({ id, width = 24, height = 24 }: FlagProps) {
  if (!id) return null;
  const codes = typeof id === 'string' ? id.split(',') : [];
  return (
    <View style={styles.row}>
      {codes.map((code, at) => {
        const Drawing = Images.icFlags[code.toLowerCase()];
        // biome-ignore lint/suspicious/noArrayIndexKey: a loan can name one country twice
        return Drawing && <Drawing key={at} width={width} height={height} style={codes.length > 1 && styles.apart} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  apart: { marginRight: 5 },
});
