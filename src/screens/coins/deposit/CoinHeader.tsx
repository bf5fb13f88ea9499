/*
 * Draws a coin's picture, symbol, name and description, and moves them as the content in front is
 * scrolled. Everything hangs on the one offset it is given: over the first half of the header's
 * height the picture slides to the left, the texts rise beside it and the description fades. The
 * distances depend on measured positions and widths, so they settle once the layout has been
 * reported.
 */
import { useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image, Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface CoinHeaderProps {
  /** How far the content below is scrolled. */
  offset: Animated.Value;
  height: number;
  coin: { IconURL?: string; Symbol?: string; Name?: string };
  description?: string;
}

/** The side of the coin's picture, and how far its name stands beside it in the end. */
const icon = 50;
const gap = 10;

/** The coin behind the content: while that is scrolled over it, its name moves up beside its picture. */
export function CoinHeader({ offset, height, coin, description }: CoinHeaderProps) {
  const { width } = useWindowDimensions();
  // A third of the height is an estimate that serves until the column's real position is known.
  const [top, setTop] = useState(height / 3);
  const [widths, setWidths] = useState({ symbol: 0, name: 0 });
  // Symbol and name report separately, so each updates the latest widths and leaves the other's in
  // place.
  const measure =
    (part: keyof typeof widths) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setWidths((before) => ({ ...before, [part]: nativeEvent.layout.width }));

  // With a height of 300 and a distance of -60, scrolling by 75 moves a part by -30; from 150 on
  // it stays at -60.
  const by = (distance: number) =>
    offset.interpolate({ inputRange: [0, height / 2], outputRange: [0, distance], extrapolate: 'clamp' });
  /** From the middle to the left edge of the content. */
  const left = (width - 2 * MainHorizontal) / 2;
  // The picture's 50 and the margin of 12.5 below it make 62.5, which brings the symbol level with
  // the picture's top.
  const up = by(-(icon * 5) / 4);
  /** The content is about to cover what stands below the name. */
  const fading = offset.interpolate({ inputRange: [0, height / 2], outputRange: [1, 0], extrapolate: 'clamp' });
  // Parts are centred, so half the text's width is added to put its left edge at 60. With left at
  // 170 and a text of 80 the shift is -170 + 50 + 10 + 40 = -70.
  const beside = (textWidth: number) => ({
    transform: [{ translateX: by(-left + icon + gap + textWidth / 2) }, { translateY: up }],
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.header, { height, transform: [{ translateY: by(gap - top) }] }]}>
      <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} style={styles.column}>
        <Animated.View style={[styles.tile, { transform: [{ translateX: by(-left + icon / 2) }] }]}>
          {Boolean(coin.IconURL) && <Image source={coin.IconURL} style={styles.icon} />}
        </Animated.View>
        <Animated.View onLayout={measure('symbol')} style={beside(widths.symbol)}>
          <Text role="heading" level={1} originalValue={coin.Symbol} numberOfLines={1} style={styles.symbol} />
        </Animated.View>
        <Animated.View onLayout={measure('name')} style={beside(widths.name)}>
          <Text originalValue={coin.Name} numberOfLines={1} style={styles.name} />
        </Animated.View>
        {description && (
          <Animated.View style={{ opacity: fading, transform: [{ translateY: up }] }}>
            <Text originalValue={description} style={styles.description} />
          </Animated.View>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    paddingHorizontal: MainHorizontal,
  },
  column: { alignItems: 'center' },
  tile: {
    width: icon,
    height: icon,
    marginBottom: icon / 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#2D2E38',
  },
  icon: { width: 30, height: 30 },
  symbol: { fontFamily: fontFamily.primary.bold, fontSize: 22, lineHeight: 28, color: Colors.white },
  name: { fontSize: 14, lineHeight: 20, color: Colors.cadetBlue },
  description: { marginTop: 12, lineHeight: 20, textAlign: 'center', color: Colors.white },
});
