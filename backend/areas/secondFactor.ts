import { randomInt, randomUUID } from 'node:crypto';
import { type Area, type Call, type Refusal, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { codeAt, isCode } from './authenticator.ts';
import { needCaptcha } from './captcha.ts';

/** The keys of the authenticators that are switched on, by customer. */
export const authenticatorsOf = (world: World) => world.keep('authenticators', () => new Map<number, string>());

/** Refuses a customer with an authenticator whose code is missing or wrong. */
export function needCode(
  world: World,
  { ID, Email }: Customer,
  code: string | undefined,
  refusal: Refusal = refuse(-1045, 'invalid otp'),
) {
  const key = authenticatorsOf(world).get(ID);
  const now = world.clock.now();
  if (!key || isCode(key, code, now)) return;
  world.log(`The authenticator of ${Email} shows ${codeAt(key, now)}`);
  throw refusal;
}

const lifetime = 5 * 60_000;

const messagesOf = (world: World) =>
  world.keep('messages', () => new Map<string, { code: string; phone: string; expires: number }>());

/** Sends a code to a phone. Gives the token that has to come back together with the code. */
export function sendCode(world: World, phone: string): string {
  const [token, code] = [randomUUID(), String(randomInt(1_000_000)).padStart(6, '0')];
  messagesOf(world).set(token, { code, phone, expires: world.clock.now() + lifetime });
  world.log(`SMS to ${phone}: ${code}`);
  return token;
}

/** Whether this code was sent to this phone, under this token, a few minutes ago at most. A right code serves once. */
export function isSentCode(world: World, phone: string, token: string | undefined, code: string | undefined): boolean {
  const sent = messagesOf(world).get(token ?? '');
  const isRight = sent?.phone === phone && sent.code === code && sent.expires > world.clock.now();
  if (isRight) messagesOf(world).delete(token ?? '');
  return isRight;
}

/** What moves money out asks for: the authenticator's code, and the one sent to the phone where there is one. */
export function needSecondFactor(world: World, customer: Customer, headers: Call['headers']) {
  needCode(world, customer, headers.otp);
  const phone = String(customer.profile.AuthPhoneNumber ?? '');
  if (phone && !isSentCode(world, phone, headers.otptoken, headers.otpphone)) {
    throw refuse(-1045, 'invalid otp sms');
  }
}

/** The codes beside the password. */
export const secondFactor: Area = (api, world) => {
  api.post('api/auth/request-otp-token', ({ customer, headers }) => {
    needCaptcha(world, headers);
    needCode(world, customer, headers.otp);
    return sendCode(world, String(customer.profile.AuthPhoneNumber ?? ''));
  });
};
