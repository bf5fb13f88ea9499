import { randomBytes, randomInt, randomUUID } from 'node:crypto';
import { type Area, type Call, type Refusal, refuse } from '../api.ts';
import { day, iso, minute } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { codeAt, isCode, keyOf } from './authenticator.ts';
import { needCaptcha } from './captcha.ts';

/** The keys of the authenticators that are switched on, by customer. */
export const authenticatorsOf = (world: World) => world.keep('authenticators', () => new Map<number, string>());

/** Codes that have served, with the time from which they count as new ones. */
const servedOf = (world: World) => world.keep('servedCodes', () => new Map<string, number>());

/** Whether an authenticator with this key shows this code now. A right code serves once. */
function takeCode(world: World, { ID }: Customer, key: string, code: unknown): boolean {
  const [served, name, now] = [servedOf(world), `${ID}:${code}`, world.clock.now()];
  if (!isCode(key, code, now) || (served.get(name) ?? 0) > now) return false;
  served.set(name, now + 2 * minute);
  return true;
}

/** Wrong codes before nothing is taken for a while: nobody gets in by trying. */
const mostGuesses = 10;
const pause = 10 * minute;
const tooMany = refuse(-9000, 'Too many wrong codes. Please try again in ten minutes.', 429);

/** Refuses a customer with an authenticator whose code is missing, wrong, late or used. */
export function needCode(
  world: World,
  customer: Customer,
  code: string | undefined,
  refusal: Refusal = refuse(-1045, 'invalid otp'),
) {
  const key = authenticatorsOf(world).get(customer.ID);
  if (!key) return;
  const guesses = world.keep(`guesses.${customer.ID}`, () => ({ at: [] as number[] }));
  guesses.at = guesses.at.filter((at) => at > world.clock.now() - pause);
  if (code && guesses.at.length >= mostGuesses) throw tooMany;
  if (takeCode(world, customer, key, code)) return;
  if (code) guesses.at.push(world.clock.now());
  world.log(`The authenticator of ${customer.Email} shows ${codeAt(key, world.clock.now())}`);
  throw refusal;
}

interface Message {
  code: string;
  phone: string;
  sent: number;
  served?: boolean;
  /** Wrong codes that were given for it. */
  guesses: number;
}
const messagesOf = (world: World) => world.keep('messages', () => new Map<string, Message>());

/** Sends a code to a phone, a few times an hour. Gives the token that has to come back together with the code. */
export function sendCode(world: World, phone: string): string {
  const [messages, now] = [messagesOf(world), world.clock.now()];
  const recent = [...messages.values()].filter(
    (message) => message.phone === phone && message.sent > now - 60 * minute,
  );
  if (recent.length >= 10) throw refuse(-9000, 'Too many codes were sent to this phone. Please try again in an hour.');
  const [token, code] = [randomUUID(), String(randomInt(1_000_000)).padStart(6, '0')];
  messages.set(token, { code, phone, sent: now, guesses: 0 });
  world.log(`SMS to ${phone}: ${code}`);
  return token;
}

/** Whether this code was sent to this phone in the last five minutes, under this token if there is one. It serves once. */
export function isSentCode(world: World, phone: string, token: string | undefined, code: string | undefined): boolean {
  const since = world.clock.now() - 5 * minute;
  const open = [...messagesOf(world)].flatMap(([name, message]) => {
    const isMeant = (!token || token === name) && message.phone === phone;
    return isMeant && message.sent > since && !message.served && message.guesses < mostGuesses ? message : [];
  });
  const found = open.find((message) => message.code === code);
  if (found) found.served = true;
  else for (const message of open) message.guesses += 1;
  return found !== undefined;
}

const phoneOf = ({ profile }: Customer) => String(profile.AuthPhoneNumber ?? '');

/** The authenticator's codes for which a message was sent: each still counts for the action that the message is for. */
const askedWithOf = (world: World, { ID }: Customer) =>
  world.keep(`askedWith.${ID}`, () => ({ codes: [] as string[], sent: 0 }));

/**
 * What moves money out asks for: the authenticator's code, and the one sent to the phone where there is one. Groups
 * whose refusals look different give their own.
 */
export function needSecondFactor(
  world: World,
  customer: Customer,
  { otp = '', otptoken, otpphone }: Call['headers'],
  refusalOf = (what: 'invalid_otp' | 'invalid_otp_sms') => refuse(-1045, what.replaceAll('_', ' ')),
) {
  const phone = phoneOf(customer);
  if (!phone || !authenticatorsOf(world).has(customer.ID)) {
    needCode(world, customer, otp, refusalOf('invalid_otp'));
    return;
  }
  const asked = askedWithOf(world, customer);
  if (!asked.codes.includes(otp)) throw refusalOf('invalid_otp');
  if (!isSentCode(world, phone, otptoken, otpphone)) throw refusalOf('invalid_otp_sms');
  Object.assign(asked, { codes: [], sent: 0 });
}

