import type { Links } from './types';

export const links: Links = {
  // The page's own address. Its query has done its work then: loading the page again opens nothing a second time.
  initial: async () => {
    const { href, search, pathname, hash } = globalThis.location;
    if (!search) return null;
    globalThis.history.replaceState(null, '', pathname + hash);
    return { url: href };
  },
  // A browser opens every link as a page of its own.
  subscribe: () => () => undefined,
};
