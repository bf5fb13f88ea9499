import { readCollateralRecord, readExchangeOrder, readReserveRecord } from '../../api';
import { tText } from '../../i18n';
import { accountActivityRoutes } from '../../tables';
import { startOf, tabOf } from './activity/start';
import { buttonsOf, ofCollateral as coinDeposit, paidIn } from './deposits/detail';
import { signed } from './overview/Movement';
import { shareOf } from './overview/shares';
import { pairsFor } from './parts/AccountActivityWithdrawalFilter';
import { refusalOf } from './parts/refusalOf';
import { bankOf, cancelOf, ofCollateral, ofOrder, ofReserve, statusOf } from './withdrawals/detail';
import { openAmountOf } from './withdrawals/rows';

describe('where the history opens', () => {
  test.each([
    [{}, 'OVERVIEW'],
    [{ activeTab: 'OVERVIEW', type: 'fiat' }, 'OVERVIEW'],
    [{ activeTab: 'transfer', type: 'SEND' }, 'TRANSFER'],
    [{ activeTab: 'savings' }, 'OVERVIEW'],
  ])('%j opens %s', (params, tab) => expect(tabOf(params)).toBe(tab));

  const start = (tab: string, params: object) => {
    const route = accountActivityRoutes.find(({ key }) => key === tab)!;
    const { activeIndex, route: shown } = startOf(route, params);
    return shown.filters?.[activeIndex];
  };
  test.each([
    ['TRANSFER', { activeTab: 'transfer', type: 'SEND' }, 'send', /send=true/],
    ['DEPOSIT', { activeTab: 'transfer', type: 'collateral' }, 'fiat', /is_done=0,1&is_crypto=0$/],
    ['WITHDRAWALS', { activeTab: 'WITHDRAWALS' }, 'fiat', /is_done=1&/],
    ['WITHDRAWALS', { activeTab: 'withdrawals', type: 'crypto' }, 'collateral', /type=1$/],
    // Somebody has just ordered: what has not left yet has to be in sight.
    ['WITHDRAWALS', { activeTab: 'WITHDRAWALS', type: 'open' }, 'fiat', /is_crypto=0&is_done=0,1$/],
    ['WITHDRAWALS', { activeTab: 'WITHDRAWALS', type: 'fiat' }, 'fiat', /is_crypto=0&is_done=0,1$/],
  ])('%s after %j begins with "%s"', (tab, params, key, url) => {
    expect(start(tab, params)).toMatchObject({ key, url: expect.stringMatching(url) });
  });
});

test('shares are rounded once, and what reads 0 has no sign', () => {
  expect([125, 0, 75].map((amount) => shareOf(amount, 200))).toEqual([
    { percent: 62.5, ratio: 0.63 },
    { percent: 0, ratio: 0 },
    { percent: 37.5, ratio: 0.38 },
  ]);
  expect(shareOf(5, 0)).toEqual({ percent: 0, ratio: 0 });
  expect([-12.345, 1234.5, 0, -0.004].map(signed)).toEqual(['-12.34', '+1,234.5', '0', '0']);
});

test.each([
  [{ Error: { Code: -9000, Message: 'Too late.', Detail: 'order.state=3' } }, 'Too late.'],
  [{ code: 'unable_to_cancel', message: 'Not any more.' }, 'Not any more.'],
  [undefined, 'common.error'],
])('a refusal %j is told as "%s"', (data, message) => expect(refusalOf({ data })).toBe(message));

test.each([
  ['fiat', { is_done: '0' }],
  // An empty coin stands for all of them.
  ['collateral', { status: '0', symbol: '' }],
  ['open', {}],
])('the list "%s" is asked for %j', (filter, pairs) => {
  const status = { key: 'Processing', title: 'account_activity.processing', value: '0' } as const;
  expect(JSON.parse(JSON.stringify(pairsFor(filter, { status, days: {} })))).toEqual(pairs);
});

