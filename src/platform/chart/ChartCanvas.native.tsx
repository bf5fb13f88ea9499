import './parts';
import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { type EChartsType, init, use } from 'echarts/core';
import { useEffect, useRef } from 'react';
import type { ChartCanvasProps } from './types';

use([SVGRenderer]);

export function ChartCanvas({ option, width, height, onPressEntry }: ChartCanvasProps) {
  const box = useRef(null);
  const chart = useRef<EChartsType>(null);

  useEffect(() => {
    const drawn = init(box.current, null, { renderer: 'svg', width, height });
    chart.current = drawn;
    return () => drawn.dispose();
  }, [width, height]);

  // Every frame of a movement would redraw the React tree.
  useEffect(() => chart.current?.setOption({ ...option, animation: false }, true), [option, width, height]);

  useEffect(() => {
    const drawn = chart.current;
    if (!drawn || !onPressEntry) return undefined;
    const press = ({ dataIndex }: { dataIndex?: number }) => dataIndex !== undefined && onPressEntry(dataIndex);
    drawn.on('click', press);
    return () => void (drawn.isDisposed() || drawn.off('click', press));
  }, [onPressEntry, width, height]);

  return <SvgChart ref={box} />;
}
