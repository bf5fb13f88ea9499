import type { OfferedPromotion } from '../../../api';
import type { Term } from '../terms';
import { orderBody, splitOrder } from './order';

const half: Term = { terms: 6, term_days: 180, rate: 8 };
const raised: Term = { ...half, rate: 10, fromRate: 8, toRate: 10, oldRate: 8 };
const month: Term = { terms: 1, term_days: 30, rate: 6 };
const newMoney = (available_balance?: number): OfferedPromotion => ({
  has_promotion: true,
  term: [3, 6, 12],
  type: 'high_interest_rate',
  available_balance,
});
const first: OfferedPromotion = { has_promotion: true, term: [1], type: 'first_invest', promotion_amount: 1000 };
const lottery: OfferedPromotion = { has_promotion: true, term: [6], available_balance: 500, amount_per_ticket: 100 };

test.each<[string, string, Term, OfferedPromotion | undefined, string, string | undefined, number]>([
  ['no promotion', '1000', half, undefined, '0', undefined, 8],
  ['new money and more', '800', raised, newMoney(500), '500', '300', 8],
  ['a rest too small to be lent', '530', raised, newMoney(500), '500', '0', 8],
  ['no new money left', '800', raised, newMoney(0), '0', '800', 8],
  ['a limit that is not said', '800', raised, newMoney(), '0', '800', 8],
  ['a first investment above its limit', '1500', month, first, '1000', '500', 6],
  ['a first investment below its limit', '600.25', month, first, '600.25', '0', 6],
  ['a term that the promotion leaves out', '600', half, first, '0', undefined, 8],
  ['tickets, which change no rate', '600', half, lottery, '0', undefined, 8],
])('%s: %s dollars', (_case, amount, term, promotion, promoted, rest, rate) => {
  const order = { amount, term, promotion };
  const body = orderBody(order, 'US');
  expect(body).toMatchObject({
    country: 'US',
    amount,
    term_days: term.term_days,
    term_rate: rate,
    type: 'crypto_bond',
  });
  expect(body).toMatchObject({ promotion_amount: promoted });
  expect(body).not.toHaveProperty('term');
  const split = splitOrder(order);
  expect(split.type && split.rest.toFixed()).toBe(rest);
});

test('a term with a code is ordered by it', () => {
  expect(orderBody({ amount: '100', term: { ...half, terms_code: 'six' } }, undefined)).toMatchObject({ term: 'six' });
});
