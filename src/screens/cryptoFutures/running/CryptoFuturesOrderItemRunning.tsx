/*
 * Shows a running position as a card that follows the live price. Standing subscribes to the
 * price, has resultOf turn it into figures and passes the share on to the gauge. Two paths lead to
 * followClosing: the gauge reporting a limit, and a single request made near one that finds the
 * order no longer running.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type CryptoFutureOrder, CryptoFuturesServices, reloadFuturesAndMoney } from '../../../api';
import { Text } from '../../../components';
import { useCryptoFuturesCoinBinance } from '../../../features';
import { Colors, fontFamily, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { DirectionBadge } from '../parts/DirectionBadge';
import { IconItem } from '../parts/IconItem';
import { MoveArrow } from '../parts/MoveArrow';
import { CryptoFuturesRunningChart } from './CryptoFuturesRunningChart';
import { EndOrder } from './EndOrder';
import { followClosing, isRunning } from './follow';
import { recheckFrom } from './gauge';
import { resultOf } from './resultOf';

/** After so long without a price the position is shown all the same: it has to be possible to close it. */
const patience = 3000;

/**
 * Turns true once, 3000 ms after mounting, and stays so; a price that arrives earlier doesn't stop
 * the timer.
 */
function useIsLate(): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}

interface StandingProps {
  order: CryptoFutureOrder;
  style?: StyleProp<ViewStyle>;
  /** What no price changes. */
  head: ReactNode;
  /**
   * Made by the parent, like head, so a tick hands React the same elements and it can skip drawing
   * them again.
   */
  children: ReactNode;
}

/** Follows the price: everything in here is drawn again at each tick. */
function Standing({ order, style, head, children }: StandingProps) {
  const { price } = useCryptoFuturesCoinBinance(Utils.getCoinAsset(order));
  const isLate = useIsLate();
  const wrapping = useWrapping();
  // The share is signed, in percent of the way to a limit: 100 is the gain, -100 the loss.
  const { symbol, amount, percent, color, share } = resultOf(order, price);

  const follow = () => void followClosing(order);

  // A loss can be cut before its limit: near it the platform is asked once.
  const hasAsked = useRef(false);
  const ask = useEffectEvent(async () => {
    // A failed request proves nothing about the order, so it becomes undefined and following
    // doesn't start.
    const now = await CryptoFuturesServices.getOrder(order.id).catch(() => undefined);
    if (now && !isRunning(now)) follow();
    // Runs whatever the answer was, even after a failure.
    void reloadFuturesAndMoney();
  });
  // Without a price the share means nothing, hence the first check. The threshold depends on the
  // sign of the result and on the market's gap rate, which is undefined when the order carries no
  // setting.
  const isNear = price > 0 && Math.abs(share) >= recheckFrom(symbol, order.crypto_future_setting?.sl_gap_rate);
  useEffect(() => {
    if (!isNear || hasAsked.current) return;
    // Set before the request goes out. A price that swings around the threshold makes isNear flip
    // again and again, but just the first crossing asks.
    hasAsked.current = true;
    void ask();
  }, [isNear]);

  // Has to stay below the hooks, which must run in the same order at each render, with or without
  // a price.
  if (!price && !isLate) return null;
  return (
    <View style={[styles.card, style]}>
      <View style={[styles.top, wrapping]}>
        {head}
        <View style={styles.result}>
          <Text originalValue={amount} numberOfLines={1} style={[styles.amount, { color }]} />
          {percent !== '' && (
            <View style={styles.percent}>
              <MoveArrow to={symbol === '+' ? 'up' : 'down'} color={color} />
              <Text originalValue={percent} numberOfLines={1} style={[styles.share, { color }]} />
            </View>
          )}
        </View>
      </View>
      {price > 0 && <CryptoFuturesRunningChart order={order} percent={share} onLimit={follow} />}
      {children}
    </View>
  );
}

interface RunningOrderProps {
  order: CryptoFutureOrder;
  style?: StyleProp<ViewStyle>;
}

/** A position while it runs: what it would bring now, how far it is from its limits, and the way out. */
export const CryptoFuturesOrderItemRunning = ({ order, style }: RunningOrderProps) => (
  <Standing
    order={order}
    style={style}
    head={
      <View style={styles.head}>
        <IconItem coin={order} coinPrice={Utils.formatPrice(order.order_amount)} />
        <DirectionBadge type={order.order_type} />
      </View>
    }
  >
    <EndOrder order={order} />
  </Standing>
);

/**
 * Digits of equal width keep the figures from jittering as the price ticks.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, paddingTop: 14, paddingHorizontal: 15, backgroundColor: Colors.white },
  top: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 10, marginBottom: 14 },
  head: { flexDirection: 'row', flexShrink: 1, columnGap: 8 },
  result: { alignItems: 'flex-end' },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 16, lineHeight: 20, fontVariant: ['tabular-nums'] },
  percent: { flexDirection: 'row', alignItems: 'center', columnGap: 2 },
  share: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 17, fontVariant: ['tabular-nums'] },
});
