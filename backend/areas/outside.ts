import { type Area, Content, Raw } from '../api.ts';
import type { World } from '../world.ts';

const providers: Record<string, string> = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

/** What each provider tells the application of an account. */
const accountOf = (provider: string, email: string) => {
  const token = `${provider}:${email}`;
  if (provider === 'facebook') return { accessToken: token, userID: email };
  if (provider === 'apple') return { authorizationCode: token, email, fullName: { familyName: 'Marlowe' } };
  return { accessToken: token, user: { email, name: email.split('@')[0], photo: null } };
};

/** The window in which a provider asks who somebody is. */
function chooser(provider: string): string {
  const choices = ['ada@example.com', 'grace@example.com', 'safe@example.com', 'someone.else@example.com'].map(
    (email) => `<button onclick='choose(${JSON.stringify(accountOf(provider, email))})'>${email}</button>`,
  );
  return `<!doctype html><meta name="viewport" content="width=device-width"><title>${providers[provider]}</title>
<style>body{font:16px sans-serif;margin:32px}button{display:block;width:100%;margin:12px 0;padding:14px}</style>
<h1>Sign in with ${providers[provider]}</h1>${choices.join('')}<button onclick="choose()">Cancel</button>
<script>const choose = (account) => opener.postMessage({account}, location.origin);</script>`;
}

/** Where everybody seems to be. A test can send them elsewhere: `placeOf(world).country_code = 'SE'`. */
export const placeOf = (world: World) =>
  world.keep('place', () => ({
    ip_address: '203.0.113.24',
    country_code: 'US',
    country: 'United States',
    city: 'San Diego',
    // The developer's own: so messages and screens tell of the same day.
    timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  }));

/** The day of a moment by the calendar where the customer is: 2027-01-04. In the east it begins before it does here. */
export const dayFor = (world: World, time = world.clock.now()) =>
  new Date(time).toLocaleDateString('sv', { timeZone: placeOf(world).timezone });

/** Services of others that the application calls, as far as they matter here. */
export const outside: Area = (api, world) => {
  api.open.get('outside/ip/me', () => new Raw(placeOf(world)));
  api.open.get(
    'outside/email/verify/v1',
    ({ query }) => new Raw({ status: /\.(con|cmo|invalid)$/.test(query.email ?? '') ? 'invalid' : 'valid' }),
  );
  for (const provider of Object.keys(providers)) {
    api.open.get(`outside/social/${provider}`, () => new Content(chooser(provider)));
  }
};
