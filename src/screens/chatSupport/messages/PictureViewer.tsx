/*
 * Shows pictures full screen and lets fingers or buttons zoom, move, turn and close them. The
 * gesture hook builds its animated values and responder once, and keeps plain numbers beside them
 * as the position to calculate from. A drag or pinch sets that position directly, while a release
 * decides between tap, close, turn and gliding back. The component owns the index of the shown
 * picture; the hook reaches it through `turn` and puts the picture back in place through `show`.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Image as PlainImage, Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { Image, ModalLayer, nativeDriver, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, getHeightStatusBar } from '../../../theme';
import { sourceOf } from '../shared/files';

interface PictureViewerProps {
  images: string[];
  visible: boolean;
  onClose: () => void;
  /** Tells which of all it is. */
  isCounted?: boolean;
}

/**
 * The scale that a double tap goes to from normal size.
 */
const closeUp = 2.5;
/**
 * The upper limit of a pinch, above what a double tap gives.
 */
const closest = 4;
/** Points that a swipe has to go. */
const enough = { aside: 60, down: 110 };
/**
 * A release that moved less than this many points on both axes counts as a tap.
 */
const still = 6;
/**
 * Milliseconds within which a second tap must follow the first.
 */
const doubleTap = 300;

/**
 * Gives 0 with fewer than two touches, which the move handler reads as "no pinch". Touches 30
 * points apart across and 40 down give 50.
 */
const distanceOf = ([one, other]: { pageX: number; pageY: number }[]) =>
  one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;

/** Two fingers or a double tap bring it closer, one moves it; a swipe turns over, or closes when it goes down. */
function useFingers(actions: { turn: (by: number) => void; close: () => void }) {
  // The responder is built once and would keep the callbacks of the first render, with their old
  // index. Reading them through a ref, renewed after each render, gives it the current ones.
  const latest = useRef(actions);
  useEffect(() => {
    latest.current = actions;
  });
  // The initializer of `useState` runs once per mount, so the values and the responder stay the
  // same objects while a gesture causes renders.
  const [hand] = useState(() => {
    const [scale, x, y] = [1, 0, 0].map((value) => new Animated.Value(value)) as [
      Animated.Value,
      Animated.Value,
      Animated.Value,
    ];
    // The position in plain numbers, kept in step by `show` and `glide`. During a glide it already
    // holds the target, not the point reached so far.
    const at = { scale: 1, x: 0, y: 0 };
    // The position when the gesture began, which moves are added to. A `distance` of 0 means that
    // no pinch has started in it.
    const begin = { ...at, distance: 0 };
    let tapped = 0;
    // Goes there at once. What `next` leaves out keeps its value, so a pinch can change the scale
    // alone.
    const show = (next: Partial<typeof at>) => {
      Object.assign(at, next);
      scale.setValue(at.scale);
      x.setValue(at.x);
      y.setValue(at.y);
    };
    const glide = (next: typeof at) => {
      Object.assign(at, next);
      const values = [
        [scale, at.scale],
        [x, at.x],
        [y, at.y],
      ] as const;
      Animated.parallel(
        values.map(([value, toValue]) =>
          Animated.timing(value, { toValue, duration: 180, useNativeDriver: nativeDriver }),
        ),
      ).start();
    };
    // A second tap sets `tapped` back to 0, so a third one starts a new pair instead of zooming
    // again. Taps at 1000 and 1200 ms are 200 apart and count as double.
    const tap = () => {
      const isSecond = Date.now() - tapped < doubleTap;
      tapped = isSecond ? 0 : Date.now();
      if (isSecond) glide({ scale: at.scale > 1 ? 1 : closeUp, x: 0, y: 0 });
    };
    const responder = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderGrant: () => Object.assign(begin, at, { distance: 0 }),
      onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
        const distance = distanceOf(touches);
        if (distance) {
          // The second finger may land later than the first, so the pinch is measured from the
          // moment both are down. From scale 1 and 100 points apart, 250 points give 2.5, and 500
          // would give 5 but are held at 4.
          if (!begin.distance) Object.assign(begin, at, { distance });
          const wanted = (begin.scale * distance) / begin.distance;
          return show({ scale: Math.min(Math.max(wanted, 1), closest) });
        }
        // Once a pinch has happened, the finger that stays down moves nothing until the next
        // gesture; otherwise the picture would jump by the whole `dx` and `dy`.
        if (begin.distance) return undefined;
        // At normal size the picture follows downwards but not upwards, since down is the
        // direction that closes.
        return show({ x: begin.x + dx, y: at.scale > 1 ? begin.y + dy : Math.max(dy, 0) });
      },
      onPanResponderRelease: (_event, { dx, dy }) => {
        if (Math.abs(dx) < still && Math.abs(dy) < still) return tap();
        // A picture brought closer stays where it was left; swipes turn or close at normal size.
        if (at.scale > 1) return undefined;
        const isAside = Math.abs(dx) > Math.abs(dy);
        if (!isAside && dy > enough.down) return latest.current.close();
        // A swipe to the left shows the next picture: `dx` -80 with `dy` 10 calls `turn(1)`. Where
        // there is no next one, `turn` does nothing and the glide below brings the picture back.
        if (isAside && Math.abs(dx) > enough.aside) latest.current.turn(dx < 0 ? 1 : -1);
        return glide({ scale: 1, x: 0, y: 0 });
      },
    });
    // Moving comes before scaling, so `x` and `y` stay in screen points and the picture keeps up
    // with the finger at any scale.
    return { style: { transform: [{ translateX: x }, { translateY: y }, { scale }] }, responder, show };
  });
  return hand;
}

