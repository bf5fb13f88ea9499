import { lazy } from 'react';

export type { BarcodeCameraProps } from './types';

/** Loaded when the first scanner opens: draw it inside a Suspense. */
export const BarcodeCamera = lazy(async () => ({ default: (await import('./BarcodeCamera')).BarcodeCamera }));
