import type { EChartsCoreOption } from 'echarts/core';

export interface ChartCanvasProps {
  option: EChartsCoreOption;
  width: number;
  height: number;
  /** The position of the entry that was tapped. */
  onPressEntry?: (index: number) => void;
}