/** Proves who somebody is: by the password, or by the account elsewhere with which they signed up. */
function needProof({ Email, password, profile }: Customer, { Token, Type }: Call['body']) {
  const account = /^(?:google|facebook|apple):(.+)$/.exec(String(Token))?.[1];
  const isProven = Type === 2 ? Token === password : account && [Email, profile.SocialAccount].includes(account);
  if (!Token || !isProven) throw refuse(-9004, 'invalid password');
}

/** The codes beside the password. */
export const secondFactor: Area = (api, world) => {
  // Whoever asks again within a minute has a message already.
  api.post('api/auth/request-otp-token', ({ customer, headers }) => {
    needCaptcha(world, headers);
    const [phone, asked, now] = [phoneOf(customer), askedWithOf(world, customer), world.clock.now()];
    if (!phone) throw refuse(-9000, 'invalid argument');
    const isRecent = asked.sent > now - minute;
    const code = headers.otp ?? '';
    if (!isRecent) asked.codes = [];
    if (!asked.codes.includes(code)) needCode(world, customer, code);
    asked.codes.push(code);
    if (isRecent) throw refuse(-9004, 'A code was sent a moment ago.');
    asked.sent = now;
    return sendCode(world, phone);
  });

  /**
   * Somebody who leaves for their authenticator and comes back finds the same key. Whoever had the phone in their hands
   * before knows another one.
   */
  function newKeyOf({ ID }: Customer) {
    const next = world.keep(`newKey.${ID}`, () => ({ key: '', until: 0 }));
    const now = world.clock.now();
    if (next.until < now) Object.assign(next, { key: keyOf(randomBytes(32)), until: now + 60 * minute });
    return next;
  }
  const path = 'api/auth/authenticate2fa';

  api.get(path, ({ customer }) => {
    if (authenticatorsOf(world).has(customer.ID)) throw refuse(-9000, 'Google Authentication is on already.');
    return `otpauth://totp/Tarvelle:${encodeURIComponent(customer.Email)}?secret=${newKeyOf(customer).key}&issuer=Tarvelle`;
  });

  api.post(path, ({ customer, body }) => {
    if (authenticatorsOf(world).has(customer.ID)) throw refuse(-9000, 'Google Authentication is on already.');
    needProof(customer, body);
    const next = newKeyOf(customer);
    if (!takeCode(world, customer, next.key, body.OTP)) throw refuse(-1045, 'invalid otp');
    authenticatorsOf(world).set(customer.ID, next.key);
    next.until = 0;
    customer.profile.TwoFAOn = true;
    return true;
  });

  api.delete(path, ({ customer, body }) => {
    needProof(customer, body);
    needCode(world, customer, body.OTP);
    authenticatorsOf(world).delete(customer.ID);
    customer.profile.TwoFAOn = false;
    return true;
  });

  const phones = {
    on: ({ body }: Call) => String(body.PhoneNumber),
    off: ({ customer }: Call) => phoneOf(customer),
  };
  for (const way of ['on', 'off'] as const) {
    const needPhone = (call: Call) => {
      const phone = phones[way](call);
      if (!/^\+[\d-]{8,16}$/.test(phone)) throw refuse(-9000, 'This is no phone number.');
      return phone;
    };
    api.post(`api/auth/verify-phone-number-${way}-request`, (call) => {
      needCaptcha(world, call.headers);
      const phone = needPhone(call);
      if (!authenticatorsOf(world).has(call.customer.ID)) throw refuse(-1045, 'invalid otp');
      needCode(world, call.customer, call.headers.otp);
      sendCode(world, phone);
      return true;
    });
    api.post(`api/auth/verify-phone-number-${way}-check`, (call) => {
      needCaptcha(world, call.headers);
      const phone = needPhone(call);
      if (phone !== call.body.PhoneNumber || !isSentCode(world, phone, undefined, String(call.body.Code))) {
        throw refuse(-1085, 'invalid code');
      }
      call.customer.profile.AuthPhoneNumber = way === 'on' ? phone : '';
      return true;
    });
  }

  // Whoever has stolen an account would turn it off first: its owner gets a day to notice.
  api.post('api/auth/update-withdraw-email-setting', ({ customer, body, query, headers }) => {
    if (typeof body !== 'boolean' || String(body) !== query.enable) throw refuse(-9000, 'invalid argument');
    if (!authenticatorsOf(world).has(customer.ID)) throw refuse(-1045, 'invalid otp');
    needCode(world, customer, headers.otp);
    const { profile } = customer;
    if (body) profile.SuspendWithdrawalTo = null;
    else if (profile.WithdrawConfirmedEmailOn) {
      profile.SuspendWithdrawalTo = iso(world.clock.now() + day);
    }
    profile.WithdrawConfirmedEmailOn = body;
    return true;
  });
};
