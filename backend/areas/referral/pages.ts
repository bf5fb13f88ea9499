/*
 * Serves the web pages that the referral program links to: the one behind a customer's invitation
 * link, one for posting on each network, and one for each kind of brand asset. The invitation page
 * takes the code from r, the parameter that linkOf in invitations.ts fills in, and looks it up
 * with customerByCode.
 */
import type { Area } from '../../api.ts';
import { webPage } from '../mail.ts';
import { escapeHTML, sitePage } from '../webSite/page.ts';
import { customerByCode } from './codes.ts';

const networks: Record<string, string> = { twitter: 'Twitter', facebook: 'Facebook' };

/** What stands for articles, and for the folders of brand assets. */
const assets: Record<string, string> = {
  logos: 'Logomark & combination',
  font: 'Font',
  banners: 'Banners',
};

/** Where the links of customers lead, and pages of others that the application opens for them. */
export const pages: Area = (api, world) => {
  api.open.get('sign-up/', ({ query: { r = '' } }) => {
    // The code comes from the address and goes into the HTML, so it must be escaped. The lookup
    // below takes r as it came, because an escaped text could miss its owner.
    const code = escapeHTML(r);
    if (!customerByCode(world, r)) {
      return webPage(
        'This invitation has ended',
        '<p>Ask your friend for a new link, or sign up without one.</p><p><a href="/">Open Tarvelle</a></p>',
      );
    }
    return webPage(
      'A friend invites you',
      `<p>Sign up with this invitation code, and your first loan costs no interest:</p>
<p style="font-size:26px;font-weight:700;overflow-wrap:anywhere" id="code">${code}</p>
<button onclick="navigator.clipboard.writeText(document.getElementById('code').textContent)">Copy the code</button>
<p><a href="/">Open Tarvelle</a></p>`,
    );
  });

  for (const [path, name] of Object.entries(networks)) {
    // The text may come as text or quote and the link as url or u; the first of each pair wins.
    // Trimming leaves no stray space when one is absent.
    api.open.get(`outside/share/${path}`, ({ query: { text = '', url = '', u = '', quote = '' } }) =>
      webPage(
        `Post on ${name}`,
        `<textarea rows="5" style="width:100%">${escapeHTML([text || quote, url || u].join(' ').trim())}</textarea><button>Post</button>`,
      ),
    );
  }
  for (const [path, name] of Object.entries(assets)) {
    api.open.get(`outside/brand/${path}`, () => sitePage(name, '<p>Free for everybody who recommends us.</p>'));
  }
};
