import { settings } from '../../../settings';

interface Page {
  fullUri?: string | null;
  /** A path of the platform's web application. */
  nextRoute?: string;
  token?: string;
  /** The platform's own pages too are opened as a stranger. */
  isAnonymous?: boolean;
}

/** Only pages of the platform that need a signed-in customer get the token; its blog is read by everybody. */
function isOwn(address: string): boolean {
  const { DOMAIN_URL, BLOG_URLS } = settings;
  return address.startsWith(DOMAIN_URL) && ![`${DOMAIN_URL}blog/`, ...BLOG_URLS].some((blog) => address.includes(blog));
}

export function pageAddress({ fullUri, nextRoute = '', token = '', isAnonymous = false }: Page): string {
  if (fullUri === undefined) {
    return `${settings.DOMAIN_URL}webview?nextRoute=${nextRoute}&token=${isAnonymous ? '' : token}&isApp=true`;
  }
  if (!fullUri || !token || isAnonymous || !isOwn(fullUri)) return fullUri ?? '';
  const [page = '', anchor] = fullUri.split('#');
  return `${page}${page.includes('?') ? '&' : '?'}token=${token}${anchor === undefined ? '' : `#${anchor}`}`;
}
