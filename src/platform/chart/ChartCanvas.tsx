import './parts';
import { type EChartsType, init, use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { ChartCanvasProps } from './types';

use([SVGRenderer]);

export function ChartCanvas({ option, width, height, onPressEntry }: ChartCanvasProps) {
  const box = useRef<View>(null);
  const chart = useRef<EChartsType>(null);

  useEffect(() => {
    const drawn = init(box.current as unknown as HTMLElement, null, { width, height });
    chart.current = drawn;
    return () => drawn.dispose();
  }, [width, height]);

  useEffect(() => chart.current?.setOption(option, true), [option, width, height]);

  useEffect(() => {
    const drawn = chart.current;
    if (!drawn || !onPressEntry) return undefined;
    const press = ({ dataIndex }: { dataIndex?: number }) => dataIndex !== undefined && onPressEntry(dataIndex);
    drawn.on('click', press);
    return () => void (drawn.isDisposed() || drawn.off('click', press));
  }, [onPressEntry, width, height]);

  return <View ref={box} style={{ width, height }} />;
}
