import { render, screen } from '@testing-library/react-native';
import type { AchOrderResult } from '../../../api';
import { loadTexts } from '../../../i18n';
import { getContentACHProcess } from './AchResult';
import { advanceOn, readOrders } from './results';
import { singleDepositText } from './singleDepositText';

const good = (amount: number | string, more: AchOrderResult = {}): AchOrderResult => ({
  amount,
  status: 'success',
  ...more,
});
const bad = (amount: number | string, code: string, detail = {}): AchOrderResult => ({
  amount,
  status: 'fail',
  code,
  detail,
});

type Drawn = string | null | { type: string; children: Drawn[] | null };
/** Texts within a text follow each other on its line. */
const textOf = (drawn: Drawn): string => {
  if (typeof drawn === 'string' || !drawn) return drawn ?? '';
  return (drawn.children ?? []).map(textOf).join(drawn.type === 'Text' ? '' : '\n');
};

const read = async (results: AchOrderResult[], amount: number | string, InstantCredit = 0, term = 0) => {
  const order = { amount, term, term_rate: 7 };
  const { content, alertType } = getContentACHProcess({
    results,
    order,
    profileInterest: { InstantCredit },
    maxTermRate: 7,
  });
  await render(content);
  return { alertType, text: [screen.toJSON()].flat().map(textOf).join('\n') };
};

beforeAll(loadTexts);

const limit = { MaxPendingTx: 3, RemainTx: 0 };
test.each([
  ['all three went through', [good(5000), good(5000), good(2000)], 12_000, 0, 'success', ['$12,000', 'on $5,000 of']],
  ['much is advanced already', [good(5000)], 5000, 150_000, 'success', ['on $3,500 of']],
  ['more is advanced than ever should be', [good(5000)], 5000, 600_000, 'success', ['earns 4% APY from the day']],
  ['the server tells what it advanced', [good(3000, { instant_credit: '1000' })], 3000, 0, 'success', ['on $1,000 of']],
  [
    'one failed, to the cent',
    [good(5000), bad(1234.56, 'insufficient_bank_account', { LimitBalancePer: 30 }), bad(5000, 'new_code')],
    11_234.56,
    0,
    'fail',
    ['ACH deposit 1: $5,000 (Successfully)', 'higher than 30% of', 'ACH deposit 3: $5,000 ()', 'remaining $6234.56 '],
  ],
  ['one alone failed for no reason', [bad(5000, 'unexpected_error')], 5000, 0, 'fail', ["couldn't process your ACH"]],
  [
    'two were too many',
    [bad(5000, 'plaid_reach_limit', limit), bad(5000, 'plaid_reach_limit', limit)],
    10_000,
    0,
    'fail',
    ['due to Plaid limit - Sorry, you already have 3 active', '2: $5,000 (Cancelled due to Plaid limit)'],
  ],
])('%s', async (_case, results, amount, advanced, kind, sentences) => {
  const { alertType, text } = await read(results, amount, advanced);
  expect(alertType).toBe(kind);
  for (const sentence of sentences) expect(text).toContain(sentence);
  if (!results.some(({ status }) => status === 'success')) expect(text).not.toContain('Instant Credit');
});

test('investments are told by their terms, and which have begun', async () => {
  const { text } = await read([good(5000, { instant_credit: 5000 }), bad(2000, 'plaid_rule_not_found')], 7000, 0, 3);
  expect(text).toContain('Investment 1: $5,000 at 7% for 90 days (Successfully)');
  expect(text).toContain('Investment 1: $5,000 at 7% for 90 days\n');
});

test('sums of cents stay whole', () => {
  expect(advanceOn('4587.22', {}).toFixed()).toBe('4587.22');
  expect(advanceOn(9000, { systemConfig: { USER_MAX_INSTANT_CREDIT: '' } }).toFixed()).toBe('5000');
});

test.each([
  [null],
  [[]],
  [{ Result: null }],
  [{ id: 7 }],
  [[{ plaid_detail: good(5000) }, { id: 8, plaid_detail: null }]],
])('an answer that tells nothing of some transfers is no success: %j', (answer) => {
  expect(readOrders(answer)).toBeUndefined();
});

test('a single transfer can be answered without a list', () => {
  const order = { id: 7, plaid_detail: good(5000) };
  expect(readOrders(order)).toEqual([order]);
});

test.each([
  [4999.99, 500_000, 'deposit_less_limit', '$ 4,999.99'],
  [5000, 500_000, 'deposit_gather_limit', '$ 5,000'],
  [5000, undefined, 'deposit_gather_limit', '$ 5,000'],
  [3000, 100_000, 'deposit_gather_limit', '$ 1,000'],
  [3000, 0, 'deposit_later', '$ 0'],
])('%d dollars with %d cents left to advance', (amount, RemainInstantCredit, key, advanced) => {
  const text = singleDepositText({ amount }, { MaxPendingTx: 2, RemainTx: 2, RemainInstantCredit }, undefined);
  expect(text).toMatchObject({ key: `bank_info.${key}`, values: { inst_dep_amount: advanced, rate: '4' } });
});
