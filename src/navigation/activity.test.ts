import { activityOf } from './activity';

test.each([
  [{ name: 'HOME' }, 'HOME|v2.5.0(1)|7|wifi', 'Home', 'View', '/'],
  [{ name: 'COMMUNICATE' }, 'COMMUNICATE|v2.5.0(1)|7|wifi', 'COMMUNICATE', 'View', 'COMMUNICATE'],
  [{ name: 'ACCOUNT_ACTIVITY' }, 'ACCOUNT_ACTIVITY|v2.5.0(1)|7|wifi', 'MeHistoryOverview', 'View', '/me/overview'],
  [{ name: 'EVOUCHER_GROUP' }, 'EVOUCHER_GROUP|v2.5.0(1)|7|wifi', 'GiftCardsGroup', 'View', '/gift-cards'],
  // An open tab stands for the screen, also for one that has no row.
  [
    { name: 'PRO', params: { screenTabActive: 'DEPOSIT' } },
    'ACCOUNT_ACTIVITY|v2.5.0(1)|7|wifi',
    'MeHistoryDeposit',
    'View',
    '/me/deposit',
  ],
  [{ name: 'PRO', params: { screenTabActive: 'LOANS' } }, 'PRO|v2.5.0(1)|7|wifi', 'PRO', 'View', 'PRO'],
])('%j', (visit, SubCategory, Category, Action, URL) => {
  expect(activityOf(visit, 7, 'wifi')).toEqual({ SubCategory, Category, Action, URL });
});

test('what a screen tells of itself goes along, and nobody is nobody', () => {
  const params = { logUserAction: 'sign_up', logUserData: { type: 'email' } };
  expect(activityOf({ name: 'SIGN_UP', params }, undefined, 'none')).toMatchObject({
    SubCategory: 'SIGN_UP|v2.5.0(1)||none',
    Action: 'sign_up',
    Data: '{"type":"email"}',
  });
});
