import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { t, tGroup, tList, tText } from '.';
import { catalog } from './catalog';

/** Every text by its key; a list's texts under the list's key. */
function* leaves(at: unknown, path = ''): Generator<[key: string, text: string]> {
  if (typeof at === 'string') yield [path, at];
  else for (const [name, below] of Object.entries(at ?? {})) yield* leaves(below, path ? `${path}.${name}` : name);
}
const texts = [...leaves(catalog.texts)];

describe('looking up', () => {
  test.each([
    ['a key', 'common.button.cancel', {}, 'Cancel'],
    ['values', 'validator.between', { min: 1, max: 10 }, 'Must be between 1 and 10'],
    ['an amount too small for plain figures', 'validator.min', { min: 0.0000005 }, 'Must greater than 0.0000005'],
    ['a value that is missing', 'validator.min', {}, 'Must greater than '],
    ['a key in the wrong case', 'security.faceid', { defaultValue: '' }, ''],
    ['a text that is meant to be empty', 'lottery.history.reward.status.voided.desc', { defaultValue: 'x' }, ''],
    ['a sentence', 'Something went wrong. Please try again.', {}, 'Something went wrong. Please try again.'],
    ['a note that is named like a group', 'home', {}, 'home'],
    ['a note that is named like a list', 'membership.gold.options', {}, 'membership.gold.options'],
    ['a note that is named like a property', 'constructor', {}, 'constructor'],
    ['a note with a sign of its own', '100%{x}', {}, '100%{x}'],
    ['nothing', null, {}, ''],
  ])('%s', (_, value, values, expected) => {
    expect(tText(value, values)).toBe(expected);
  });

  test('lists and phrases in parts', () => {
    expect(tList('membership.member.options')).toEqual([]);
    const benefits = tList('membership.diamond.options', {
      reward_fiat: 50,
      reward_star: 1,
      reward_us_fiat: 20,
      reward_percent: 10,
    });
    expect(benefits).toHaveLength(5);
    expect(benefits.join()).not.toMatch(/%\{/);
    expect(Object.keys(tGroup('badge_reminder.1st_invest_reminder'))).toEqual(['text0', 'link', 'text1']);
    expect(tGroup('badge_reminder.unknown')).toEqual({});
  });
});

describe('the texts', () => {
  test('hold no markup and no broken placeholder', () => {
    const broken = texts.filter(([, text]) =>
      /<\/?[a-z]|&[a-z]+;|undefined|\{\{|(?<!%)\{\w|%\{(?!\w+\})|\bat \./i.test(text),
    );
    expect(broken).toEqual([]);
  });

  test.each([
    ['security.%', ['FaceID', 'TouchID', 'Fingerprint']],
    ['security.%_desc', ['FaceID', 'TouchID', 'Fingerprint']],
    ['withdraw_fiat.payment_type.%_desc', ['fiat', 'plaid', 'email', 'gift_card']],
    ['invest.linked_bank.error_code.%', ['unexpected_error', 'plaid_rule_not_found', 'plaid_bank_black_list']],
    ['account_history_detail.invest.%', ['cannot_split_amount', 'invalid_amount']],
    ['budget.wallet.%', ['invalid_credential', 'not_support', 'unexpected_error']],
    ['achievement.section.%_help', ['getting', 'warming', 'referring', 'winning', 'membership', 'debit']],
    ['notification.%.desc', ['invest.partialMatchLast', 'loan.liquidate', 'transfer_crypto.sent']],
  ])('%s exists for each word of the server or the phone', (pattern, words) => {
    const keys = words.map((word) => pattern.replace('%', word));
    expect(keys.filter((key) => tText(key, { defaultValue: '' }) === '')).toEqual([]);
  });

  test('get their values wherever the code names them', () => {
    const placeholders = new Map(
      texts.map(([key, text]) => [key, [...text.matchAll(/%\{(\w+)\}/g)].map(([, n]) => n!)]),
    );
    const source = join(__dirname, '..');
    const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
      (file) => /\.tsx?$/.test(file) && !/\.test\.|^i18n/.test(file),
    );
    const missing = files.flatMap((file) => {
      const calls = readFileSync(join(source, file), 'utf8').matchAll(
        /\bt(?:Text)?\(\s*'([\w.-]+)'(?:,\s*(\{[^}]*\}))?,?\s*\)/g,
      );
      return [...calls].flatMap(([, key = '', given = '']) =>
        (placeholders.get(key) ?? [])
          .filter((name) => !given.includes('...') && !new RegExp(`\\b${name}\\b`).test(given))
          .map((name) => `${file}: ${key} needs "${name}"`),
      );
    });
    expect(missing).toEqual([]);
  });
});

test('in a browser the texts of later screens come after the first load, and no key shows meanwhile', async () => {
  jest.resetModules();
  jest.doMock('./catalog', () => jest.requireActual('./catalog.ts'));
  const late: typeof import('.') = require('.');
  expect(late.t('common.button.ok')).toBe('OK');
  expect(late.t('budget.wallet.title')).toBe('');
  const coming = late.loadTexts();
  expect(late.loadTexts()).toBe(coming);
  await coming;
  expect(late.loadTexts()).toBeUndefined();
  expect(late.t('budget.wallet.title')).toBe(t('budget.wallet.title'));
});
