import type { OfferedPromotion } from '../../api';
import { getTickets, getValidPromotion, initialTerm, termsOf } from './terms';

const settings = [
  { terms: 1, term_days: 30, rate: 6 },
  { terms: 3, term_days: 90, rate: 6.25 },
  { terms: 6, term_days: 180, rate: 6.5, terms_code: 'own' },
];
const promotion = (fields: Partial<OfferedPromotion>) => ({ has_promotion: true, term: [], ...fields });
const grid = (...offer: Parameters<typeof termsOf> extends [unknown, ...infer Offer] ? Offer : never) =>
  termsOf(settings, ...offer).map(({ terms, rate, oldRate, terms_code }) => [terms, rate, oldRate, terms_code]);

test.each<[string, OfferedPromotion | undefined, OfferedPromotion | undefined, unknown[], number | undefined]>([
  [
    'no promotion',
    undefined,
    undefined,
    [
      [0, 4],
      [1, 6],
      [3, 6.25],
      [6, 6.5, undefined, 'own'],
    ],
    1,
  ],
  [
    'a rate for one term',
    promotion({ recommendTerm: 6, configs: [{ terms: 6, rate: 10, terms_code: 'six' }] }),
    undefined,
    [
      [0, 4],
      [1, 6],
      [3, 6.25],
      [6, 10, 6.5, 'six'],
    ],
    6,
  ],
  [
    'a welcome back for money at hand, while another promotion goes first',
    promotion({ recommendTerm: 9 }),
    promotion({ rate: 10 }),
    [
      [0, 10, 4],
      [1, 6],
      [3, 6.25],
      [6, 6.5],
    ],
    1,
  ],
])('%s', (_case, valid, welcomeBack, expected, chosen) => {
  const full = (expected as unknown[][]).map((row) => [...row, undefined, undefined].slice(0, 4));
  expect(grid(valid, welcomeBack)).toEqual(full);
  expect(initialTerm(termsOf(settings, valid, welcomeBack), valid)?.terms).toBe(chosen);
});

test('the first promotion that applies goes before the others', () => {
  const [off, on, later] = [promotion({ has_promotion: false }), promotion({}), promotion({})];
  expect(getValidPromotion([undefined, off, on, later])).toBe(on);
  expect(getValidPromotion([undefined, off])).toBeUndefined();
});

test.each([
  ['350', { available_balance: 500, amount_per_ticket: 100 }, 3, 5],
  ['800', { available_balance: 500, amount_per_ticket: 100 }, 5, 5],
  ['800', { available_balance: 500 }, 0, 0],
  ['800', { amount_per_ticket: 100 }, 0, 0],
  ['', { available_balance: 500, amount_per_ticket: 100 }, 0, 5],
])('%s dollars under %j are %s tickets of %s', (amount, fields, tickets, max_ticket) => {
  expect(getTickets(amount, promotion(fields))).toEqual({ tickets, max_ticket });
});
