import type { Analytics } from './types';

const nothing = async () => undefined;

// The browser version counts nobody; errors are seen in the browser's own console.
export const analytics: Analytics = {
  start: nothing,
  event: nothing,
  signUp: nothing,
  login: nothing,
  screen: nothing,
  setUserID: nothing,
  setUserProperty: nothing,
  crashes: {
    log: () => undefined,
    setUserID: nothing,
    setAttributes: nothing,
    record: (error) => console.error(error),
  },
};
