/*
 * Signs customers up, lets them in and out, and changes the name or address of an account.
 * Password and social sign-in both end in `letIn`, which asks for the second factor before it
 * opens a session. Registration and renewal answer with `asTokens` instead, whose field names
 * differ from those of `letIn`. New customers from either way in are made by `signUp`, which puts
 * them into the world's list.
 */
import { randomUUID } from 'node:crypto';
import { type Area, type Call, Raw, Refusal, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { needCaptcha } from './captcha.ts';
import { mayBeCalled } from './chatSupport/names.ts';
import { addCustomers } from './customers.ts';
import { noteSignIn } from './loginHistory.ts';
import { mailLink } from './mail.ts';
import { joinByCode } from './referral/book.ts';
import { needCode } from './secondFactor.ts';
import { endSession, openSession, renewSession, type Tokens } from './sessions.ts';

/**
 * Renames the fields for registration and renewal. `letIn` sends the same values under other
 * names, so a change to `Tokens` touches both.
 */
const asTokens = ({ token, expiration, refreshToken, refreshExpiration }: Tokens) => ({
  Token: token,
  Expired: expiration,
  RefreshToken: refreshToken,
  RefreshExpired: refreshExpiration,
});

/** Lets a customer in who has shown a first proof, once the second one is there too. */
function letIn(world: World, customer: Customer, { body, headers }: Pick<Call, 'body' | 'headers'>) {
  // Comes first, so that a refusal here leaves neither a noted sign-in nor an open session behind.
  needCode(world, customer, headers.otp, new Refusal(403, { detail: 'invalid_otp' }));
  noteSignIn(world, customer, body.source);
  const { refreshToken, refreshExpiration, ...access } = openSession(world, customer);
  return new Raw({
    ...access,
    refresh_token: refreshToken,
    refresh_expiration: refreshExpiration,
    session_id: randomUUID(),
  });
}

function signUp(world: World, Email: string, profile: Customer['profile']): Customer {
  // With 7 as the highest ID the new customer gets 8 and the referral code U8. The list must not
  // be empty: the maximum of nothing is minus infinity.
  const ID = Math.max(...world.customers.map((customer) => customer.ID)) + 1;
  const customer = {
    ID,
    Email,
    password: '',
    profile: { VerifiedLevel: 1, CreatedAt: world.clock.iso(), ReferralCode: `U${ID}`, ...profile },
  };
  // The list holds the same object that is returned, so the password that registration sets
  // afterwards reaches the stored customer.
  world.customers.push(customer);
  return customer;
}

/** Who gets in. */
export const auth: Area = (api, world) => {
  addCustomers(world);

  api.open.post('sdk-api/account/app-authenticate', (call) => {
    const { body, headers } = call;
    needCaptcha(world, headers, new Refusal(403, { detail: 'invalid_recaptcha' }));
    const customer = world.customerByEmail(body.email);
    // An unknown address and a wrong password get the same answer. An account without a password
    // is refused before anything is compared.
    if (!customer?.password || customer.password !== body.password) {
      throw new Refusal(401, { message: 'wrong credentials' });
    }
    return letIn(world, customer, call);
  });

  // The provider's token names its account: "google:ada@example.com".
  api.open.post('sdk-api/account/app-authenticate-social', (call) => {
    // A token of another form matches nothing, and the empty list then leaves `account` undefined
    // for the check below.
    const [, provider, account] = /^(google|facebook|apple):(.+)$/.exec(String(call.body.social_access_token)) ?? [];
    if (!account) throw new Refusal(400, { message: 'Unknown account' });
    const Email = provider === 'google' ? account : '';
    const known = world.customers.find((one) => one.Email === account || one.profile.SocialAccount === account);
    const customer = known ?? signUp(world, Email, { IsSocial: true, SocialAccount: account });
    return letIn(world, customer, call);
  });

  api.open.get('api/system/ip-track-info', () => '');

  // Checks the captcha, the fields and the address before `signUp`, so a refused request creates
  // nobody. The level of 0 given here replaces the 1 that `signUp` would set, which is what social
  // customers start with.
  api.open.post('api/auth/mobile-register', ({ body, headers }) => {
    needCaptcha(world, headers);
    if (!/.+@.+/.test(body.Email) || !body.Password || body.Password !== body.ConfirmPassword) {
      throw refuse(-9000, 'invalid argument');
    }
    if (world.customerByEmail(body.Email)) throw refuse(-1005, 'Email exists');
    const customer = signUp(world, body.Email, { VerifiedLevel: 0, TaxCountry: body.SourceCountry });
    customer.password = body.Password;
    joinByCode(world, customer, body.ReferralCode);
    mailLink(world, customer, 'confirm-email');
    noteSignIn(world, customer, body.Source);
    return asTokens(openSession(world, customer));
  });

  // The address is optional. Sending the one that the account already has counts as no change,
  // because its owner is the customer who asks.
  api.post('api/auth/update-username', ({ customer, body }) => {
    const { Email, UserName } = body;
    if (!UserName || (Email !== undefined && !/.+@.+/.test(Email))) throw refuse(-9000, 'invalid argument');
    if (!mayBeCalled(world, customer, UserName)) throw refuse(-9000, 'Please choose another name.');
    const owner = world.customerByEmail(Email);
    if (owner && owner !== customer) throw refuse(-1005, 'This email already exists in our system.');
    customer.profile.UserName = UserName;
    // Who changes the name alone has an address already. It leads to a new password: nobody puts another in its place.
    if (Email !== undefined && Email !== customer.Email) {
      if (customer.Email) throw refuse(-9000, 'invalid argument');
      // Set before `mailLink` gets the customer, so the new address is already in place by then.
      customer.Email = Email;
      mailLink(world, customer, 'confirm-email');
    }
    return true;
  });

  // Nobody learns here who has an account.
  api.open.post('api/auth/forgot', ({ body }) => {
    const customer = body.email ? world.customerByEmail(body.email) : undefined;
    if (customer) mailLink(world, customer, 'new-password');
    return true;
  });

  // The refresh token comes in a header, not in the body. When `renewSession` returns nothing, the
  // caller is told that the token has expired.
  api.open.post('api/auth/refresh-token', ({ headers }) => {
    needCaptcha(world, headers);
    const tokens = renewSession(world, headers.refreshtoken);
    if (!tokens) throw refuse(-1081, 'Token is expired');
    return asTokens(tokens);
  });

  // Strips the scheme so that `endSession` gets the bare token, or undefined when there is no such
  // header.
  api.post('api/auth/logout', ({ headers }) => {
    endSession(world, headers.authorization?.replace(/^Bearer /, ''));
    return true;
  });
};
