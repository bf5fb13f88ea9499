import type { StyleProp, ViewStyle } from 'react-native';

/** Bars or a line of one colour: one value for each label. */
export interface ChartSet {
  label: string;
  color: string;
  values: number[];
  isDashed?: boolean;
}

export interface ChartSlice {
  label: string;
  color: string;
  value: number;
}

interface Common {
  /** What a screen reader calls the chart. */
  title: string;
  height?: number;
  theme?: 'light' | 'dark';
  /** The position of the marked entry. */
  selected?: number;
  /** The position of the entry that was tapped. */
  onSelect?: (position: number) => void;
  /** How a value is written; thousands and millions are shortened when nothing is said. */
  format?: (value: number) => string;
  /** The names of the sets or slices. */
  hasLegend?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface SetsChart extends Common {
  /** Upright bars, bars that lie on their side, or lines. */
  kind: 'bars' | 'rows' | 'lines';
  labels: string[];
  /** Several stand beside each other under one label. */
  sets: ChartSet[];
  /** Writes each value at its bar. */
  hasValues?: boolean;
  /** At most so many labels are in sight; the others are scrolled to. */
  visible?: number;
}

export interface RingChart extends Common {
  kind: 'ring';
  slices: ChartSlice[];
  /** Writes each slice's share of the whole into the legend. */
  hasShares?: boolean;
}

export type ChartProps = SetsChart | RingChart;
