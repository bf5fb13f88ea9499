import type { ChartCanvasProps } from '../../../platform/chart';
import { fontFamily } from '../../../theme';
import { chartColors } from './looks';
import { numberOf, type Scale } from './scale';
import type { SetsChart } from './types';

/** The drawing of the values alone: all words around it are ours. */
export function optionOf(
  props: SetsChart,
  scale: Scale,
  format: (value: number) => string,
): ChartCanvasProps['option'] {
  const { kind, labels, sets, theme = 'light', hasValues = kind !== 'lines', selected } = props;
  const colors = chartColors[theme];
  const isLying = kind === 'rows';
  const off = { show: false };
  const names = { type: 'category', data: labels, inverse: isLying, axisLabel: off, axisTick: off, axisLine: off };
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

  const series = sets.map((set) => {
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
      data: data.map((value, i) => ({ value, symbolSize: i === selected ? 10 : 6, label: { show: i === selected } })),
      symbol: 'circle',
      itemStyle: { color: set.color },
      lineStyle: { width: 2, type: set.isDashed ? [2, 5] : 'solid' },
      label: { ...label, color: set.color, position: 'top' },
    };
  });

  return {
    textStyle: { fontFamily: fontFamily.primary.medium },
    animationDuration: 600,
    animationDurationUpdate: 300,
    // Room for the values at the ends of the longest bars.
    grid: { left: 1, right: isLying ? 44 : 1, top: isLying ? 0 : 18, bottom: 1, containLabel: false },
    xAxis: isLying ? values : names,
    yAxis: isLying ? names : values,
    series,
  };
}
