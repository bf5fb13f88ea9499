import { tText } from '../i18n';
import {
  accountActivityRoutes,
  activityFilterIndex,
  getCollateralDepositStatus,
  getExchangeStatus,
  getReserveStatus,
  getWithdrawStatus,
  type ShownStatus,
} from '.';

const label = (status?: ShownStatus) => status?.label && tText(status.label);

test.each([
  ['a Zelle withdrawal', getExchangeStatus({ payment_type: 'email', status: 'picked' }), 'Processing (Zelle)'],
  ['a Zelle deposit', getExchangeStatus({ payment_type: 'email', status: 'picked' }, 'deposit'), 'In progress'],
  ['dollars that arrived', getExchangeStatus({ status: 'transferred_fiat', type: 'order' }), 'Verifying'],
  ['coins on their way', getExchangeStatus({ type: 'collateral', status: '0' }), 'Verifying'],
  ['an unknown order status', getExchangeStatus({ status: 'constructor' }), undefined],
  ['a deposit from the reserve', getCollateralDepositStatus(25, 0), 'In progress'],
  ['a coin deposit', getCollateralDepositStatus(2, 0), 'Verifying'],
  ['a coin withdrawal', getCollateralDepositStatus(1, 0), 'Transferring'],
  ['an unknown coin status', getCollateralDepositStatus(2, 9), undefined],
  ['a redemption by ACH', getReserveStatus({ Status: 5, payment_type: 'plaid' }), 'Processing (ACH)'],
  ['a redemption by wire', getReserveStatus({ Status: '3', payment_type: 'fiat' }), 'Processing (Wire)'],
  ['a row whose lower-case status is 0', getReserveStatus({ status: 0, Status: 7 }), 'Successful'],
  ['a payout that was only just ordered', getWithdrawStatus({ type: 'reserve', status: 0 }), 'In progress'],
  ['an unknown reserve status', getReserveStatus({ status: 9 }), undefined],
  ['a reserve row among withdrawals', getWithdrawStatus({ type: 'reserve', status: 17 }), 'Correction'],
  ['a matching order', getWithdrawStatus({ status: 'matching' }), 'Matching'],
])('the status of %s', (_, status, expected) => {
  expect(label(status)).toBe(expected);
});

test('a payout that waits for approval has no description', () => {
  expect(getReserveStatus({ reserve_type: 8, Status: 12 }).desc).toBe('');
  expect(getReserveStatus({ reserve_type: 2, Status: 12 }).desc).toMatch(/approving/);
});

test.each([
  ['DEPOSIT', 'crypto', 'collateral'],
  ['WITHDRAWALS', 'Crypto', 'collateral'],
  ['INTEREST', 'crypto', 'crypto'],
  ['TRANSFER', 'receive', 'receive'],
  ['TRANSFER', undefined, 'open'],
])('%s opened with "%s" shows the filter "%s"', (tab, type, expected) => {
  const route = accountActivityRoutes.find(({ key }) => key === tab)!;
  expect(route.filters?.[activityFilterIndex(route, type)]?.key).toBe(expected);
});
