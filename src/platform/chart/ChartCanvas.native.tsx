import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { use } from 'echarts/core';
import { useRef } from 'react';
import type { ChartCanvasProps } from './types';
import { useChart } from './useChart';

use([SVGRenderer]);

export function ChartCanvas(props: ChartCanvasProps) {
  const box = useRef(null);
  // Every frame of a movement would redraw the React tree.
  useChart(box, props, false);
  return <SvgChart ref={box} />;
}
