import './parts';
import { type EChartsType, init } from 'echarts/core';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { ChartCanvasProps } from './types';

/** Draws into `box`, and draws anew whatever changed. */
export function useChart(box: RefObject<unknown>, props: ChartCanvasProps, moves: boolean) {
  const { option, width, height, onPressEntry } = props;
  const [chart, setChart] = useState<EChartsType>();
  const press = useEffectEvent(({ dataIndex }: { dataIndex?: number }) => {
    if (dataIndex !== undefined) onPressEntry?.(dataIndex);
  });

  useEffect(() => {
    const drawn = init(box.current as HTMLElement, null, { renderer: 'svg', width, height });
    drawn.on('click', (event) => press(event as { dataIndex?: number }));
    setChart(drawn);
    return () => drawn.dispose();
  }, [box, width, height]);

  useEffect(() => {
    if (chart && !chart.isDisposed()) chart.setOption(moves ? option : { ...option, animation: false }, true);
  }, [chart, option, moves]);
}
