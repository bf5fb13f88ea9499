import BigNumber from 'bignumber.js';
import { type Area, refuseLower } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { addHistory, interestRate, lastInterestTime, payInterest } from './history.ts';

const halfYear = 180 * 86_400_000;

/** Points from which a level is reached. */
const levels = { 1: 1_000, 2: 10_000, 3: 50_000 } as const;

/** Money that has bought something, and what came back because it was sold before its end. */
const invested = { accounts: ['invested', 'originator'], kinds: ['match', 'termSale', 'loInvest', 'loSale'] };

/**
 * A point for every dollar that was invested or borrowed in the last half year, and has not been taken back early. What
 * waits for a borrower or in a pool can still be cancelled, and brings none.
 */
function pointsOf(world: World, { ID }: Customer) {
  const since = world.clock.now() - halfYear;
  const entries = world.ledger.of(ID, { asset: 'USD' }).filter(({ at }) => at >= since);
  const whole = (amounts: BigNumber.Value[]) =>
    BigNumber.max(BigNumber.sum(0, ...amounts), 0)
      .integerValue(BigNumber.ROUND_DOWN)
      .toNumber();
  const invest = whole(
    entries
      .filter(({ account, kind }) => invested.accounts.includes(account) && invested.kinds.includes(kind))
      .map(({ amount }) => amount),
  );
  const borrow = whole(entries.filter(({ kind }) => kind === 'loan').map(({ amount }) => amount));
  return { invest, borrow, amount: invest + borrow };
}

const levelOf = (points: number) => Object.values(levels).filter((from) => points >= from).length;

/** As the customer's profile says it. */
export const membershipLevel = (world: World, customer: Customer) =>
  Number(customer.profile.Membership ?? levelOf(pointsOf(world, customer).amount));

function membershipOf(world: World, customer: Customer) {
  const { invest, borrow, amount } = pointsOf(world, customer);
  const level = levelOf(amount);
  const missing = (one: 1 | 2 | 3) => Math.max(levels[one] - amount, 0);
  const level_from = new Date(world.clock.now() - halfYear).toISOString();
  const rewards = (fiat: number, stars: number) => [
    { reward_type: 'fiat', reward: fiat },
    { reward_type: 'reward', reward: stars },
  ];
  return {
    object_type: 'data',
    data: {
      amount,
      available_amount: amount,
      next_level: Math.min(level + 1, 3),
      amount_to_next_level: level < 3 ? missing((level + 1) as 1 | 2 | 3) : 0,
      amount_to_1_level: missing(1),
      amount_to_2_level: missing(2),
      amount_to_3_level: missing(3),
      amount_to_keep_level: 0,
      level_expired_date: new Date(world.clock.now() + halfYear).toISOString(),
      level_remaining_days: 180,
      referral_membership_expired: null,
      referral_membership_remain: 12,
    },
    settings: {
      1: { REQUIREMENT: [levels[1], levels[2]], REFERRAL: 1.5, REWARDS: rewards(10, 5) },
      2: { REQUIREMENT: [levels[2], levels[3]], REFERRAL: 2, REWARDS: rewards(50, 25) },
      3: { REQUIREMENT: [levels[3], 1_000_000_000], REFERRAL: 3, REWARDS: rewards(250, 100) },
    },
    levels: {},
    invest: { amount: invest, amount_total: invest, level_from },
    borrow: { amount: borrow, amount_total: borrow, level_from },
    referral_reward: 10,
    referral_borrow_reward: 10,
    referral_flex_reward: 0.1,
  };
}

/** Whole cents of one of the customer's dollar accounts. */
const cents = (world: World, { ID }: Customer, account: string) =>
  world.ledger.balance(ID, account).times(100).integerValue(BigNumber.ROUND_DOWN).toNumber();

/** What the signed-in person is told of themselves. */
export const account: Area = (api, world) => {
  addHistory(world);
  world.passing.push((customer) => payInterest(world, customer));

  api.get('api/auth/profile', ({ customer }) => ({
    ID: customer.ID,
    Email: customer.Email,
    FlexOrPrimetrust: true,
    Documents: [],
    Membership: membershipLevel(world, customer),
    TwoFAOn: false,
    AuthPhoneNumber: '',
    ...customer.profile,
  }));

  api.get('api/auth/profile-interest', ({ customer }) => {
    const dollars = world.ledger.balance(customer.ID);
    return {
      BrenmoorBalance: cents(world, customer, 'available'),
      SmallInterestAmount: dollars.minus(dollars.decimalPlaces(2, BigNumber.ROUND_DOWN)).toNumber(),
      TrialBalance: cents(world, customer, 'trial'),
      InstantCredit: cents(world, customer, 'instantCredit'),
      InstantCreditInterest: 0,
      Debt: cents(world, customer, 'debt'),
      BrenmoorBalanceHolding: cents(world, customer, 'holding'),
      CurrentInterestRate: interestRate,
      LastInterestTime: new Date(lastInterestTime(world, customer)).toISOString(),
    };
  });

  api.get('saving-api/reward/membership/', ({ customer }) => membershipOf(world, customer));
  api.get('saving-api/reward/referral-promotion/', () => ({
    rate: 2,
    from_date: new Date(world.clock.now() - 20 * 86_400_000).toISOString(),
    to_date: new Date(world.clock.now() + 40 * 86_400_000).toISOString(),
  }));

  api.post('api/auth/update-device-token', ({ customer, query }) => {
    customer.profile.DeviceToken = query.device_token;
    return true;
  });

  // What a customer gets for a level: to be had after a review.
  const rewardsOf = (customer: Customer) =>
    world.keep<Record<string, unknown>[]>(`levelRewards.${customer.ID}`, () =>
      customer.ID === 1001
        ? [
            {
              id: customer.ID,
              membership: 1,
              reward_type: 'fiat',
              reward: 10,
              status: 'pending',
              created_at: new Date(world.clock.now() - halfYear / 2).toISOString(),
              can_review: true,
            },
          ]
        : [],
    );
  const rewardOf = (customer: Customer, id: string | undefined) => {
    const found = rewardsOf(customer).find((one) => String(one.id) === id);
    if (!found) throw refuseLower('not_found', 'Not found', 404);
    return found;
  };
  api.get('saving-api/reward/membership-history/', ({ customer }) => rewardsOf(customer));
  api.get('saving-api/reward/membership-history/:id/', ({ customer, params }) => rewardOf(customer, params.id));
  api.post('saving-api/reward/membership-history/:id/review/', ({ customer, params, body }) => {
    const reward = rewardOf(customer, params.id);
    if (!reward.can_review || !body.review_name) throw refuseLower('invalid', 'This reward has been unlocked already.');
    return Object.assign(reward, { can_review: false, status: 'reviewing' });
  });

  api.get('api/auth/badges', ({ customer, query }) => {
    const isAsked = world.keep<unknown[]>(`badgeRequests.${customer.ID}`, () => []).includes(query.badgeType);
    return [{ Type: query.badgeType, Status: isAsked ? 1 : 0, IsPopup: false, Title: '' }];
  });
  api.post('api/auth/badge-action', () => true);
};
