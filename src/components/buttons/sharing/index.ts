import { facebookShare, type Shared, share } from '../../../platform/share';
import { copyAndTell } from '../copying';

/** Opens the sheet that hands a link on. Where there is none the link is copied, and nothing comes back. */
export async function shareLink(link: string): Promise<Shared | undefined> {
  const outcome = await share(link).catch(() => undefined);
  if (!outcome) await copyAndTell(link);
  return outcome;
}

/** Opens Facebook's window for a link. */
export async function shareOnFacebook(contentUrl: string, quote: string) {
  const content = { contentType: 'link', contentUrl, quote } as const;
  try {
    if (await facebookShare.canShow(content)) await facebookShare.show(content);
  } catch {
    // Whoever wanted to share sees that nothing has opened.
  }
}
