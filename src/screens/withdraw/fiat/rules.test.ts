/*
 * Checks the rules of a withdrawal as plain functions, without a screen or a backend. Tables of
 * cases cover which amounts are refused and how each way out is ordered and shown. Single tests
 * cover who the custodian pays, which wire banks are offered, the currency and the fee. The cases
 * share the methods and banks below, so a change to one of these reaches several tests.
 */
import type { WireBank } from '../../../api';
import { t } from '../../../i18n';
import { PAYMENT_TYPE } from '../../../tables';
import { validateAmount } from './amount';
import { offeredMethods } from './methods';
import { confirmRows, requestOf } from './order';
import { checkPrimeTrust, isPrevented, questionOf, type WithdrawFiatValues, wireBanksFor } from './values';

/**
 * Taking the methods apart by position relies on offeredMethods keeping the order it is given.
 */
const [wire, ach, zelle] = offeredMethods([PAYMENT_TYPE.FIAT, PAYMENT_TYPE.PLAID, PAYMENT_TYPE.EMAIL]);
/**
 * Has no BankCountry, which is how countryOf tells a linked bank from one for wires.
 */
const harbor = { ID: 7, InstitutionName: 'Harbor Bank', AccountName: 'Everyday', AccountMask: '4821', AccountID: 'a' };
const mexican = { ID: 1, BankCountry: 'MX', BankAccountName: 'Ada Marlowe', BankAccountNumber: '0021', SwiftCode: '' };
const american = { ...mexican, ID: 2, BankCountry: 'US', AchCheckType: 'personal', BankAccountType: 'checking' };
const vietnamese = { ...mexican, ID: 3, BankCountry: 'VN' };
const quote = { fiat_amount: 100, fee: 0, limit: null };

// Each case has a name, form values, limits that differ from the defaults, and the expected key
// without its prefix. The fee counts: 0.5 + 0.4 stays below a dollar, 0.5 + 0.5 reaches it. Where
// two rules break, the earlier one is told, so 5000 with a used-up limit reports the balance.
test.each<[string, WithdrawFiatValues, object, string | undefined]>([
  ['nothing', { BankType: ach }, {}, 'required'],
  ['no number', { BankType: ach, Amount: '.' }, {}, 'required'],
  ['less than a dollar', { BankType: ach, Amount: '0.5' }, { fee: 0.4 }, 'withdraw_greater_than'],
  ['a dollar with its fee', { BankType: ach, Amount: '0.5' }, { fee: 0.5 }, undefined],
  ['a small wire', { BankType: wire, Amount: '14.99' }, {}, 'suggest_other_payment'],
  ['the least wire', { BankType: wire, Amount: '15' }, {}, undefined],
  // In binary numbers this is more than there is.
  ['exactly what is there', { BankType: ach, Amount: '100.7' }, { fee: 0.1, availableWithdraw: 10_080 }, undefined],
  [
    'a cent too much',
    { BankType: ach, Amount: '100.71' },
    { fee: 0.1, availableWithdraw: 10_080 },
    'balance_not_enough',
  ],
  ['an unknown balance', { BankType: ach, Amount: '5' }, { availableWithdraw: undefined }, 'balance_not_enough'],
  ['a used-up limit', { BankType: zelle, Amount: '5' }, { limit: 0 }, 'reach_day_limit'],
  ['more than there is, and a used-up limit', { BankType: zelle, Amount: '5000' }, { limit: 0 }, 'balance_not_enough'],
  ['more than the limit', { BankType: zelle, Amount: '600' }, { limit: 500 }, 'withdraw_amount_max'],
  ['a limit of others', { BankType: ach, Amount: '600' }, { limit: 500 }, undefined],
])('an amount: %s', (_case, values, limits, key) => {
  // By default 1,000 dollars are there, given in cents. The case is spread last, so even an
  // explicit undefined replaces the default.
  const error = validateAmount(values, { availableWithdraw: 100_000, fee: 0, limit: null, ...limits });
  expect(error).toBe(key && `validator.${key}`);
});

const client = { VerifiedLevel: 6, PrimetrustContactID: 'c', TaxCountry: 'US' };

