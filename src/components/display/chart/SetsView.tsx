/*
 * Lays pressable entries with their names over a canvas that draws only bars or lines. The
 * measured width comes first: from it follow the room for names or amounts, the number of columns
 * in sight and the width of each, and these place both the canvas and the entries. Rows grow
 * downwards with their number, while upright charts keep their height and scroll sideways. Canvas,
 * entries and amounts must share the same measures, or words and touches would miss their bars.
 */
import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, type ScrollView, useWindowDimensions, View } from 'react-native';
import { tText } from '../../../i18n';
import { ChartCanvas } from '../../../platform/chart';
import { useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { ScrollRow } from '../../lists/scrollRow';
import { Text } from '../text';
import { Legend } from './Legend';
import { chartColors, styles } from './looks';
import { optionOf, roomForValues } from './option';
import { numberOf, scaleOf } from './scale';
import type { SetsChart } from './types';

/** Beside upright bars, for the amounts. */
const leastGutter = 40;
/**
 * Taken off the canvas height below upright charts, and given to each column's name.
 */
const namesHeight = 30;
/**
 * Counted twice per row, above and below, so that the bars stay in the middle.
 */
const nameAbove = 16;
/** The name of a month has to fit. */
const leastColumn = 22;

/** "-1.5k" */
const shorten = (value: number) => (value < 0 ? '-' : '') + Utils.abbreviateNumber(Math.abs(value));

/** Bars and lines: the library draws the values, and the words and the places to touch lie over them. */
export function SetsView(props: SetsChart) {
  const { kind, title, labels, sets, theme = 'light', selected, onSelect, format = shorten, hasLegend, style } = props;
  const [width, setWidth] = useState(0);
  const gutter = leastGutter * useWindowDimensions().fontScale;
  const isLying = kind === 'rows';
  /** Large letters leave no room beside the names: the bars stand in the middle below them. */
  const isAbove = useNarrow() && isLying;
  // A row is never lower than 44, a fair size for a finger. Three sets need 3 × 18 + 12 = 66, and
  // 98 when the name stands above.
  const lineHeight = Math.max(44, sets.length * 18 + 12) + (isAbove ? 2 * nameAbove : 0);
  const height = isLying ? labels.length * lineHeight : (props.height ?? 220);
  const scale = scaleOf(sets);
  const colors = chartColors[theme];
  // What the canvas gives up at its left: for rows a third of the width at most, so 99 of 300; for
  // upright charts the gutter of the amounts.
  const side = isLying ? (isAbove ? 0 : Math.min(110, width * 0.33)) : gutter;
  // With a width of 350 and a gutter of 40, 310 / 22 lets 14 columns in. Before the first layout
  // the width is 0 and sets no limit.
  const mostInSight = isLying || !width ? labels.length : Math.floor((width - side) / leastColumn);
  // Falls back to 1 when there are no labels, since the column width is divided by it.
  const inSight = Math.min(props.visible ?? labels.length, labels.length, mostInSight) || 1;
  const columnWidth = (width - side) / inSight;
  // Months with their year: all on two lines, or all on one.
  const isTight = !isLying && columnWidth < 58;
  // Splits at the first space, so "Jan 2024" becomes "Jan" over "2024". In columns under 28
  // points, a year equal to the one before gives way to a blank that still holds the second line,
  // which keeps the names level.
  const nameOf = (position: number): string => {
    const [name = '', ...rest] = tText(labels[position]).split(' ');
    const isKnown = columnWidth < 28 && position > 0 && rest[0] === tText(labels[position - 1]).split(' ')[1];
    // A year of columns has no room for twelve years: it is told where it begins.
    return `${name}\n${isKnown ? '\u00A0' : rest.join(' ')}`;
  };
  const canvas = {
    width: isLying ? width - side : columnWidth * labels.length,
    height: isLying ? height : height - namesHeight,
  };

  // The newest entries lie at the end; a marked one comes first.
  const scroller = useRef<ScrollView>(null);
  // Brings the marked entry, or else the last, to the right edge. With 24 labels and 12 in sight
  // the row moves by 12 columns; a marked sixth entry gives 6 - 12, which is held at 0. As an
  // effect event it reads the current choice without making the effect run again, so choosing an
  // entry doesn't move the row.
  const show = useEffectEvent(() => {
    const last = (selected ?? labels.length - 1) + 1;
    scroller.current?.scrollTo({ x: Math.max(0, last - inSight) * columnWidth, animated: false });
  });
  // Waits for the layout, because the column width means nothing before it.
  useEffect(() => {
    if (width && labels.length) show();
  }, [width, labels.length]);

  const entries = labels.map((label, position) => {
    const values = sets.map((set) => `${tText(set.label)} ${format(numberOf(set.values[position]))}`);
    const isMarked = position === selected;
    // The canvas divides its length evenly among the labels, so equal steps here put each entry
    // over its own bars.
    const place = isLying
      ? { top: position * lineHeight, height: lineHeight }
      : { left: position * columnWidth, width: columnWidth };
    // The entry speaks for the hidden canvas: its label holds the name and the value of each set.
    return (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its place
        key={position}
        role={onSelect ? 'button' : 'img'}
        aria-label={`${tText(label)}: ${values.join(', ')}`}
        aria-pressed={onSelect && isMarked}
        focusable={Boolean(onSelect)}
        disabled={!onSelect}
        onPress={() => onSelect?.(position)}
        style={({ pressed }) => [
          isLying ? styles.line : styles.column,
          isAbove && styles.nameAbove,
          place,
          (isMarked || pressed) && { backgroundColor: colors.mark },
        ]}
      >
        <View style={isLying ? { width: side || '100%' } : { height: namesHeight, justifyContent: 'center' }}>
          <Text
            originalValue={isTight ? nameOf(position) : tText(label)}
            numberOfLines={2}
            style={[
              styles.text,
              isLying ? styles.lineLabel : styles.columnLabel,
              { color: isMarked ? colors.strong : colors.text },
            ]}
          />
        </View>
      </Pressable>
    );
  });

  // Nothing is drawn until a width has been measured.
  const drawing = width > 0 && (
    <Suspense fallback={null}>
      <ChartCanvas option={optionOf(props, scale, format, canvas)} {...canvas} />
    </Suspense>
  );

  // Each amount is raised by 6, half its line height, to centre on its grid line. At a height of
  // 220 the canvas has 190: the first tick is centred at 18 and the last at 189, where the grid of
  // the canvas begins and ends. The entries come after the drawing and so lie on top of it.
  return (
    <View role="group" aria-label={tText(title)} style={style}>
      {hasLegend && isLying && <Legend entries={sets} theme={theme} />}
      <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {isLying ? (
          <>
            <View aria-hidden style={{ marginLeft: side, pointerEvents: 'none' }}>
              {drawing}
            </View>
            {entries}
          </>
        ) : (
          <View style={[styles.row, styles.fill]}>
            <View aria-hidden style={{ width: gutter }}>
              {scale.ticks.map((tick, i) => (
                <Text
                  key={tick}
                  originalValue={format(tick)}
                  numberOfLines={1}
                  style={[
                    styles.text,
                    styles.tick,
                    {
                      color: colors.text,
                      top:
                        roomForValues -
                        6 +
                        ((canvas.height - roomForValues - 1) * i) / Math.max(scale.ticks.length - 1, 1),
                    },
                  ]}
                />
              ))}
            </View>
            <ScrollRow ref={scroller} scrollEnabled={inSight < labels.length} style={styles.fill}>
              <View style={{ width: canvas.width, height }}>
                <View aria-hidden style={{ pointerEvents: 'none' }}>
                  {drawing}
                </View>
                {entries}
              </View>
            </ScrollRow>
          </View>
        )}
      </View>
      {hasLegend && !isLying && <Legend entries={sets} theme={theme} isCentred />}
    </View>
  );
}
