import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { type Area, Content, refuseLower } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import { cardScript } from './cardScript.ts';
import { type Card, cardOf, needPhone } from './programme.ts';

/** At the card's vendor. */
const apiKey = createHash('sha256').update('tarvelle').digest('hex');
const tokenOf = ({ id }: Card) => createHash('sha256').update(`token of ${id}`).digest('base64url');

/** As the application has it, too. */
const filler = '0';

/** Credentials for the card's page, which only the page of their owner can read. */
export function sealCredentials(email: string, credentials: string): string {
  const key = Buffer.from(email.padEnd(32, filler), 'utf8').subarray(0, 32);
  const vector = randomBytes(16);
  const cipher = createCipheriv('aes-256-cfb', key, vector);
  const text = Buffer.from(credentials, 'latin1');
  const missing = 16 - (text.length % 16);
  return Buffer.concat([vector, cipher.update(text), cipher.update(Buffer.alloc(missing, missing))]).toString('base64');
}

/** A card number that ends in the known digits, and that shops take for one. */
function numberOf({ last_four }: Card): string {
  const valid = (digits: string) =>
    [...digits].reverse().reduce((sum, digit, at) => {
      const value = Number(digit) * (at % 2 ? 2 : 1);
      return sum + (value > 9 ? value - 9 : value);
    }, 0) %
      10 ===
    0;
  const numbers = Array.from({ length: 10 }, (_, digit) => `40000012345${digit}${last_four}`);
  return numbers.find(valid) ?? '';
}

/** What is known of a card besides its balance, and its vendor's server, which alone gives its number out. */
export const cardData: Area = (api, world: World) => {
  const cards = world.keep('cardsAtVendor', () => new Map<string, Card>());

  api.get('spending-api/debit/cards/:id/info/', (call) => {
    const card = cardOf(world, call);
    needPhone(world, call.customer);
    cards.set(card.id, card);
    return {
      has_physical: card.physical !== undefined,
      status: card.physical ?? 'virtual',
      data: sealCredentials((call.customer as Customer).Email, `${apiKey}${card.id}-${tokenOf(card)}`),
    };
  });

  // The card's page belongs to no site.
  const forAll = { 'access-control-allow-origin': '*' };
  api.open.get('outside/card/script.js', () => new Content(cardScript, 'text/javascript; charset=utf-8', forAll));
  api.open.post('outside/card/data', ({ body }) => {
    const { userToken, cardId, apiKey: key } = JSON.parse(String(body));
    const card = cards.get(cardId);
    if (!card || key !== apiKey || userToken !== tokenOf(card)) throw refuseLower('forbidden', 'No such card', 403);
    const data = {
      pan: numberOf(card),
      cvv: String((Number(card.last_four) * 31) % 1000).padStart(3, '0'),
      exp: '08/30',
    };
    return new Content(JSON.stringify(data), 'application/json; charset=utf-8', forAll);
  });
};
