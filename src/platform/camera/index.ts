import { lateView, orRenew } from '../lateScripts';

export type { BarcodeCameraProps } from './types';

/** Loaded when the first scanner opens: draw it inside a Suspense. */
export const BarcodeCamera = lateView(async () => (await orRenew(() => import('./BarcodeCamera'))).BarcodeCamera);

/** The QR codes in a picture. Rejects when the picture can't be read. */
export const readPicture = async (uri: string): Promise<string[]> =>
  (await orRenew(() => import('./readPicture'))).readPicture(uri);
