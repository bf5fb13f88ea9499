import BigNumber from 'bignumber.js';
import { type Area, refuseLower } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { addHistory, interestRate, lastInterestTime, payInterest } from './history.ts';
import { membershipLevel } from './membership.ts';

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
    TwoFAOn: false,
    AuthPhoneNumber: '',
    ...customer.profile,
    Membership: membershipLevel(world, customer),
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
              created_at: new Date(world.clock.now() - 90 * 86_400_000).toISOString(),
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
