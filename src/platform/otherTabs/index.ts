import type { OtherTabs } from './types';

export const otherTabs: OtherTabs = {
  onWritten: (key, listener) => globalThis.addEventListener?.('storage', (event) => event.key === key && listener()),
  startAnew: () => globalThis.location.reload(),
};
