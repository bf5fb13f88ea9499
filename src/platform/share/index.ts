import { isOpen } from '../../navigation/navigationRef';
import { settings } from '../../settings';
import { askInBrowser } from './askInBrowser';
import type { FacebookShare, Share } from './types';

export type * from './types';

/** Browsers on phones have a sheet, most others have none. */
export const share: Share = async (url) => {
  if (!isOpen()) return { shared: false };
  if (!navigator.share) return undefined;
  try {
    await navigator.share({ url });
    return { shared: true };
  } catch (error) {
    // Whoever closes the sheet has changed their mind.
    return error instanceof DOMException && error.name === 'AbortError' ? { shared: false } : undefined;
  }
};

const isThere = () => Boolean(settings.FACEBOOK_SHARE_URL);

export const facebookShare: FacebookShare = {
  isThere,
  canShow: async () => isThere(),
  show: ({ contentUrl, quote = '' }) => {
    const address = new URL(settings.FACEBOOK_SHARE_URL);
    address.searchParams.set('u', contentUrl);
    if (quote) address.searchParams.set('quote', quote);
    return askInBrowser(address.href, contentUrl);
  },
  // A browser has Facebook's page only.
  setMode: () => undefined,
};
