import { RingView } from './RingView';
import { SetsView } from './SetsView';
import type { ChartProps } from './types';

/** Amounts as bars, lines or a ring. Every entry can be read and, where `onSelect` is given, chosen. */
export const Chart = (props: ChartProps) => (props.kind === 'ring' ? <RingView {...props} /> : <SetsView {...props} />);
