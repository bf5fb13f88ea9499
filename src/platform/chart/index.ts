import { lateView, orRenew } from '../lateScripts';

export type { ChartCanvasProps } from './types';

/** The drawing library, loaded with the first chart: draw it inside a Suspense. */
export const ChartCanvas = lateView(async () => (await orRenew(() => import('./ChartCanvas'))).ChartCanvas);
