import { randomUUID } from 'node:crypto';
import { type Area, type Call, Content, type Refusal, refuse } from '../api.ts';
import type { World } from '../world.ts';

const lifetime = 120_000;

const tokensOf = (world: World) => world.keep('captcha', () => new Map<string, number>());

/**
 * Refuses a protected request whose captcha token is not good: each serves once, for two minutes. The application always
 * sends the header, at first with nothing in it; a request without it comes from a script or a test that is about
 * something else.
 */
export function needCaptcha(
  world: World,
  headers: Call['headers'],
  refusal: Refusal = refuse(-1076, 'invalid recaptcha'),
) {
  const token = headers['x-recaptcha'] ?? headers.recaptcha;
  if (token === undefined) return;
  const tokens = tokensOf(world);
  const until = tokens.get(token) ?? 0;
  tokens.delete(token);
  if (until < world.clock.now()) throw refusal;
}

/** Plays the captcha service. */
export const captcha: Area = (api, world) => {
  let given = 0;
  api.open.get('outside/captcha/token', () => {
    const token = randomUUID();
    given += 1;
    // The real one is not sure of everybody: a token in a while is worth nothing, and the next one does.
    if (given % 8) tokensOf(world).set(token, world.clock.now() + lifetime);
    return new Content(token, 'text/plain');
  });
};
