/*
 * Tells a customer which card they have and what it can spend, and lets them prove their phone
 * again. While that proof is wanted the balance is refused, until a code that was sent is given
 * back.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { type Area, type Call, Content, refuseFlat } from '../../api.ts';
import { spendableOf, spendingLimit } from './book.ts';
import { askPhone, type Card, cardOf, isPhoneProved, needPhone, programmeOf } from './programme.ts';

/** As the wire has it. */
export const cardRecord = ({ id, last_four, name_on_card }: Card, { host }: Call['headers']) => ({
  id,
  last_four,
  name_on_card,
  card_style_data: {
    background: { background_color: '1746C9', background_image: `http://${host}/outside/card/face.webp` },
    text_color: 'FFFFFF',
  },
});

/** The card itself: what there is and what it can spend. */
export const home: Area = (api, world) => {
  const cards = 'spending-api/debit/cards';

  api.get(`${cards}/`, ({ customer, headers }) => {
    const { card } = programmeOf(world, customer);
    // No card is an empty list, not a refusal, and the list is told even while the phone has to be
    // proved.
    return card ? [cardRecord(card, headers)] : [];
  });

  api.get(`${cards}/:id/balance/`, (call) => {
    cardOf(world, call);
    needPhone(world, call.customer);
    const { total, today } = spendableOf(world, call.customer);
    return {
      spendable_today: { amount: today.toNumber(), currency: 'USD' },
      spendable_today_limit: spendingLimit,
      total_balance: { amount: total.toFixed(2), currency: 'USD' },
    };
  });

  api.post(`${cards}/verify/`, ({ customer, body }) => {
    const phone = String(body.phone ?? '');
    // Only digits count: "+1 (555) 12" has six and is refused.
    if (phone.replace(/\D/g, '').length < 7) throw refuseFlat('invalid_phone', 'Please enter a valid phone number.');
    const { external_id, status } = askPhone(world, customer, phone);
    return { external_id, status };
  });

  api.post(`${cards}/:id/verify-phone/`, (call) => {
    cardOf(world, call);
    const programme = programmeOf(world, call.customer);
    if (!isPhoneProved(world, call.customer, call.body.secret))
      throw refuseFlat('invalid_secret', 'This code is not valid.');
    // Both go together: needPhone sends a code by itself only when no verification is there, so
    // one left behind would keep a later demand from sending a new one.
    programme.asksPhone = false;
    programme.verification = undefined;
    return true;
  });

  // Read once at start, from a path relative to the working directory.
  const face = readFileSync(path.resolve('backend/areas/debitCard/face.webp'));
  api.open.get('outside/card/face.webp', () => new Content(face, 'image/webp'));
};
