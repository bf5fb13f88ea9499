import type { PermissionState, Permissions } from './types';

export type * from './types';

/** A browser asks when a page first reaches for the camera, and answers at once when it was told before. */
async function askForCamera(): Promise<PermissionState> {
  if (!navigator.mediaDevices?.getUserMedia) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    return error instanceof DOMException && error.name === 'NotAllowedError' ? 'blocked' : 'unavailable';
  }
}

export const permissions: Permissions = {
  // Pictures and files are chosen in the browser's own windows, which need no permission.
  check: async (kind) => (kind === 'camera' ? askForCamera() : 'granted'),
  request: async (kind) => (kind === 'camera' ? askForCamera() : 'granted'),
  // No page can open the browser's settings: the question is put once more, as far as the browser still allows.
  openSettings: async () => void (await askForCamera()),
};
