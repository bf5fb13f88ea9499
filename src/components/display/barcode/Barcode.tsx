import JsBarcode from 'jsbarcode';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../../../theme';
import { Text } from '../text';

interface BarcodeProps {
  value: string;
  height: number;
  /** The bars become as wide as this allows. */
  maxWidth: number;
}

/** Scanners need this much white beside the bars, in bars. */
const quiet = 10;

/** The bars of a text, a sign each: "1" is dark. Nothing where the symbology can't hold the text. */
function barsOf(value: string): string {
  const drawn: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(drawn, value, { format: 'CODE128' });
  } catch {
    return '';
  }
  return drawn.encodings?.map(({ data }) => data).join('') ?? '';
}

/** A text for the scanner of a till, and under it for people. */
export function Barcode({ value, height, maxWidth }: BarcodeProps) {
  const bars = barsOf(value);
  const count = bars.length + 2 * quiet;
  const width = Math.min(maxWidth, count * 2.5);
  const path = [...bars.matchAll(/1+/g)].map(
    ({ index, 0: bar }) => `M${index + quiet} 0h${bar.length}v1h-${bar.length}z`,
  );
  return (
    <View style={styles.container}>
      {bars !== '' && (
        <View aria-hidden style={styles.ground}>
          <Svg width={width} height={height} viewBox={`0 0 ${count} 1`} preserveAspectRatio="none">
            <Path d={path.join('')} fill={Colors.black} />
          </Svg>
        </View>
      )}
      <Text originalValue={value} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', rowGap: 6 },
  ground: { backgroundColor: Colors.white },
  text: { fontSize: 12, lineHeight: 18, letterSpacing: 3, textAlign: 'center' },
});
