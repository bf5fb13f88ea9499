export { Chart } from './Chart';
export type { ChartProps, ChartSet, ChartSlice } from './types';
