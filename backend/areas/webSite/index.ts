/*
 * Puts the web site together: the pages that the application shows inside through webview, the
 * support page, the blog with its help articles, and a few pages outside the application. Within
 * webview the route decides: prices and agreements answer at once, while the rest needs a token
 * that signedIn accepts. On the profile page a company sends a form that comes back to the same
 * route and leads to handIn.
 */
import { type Area, Content } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import { handIn } from '../identity.ts';
import { webPage } from '../mail.ts';
import { blog } from './blog.ts';
import { badge } from './certificate.ts';
import { helpArticles } from './helpArticles.ts';
import { agreementsPage, helpDeskPage, pricesPage, supportPage } from './pages.ts';

const company = 1;

/** Where companies prove who they are. */
function profilePage(world: World, customer: Customer, isSent: boolean) {
  const { profile, Email } = customer;
  // Only a company at level 1 or 3 can hand something in. For anybody else a number in the address
  // changes nothing.
  const canSend = profile.AccountType === company && [1, 3].includes(Number(profile.VerifiedLevel));
  if (canSend && isSent) handIn(world, customer);
  // After handIn the code goes on to the page below, so the form isn't shown again.
  if (canSend && !isSent) {
    return webPage(
      'Verify your company',
      `<p>${Email}</p><form method="get"><input type="hidden" name="nextRoute" value="me/profile"><input type="hidden"
name="token" value=""><label>Registration number <input name="number" required></label><button>Submit</button></form>
<script>document.querySelector('[name=token]').value = new URLSearchParams(location.search).get('token')</script>`,
    );
  }
  const isVerified = [6, 7].includes(Number(profile.VerifiedLevel));
  return webPage(isVerified ? 'Your company is verified' : 'We are reviewing your company', `<p>${Email}</p>`);
}

/** Where the company can be met outside of its application. */
const channels = {
  telegram: 'Telegram',
  facebook: 'Facebook',
  twitter: 'Twitter',
  medium: 'Medium',
  youtube: 'YouTube',
};

/** The platform's web site, and what the application shows of it inside. */
export const webSite: Area = (api, world) => {
  api.open.get('webview', ({ query: { nextRoute = '', token, number } }) => {
    // These are for everybody.
    if (nextRoute === '/getPrices') return pricesPage(world);
    if (nextRoute === '/agreements') return agreementsPage();
    // Pages that need no customer must be answered above this point.
    const customer = world.signedIn(token);
    if (!customer) return webPage('Please sign in', '<p>This page is for customers.</p>');
    if (nextRoute === 'me/profile') return profilePage(world, customer, Boolean(number));
    return webPage('The web site', '<p>This page is not played here.</p>');
  });
  api.open.get('help-and-support', supportPage);
  blog(api, world);
  helpArticles(api, world);

  api.open.get('outside/help-desk', helpDeskPage);
  // A new entry in channels is enough for another page: its key becomes the end of the address and
  // its value the name shown.
  for (const [channel, name] of Object.entries(channels)) {
    api.open.get(`outside/channel/${channel}`, () => webPage(`Tarvelle on ${name}`, '<p>Follow us.</p>'));
  }
  api.open.get('outside/certificate', () =>
    webPage('Protected content', '<p>The pages of Tarvelle are protected against copying.</p>'),
  );
  // Drawn anew for each request, unlike the pictures of the blog.
  api.open.get('outside/certificate/badge.png', () => new Content(badge(), 'image/png'));
};
