import type { Device } from './types';

// Most browsers also call themselves by the names of older ones: the own name comes first here.
const names = ['Edg', 'OPR', 'SamsungBrowser', 'Firefox', 'Chrome', 'Safari'];

/** A browser tells its name and the system below it. */
export const device: Device = {
  os: 'android',
  model: async () => names.find((name) => navigator.userAgent.includes(`${name}/`)) ?? 'Browser',
  brand: async () => /Android|iPhone|iPad|Windows|Mac|Linux/.exec(navigator.userAgent)?.[0] ?? 'unknown',
};
