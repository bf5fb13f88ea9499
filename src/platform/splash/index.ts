import type { Splash } from './types';

// The page has its own, which goes when something is drawn: public/index.html.
export const splash: Splash = { hide: () => undefined };