/** Pictures over the whole screen, one at a time. */
export function PictureViewer({ images, visible, onClose, isCounted = false }: PictureViewerProps) {
  const [at, setAt] = useState(0);
  const turn = (by: number) => {
    const next = at + by;
    // No wrapping round: a step past either end changes nothing.
    if (next < 0 || next >= images.length) return;
    hand.show({ scale: 1, x: 0, y: 0 });
    setAt(next);
  };
  const hand = useFingers({ turn, close: onClose });
  // Resets the place on opening, since closing by a swipe leaves the picture where the finger let
  // go. A failed prefetch is ignored because the picture still gets its own source when it is
  // shown.
  useEffect(() => {
    if (!visible) return;
    hand.show({ scale: 1, x: 0, y: 0 });
    // The next ones are there when somebody turns over.
    for (const image of images) if (!image.startsWith('blob:')) PlainImage.prefetch(image).catch(() => undefined);
  }, [visible, images, hand]);
  // Undefined for an empty list, and then no picture is drawn.
  const source = images[at];
  return (
    <ModalLayer
      visible={visible}
      label="chat_support.photo.open"
      motion="fade"
      backdropOpacity={1}
      onBackdropPress={onClose}
      onHidden={() => setAt(0)}
    >
      <View style={styles.fill}>
        <Animated.View {...hand.responder.panHandlers} style={[styles.fill, hand.style]}>
          {source && (
            <Image
              source={sourceOf(source)}
              resizeMode="contain"
              style={styles.fill}
              aria-label={t('chat_support.photo.open')}
            />
          )}
        </Animated.View>
        <View pointerEvents="box-none" style={styles.header}>
          <View style={styles.side} />
          {isCounted && <Text originalValue={`${at + 1} / ${images.length}`} aria-live="polite" style={styles.count} />}
          <Pressable role="button" aria-label={t('common.button.close')} onPress={onClose} style={styles.side}>
            <Images.icClose width={20} height={20} fill={Colors.white} />
          </Pressable>
        </View>
        {at > 0 && (
          <Pressable
            role="button"
            aria-label={t('chat_support.photo.previous')}
            onPress={() => turn(-1)}
            style={[styles.turn, styles.left]}
          >
            <ChevronLeft size={28} color={Colors.white} />
          </Pressable>
        )}
        {at < images.length - 1 && (
          <Pressable
            role="button"
            aria-label={t('chat_support.photo.next')}
            onPress={() => turn(1)}
            style={[styles.turn, styles.right]}
          >
            <ChevronRight size={28} color={Colors.white} />
          </Pressable>
        )}
      </View>
    </ModalLayer>
  );
}

/**
 * `turn` sits at half the height and is pulled up by 22, half of its own 44, to be centred.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%', overflow: 'hidden' },
  header: {
    position: 'absolute',
    top: getHeightStatusBar(),
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 15, color: Colors.white },
  turn: {
    position: 'absolute',
    top: '50%',
    width: 44,
    height: 44,
    marginTop: -22,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  left: { left: 10 },
  right: { right: 10 },
});
