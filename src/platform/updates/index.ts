import type { Updates } from './types';

/** Those that the page itself names, and not what came later. Their names change with what is in them. */
const firstScripts = () =>
  [...document.querySelectorAll<HTMLScriptElement>('script[src*="/_expo/"][defer]')].map(({ src }) =>
    new URL(src).pathname.slice(1),
  );

// A browser gets the newest version with every load of the page.
export const updates: Updates = {
  start: () => undefined,
  clear: () => undefined,
  renew: async () => {
    try {
      const page = await fetch(location.href, { cache: 'no-store' });
      const html = await page.text();
      const isReplaced = firstScripts().some((name) => !html.includes(name));
      if (page.ok && html.includes('/_expo/') && isReplaced) location.reload();
    } catch {
      // The line is down: that tells nothing of a new version.
    }
  },
};
