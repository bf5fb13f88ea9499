/*
 * Takes a plastic card from ordered to active. The order makes a code that is kept by card id and
 * told in the log, not in the answer; activation asks for it back.
 */
import { randomInt } from 'node:crypto';
import { type Area, refuseFlat } from '../../api.ts';
import { membershipLevel } from '../membership/levels.ts';
import { cardOf } from './programme.ts';

const diamond = 3;

/** The plastic card, for members of the highest tier. Its code is printed on it. */
export const physical: Area = (api, world) => {
  const cards = 'spending-api/debit/cards';
  const codes = world.keep('activationCodes', () => new Map<string, string>());

  api.post(`${cards}/:id/order-physical/`, (call) => {
    const card = cardOf(world, call);
    if (membershipLevel(world, call.customer) !== diamond) {
      throw refuseFlat('diamond_only', 'The physical card is for Diamond members only.');
    }
    if (card.physical) throw refuseFlat('ordered_already', 'Your card has been ordered already.');
    card.physical = 'created';
    // The upper bound is excluded, so there are at most six digits; 42 becomes "000042".
    codes.set(card.id, String(randomInt(1_000_000)).padStart(6, '0'));
    world.log(`A card for ${call.customer.Email} is on its way. The code on it: ${codes.get(card.id)}`);
    return true;
  });

  api.post(`${cards}/:id/activate-physical/`, (call) => {
    const card = cardOf(world, call);
    if (card.physical !== 'created') throw refuseFlat('nothing_to_activate', 'There is no card to activate.');
    // Compared strictly as text, so a code sent as a number is refused.
    if (call.body.secret !== codes.get(card.id)) throw refuseFlat('invalid_secret', 'This code is not valid.');
    card.physical = 'active';
    return true;
  });
};
