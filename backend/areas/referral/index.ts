/*
 * Connects the referral program to the API. On start it puts the earlier friends into the world,
 * registers the invitation, page and article routes, and adds a step to world.passing that brings
 * a customer's friends up to date through followFriends. The routes below then mostly read the
 * invitees of the asking customer, reshape them into records or add up their bonus and shared
 * amounts. Changing one's own code is the one route here that writes to the customer.
 */
import { type Area, pagedLower, refuse } from '../../api.ts';
import { day, iso } from '../../time.ts';
import { articlePages } from './articles.ts';
import { affiliateTerms, countedFor, followFriends, friendsOf, type Invitee, isAffiliate, pendingOf } from './book.ts';
import { customerByCode } from './codes.ts';
import { invitations } from './invitations.ts';
import { pages } from './pages.ts';
import { addFriends } from './past.ts';
import { promotionOf } from './promotion.ts';

const timeOf = (at: number | undefined) => (at ? iso(at) : null);

/**
 * Until an invitee has a customerID, its own id is negated: invitee 7 without an account is listed
 * as -7.
 */
const friendRecord = ({ id, customerID, contact, status, updatedAt, mailedAt }: Invitee) => ({
  user_id: customerID ?? -id,
  user_email: contact,
  status,
  updated_at: timeOf(updatedAt),
  last_email_sent: timeOf(mailedAt),
});

const rewardRecord = ({ id, contact, bonus, shared, qualifiedAt }: Invitee) => ({
  id,
  created_at: timeOf(qualifiedAt),
  user_email: contact,
  sign_up_reward: bonus,
  flex_reward: shared,
});

/** Customers who bring their friends. */
export const referral: Area = (api, world) => {
  addFriends(world);
  invitations(api, world);
  pages(api, world);
  articlePages(api, world);
  world.passing.push((customer) => followFriends(world, customer));

  api.open.get('api/auth/check-referral-code', ({ query }) => Boolean(customerByCode(world, query.referralCode)));
  api.post('api/auth/update-referralcode', ({ customer, body }) => {
    const code = String(body.ReferralCode ?? '');
    // The lookup ignores capitals, so a code that differs from somebody else's only in case is
    // taken. Finding the customer's own code is fine, which lets them change just its capitals.
    const owner = customerByCode(world, code);
    if (!/^[\w.-]{3,30}$/.test(code)) throw refuse(-9000, 'A code has 3 to 30 letters and digits.');
    if (owner && owner !== customer) throw refuse(-9000, 'This code belongs to somebody else.');
    customer.profile.ReferralCode = code;
    return true;
  });

  const reward = 'saving-api/reward';
  api.get(`${reward}/referral-promotion/`, () => promotionOf(world));
  api.get(`${reward}/paging-referral-users/`, ({ customer, query }) =>
    pagedLower(friendsOf(world, customer).map(friendRecord), query),
  );
  // Both paths answer with the same list: friends with a qualifiedAt, whatever their status says.
  for (const path of ['referral-lending-referee-rewards', 'paging-referral-lending-rewards']) {
    api.get(`${reward}/${path}/`, ({ customer, query }) => {
      const qualified = friendsOf(world, customer).filter(({ qualifiedAt }) => qualifiedAt);
      return pagedLower(qualified.map(rewardRecord), query);
    });
  }

  // Rounding to cents removes the noise of adding fractions. The friends in ofAda, as they start,
  // bring 60 in bonuses and 15.45 in shares, so 75.45.
  const earnedBy = (friends: Invitee[]) =>
    Number(friends.reduce((sum, { bonus, shared }) => sum + bonus + shared, 0).toFixed(2));
  api.get(`${reward}/referral-lending-rewards/summary/`, ({ customer }) => ({
    total_value: earnedBy(friendsOf(world, customer)),
    pending_value: pendingOf(world, customer),
  }));

  api.get(`${reward}/affiliate-rewards/`, ({ customer }) =>
    isAffiliate(customer)
      ? {
          reward: affiliateTerms.reward,
          promotion_reward: affiliateTerms.reward,
          promotion_start: null,
          promotion_end: null,
          period_count_reward: affiliateTerms.milestone,
          period_count: affiliateTerms.count,
          period_count_days: affiliateTerms.days,
        }
      : {},
  );
  api.get(`${reward}/affiliate-summary/`, ({ customer }) => {
    const friends = friendsOf(world, customer);
    return {
      sign_up_count: friends.filter(({ status }) => status !== 'pending').length,
      deposit_count: friends.filter(({ qualifiedAt }) => qualifiedAt).length,
      reward: earnedBy(friends),
    };
  });
  api.get(`${reward}/affiliate-period-reward-summaries/`, ({ customer }) => {
    const counted = countedFor(world, customer);
    const ends = counted.map(({ qualifiedAt = 0 }) => qualifiedAt + affiliateTerms.days * day);
    // A started day counts as a whole one, so 2.1 days left become 3.
    const days = ends.map((end) => Math.ceil((end - world.clock.now()) / day));
    // Math.min of nothing is Infinity, hence the 0 for an empty list. With days of 3, 3 and 9 the
    // answer is 3 remaining days and an expiring value of 2.
    const remaining_days = days.length ? Math.min(...days) : 0;
    return {
      qualifying_value: counted.length,
      expiring_value: days.filter((left) => left === remaining_days).length,
      remaining_days,
    };
  });
};
