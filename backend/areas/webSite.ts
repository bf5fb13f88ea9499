/*
 * Answers the web pages that the application shows inside, chosen by nextRoute and only for a
 * token that signedIn accepts. On the profile page a company at level 1 or 3 gets a form; sending
 * it loads the same route again with a number, which calls handIn.
 */
import type { Area } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { handIn } from './identity.ts';
import { webPage } from './mail.ts';

const company = 1;

/** Where companies prove who they are. */
function profilePage(world: World, customer: Customer, isSent: boolean) {
  const { profile, Email } = customer;
  const canSend = profile.AccountType === company && [1, 3].includes(Number(profile.VerifiedLevel));
  if (canSend && isSent) handIn(world, customer);
  // A GET form replaces the whole query of the address. Route and token therefore travel as hidden
  // fields, and the script copies the token from the present address.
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

/** Pages of the platform's web site that the application shows inside. */
export const webSite: Area = (api, world) => {
  api.open.get('webview', ({ query: { nextRoute = '', token, number } }) => {
    const customer = world.signedIn(token);
    if (!customer) return webPage('Please sign in', '<p>This page is for customers.</p>');
    // The registration number only tells that the form was sent: any text that isn't empty will
    // do.
    if (nextRoute === 'me/profile') return profilePage(world, customer, Boolean(number));
    return webPage('The web site', '<p>This page is not played here.</p>');
  });
};
