import { randomUUID } from 'node:crypto';
import { day } from '../time.ts';
import type { Customer, World } from '../world.ts';

const lifetime = { access: 60 * day, refresh: 180 * day };

/** With the access token that each came with. */
const refreshTokensOf = (world: World) =>
  world.keep('refreshTokens', () => new Map<string, { customerID: number; expires: number; token: string }>());

export interface Tokens {
  token: string;
  expiration: string;
  refreshToken: string;
  refreshExpiration: string;
}

/** A new session's tokens, with their ends. */
export function openSession(world: World, { ID }: Customer): Tokens {
  const now = world.clock.now();
  const [token, refreshToken] = [randomUUID(), randomUUID()];
  const [expires, refreshExpires] = [now + lifetime.access, now + lifetime.refresh];
  world.sessions.set(token, { customerID: ID, expires });
  refreshTokensOf(world).set(refreshToken, { customerID: ID, expires: refreshExpires, token });
  return {
    token,
    expiration: new Date(expires).toISOString(),
    refreshToken,
    refreshExpiration: new Date(refreshExpires).toISOString(),
  };
}

/** Whose refresh token this is. A refresh whose answer got lost can be asked for again: the old token stays good. */
export function customerToRefresh(world: World, refreshToken = ''): Customer | undefined {
  const known = refreshTokensOf(world).get(refreshToken);
  return known && known.expires > world.clock.now() ? world.customer(known.customerID) : undefined;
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
