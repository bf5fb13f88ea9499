/*
 * Draws slices as a ring and, beside or below it, a list of their names and shares. Shares,
 * emptiness and the marked slice are worked out first and feed the canvas, the number in the
 * middle and the list alike. A press on the ring or on a name reports the slice's position through
 * `onSelect`; the caller holds the choice and hands it back as `selected`.
 */
import { Suspense } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { tText } from '../../../i18n';
import { ChartCanvas } from '../../../platform/chart';
import { Text } from '../text';
import { chartColors, styles } from './looks';
import { numberOf, sharesOf } from './scale';
import type { RingChart } from './types';

/** Where the names beside the ring have less room, words would break: they go below. */
const leastNames = 168;

/** Parts of a whole. The names beside the ring can be pressed like its slices. */
export function RingView(props: RingChart) {
  const {
    title,
    slices,
    theme = 'light',
    height = 180,
    selected,
    onSelect,
    hasLegend = true,
    hasShares = true,
  } = props;
  const colors = chartColors[theme];
  const shares = sharesOf(slices.map((slice) => slice.value));
  const isEmpty = shares.every((share) => share === 0);
  // A position beyond the slices gives undefined here, and then no slice is dimmed and the middle
  // stays free.
  const marked = selected === undefined ? undefined : slices[selected];
  const { width, fontScale } = useWindowDimensions();
  // Beside names the ring takes at most 38% of the window: at a width of 390 and a height of 180
  // that is min(180, 160, 148.2), rounded to 148.
  const size = Math.round(hasLegend ? Math.min(height, 160, width * 0.38) : height);

  // A slice can't have a negative size, so a value below zero is drawn as 0. With a marked slice,
  // the others fade.
  const data = slices.map((slice, position) => ({
    name: slice.label,
    value: Math.max(numberOf(slice.value), 0),
    itemStyle: { color: slice.color, opacity: marked && position !== selected ? 0.35 : 1 },
  }));
  // When all shares are 0, a single grey slice of value 1 draws a whole ring that takes no press.
  // The gap between slices is dropped there, and for a lone slice, since it would cut the circle
  // open.
  const option = {
    animationDuration: 600,
    series: [
      {
        type: 'pie',
        radius: ['64%', '96%'],
        startAngle: 90,
        padAngle: slices.length > 1 && !isEmpty ? 2 : 0,
        itemStyle: { borderRadius: 4 },
        label: { show: false },
        emphasis: { disabled: true },
        silent: !onSelect || isEmpty,
        data: isEmpty ? [{ value: 1, itemStyle: { color: colors.line } }] : data,
      },
    ],
  };

  // The canvas is hidden from screen readers, because the names or the spoken sentence tell the
  // same.
  const ring = (
    <View style={{ width: size, height: size, alignSelf: 'center' }}>
      <View aria-hidden>
        <Suspense fallback={null}>
          <ChartCanvas option={option} width={size} height={size} onPressEntry={onSelect} />
        </Suspense>
      </View>
      {marked && (
        <View aria-hidden style={styles.centre}>
          <Text
            originalValue={`${shares[selected as number]}%`}
            style={[styles.centreShare, { color: colors.strong }]}
          />
        </View>
      )}
    </View>
  );
  // Without names nothing else can be read out, so the whole becomes one image with a sentence
  // such as "Title: A 60%, B 40%".
  if (!hasLegend) {
    const words = slices.map((slice, position) => `${tText(slice.label)} ${shares[position]}%`).join(', ');
    return (
      <View accessible role="img" aria-label={`${tText(title)}: ${words}`} style={props.style}>
        {ring}
      </View>
    );
  }
  // The basis grows with the letters and makes the row wrap. A ring of 148, the gap of 12 and 168
  // for names need 328 points; in less, the names go below.
  return (
    <View role="group" aria-label={tText(title)} style={[styles.ring, props.style]}>
      {ring}
      <View style={[styles.slices, { flexBasis: leastNames * fontScale }]}>
        {slices.map((slice, position) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a slice is known by its place
            key={position}
            role={onSelect ? 'button' : undefined}
            aria-pressed={onSelect && position === selected}
            focusable={Boolean(onSelect)}
            disabled={!onSelect}
            onPress={() => onSelect?.(position)}
            style={({ pressed }) => [
              styles.slice,
              (pressed || position === selected) && { backgroundColor: colors.mark },
            ]}
          >
            <View style={[styles.key, { backgroundColor: slice.color }]} />
            <Text
              value={slice.label}
              numberOfLines={2}
              style={[styles.name, styles.sliceName, { color: colors.text }]}
            />
            {hasShares && (
              <Text originalValue={`${shares[position]}%`} style={[styles.share, { color: colors.strong }]} />
            )}
          </Pressable>
        ))}
      </View>
    </View>
  );
}
