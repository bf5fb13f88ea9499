import { randomUUID } from 'node:crypto';
import { day, iso } from '../time.ts';
import type { Customer, World } from '../world.ts';

const lifetime = { access: 60 * day, refresh: 180 * day };

interface RefreshToken {
  customerID: number;
  expires: number;
  /** The access token that it came with. */
  token: string;
  /** Names the sign-in that it goes back to, however often it has been renewed since. */
  origin: string;
}
const refreshTokensOf = (world: World) => world.keep('refreshTokens', () => new Map<string, RefreshToken>());

export interface Tokens {
  token: string;
  expiration: string;
  refreshToken: string;
  refreshExpiration: string;
}

/** A new session's tokens, with their ends; `origin` where it renews an older one. */
export function openSession(world: World, { ID }: Customer, origin: string = randomUUID()): Tokens {
  const now = world.clock.now();
  const [token, refreshToken] = [randomUUID(), randomUUID()];
  const [expires, refreshExpires] = [now + lifetime.access, now + lifetime.refresh];
  world.sessions.set(token, { customerID: ID, expires });
  refreshTokensOf(world).set(refreshToken, { customerID: ID, expires: refreshExpires, token, origin });
  return {
    token,
    expiration: iso(expires),
    refreshToken,
    refreshExpiration: iso(refreshExpires),
  };
}

/** A refresh whose answer got lost can be asked for again: the old token stays good, until its owner signs out. */
export function renewSession(world: World, refreshToken = ''): Tokens | undefined {
  const known = refreshTokensOf(world).get(refreshToken);
  const customer = known && known.expires > world.clock.now() ? world.customer(known.customerID) : undefined;
  return customer && openSession(world, customer, known?.origin);
}

/** Signs out: whoever has copied a token of this sign-in can't come back with it. */
export function endSession(world: World, token = '') {
  const refreshTokens = refreshTokensOf(world);
  const origin = [...refreshTokens.values()].find((one) => one.token === token)?.origin;
  world.sessions.delete(token);
  for (const [refreshToken, one] of refreshTokens) {
    if (one.origin !== origin) continue;
    world.sessions.delete(one.token);
    refreshTokens.delete(refreshToken);
  }
}

/** A new password ends every session, wherever it is open: only the one in which it was changed goes on. */
export function endSessions(world: World, { ID }: Customer, spared?: string) {
  for (const [token, { customerID }] of world.sessions) {
    if (customerID === ID && token !== spared) world.sessions.delete(token);
  }
  const refreshTokens = refreshTokensOf(world);
  for (const [refreshToken, { customerID, token }] of refreshTokens) {
    if (customerID === ID && token !== spared) refreshTokens.delete(refreshToken);
  }
}
