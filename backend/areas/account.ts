/*
 * Answers what the signed-in person sees of their own profile and balances, and keeps the push
 * token of their device. It also puts `payInterest` among the hooks that the API runs for a
 * signed-in customer before the rule itself, so the balances read here come after it.
 */
import BigNumber from 'bignumber.js';
import type { Area } from '../api.ts';
import { iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { addHistory, interestRate, isLent, lastInterestTime, payInterest } from './history.ts';
import { membershipLevel } from './membership/levels.ts';

/** Whole cents of one of the customer's dollar accounts. */
const cents = (world: World, { ID }: Customer, account: string) =>
  world.ledger.balance(ID, account).times(100).integerValue(BigNumber.ROUND_DOWN).toNumber();

/** What the signed-in person is told of themselves. */
export const account: Area = (api, world) => {
  addHistory(world);
  world.passing.push((customer) => payInterest(world, customer));

  // What is stored in `customer.profile` replaces the defaults above it. Membership stands last,
  // so that a stored value can't replace the computed level.
  api.get('api/auth/profile', ({ customer }) => ({
    ID: customer.ID,
    Email: customer.Email,
    FlexOrPrimetrust: true,
    // Only what earns no interest lies with the custodian.
    BankAccountBalance: isLent(customer) ? 0 : cents(world, customer, 'available') / 100,
    Documents: [],
    TwoFAOn: false,
    AuthPhoneNumber: '',
    ...customer.profile,
    Membership: membershipLevel(world, customer),
  }));

  // Accounts are told in whole cents, rounded down, but `SmallInterestAmount` is in dollars: of
  // 5.5555, the cents are 555 and the rest is 0.0055. The application counts on from
  // `LastInterestTime`.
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
      LastInterestTime: iso(lastInterestTime(world, customer)),
    };
  });

  // The token comes in the query, not in the body. A call without one clears the token kept
  // before.
  api.post('api/auth/update-device-token', ({ customer, query }) => {
    customer.profile.DeviceToken = query.device_token;
    return true;
  });
};
