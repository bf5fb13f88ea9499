import { settings } from '../../settings';

const look = 'position:absolute;width:100%;height:100%;border:0';

/**
 * The page in which a phone shows a video of another site. Opened by itself, the video would not know by whom it is shown,
 * and play for nobody; and what it leads to could not be told from it.
 */
export const playerPage = (address: string) => ({
  baseUrl: settings.DOMAIN_URL,
  html: `<!doctype html><meta name="viewport" content="width=device-width"><body style="margin:0;background:#000"><iframe src="${address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}" allow="fullscreen; encrypted-media; picture-in-picture" allowfullscreen referrerpolicy="strict-origin-when-cross-origin" style="${look}"></iframe>`,
});
