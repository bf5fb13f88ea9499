/*
 * Draws the gauge of a running position: bars for a falling price left of the coin, for a rising
 * one right of it, and the three prices below. barsOf decides from the percentage how much of each
 * bar is lit, and the drawing just places the result. Reaching 100 percent either way is reported
 * through onLimit.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import type { CryptoFutureOrder } from '../../../api';
import { Image } from '../../../components';
import { t } from '../../../i18n';
import { ORDER_FUTURE_DOWN } from '../../../tables';
import { Utils } from '../../../utils';
import { Figure } from '../parts/Figure';
import { type Bar, barsOf, type Side } from './gauge';

/** A bar and the room on both of its sides. */
const step = 15;
/**
 * Leaves 2.5 units free on both sides of a bar within its step of 15.
 */
const width = 10;
/**
 * The height of the drawing, which bar number 10 fills, at 3 units a number.
 */
const tallest = 30;

/** One bar, with round corners at its top. */
function ItemColChart({ bar, side }: { bar: Bar; side: Side }) {
  const { number, color, lit, slices } = bar;
  const height = 3 * number;
  // Bar 1 stands next to the coin on both sides: at place 0 on the right, at place 9 on the left.
  // Heights therefore grow outwards.
  const place = side === 'future_up' ? number - 1 : 10 - number;
  const x = place * step + (step - width) / 2;
  const y = tallest - height;
  // Bar 1 is just 3 high; a corner of 4 would start its curve below the foot.
  const corner = Math.min(4, height);
  const shape = `M${x} ${tallest}V${y + corner}Q${x} ${y} ${x + corner} ${y}H${x + width - corner}Q${x + width} ${y} ${x + width} ${y + corner}V${tallest}Z`;
  return (
    <G>
      <Path d={shape} fill={color} />
      {slices > 0 && <ItemColChartChild side={side} x={x} shape={shape} slices={slices} color={lit} />}
    </G>
  );
}

interface LitPart {
  side: Side;
  x: number;
  shape: string;
  slices: number;
  color: string;
}

/** What is lit of a bar, from the coin's side on. */
function ItemColChartChild({ side, x, shape, slices, color }: LitPart) {
  // For a bar at x 2.5 with 4 slices, the lit part starts at 2.5 on the right side and at 8.5 on
  // the left.
  const from = side === 'future_up' ? x : x + width - slices;
  // Side, position and width together keep the clip paths of different bars apart.
  const id = `lit-${side}-${x}-${slices}`;
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect x={from} y={0} width={slices} height={tallest} />
        </ClipPath>
      </Defs>
      <Path d={shape} fill={color} clipPath={`url(#${id})`} />
    </>
  );
}

const Bars = ({ side, percent }: { side: Side; percent: number }) => (
  <View style={styles.side}>
    <Svg width="100%" height="100%" viewBox={`0 0 ${10 * step} ${tallest}`}>
      {barsOf(side, percent).map((bar) => (
        <ItemColChart key={bar.number} bar={bar} side={side} />
      ))}
    </Svg>
  </View>
);

interface GaugeProps {
  order: CryptoFutureOrder;
  /** Of the way to a limit; a loss is below 0. */
  percent: number;
  /** A limit is reached: each time, as an old price can have been beyond it before the first new one came. */
  onLimit: () => void;
}

/** How far a position is on its way to its gain or its loss. */
export function CryptoFuturesRunningChart({ order, percent, onLimit }: GaugeProps) {
  // Calls the latest onLimit, so a new function at each tick doesn't run the effect again.
  const tell = useEffectEvent(onLimit);
  // Holds for a loss too. The effect reports on mounting if the limit is already passed and at
  // each later crossing, but not at ticks that stay beyond it.
  const isOver = Math.abs(percent) >= 100;
  useEffect(() => {
    if (isOver) tell();
  }, [isOver]);

  const { order_type, up_price, down_price, real_price, crypto_future_setting } = order;
  // Swaps the limits: with limits at 98 and 103, a rise loses at 98 and wins at 103, a fall the
  // other way round.
  const isFall = order_type === ORDER_FUTURE_DOWN;
  const dollars = (price: number) => Utils.formatPrice(price);
  // For the spoken label, which names gain or loss itself: -42.9 is read as 42, and 137.8 as 100.
  const far = Math.min(Math.trunc(Math.abs(percent)), 100);
  return (
    <View>
      <View
        accessible
        role="img"
        aria-label={t(percent < 0 ? 'crypto_futures.gauge_loss' : 'crypto_futures.gauge_gain', { percent: far })}
        style={styles.bars}
      >
        <Bars side="future_down" percent={percent} />
        <Image source={crypto_future_setting?.asset_url} style={styles.coin} />
        <Bars side="future_up" percent={percent} />
      </View>
      <View style={styles.prices}>
        <Figure label="crypto_futures.form_you_lose_at" value={dollars(isFall ? up_price : down_price)} />
        <Figure label="crypto_futures.form_you_open" value={dollars(real_price)} style={styles.middle} />
        <Figure
          label="crypto_futures.form_you_win_at"
          value={dollars(isFall ? down_price : up_price)}
          style={styles.right}
        />
      </View>
    </View>
  );
}

/**
 * The side's ratio of 150 to 30 matches the viewBox, so the bars fill their room right up to the
 * coin.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'flex-end' },
  side: { flex: 1, aspectRatio: (10 * step) / tallest },
  coin: { width: 20, height: 20 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  middle: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
});
