/*
 * Makes links for a new password or a confirmed address, and serves the pages that they open. A
 * random key stands for the customer, the purpose and the time of expiry in a map kept by the
 * world. Each page looks its key up first and deletes it once the work is done, so a link works
 * once.
 */
import { randomUUID } from 'node:crypto';
import { type Area, Content } from '../api.ts';
import { day } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { endSessions } from './sessions.ts';

type Purpose = 'new-password' | 'confirm-email';
const lifetime = day;

const linksOf = (world: World) =>
  world.keep('mailedLinks', () => new Map<string, { customerID: number; purpose: Purpose; expires: number }>());

/** Sends a link that only this customer gets. The developer reads it in the log, and opens it on the server's address. */
export function mailLink(world: World, { ID, Email }: Customer, purpose: Purpose) {
  const key = randomUUID();
  linksOf(world).set(key, { customerID: ID, purpose, expires: world.clock.now() + lifetime });
  world.log(`E-mail to ${Email}: /outside/${purpose}?key=${key}`);
}

export const webPage = (title: string, content: string) =>
  new Content(`<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>html{background:#fff}body{font:16px system-ui,sans-serif;max-width:340px;margin:48px auto;padding:0 20px;color:#1c1c1c}
input,button{box-sizing:border-box;width:100%;padding:14px;margin:10px 0;font:inherit;border-radius:10px;border:1px solid #ccc}
button{background:#1a5bdc;border:0;color:#fff}</style><h1>${title}</h1>${content}`);

/**
 * Also the answer for a key that is unknown, expired or meant for the other page.
 */
const used = webPage('This link has been used', '<p>Please ask for a new one in the application.</p>');

/** The platform's web pages that its e-mails lead to. */
export const mail: Area = (api, world) => {
  const customerOf = (key: string | undefined, purpose: Purpose) => {
    const link = linksOf(world).get(key ?? '');
    // Without a link the first comparison fails, so its expiry is never read.
    const isGood = link?.purpose === purpose && link.expires > world.clock.now();
    return isGood ? world.customer(link.customerID) : undefined;
  };

  api.open.get('outside/new-password', ({ query: { key, password } }) => {
    const customer = customerOf(key, 'new-password');
    if (!customer) return used;
    // Opening the link only shows the form, and the key stays valid. The form has no action or
    // method, so the browser sends it back to this same address by GET, with the hidden key and
    // the password in the query.
    if (!password) {
      const form = `<form><input type="hidden" name="key" value="${key}">
<label>New password <input type="password" name="password" minlength="8" required autofocus></label><button>Save</button></form>`;
      return webPage('Choose a new password', form);
    }
    customer.password = password;
    endSessions(world, customer);
    linksOf(world).delete(key ?? '');
    return webPage('Your new password is saved', '<p>You can sign in with it now.</p>');
  });

  api.open.get('outside/confirm-email', ({ query: { key } }) => {
    const customer = customerOf(key, 'confirm-email');
    if (!customer) return used;
    // Raises only a customer who has no level yet; a higher one stays as it is.
    if (!customer.profile.VerifiedLevel) customer.profile.VerifiedLevel = 1;
    linksOf(world).delete(key ?? '');
    return webPage('Your e-mail address is confirmed', '<p>You can go on in the application.</p>');
  });
};
