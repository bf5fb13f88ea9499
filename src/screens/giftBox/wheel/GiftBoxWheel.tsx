import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { GiftReward } from '../../../api';
import { Images } from '../../../assets/images';
import { Image } from '../../../components';
import { nativeDriver } from '../../../components/display/motion';
import { t } from '../../../i18n';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import { type PlayingSound, play } from '../../../platform/sound';
import { Colors, fontFamily, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { getDescFromValue, nameOf } from '../parts/prizes';
import { fitLabel, outlineOf, randomColors, targetOf } from './geometry';

const duration = 10_000;
/** For whoever wants nothing to move. */
const briefly = 300;

export interface WheelHandle {
  /** Turns until this reward stands under the pointer. False: there is no such slice, and nothing turns. */
  turnTo: (id: string | undefined) => boolean;
}

interface GiftBoxWheelProps {
  /** Read once: a wheel serves one turn. */
  rewards: GiftReward[];
  spinning: boolean;
  onSpin: () => void;
  /** The turn has ended. */
  getWinner: () => void;
  /** It comes in the place of another one, whose button had the keyboard. */
  isNext?: boolean;
  ref?: Ref<WheelHandle>;
}

/** The radius of the button, and how far from the rim a label begins. */
const hub = 30;
const labelTop = 12;

/** Where the pointer stands between the borders of two slices: it swings back at each one. */
const places = [-1, -0.5, -0.0001, 0.0001, 0.5, 1];
const tilts = ['0deg', '0deg', '35deg', '-35deg', '0deg', '0deg'];

/** The wheel, its pointer, and the button that asks for a spin. It never chooses a prize. */
export function GiftBoxWheel({ rewards: given, spinning, onSpin, getWinner, isNext, ref }: GiftBoxWheelProps) {
  const [rewards] = useState(given);
  const [colors] = useState(() => randomColors(given.length));
  const [angle] = useState(() => new Animated.Value(0));
  const sound = useRef<PlayingSound>(undefined);
  const button = useRef<View>(null);
  const isStill = useReducedMotion();
  const { width } = useDimensions();
  const disc = Math.min(width - (useNarrow() ? 16 : 4 * MainHorizontal), 380);
  const size = disc - 20;
  const count = rewards.length;
  const slice = 360 / count;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as it appears
  useEffect(() => {
    if (isNext) button.current?.focus();
  }, []);
  useEffect(
    () => () => {
      angle.stopAnimation();
      sound.current?.release();
    },
    [angle],
  );
  useImperativeHandle(ref, () => ({
    turnTo: (id) => {
      const index = rewards.findIndex((reward) => reward.ID === id);
      if (index < 0) return false;
      if (!isStill) sound.current = play(require('../../../assets/sounds/wheels.mp3'), 0.5);
      Animated.timing(angle, {
        toValue: targetOf(index, count),
        duration: isStill ? briefly : duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: nativeDriver,
      }).start(({ finished }) => {
        sound.current?.release();
        // Who has left for good finds the prize in the history.
        if (finished) getWinner();
      });
      return true;
    },
  }));

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  const within = Animated.divide(Animated.modulo(Animated.subtract(angle, slice / 2), 360), slice);
  const tilt = Animated.modulo(within, 1).interpolate({ inputRange: places, outputRange: tilts });
  // The middle of the label, and the room that its slice has there.
  const room = 2 * (size / 2 - 26) * Math.sin(Math.min(slice / 2, 60) * (Math.PI / 180)) - 8;

  return (
    <View style={[styles.area, { width: disc, height: disc + 30 }]}>
      <View
        accessible
        role="img"
        aria-label={`${t('gift_box.prizes')}: ${rewards.map(nameOf).join(', ')}`}
        style={[styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}
      >
        <Animated.View aria-hidden style={[styles.slices, { width: size, height: size, transform: [{ rotate }] }]}>
          <View style={{ transform: [{ rotate: `${-slice / 2}deg` }] }}>
            <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
              {colors.map((color, index) => (
                <Path key={color} d={outlineOf(index, count, size)} fill={color} />
              ))}
            </Svg>
          </View>
          {rewards.map((reward, index) => {
            const { lines, size: fontSize } = fitLabel(getDescFromValue(reward), room);
            // Between the label and the button in the middle.
            const left = size / 2 - hub - labelTop - lines.length * (fontSize + 3) - 8;
            const picture = Math.min(40, size * 0.15, room * 0.75, left);
            return (
              <View
                key={reward.ID}
                style={[
                  styles.slice,
                  { width: size, height: size, paddingTop: labelTop, transform: [{ rotate: `${index * slice}deg` }] },
                ]}
              >
                {lines.map((line) => (
                  <Animated.Text
                    key={line}
                    allowFontScaling={false}
                    numberOfLines={1}
                    style={[styles.label, { maxWidth: room + 8, fontSize, lineHeight: fontSize + 3 }]}
                  >
                    {line}
                  </Animated.Text>
                ))}
                {size > 200 && (
                  <Image
                    source={reward.Icon}
                    resizeMode="cover"
                    style={{ width: picture, height: picture, marginTop: 4 }}
                  />
                )}
              </View>
            );
          })}
        </Animated.View>
      </View>
      <Animated.View aria-hidden style={[styles.knob, { transform: [{ rotate: tilt }] }]}>
        <Images.icKnob width={50} height={50} />
      </Animated.View>
      <Pressable
        ref={button}
        role="button"
        aria-label={t('gift_box.spin')}
        aria-busy={spinning}
        disabled={spinning}
        onPress={onSpin}
        style={({ pressed }) => [styles.button, { top: disc / 2 }, pressed && styles.pressed]}
      >
        <Images.icGiftSpin width={2 * hub} height={2 * hub} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 10,
    borderColor: '#850400',
    backgroundColor: Colors.white,
    boxShadow: '0 10px 30px #00000066',
  },
  slices: { willChange: 'transform' } as object,
  slice: { position: 'absolute', top: 0, left: 0, alignItems: 'center' },
  label: { textAlign: 'center', fontFamily: fontFamily.primary.semiBold, color: Colors.white },
  knob: { position: 'absolute', top: 4 },
  button: { position: 'absolute', width: 2 * hub, height: 2 * hub, borderRadius: hub },
  pressed: { opacity: 0.8 },
});
