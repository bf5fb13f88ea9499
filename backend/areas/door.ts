/*
 * Signs customers up and in, renews their sessions and ends them. Each way in finds or creates a
 * customer and then opens a session, which stores an access token for 60 days in the world's
 * sessions and a refresh token for 180 days in a map of its own. Two formatters give the same
 * session the different field names that the two groups of routes answer with.
 */
import { randomUUID } from 'node:crypto';
import { type Area, Raw, Refusal, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { needCaptcha } from './captcha.ts';
import { addCustomers } from './customers.ts';

const day = 86_400_000;
const lifetime = { access: 60 * day, refresh: 180 * day };

const refreshTokensOf = (world: World) =>
  world.keep('refreshTokens', () => new Map<string, { customerID: number; expires: number }>());

/** A new session's tokens, with their ends. */
function openSession(world: World, { ID }: Customer) {
  const now = world.clock.now();
  const [token, refreshToken] = [randomUUID(), randomUUID()];
  const [expires, refreshExpires] = [now + lifetime.access, now + lifetime.refresh];
  world.sessions.set(token, { customerID: ID, expires });
  refreshTokensOf(world).set(refreshToken, { customerID: ID, expires: refreshExpires });
  return {
    token,
    expiration: new Date(expires).toISOString(),
    refreshToken,
    refreshExpiration: new Date(refreshExpires).toISOString(),
  };
}

/**
 * The session_id is made for the answer alone and isn't stored.
 */
const asSignIn = ({ refreshToken, refreshExpiration, ...access }: ReturnType<typeof openSession>) =>
  new Raw({
    ...access,
    refresh_token: refreshToken,
    refresh_expiration: refreshExpiration,
    session_id: randomUUID(),
  });

const asTokens = ({ token, expiration, refreshToken, refreshExpiration }: ReturnType<typeof openSession>) => ({
  Token: token,
  Expired: expiration,
  RefreshToken: refreshToken,
  RefreshExpired: refreshExpiration,
});

/**
 * Needs at least one customer to count on from, since Math.max of nothing is -Infinity. The given
 * profile is spread last and so overrides the defaults. The password stays empty until the caller
 * sets one.
 */
function signUp(world: World, Email: string, profile: Customer['profile']): Customer {
  const ID = Math.max(...world.customers.map((customer) => customer.ID)) + 1;
  const customer = {
    ID,
    Email,
    password: '',
    profile: { VerifiedLevel: 1, CreatedAt: world.clock.iso(), ReferralCode: `U${ID}`, ...profile },
  };
  world.customers.push(customer);
  return customer;
}

/** Who gets in. */
export const door: Area = (api, world) => {
  addCustomers(world);

  api.open.post('sdk-api/account/app-authenticate', ({ body, headers }) => {
    needCaptcha(world, headers, new Refusal(403, { detail: 'invalid_recaptcha' }));
    const customer = world.customerByEmail(body.email);
    // An account without a password, such as one made by social sign-in, can't be entered here
    // even with an empty password.
    if (!customer?.password || customer.password !== body.password) {
      throw new Refusal(401, { message: 'wrong credentials' });
    }
    return asSignIn(openSession(world, customer));
  });

  // The provider's token names its account: "google:ada@example.com".
  api.open.post('sdk-api/account/app-authenticate-social', ({ body }) => {
    // No match leaves the account undefined, which is refused below.
    const [, provider, account] = /^(google|facebook|apple):(.+)$/.exec(String(body.social_access_token)) ?? [];
    if (!account) throw new Refusal(400, { message: 'Unknown account' });
    const Email = provider === 'google' ? account : '';
    // Only a Google account doubles as the e-mail address. Customers of the other two providers
    // get an empty one, so they are found again by SocialAccount.
    const known = world.customers.find((one) => one.Email === account || one.profile.SocialAccount === account);
    const customer = known ?? signUp(world, Email, { IsSocial: true, SocialAccount: account });
    return asSignIn(openSession(world, customer));
  });

  api.open.post('api/auth/mobile-register', ({ body, headers }) => {
    needCaptcha(world, headers);
    if (!/.+@.+/.test(body.Email) || !body.Password || body.Password !== body.ConfirmPassword) {
      throw refuse(-9000, 'invalid argument');
    }
    if (world.customerByEmail(body.Email)) throw refuse(-1005, 'Email exists');
    const customer = signUp(world, body.Email, { TaxCountry: body.SourceCountry });
    customer.password = body.Password;
    return asTokens(openSession(world, customer));
  });

  api.open.post('api/auth/forgot', ({ body }) => {
    // The answer is the same whether or not the address is known.
    if (world.customerByEmail(body.email)) world.log(`E-mail to ${body.email}: a link to choose a new password`);
    return true;
  });

  api.open.post('api/auth/refresh-token', ({ headers }) => {
    needCaptcha(world, headers);
    // A refresh whose answer got lost can be asked for again: the old token stays good.
    const known = refreshTokensOf(world).get(headers.refreshtoken ?? '');
    // Each refresh opens a further session with its own pair of tokens and full lifetimes. An
    // unknown token and one that has reached its end are refused alike.
    const customer = known && known.expires > world.clock.now() ? world.customer(known.customerID) : undefined;
    if (!customer) throw refuse(-1081, 'Token is expired');
    return asTokens(openSession(world, customer));
  });

  api.post('api/auth/logout', ({ headers }) => {
    // Sessions are keyed by the bare token, so the Bearer prefix has to go first.
    world.sessions.delete(headers.authorization?.replace(/^Bearer /, '') ?? '');
    return true;
  });
};
