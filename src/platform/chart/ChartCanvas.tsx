import { use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { useRef } from 'react';
import { View } from 'react-native';
import type { ChartCanvasProps } from './types';
import { useChart } from './useChart';

use([SVGRenderer]);

export function ChartCanvas(props: ChartCanvasProps) {
  const box = useRef<View>(null);
  useChart(box, props, true);
  return <View ref={box} style={{ width: props.width, height: props.height }} />;
}