test('the custodian pays its clients, and abroad only to Vietnam by another way', () => {
  const byAch = { BankType: ach, Amount: '20', TransferMethod: 'ACH', Bank: harbor } as const;
  expect(checkPrimeTrust(byAch, client)).toBe(true);
  expect(checkPrimeTrust(byAch, { ...client, PrimetrustContactID: '' })).toBe(false);
  const abroad = { ...byAch, BankType: wire, TransferMethod: 'Wire' } as const;
  // One flag serves both functions: the custodian would be the payer of the Mexican wire, and that
  // is just why it is stopped. Vietnam is neither paid by the custodian nor stopped.
  for (const [Bank, isStopped] of [[mexican, true] as const, [vietnamese, false] as const]) {
    expect([isPrevented({ ...abroad, Bank }, client), checkPrimeTrust({ ...abroad, Bank }, client)]).toEqual([
      isStopped,
      isStopped,
    ]);
  }
});

test('who pays taxes in the United States wires abroad, where there is a bank for it', () => {
  const banks: WireBank[] = [american, mexican];
  // The American bank goes only when linked banks are known; the next line shows both staying
  // while they aren't.
  expect(wireBanksFor(banks, client, true)).toEqual([mexican]);
  expect(wireBanksFor(banks, client, false)).toEqual(banks);
  // With no bank abroad the list stays as it was, rather than becoming empty.
  expect(wireBanksFor([american], client, true)).toEqual([american]);
  expect(wireBanksFor(banks, { TaxCountry: 'MX' }, true)).toEqual(banks);
});

test('the price is asked in the currency of the order', () => {
  const inVietnam = { AddressCountry: 'VN' };
  // Pairs the currency of the question with that of the request, since a quote in one and an order
  // in the other wouldn't match.
  const order = (BankType: typeof wire, Bank: WireBank) => {
    const values = { BankType, Bank, Amount: '100' };
    return [questionOf(values, inVietnam).fiat_currency, requestOf(values, quote, false).fiat_currency];
  };
  expect(order(wire, vietnamese)).toEqual(['VND', 'VND']);
  // Neither the Vietnamese bank nor the address is enough for dong; it has to be a wire as well.
  expect(order(zelle, vietnamese)).toEqual(['USD', 'USD']);
  expect(order(wire, american)).toEqual(['USD', 'USD']);
});

// Each case gives the form, whether the custodian pays, the part of the request that matters, and
// the labels in their order on screen.
test.each([
  [
    'the custodian’s ACH',
    { BankType: ach, Bank: harbor, Note: 'rent' },
    true,
    {
      payment_type: 'plaid',
      bank_id: 7,
      bank_country: 'US',
      bank_account_name: 'Everyday',
      bank_account_number: '**** **** **** 4821',
      note: 'rent',
    },
    ['Amount', 'Beneficiary name', 'Account number', 'Bank name', 'Note (optional)'],
  ],
  [
    'another’s ACH',
    { BankType: ach, Bank: harbor },
    false,
    { payment_type: 'fiat', bank_id: 7 },
    ['Amount', 'Beneficiary name', 'Account number', 'Bank name'],
  ],
  [
    'a wire to Vietnam',
    { BankType: wire, Bank: vietnamese },
    false,
    { payment_type: 'fiat', bank_id: 3, bank_country: 'VN', bank_account_number: '0021' },
    ['Amount', 'Receive amount', 'Beneficiary name', 'Bank country', 'Account number'],
  ],
  [
    'a note of before, by Zelle',
    { BankType: zelle, Recipient: 'b@example.com', FullName: 'Bo Lane', Note: 'rent' },
    false,
    { payment_type: 'email', bank_account_number: 'b@example.com', note: 'Bo Lane' },
    ['Amount', 'Recipient', 'Full name', 'Note (optional)'],
  ],
])('%s is ordered as it was shown', (_case, given, isPrimeTrust, target, labels) => {
  const values = { ...given, Amount: '12.345' } as WithdrawFiatValues;
  // The round trip drops undefined fields, leaving what a JSON body would carry.
  const request = JSON.parse(JSON.stringify(requestOf(values, quote, isPrimeTrust)));
  expect(request).toMatchObject({ amount: 12.345, ...target });
  const rows = confirmRows(values, quote, 0);
  // The row shows two decimals, while the request above keeps all three.
  expect(rows[0]).toMatchObject({ label: 'common.amount', value: '12.34 USD' });
  expect(rows.map(({ label }) => t(label))).toEqual(labels);
});

test('a fee is told before it is paid', () => {
  const values = { BankType: ach, Bank: harbor, Amount: '100' };
  // Equality covers the whole row, so the fee must not be marked as the amount.
  expect(confirmRows(values, quote, 2.5)).toContainEqual({ label: 'withdraw_crypto.fee', value: '2.5 USD' });
});
