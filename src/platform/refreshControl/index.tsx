/*
 * Wraps scrolling content in a frame and refreshes it when it is pulled beyond its start. Touch
 * and wheel events on the frame feed one distance in usePull, held between 0 and 72, from which
 * the indicator takes its place, turn and opacity. Letting go at 52 or more calls onRefresh; the
 * parent then has to set refreshing, which holds the indicator down and takes the listeners off.
 * The button calls the same function.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '../../i18n';
import { Colors, fontFamily } from '../../theme';

/** How far the indicator comes down, and from where on letting go refreshes. */
const farthest = 72;
const enough = 52;
/** A wheel has no end of its own: a pause this long ends its turn. */
const pause = 250;

/** The box that scrolls: the first one inside that can. */
const scrollerIn = (frame: HTMLElement) =>
  [...frame.querySelectorAll('div')].find((one) => /auto|scroll/.test(getComputedStyle(one).overflowY));

/** Tells how far the content is pulled beyond its start, by a finger or a wheel. */
function usePull(frame: HTMLElement | null, isOff: boolean, refresh: () => void) {
  const [pulled, setPulled] = useState(0);
  // An effect event sees the newest isOff and refresh without being a dependency. The caller makes
  // a new refresh with each render, which would otherwise attach all listeners anew, in the middle
  // of a pull too.
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= enough && !isOff) refresh();
  });
  useEffect(() => {
    if (!frame || isOff) return;
    let from: number | undefined;
    // Kept beside the state, so that end reads the newest distance at once and not that of an
    // earlier render.
    let distance = 0;
    let lastWheel = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Looked up for each event, as the content can change. Without a scrolling box the content
    // counts as being at its start; a bounce can make scrollTop negative.
    const isAtStart = () => (scrollerIn(frame)?.scrollTop ?? 0) <= 0;
    const pull = (to: number) => {
      distance = Math.max(0, Math.min(to, farthest));
      setPulled(distance);
    };
    // Can be called twice for one pull: the second call finds distance 0 and releases nothing.
    const end = () => {
      if (distance > 0) release(distance);
      from = undefined;
      distance = 0;
    };
    const start = (event: TouchEvent) => {
      from = event.touches.length === 1 && isAtStart() ? event.touches[0]?.clientY : undefined;
    };
    const move = (event: TouchEvent) => {
      // The finger's way is divided by 2.2: 110 pixels give 50, too little to refresh, and 120
      // give about 54, which is enough.
      if (from === undefined) return;
      if (!isAtStart()) end();
      else pull(((event.touches[0]?.clientY ?? from) - from) / 2.2);
    };
    const wheel = (event: WheelEvent) => {
      // Must be worked out before lastWheel is overwritten. Events at 1000, 1100 and 1400 ms make
      // two turns, as the last comes 300 ms after the one before.
      const isNewTurn = event.timeStamp - lastWheel > pause;
      lastWheel = event.timeStamp;
      // A turn that began further down only brings the reader back to the start.
      if (isNewTurn) from = isAtStart() && event.deltaY < 0 ? 0 : undefined;
      if (from === undefined || !isAtStart()) return;
      // Wheeling up has a negative deltaY, so it adds: four steps of -100 give 50, a fifth 62.5.
      // Wheeling down takes away again.
      pull(distance - event.deltaY / 8);
      clearTimeout(timer);
      timer = setTimeout(end, pause);
    };
    frame.addEventListener('touchstart', start, { passive: true });
    frame.addEventListener('touchmove', move, { passive: true });
    frame.addEventListener('touchend', end);
    frame.addEventListener('touchcancel', end);
    frame.addEventListener('wheel', wheel, { passive: true });
    return () => {
      clearTimeout(timer);
      frame.removeEventListener('touchstart', start);
      frame.removeEventListener('touchmove', move);
      frame.removeEventListener('touchend', end);
      frame.removeEventListener('touchcancel', end);
      frame.removeEventListener('wheel', wheel);
    };
  }, [frame, isOff]);
  return pulled;
}

/**
 * What a browser lacks: pull the content down to refresh it. Without a finger or a wheel it is a button, which shows
 * itself when the keyboard reaches it.
 */
export function RefreshControl(props: RefreshControlProps & { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { refreshing, onRefresh, enabled = true, children, style } = props;
  const frame = useRef<View>(null);
  const [element, setElement] = useState<HTMLElement | null>(null);
  const [isFocused, setFocused] = useState(false);
  // The node is put into state, since filling a ref causes no render and usePull would never get
  // its frame.
  useEffect(() => setElement(frame.current as unknown as HTMLElement), []);
  const refresh = () => onRefresh?.();
  const pulled = usePull(element, refreshing || !enabled, refresh);
  // At 52 the indicator stands 8 pixels below the upper edge; at 0 it is moved up by 44, more than
  // its height of 36, and the frame cuts it off.
  const down = refreshing ? enough : pulled;

  return (
    <View ref={frame} style={[styles.frame, style]}>
      {enabled && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.refresh')}
          accessibilityState={{ busy: refreshing }}
          disabled={refreshing}
          onPress={refresh}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[styles.button, !isFocused && styles.unseen]}
        >
          <Text style={styles.text}>{t('common.refresh')}</Text>
        </Pressable>
      )}
      {children}
      <View
        aria-hidden
        style={[
          styles.indicator,
          down === 0 && styles.settled,
          { transform: [{ translateY: down - 44 }, { rotate: `${pulled * 4}deg` }], opacity: Math.min(1, down / 30) },
        ]}
      >
        <ActivityIndicator animating={refreshing} hidesWhenStopped={false} size={20} color={Colors.mariner} />
      </View>
    </View>
  );
}

/**
 * The transition of "settled" applies at distance 0 alone: the indicator follows a finger without
 * delay and glides back afterwards. "unseen" hides the button by opacity, so the keyboard still
 * reaches it, while clicks pass through.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px #0003',
    zIndex: 2,
    pointerEvents: 'none',
  },
  settled: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
  button: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    minHeight: 44,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px #0003',
    zIndex: 3,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
  text: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.mariner },
});
