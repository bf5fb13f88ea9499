/*
 * Turns sets of values into an ECharts option without words of its own beyond the numbers at bars
 * and points. Rows and upright charts use the same two axes, swapped. The scale and the size come
 * from the caller, which places names and amounts by the same measures.
 */
import type { ChartCanvasProps } from '../../../platform/chart';
import { fontFamily } from '../../../theme';
import { chartColors } from './looks';
import { numberOf, type Scale } from './scale';
import type { SetsChart } from './types';
import { inside, shiftsOf } from './values';

type Write = (value: number) => string;
type Size = Pick<ChartCanvasProps, 'width' | 'height'>;

/** Above the highest value there is room for its number. */
export const roomForValues = 18;
/**
 * An estimate for letters of size 10, used to guess how wide a number will be without measuring
 * it.
 */
const digitWidth = 6;

/** How far the values of the marked moment move, so that each can be read. */
function shiftsAt(position: number, { sets, labels }: SetsChart, scale: Scale, write: Write, size: Size) {
  const values = sets.map((set) => numberOf(set.values[position]));
  const room = size.height - roomForValues - 1;
  // Height runs downwards from the top of the grid. On a scale of 0 to 100 and a canvas of 190,
  // 100 lies at 18, 50 at 103.5 and 0 at 189.
  const points = values.map((value) => roomForValues + ((scale.max - value) / (scale.max - scale.min)) * room);
  const x = ((position + 0.5) * size.width) / labels.length;
  const down = shiftsOf(points, size.height);
  // One pair of sideways and downward shifts for each set, in the order of the sets; the series
  // picks its own by position.
  return values.map((value, at) => [inside(x, write(value).length * digitWidth, size.width), down[at]]);
}

/** The drawing of the values alone: all words around it are ours. */
export function optionOf(props: SetsChart, scale: Scale, format: Write, size: Size): ChartCanvasProps['option'] {
  // Bars show their numbers unless told otherwise. Lines show them at the selected moment only.
  const { kind, labels, sets, theme = 'light', hasValues = kind !== 'lines', selected } = props;
  const colors = chartColors[theme];
  const isLying = kind === 'rows';
  const off = { show: false };
  // ECharts counts categories on an upright axis from the bottom, so rows are inverted to put the
  // first label on top, where its entry lies.
  const names = { type: 'category', data: labels, inverse: isLying, axisLabel: off, axisTick: off, axisLine: off };
  // Limits and step are fixed to the given scale; left to itself the library could choose others,
  // and the grid lines would leave the amounts beside them.
  const values = {
    type: 'value',
    min: scale.min,
    max: scale.max,
    interval: scale.step,
    axisLabel: off,
    axisTick: off,
    axisLine: off,
    splitLine: { lineStyle: { color: colors.line } },
  };
  const write = ({ value }: { value: number }) => format(value);
  const label = { color: colors.text, fontSize: 10, formatter: write };

  const shifts = kind === 'lines' && selected !== undefined ? shiftsAt(selected, props, scale, format, size) : [];

  const series = sets.map((set, at) => {
    // Values beyond the last label have no place on the axis and are dropped.
    const data = set.values.slice(0, labels.length).map(numberOf);
    if (kind !== 'lines') {
      return {
        type: 'bar',
        data,
        itemStyle: { color: set.color, borderRadius: isLying ? [0, 3, 3, 0] : [3, 3, 0, 0] },
        barMaxWidth: isLying ? 14 : 32,
        barCategoryGap: '20%',
        // Room for the values of narrow columns.
        barGap: '32%',
        label: { ...label, show: hasValues, position: isLying ? 'right' : 'top', distance: 4 },
      };
    }
    return {
      type: 'line',
      data: data.map((value, i) =>
        i === selected
          ? { value, symbolSize: 10, label: { show: true, offset: shifts[at] } }
          : { value, symbolSize: 6 },
      ),
      symbol: 'circle',
      itemStyle: { color: set.color },
      lineStyle: { width: 2, type: set.isDashed ? [2, 5] : 'solid' },
      label: { ...label, color: set.color, position: 'top' },
    };
  });

  // Room for the values at the ends of the longest bars.
  const digits = Math.max(...sets.flatMap((set) => set.values.map((value) => format(numberOf(value)).length)));
  // Five characters need 5 × 6 + 8 = 38 and get the least room, 44; eight get 56. Half the canvas
  // is the most, so that the bars keep the other half.
  const beside = Math.min(Math.max(digits * digitWidth + 8, 44), size.width / 2);

  // The grid's top and bottom must match the sums that place the amounts and shift the values:
  // both count on `roomForValues` above and 1 below.
  return {
    textStyle: { fontFamily: fontFamily.primary.medium },
    animationDuration: 600,
    animationDurationUpdate: 300,
    grid: { left: 1, right: isLying ? beside : 1, top: isLying ? 0 : roomForValues, bottom: 1, containLabel: false },
    xAxis: isLying ? values : names,
    yAxis: isLying ? names : values,
    series,
  };
}
