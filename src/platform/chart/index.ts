import { lazy } from 'react';

export type { ChartCanvasProps } from './types';

/** The drawing library, loaded with the first chart: draw it inside a Suspense. */
export const ChartCanvas = lazy(async () => ({ default: (await import('./ChartCanvas')).ChartCanvas }));
