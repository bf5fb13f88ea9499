import type { Updates } from './types';

// A browser gets the newest version with every load of the page.
export const updates: Updates = { start: () => undefined, clear: () => undefined };
