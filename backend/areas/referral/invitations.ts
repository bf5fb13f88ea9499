/*
 * Takes invitations by e-mail and SMS, and reminders to friends already invited, and writes each
 * message to the world's log. Both kinds of invitation go through invite, while the reminder
 * routes find their invitees with friendsOf. Two limits rest on kept times: a list of sending
 * times for each customer caps the SMS, and mailedAt on an invitee holds back the next reminder
 * for a day.
 */
import { type Area, refuse, refuseLower } from '../../api.ts';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { friendsOf, type Invitee, invite } from './book.ts';

const templates = [
  'I’m saving with Tarvelle and earn up to 7% APR. Join me and get a trial bonus:',
  'My dollars earn interest every second. Yours could too. Have a look at Tarvelle:',
  'Join Tarvelle with my link and your first loan costs no interest:',
];

/** Messages to phones in a day, and a number that no message ever reaches. */
export const daily = 10;
/**
 * It has the form of a valid number, so the pattern in the SMS route would let it through; that
 * route compares it separately.
 */
export const deadNumber = '+16195550199';

/**
 * This also keeps friends invited by phone out of the reminders, because their contact is digits
 * without an @.
 */
const isAddress = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
const linkOf = ({ profile }: Customer) => `/sign-up/?r=${encodeURIComponent(String(profile.ReferralCode ?? ''))}`;

/** Whoever was written to in the last day isn't written to again. */
const isDue = (world: World, { status, contact, mailedAt = 0 }: Invitee) =>
  status !== 'deposit' && isAddress(contact) && mailedAt <= world.clock.now() - day;

/**
 * Setting mailedAt is what makes isDue say no for the next day. Exactly one day later the friend
 * is due again.
 */
function remind(world: World, customer: Customer, invitee: Invitee) {
  invitee.mailedAt = world.clock.now();
  world.log(`E-mail to ${invitee.contact}: ${customer.Email} reminds you of ${linkOf(customer)}`);
}

/** Customers write to their friends through the platform. The developer reads it in the log. */
export const invitations: Area = (api, world) => {
  api.post('sdk-api/account/referral-invitation', ({ customer, body }) => {
    const addresses = String(body.email ?? '').split(',');
    // One bad address refuses the whole request before anybody is invited. Nothing is trimmed, so
    // a space after a comma is enough, and an empty field fails too.
    if (!addresses.every(isAddress)) throw refuse(-9000, 'Invalid email address');
    if (!body.custom_subject || !body.custom_content) throw refuse(-9000, 'invalid argument');
    for (const address of new Set(addresses)) {
      invite(world, customer, address);
      world.log(`E-mail to ${address}: ${body.custom_subject}\n${body.custom_content}`);
    }
    return true;
  });

  // The SMS route pushes onto this array, so keep has to hand back the same one on each call.
  const sentOf = ({ ID }: Customer) => world.keep<number[]>(`invitingSms.${ID}`, () => []);
  // The day slides rather than starting at midnight: each sending frees its place 24 hours later.
  const leftOf = (customer: Customer) =>
    Math.max(daily - sentOf(customer).filter((at) => at > world.clock.now() - day).length, 0);
  const sms = 'saving-api/saving/referral-invitation-sms';
  api.get(`${sms}/templates/`, () => templates.map((template, index) => ({ id: index + 1, template })));
  api.get(`${sms}/limit/`, ({ customer }) => ({ limit: leftOf(customer) }));
  api.post(`${sms}/`, ({ customer, body }) => {
    const contacts: unknown = body.contact_data;
    if (!Array.isArray(contacts) || contacts.length === 0) throw refuseLower('invalid', 'Nobody to write to.');
    return contacts.map(({ phone }: { phone?: string }) => {
      const number = String(phone ?? '');
      // Counted anew for each contact, since the sendings below add up within one request. With 8
      // already sent, a request with 4 good numbers sends 2 and fails 2. A number that fails uses
      // up nothing.
      if (leftOf(customer) === 0) return { phone: number, status: 'failed', code: 'limit_user_24h' };
      if (number === deadNumber || !/^\+\d{8,15}$/.test(number)) {
        return { phone: number, status: 'failed', code: 'failure' };
      }
      sentOf(customer).push(world.clock.now());
      // The contact is kept without its plus, as in 16195550134.
      invite(world, customer, number.slice(1));
      world.log(`SMS to ${number}: ${body.template ?? templates[0]} ${linkOf(customer)}`);
      return { phone: number, status: 'sent', code: '' };
    });
  });

  const reminders = 'saving-api/saving/referral-invitation';
  api.post(`${reminders}/remind/`, ({ customer, body }) => {
    const invitee = friendsOf(world, customer).find(({ contact }) => contact === body.email);
    if (!invitee || !isDue(world, invitee)) return [];
    remind(world, customer, invitee);
    return [invitee.contact];
  });
  api.post(`${reminders}/remind-2/`, ({ customer }) => {
    const due = friendsOf(world, customer).filter((invitee) => isDue(world, invitee));
    for (const invitee of due) remind(world, customer, invitee);
    return due.map(({ status }) => ({ status }));
  });
};
