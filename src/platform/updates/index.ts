import type { Updates } from './types';

/** Those that the page itself names, and not what came later. Their names change with what is in them. */
const firstScripts = () =>
  [...document.querySelectorAll<HTMLScriptElement>('script[src*="/_expo/"][defer]')].map(({ src }) =>
    new URL(src).pathname.slice(1),
  );

async function renew() {
  try {
    const page = await fetch(location.href, { cache: 'no-store' });
    const html = await page.text();
    const isReplaced = page.ok && html.includes('/_expo/') && firstScripts().some((name) => !html.includes(name));
    if (isReplaced) location.reload();
    return isReplaced;
  } catch {
    // The line is down: that tells nothing of a new version.
    return false;
  }
}

// A browser gets the newest version with every load of the page.
export const updates: Updates = {
  start: () => undefined,
  clear: () => undefined,
  renew,
  install: renew,
};
