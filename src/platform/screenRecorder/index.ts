import type { ScreenRecorder } from './types';

const nothing = async () => undefined;

// Nobody is filmed in a browser.
export const screenRecorder: ScreenRecorder = {
  setup: nothing,
  setUserIdentifier: nothing,
  startRecording: nothing,
  isRecording: async () => false,
  stopRecording: nothing,
};
