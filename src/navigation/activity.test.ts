import { VERSION_APP } from '../tables';
import { activityOf } from './activity';

const version = `v${VERSION_APP}(1)`;

test.each([
  [{ name: 'HOME' }, `HOME|${version}|7|wifi`, 'Home', 'View', '/'],
  [{ name: 'COMMUNICATE' }, `COMMUNICATE|${version}|7|wifi`, 'COMMUNICATE', 'View', 'COMMUNICATE'],
  [{ name: 'ACCOUNT_ACTIVITY' }, `ACCOUNT_ACTIVITY|${version}|7|wifi`, 'MeHistoryOverview', 'View', '/me/overview'],
  [{ name: 'EVOUCHER_GROUP' }, `EVOUCHER_GROUP|${version}|7|wifi`, 'GiftCardsGroup', 'View', '/gift-cards'],
  // An open tab stands for the screen, also for one that has no row.
  [
    { name: 'PRO', params: { screenTabActive: 'DEPOSIT' } },
    `ACCOUNT_ACTIVITY|${version}|7|wifi`,
    'MeHistoryDeposit',
    'View',
    '/me/deposit',
  ],
  [{ name: 'PRO', params: { screenTabActive: 'LOANS' } }, `PRO|${version}|7|wifi`, 'PRO', 'View', 'PRO'],
])('%j', (visit, SubCategory, Category, Action, URL) => {
  expect(activityOf(visit, 7, 'wifi')).toEqual({ SubCategory, Category, Action, URL });
});

test('what a screen tells of itself goes along, and nobody is nobody', () => {
  const params = { logUserAction: 'sign_up', logUserData: { type: 'email' } };
  expect(activityOf({ name: 'SIGN_UP', params }, undefined, 'none')).toMatchObject({
    SubCategory: `SIGN_UP|${version}||none`,
    Action: 'sign_up',
    Data: '{"type":"email"}',
  });
});
