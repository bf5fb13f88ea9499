/*
 * Shows the chart page of a pair in a web view under a header. The page is given its size in
 * numbers, so the surrounding view is measured first and the web page is built after that. A
 * spinner lies over it until the page reports that it has loaded or failed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { WebPage } from '../../../platform/webPage';
import { Colors, getHeightBottomSpace } from '../../../theme';
import { getInvisibleTradingChartContent } from './chartPage';

/** The prices of a pair, drawn by the charting vendor. */
export function CryptoTradingView({ route }: ScreenProps<{ symbol?: string } | undefined>) {
  // `||` also replaces an empty text, which `??` would let through.
  const symbol = route.params?.symbol || 'BTCUSDT';
  // Undefined until the first layout. Sizes are rounded down, so 390.7 becomes 390 and the chart
  // doesn't exceed its room.
  const [room, setRoom] = useState<{ width: number; height: number }>();
  // A failure ends it too, or the spinner would stay over the page.
  const [isLoading, setLoading] = useState(true);
  return (
    <Wrapper theme="dark" bgImage={false} scrollEnabled={false} style={styles.page}>
      <HorizontalHeader originalTitle={symbol} titleStyle={styles.title} />
      <View
        onLayout={({ nativeEvent: { layout } }) =>
          setRoom({ width: Math.floor(layout.width), height: Math.floor(layout.height) })
        }
        style={styles.chart}
      >
        {room && (
          <WebPage
            html={getInvisibleTradingChartContent(symbol, room.height, room.width)}
            label={symbol}
            isStill
            takesMixedContent
            drawnInSoftware
            onLoaded={() => setLoading(false)}
            onFailed={() => setLoading(false)}
            style={styles.ground}
          />
        )}
        {isLoading && (
          <View pointerEvents="none" style={styles.waiting}>
            <ActivityIndicator color={Colors.white} />
          </View>
        )}
      </View>
    </Wrapper>
  );
}

/**
 * The body of the chart page has the same colour, so the ground stays even while it loads.
 */
const ground = '#131722';
const styles = StyleSheet.create({
  page: { backgroundColor: ground },
  title: { color: Colors.white },
  chart: { flex: 1, marginBottom: getHeightBottomSpace() },
  ground: { backgroundColor: ground },
  waiting: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
