import { Utils } from '../../utils';
import { promoRewardOf } from './affiliate/promoReward';
import { formatChartData, vazovore, vorizediva } from './history/milestones';
import { friendRewards } from './home/rewards';
import { emailTemplates, recipients } from './invite/emailInvitation';
import { fullNumber, phoneCountry } from './invite/smsInvitation';
import { reminderOf } from './invitees/status';

const gold = {
  data: { amount: 30_000 },
  settings: { 1: { REQUIREMENT: [25_000, 50_000] as [number, number], REFERRAL: 1.75 } },
  referral_reward: 10,
  referral_borrow_reward: 15,
  referral_flex_reward: 0.07,
};

test.each([
  ['a member in the US', { ...gold, data: { amount: 5 } }, true, ['10', '15', '7']],
  ['Gold in the US: a loan brings no less than a deposit', gold, true, ['17.5', '17.5', '12.25']],
  ['Gold elsewhere', gold, false, ['10', '15', '7']],
  [
    'Gold without a factor of its own',
    { ...gold, settings: { 1: { REQUIREMENT: [25_000, 50_000] as [number, number] } } },
    true,
    ['10', '15', '7'],
  ],
  ['nobody knows', undefined, true, ['0', '0', '0']],
])('what a friend brings: %s', (_case, membership, isUS, [deposit, borrow, share]) => {
  expect(friendRewards(membership, isUS)).toEqual({ deposit, borrow, share });
});

const hour = 3_600_000;
const now = Date.parse('2027-01-10T12:00:00Z');
const ago = (hours: number) => new Date(now - hours * hour).toISOString();

test.each([
  ['never reminded', { contact: 'noa@example.com', status: 'pending' }, 'due'],
  ['a bit less than 25 hours ago', { contact: 'noa@example.com', status: 'kyc', remindedAt: ago(24.9) }, 'sent'],
  ['25 hours ago', { contact: 'noa@example.com', status: 'borrow', remindedAt: ago(25) }, 'due'],
  ['has made a deposit', { contact: 'noa@example.com', status: 'deposit' }, undefined],
  ['a phone', { contact: '16195550134', status: 'pending' }, undefined],
])('a reminder: %s', (_case, user, expected) => {
  expect(reminderOf({ id: '1', ...user }, now)).toBe(expected);
});

test.each([
  ['on its last day', { promotionStart: '2027-01-09T20:00:00', promotionEnd: '2027-01-10T01:00:00' }, 30],
  ['over since yesterday', { promotionStart: '2027-01-01T00:00:00', promotionEnd: '2027-01-09T01:00:00' }, 20],
  ['without an end', { promotionStart: '2027-01-01T00:00:00' }, 20],
])('an affiliate’s promotion %s', (_case, dates, reward) => {
  // The calendar of this phone counts.
  const noon = new Date(2027, 0, 10, 12).getTime();
  const local = Object.fromEntries(Object.entries(dates).map(([name, date]) => [name, new Date(date).toISOString()]));
  expect(promoRewardOf({ reward: 20, promotionReward: 30, ...local }, noon)).toBe(reward);
});

test('a chart tells what is missing, and nothing where the customer’s own count is unknown', () => {
  const Type = 'referring_friend_50_referees';
  const all = [
    { Type: 'winning_borrow', Quantity: 1 },
    { Type, Quantity: 50, RewardAmount: 50_000 },
  ];
  expect(formatChartData(vorizediva, all, [{ Type, Quantity: 30 }])).toMatchObject([
    { quantity: 50, value: 30, desc1: '20 referees left ', desc2: 'to earn $500 & a silver Vorizediva badge' },
  ]);
  expect(formatChartData(vorizediva, all, undefined)).toEqual([]);
  const money = { Type: 'referring_invest_500k', Quantity: 500_000_00, RewardAmount: 2000_00 };
  expect(formatChartData(vazovore, [money], [{ ...money, Quantity: 120_000_00 }])[0]?.desc1).toBe(
    '$380k more from your referees ',
  );
});

test('an invitation goes to the list and to what was typed last, each once', () => {
  expect(recipients(['a@b.co', 'c@d.co'], 'e@f.co')).toEqual(['a@b.co', 'c@d.co', 'e@f.co']);
  expect(recipients(['a@b.co'], 'a@b.co')).toEqual(['a@b.co']);
  expect(recipients([], '')).toEqual([]);
  expect(emailTemplates('ADA88', '1000000')).toEqual({
    subject: '$10,000 trial bonus is waiting for you',
    message: expect.stringContaining(Utils.getLinkReferral('ADA88')),
  });
  expect(emailTemplates('ADA88', undefined)).toEqual({ subject: '', message: '' });
});

test.each([
  ['(619) 555-0134', 'US', '+16195550134'],
  ['+46 70 123 45 67', 'US', '+46701234567'],
  ['701234567', 'SE', '+46701234567'],
  ['6195550134', 'XX', '+16195550134'],
  ['1 (619) 555-0134', 'US', '+16195550134'],
])('the number %s in %s is %s', (text, country, phone) => {
  expect(fullNumber(text, phoneCountry(country))).toBe(phone);
});