describe('withdrawals', () => {
  const coin = { ID: 7, Status: 0, CanCancel: true, CollateralAmount: 150_050_000, Fee: 50_000, VerifiedAmount: null };
  const reserve = { ID: 8, Amount: 25_000, Status: 0, CanCancel: true, FiatCurrency: 'USDT' };

  test('coins are shown without their fee, and nothing yet is 0', () => {
    const detail = ofCollateral(readCollateralRecord({ ...coin, Collateral: { Symbol: 'BTC' } }));
    expect(detail).toMatchObject({ currency_amount: '1.5', fee: '0.0005', pending_amount: '0', currency: 'BTC' });
    expect(ofCollateral(readCollateralRecord(coin)).currency).toBe('');
  });

  const form = { BankAccountName: 'Vera', BankAccountNumber: 12, RoutingNumber: null };
  const method = { 'bank-account-name': 'Trust' };
  test.each([
    ['by ACH', { PaymentForm: { ...form, FundsTransferMethodID: 'm1' } }, ['plaid', 'Vera', '12', undefined, false]],
    ['by wire', { PaymentForm: form }, ['fiat', 'Vera', '12', undefined, false]],
    [
      'of the custodian',
      { data: { attributes: { 'funds-transfer-method': method, 'funds-transfer-method-id': 'm2' } } },
      ['plaid', 'Trust', undefined, undefined, true],
    ],
    ['that says little', { data: null }, ['fiat', undefined, undefined, undefined, true]],
    ['that is no record', 'soon', ['fiat', undefined, undefined, undefined, true]],
  ])('a request to a bank %s is read as far as it goes', (_case, request, expected) => {
    const bank = bankOf(typeof request === 'string' ? request : JSON.stringify(request));
    const { payment_method, bank_account_name, bank_account_number, routing_number, is_distribute_to } = bank;
    expect([payment_method, bank_account_name, bank_account_number, routing_number, is_distribute_to]).toEqual(
      expected,
    );
  });

  test('a status of 0 is one', () => {
    const label = (detail: Parameters<typeof statusOf>[0]) => tText(statusOf(detail)?.label);
    expect(label(ofReserve(readReserveRecord({ ...reserve, ReserveType: 2 })))).toBe('In progress');
    expect(label(ofCollateral(readCollateralRecord(coin)))).toBe('Transferring');
    expect(statusOf(ofReserve(readReserveRecord({ ...reserve, Status: 9 })))?.label).toBeUndefined();
  });

  test('open orders are listed in the currency that left', () => {
    const open = (type: string, fiat_currency: string, amount: string) =>
      openAmountOf(readExchangeOrder({ type, fiat_currency, amount }));
    expect([open('order', 'EUR', '540'), open('withdraw_collateral', 'BTC', '0.00512345')]).toEqual([
      '540 USD',
      '0.00512345 BTC',
    ]);
  });

  const order = { id: 9, can_cancel: true };
  test.each([
    ['dollars of the exchange', ofOrder(readExchangeOrder(order)), 'exchange-api/exchange/sell-orders/9/cancel/'],
    ['a stablecoin', ofReserve(readReserveRecord({ ...reserve, ReserveType: 2 })), 'api/reserve/8/reject'],
    ['another kind of stablecoin', ofReserve(readReserveRecord({ ...reserve, ReserveType: 7 })), undefined],
    ['dollars of the custodian', ofReserve(readReserveRecord({ ...reserve, ReserveType: 8 })), undefined],
    ['coins', ofCollateral(readCollateralRecord(coin)), 'api/collateral-loan/collateral-withdraw/7/reject'],
    ['what has left', ofOrder(readExchangeOrder({ ...order, can_cancel: null })), undefined],
  ])('%s: cancelled at the ledger that has it', (_case, detail, url) => expect(cancelOf(detail)?.url).toBe(url));
});

describe('deposits', () => {
  test.each([
    [500_000, '0.005'],
    [567_000, '0.0056'],
    [5000, '0.00005'],
    [0, '0'],
  ])('%p units read %s', (CollateralAmount, text) => {
    expect(coinDeposit(readCollateralRecord({ ID: 1, CollateralAmount })).currency_amount).toBe(text);
  });

  test('orders paid in coins show all of them, and null is nothing yet', () => {
    const order = readExchangeOrder({ payment_type: 'crypto', fiat_currency: 'BTC', received_amount: null });
    expect([paidIn(order, '0.00512345'), paidIn(order, order.received_amount)]).toEqual(['0.00512345 BTC', '0 BTC']);
  });

  const none = { hasHelp: false, payment: undefined, needsHash: false, canCancel: false };
  test.each([
    ['a wire that is awaited', { payment_type: 'primetrust' }, 'fiat', { payment: 'primetrust', canCancel: true }],
    ['coins that are awaited', { payment_type: 'crypto' }, 'crypto', { payment: 'crypto' }],
    ['a Zelle payment', { payment_type: 'email' }, 'open', { hasHelp: true, canCancel: true }],
    ['a wire that has arrived', { payment_type: 'primetrust', status: 'transferred', can_cancel: false }, 'fiat', {}],
  ] as const)('%s: what can be done', (_case, record, order, expected) => {
    const item = readExchangeOrder({ id: 1, status: 'picked', can_cancel: true, ...record });
    expect(buttonsOf({ order, item })).toEqual({ ...none, ...expected });
  });
  test('only an announced deposit of coins needs the hash of its transfer', () => {
    const buttons = (Type: number, Status: number) =>
      buttonsOf({ order: 'collateral', item: coinDeposit(readCollateralRecord({ ID: 1, Type, Status })) }).needsHash;
    expect([buttons(25, 0), buttons(25, 1), buttons(2, 0)]).toEqual([true, false, false]);
  });
});
