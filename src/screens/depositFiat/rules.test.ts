/*
 * Checks the rules of a dollar deposit without drawing a screen: which methods are offered, how
 * much each takes, where an order starts, whose bank details it shows and which promotion counts.
 * The methods are built once from a small server answer and shared by the tests. Texts are loaded
 * first because broken limits are compared as translated sentences.
 */
import type { BuyOrder } from '../../api';
import { loadTexts, t } from '../../i18n';
import { amountValues, validateAmount } from './amount';
import { type DepositMethodKey, offeredMethods } from './methods';
import { chooseMethods } from './order/chooseMethods';
import { getInfo } from './order/wireDetails';
import { getValidPromotion, ticketsFor } from './promotion';

/**
 * Out of the expected order on purpose: paypal has to fall away, and the empty desc1 of plaid has
 * to give way to a text key.
 */
const offers = [
  { payment_type: 'primetrust' },
  { payment_type: 'paypal' },
  { payment_type: 'plaid', desc1: '' },
  { payment_type: 'email', limit: '2000' },
];
const methods = offeredMethods(offers);
const method = (wanted: DepositMethodKey) => methods.find(({ key }) => key === wanted);

beforeAll(loadTexts);

test('known methods are offered in one order, whatever the server’s', () => {
  expect(methods.map(({ key }) => key)).toEqual(['email', 'plaid', 'primetrust']);
  expect(method('plaid')?.desc1).toBe('invest.ach.desc_1');
});

/**
 * Nothing is pending yet: both of the two transfers remain. At 5,000 each they carry 10,000, and
 * one cent more would need a third.
 */
const free = { MaxPendingTx: 2, RemainTx: 2 };
test.each([
  ['email', '2000', free, undefined],
  ['email', '2000.01', free, 'The maximum you can send through Zelle is $2,000.00.'],
  ['plaid', '10000', free, undefined],
  [
    'plaid',
    '10000.01',
    free,
    'You’re allowed up to 2 active ACH transfers of up to $5,000 each. The amount entered would require 3',
  ],
  ['plaid', '20', { ...free, RemainTx: 0 }, 'Sorry, you already have 2 active ACH transfers.'],
  ['plaid', '20', undefined, 'Sorry, you already have 0 active ACH transfers.'],
  ['primetrust', '500000', undefined, undefined],
  ['primetrust', '500000.01', undefined, 'The maximum you can deposit is $500,000.'],
] as const)('%s with %s dollars and the limits %o', (key, amount, limits, message) => {
  // validateAmount gives a text key or nothing, and amountValues fills its placeholders from the
  // same three inputs.
  const broken = validateAmount(amount, method(key), limits);
  const text = broken && t(broken, amountValues(amount, method(key), limits));
  if (message) expect(text).toContain(message);
  else expect(text).toBeUndefined();
});

/**
 * The whole method, because disabledItem is compared as an object and not by its key.
 */
const zelle = method('email');
test.each([
  ['too much for Zelle, without a bank', '2000.01', false, undefined, ['plaid', zelle]],
  ['just right for Zelle', '2000', false, undefined, ['email', undefined]],
  ['just right for Zelle, with a bank', '2000', true, undefined, ['plaid', undefined]],
  ['ordered as a wire', '100', true, 'primetrust', ['primetrust', undefined]],
  ['ordered in a way that is not offered any more', '100', true, 'fiat', [undefined, undefined]],
] as const)('an order %s', (_case, amount, hasBank, ownType, expected) => {
  const choice = chooseMethods(methods, { id: 1, amount }, hasBank, ownType);
  expect([choice.method?.key, choice.disabledItem]).toEqual(expected);
  // An order with a type of its own narrows the list to that method, so 1, or to none if it isn't
  // offered, so 0. Otherwise all 3 stay, the disabled one included.
  expect(choice.offered).toHaveLength(ownType ? Number(Boolean(expected[0])) : 3);
});

test('who can’t use Zelle isn’t led to it, and can pay an order for it in another way', () => {
  const some = offeredMethods(offers.map((offer) => ({ ...offer, available: offer.payment_type !== 'email' })));
  const keysOf = (ownType?: string) => {
    const { offered, method: first } = chooseMethods(some, { id: 1, amount: '100' }, false, ownType);
    return [first?.key, offered.map(({ key }) => key)];
  };
  expect(keysOf()).toEqual(['plaid', ['plaid', 'primetrust']]);
  // An order already made for Zelle keeps it in first place although it is unavailable, with the
  // others beside it.
  expect(keysOf('email')).toEqual(['email', ['email', 'plaid', 'primetrust']]);
});

test('an order with an account of its own takes nothing from the list', () => {
  const list = [
    { key: 'swift_code', value: 'CSFBUS6S' },
    { key: 'account_number', value: '1' },
  ];
  // The order's own account has no swift code. The one from the list must not fill the gap, as it
  // belongs to another account.
  const order: BuyOrder = { id: 1, new_pt_flow: true, bank_detail: { 'account-number': '2' } };
  expect(getInfo(list, order)).toMatchObject({ accountNumber: '2', swiftCode: '', bankName: '' });
  expect(getInfo(list, { ...order, new_pt_flow: false })).toMatchObject({ accountNumber: '1', swiftCode: 'CSFBUS6S' });
});

// 250 at 100 is 2.5 and is rounded down to 2. 49.99 times 19 is exactly 949.81, so that case must
// not lose a ticket.
test.each([
  ['250', 100, 2],
  [99, 100, 0],
  // Doubles make 18.99 of it.
  ['949.81', 49.99, 19],
  [250, undefined, 0],
])('%s dollars at %s a ticket are %i tickets', (amount, amount_per_ticket, tickets) => {
  expect(ticketsFor(amount, { term: [0], has_promotion: true, amount_per_ticket })).toBe(tickets);
});

test('only an offer that runs counts, and a welcome back goes first', () => {
  const running = { term: [0], has_promotion: true };
  const over = { term: [0], has_promotion: false };
  expect([getValidPromotion(running, over), getValidPromotion(over, over)]).toEqual([running, undefined]);
  const back = { ...running, rate: 10 };
  expect(getValidPromotion(running, back)).toBe(back);
});
