import { useImperativeHandle } from 'react';
import type { ViewCaptureProps } from './types';

export type { ViewCaptureHandle } from './types';

/** In a browser the picture is the page, with all that lies over the screens. */
export function ViewCapture({ ref, width, height, children }: ViewCaptureProps) {
  useImperativeHandle(ref, () => ({
    capture: async () => {
      const { captureRef } = await import('react-native-view-shot');
      const page = { current: document.body };
      return captureRef(page, { format: 'jpg', quality: 1, width, height, result: 'base64' });
    },
  }));
  return children;
}
