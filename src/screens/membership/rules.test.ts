import { Utils } from '../../utils';
import { benefitsOf } from './home/benefits';
import { getDotPosition } from './home/pointsBar';
import { activityLines, tierText } from './home/tierText';
import { activityText } from './points/activityText';
import { getReward } from './rewards/getReward';

const mixed = (status: string, ...parts: [type: string, reward: number][]) => ({
  id: 1,
  reward_type: 'mixed',
  reward_extra: JSON.stringify(parts.map(([reward_type, reward]) => ({ reward_type, reward }))),
  status,
});

test.each([
  [{ id: 1, reward_type: 'fiat', reward: 50, status: 'voided' }, '$50'],
  [{ id: 1, reward_type: 'reward', reward: 2 }, '2 STAR'],
  [mixed('paid', ['fiat', 50], ['reward', 2]), '$50 and 2 STAR'],
  [mixed('paid', ['fiat', 50], ['membership', 1200]), '$50 and 1,200 point'],
  [mixed('voided', ['fiat', 50], ['reward', 2]), '- $50'],
  [{ id: 1, reward_type: 'mixed' }, ''],
  [{ id: 1, reward_type: 'mixed', reward_extra: '{' }, 'Not Available'],
  [{ id: 1, reward_type: 'badge' }, 'Not Available'],
])('the reward %j reads "%s"', (entry, text) => {
  expect(getReward(entry)).toBe(text);
});

test.each([
  [0, { left: 0, width: 0 }],
  [25_000, { left: 83.75, width: 94.25 }],
  [100_000, { right: 0 }],
])('%i of 100,000 points lie at %j', (points, position) => {
  expect(getDotPosition(points, 100_000, 335)).toEqual(position);
});

const settings = { 1: { REQUIREMENT: [25_000, 50_000] as [number, number] } };
const diamond = { ID: 1, Membership: 3 } as never;
const friends = {
  amount: 0,
  amount_to_3_level: 100_000,
  level_expired_date: '2027-04-01T12:00:00Z',
  referral_membership_expired: '2027-03-01T12:00:00Z',
};

test.each([
  ['new', undefined, { amount: 300, next_level: 1 }, /^For every dollar you invest/],
  [
    'Gold',
    undefined,
    { amount: 30_000, next_level: 2, amount_to_keep_level: 1200, level_expired_date: '2027-02-04T12:00:00Z' },
    'Earn 1,200 points by Feb 4, 2027 to maintain Gold membership',
  ],
  ['Gold without its end', undefined, { amount: 30_000, next_level: 2 }, /^For every dollar you invest/],
  [
    'Diamond by friends',
    diamond,
    { ...friends, referral_membership_remain: 2 },
    /ends on 01 Mar, 2027.*2 more people.*to 30 Apr, 2027/,
  ],
  ['Diamond for the last time', diamond, friends, /sixth and final 30-day Diamond upgrade ends on 01 Mar, 2027/],
  ['without the date of a level', diamond, { ...friends, level_expired_date: undefined }, /ends on 01 Mar, 2027/],
])('what keeps the level: %s', (_case, profile, data, text) => {
  expect(tierText(profile, { data, settings })).toMatch(text);
});

test('what was invested lately is told with its days, and nothing where there is nothing', () => {
  const level_from = '2027-01-01T00:00:00Z';
  const now = Date.parse('2027-01-11T01:00:00Z');
  expect(activityLines({ invest: { amount: 4040, amount_total: 4040, level_from } }, now)).toEqual([
    'Invested $4,040 in 11 days',
  ]);
  expect(activityLines({ invest: { amount: 10, amount_total: 0, level_from } }, now)).toEqual([]);
});

test('a level’s benefits are written plainly, also where the platform names none', () => {
  const record = { settings: { 1: { REFERRAL: 1.75 } }, referral_reward: 10, referral_flex_reward: 0.07 };
  const [gold, , last] = Object.values(Utils.getSettings(record)).map((level) => benefitsOf(level, record));
  expect(gold?.slice(0, 2)).toEqual([
    '$17.5 for every friend you refer',
    '12.25% of your friends’ instant-access interest',
  ]);
  expect(last?.slice(0, 3)).toEqual([
    'A one-off reward of $50',
    '1 STAR to lower the rate of a loan',
    '$10 for every friend you refer',
  ]);
});

test.each([
  [{ ref_type: 'saving_termdeposit', amount: -300 }, 'Sold $300'],
  [{ ref_type: 'saving_userquizanswer', amount: 150 }, 'Won 150 quiz points'],
  [{ ref_type: 'toString', amount: 1 }, '-'],
])('the movement %j is told as "%s"', (entry, text) => {
  expect(activityText(entry)).toBe(text);
});
