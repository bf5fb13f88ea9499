/*
 * Tests the referral program through requests to a backend, with the clock stopped and the log
 * caught in an array. Most tests change the world directly, by a profile's level, a ledger entry
 * or the time, and then send a request. That request matters: friends are followed when a customer
 * passes, so a bonus or a share shows up only after the referrer has asked for something.
 */
import { askBackend, backendForEachTest, giveKey, takeEveryCaptcha, withoutBadges } from '../../forTests';
import { day, minute } from '../../time';
import type { Customer } from '../../world';
import { isFirstLoan } from '../borrow/offers';
import { friendRewards, membershipLevel } from '../membership/levels';
import { daily, deadNumber } from './invitations';
import { promotionOf } from './promotion';

const backend = backendForEachTest();
let log: string[];

beforeEach(() => {
  log = [];
  backend.world.log = (line) => void log.push(line);
  // With time standing still, limits of a day or a minute end only where a test moves the clock.
  backend.world.clock.stop();
  takeEveryCaptcha(backend.world);
  withoutBadges(backend.world);
  // The keys have to match those that ask builds from an ID.
  for (const ID of [1002, 1130]) giveKey(backend.world, { ID }, `key ${ID}`);
});

const grace = () => backend.world.customer(1002)!;

/**
 * A refused request has no Result, so it comes back as undefined; the test of codes counts on
 * that.
 */
const ask = async (path: string, body?: object, ID = 1002) =>
  (await askBackend(backend.url + path, { key: `key ${ID}`, body })).told.Result;
/**
 * More than a reader: asking as 1002 also makes the backend catch up with her friends, so some
 * tests call it just for that.
 */
const friends = async () => (await ask('saving-api/reward/paging-referral-users/')).results;
const badge = async () => (await ask('api/auth/badges?badgeType=referring_friend_10_referees'))[0].Quantity;

/**
 * Gives back the customer in the world itself, so that a test can raise the VerifiedLevel in its
 * profile.
 */
async function signUp(Email: string, ReferralCode: string): Promise<Customer> {
  const Password = 'Savings2027!';
  await ask('api/auth/mobile-register', {
    Email,
    Password,
    ConfirmPassword: Password,
    SourceCountry: 'US',
    ReferralCode,
  });
  return backend.world.customerByEmail(Email)!;
}

test('who signs up by a code is followed, and pays off once for a first deposit and once for a first loan', async () => {
  const { world } = backend;
  const invitation = { email: 'noa@example.com', custom_subject: 'Join', custom_content: 'Here' };
  await ask('sdk-api/account/referral-invitation', invitation);
  expect(await friends()).toMatchObject([{ user_email: 'noa@example.com', status: 'pending' }]);

  // The address is the one invited above. The list still has one row afterwards, so signing up
  // continues the invitation instead of adding a second friend.
  const noa = await signUp('noa@example.com', 'grace91');
  expect(isFirstLoan(world, noa)).toBe(true);
  expect(isFirstLoan(world, grace())).toBe(false);
  const summary = 'saving-api/reward/referral-lending-rewards/summary/';
  expect(await ask(summary)).toEqual({ total_value: 0, pending_value: 10 });
  noa.profile.VerifiedLevel = 1;
  expect(await friends()).toMatchObject([{ status: 'verified_email' }]);
  noa.profile.VerifiedLevel = 6;
  expect([await friends(), await badge()]).toMatchObject([[{ status: 'kyc' }], 1]);
  const { results } = await ask('saving-api/reward/membership-point-history/');
  expect(results[0]).toMatchObject({ ref_type: 'user_referral_kyc_passed', amount: 200 });

  const before = world.ledger.balance(grace().ID);
  const deposit = { customerID: noa.ID, asset: 'USD', account: 'available', kind: 'deposit', amount: 60 };
  // The second deposit must add nothing: the balance rises by 10 in all, not by 20.
  for (const _ of [1, 2]) {
    world.ledger.post(deposit);
    expect(await friends()).toMatchObject([{ status: 'deposit' }]);
  }
  expect(world.ledger.balance(grace().ID).minus(before).toNumber()).toBe(10);
  expect(await ask(summary)).toEqual({ total_value: 10, pending_value: 0 });
  // A promotion runs: the deposit makes the friend's friend Diamond for a while.
  expect(membershipLevel(world, grace())).toBe(3);

  // The first two loans add up to 500 and the third goes beyond. However they are split, one bonus
  // of 20 follows, which makes 10 + 20 = 30.
  for (const amount of [499, 1, 700]) {
    world.ledger.post({ ...deposit, kind: 'loan', amount });
    await friends();
  }
  expect(await ask(summary)).toEqual({ total_value: 30, pending_value: 0 });
  expect(world.ledger.of(grace().ID, { kind: 'referralBonus' }).map(({ amount }) => Number(amount))).toEqual([10, 20]);
});

test('a share of a friend’s interest is paid in whole cents, and adds up', async () => {
  const { world } = backend;
  // The same code as in the first test, but in capitals.
  const noa = await signUp('noa@example.com', 'GRACE91');
  // Ends the promotion now, and the clock then moves a second past it, so that the plain share of
  // 0.1 applies without the extra percent.
  Object.assign(promotionOf(world), { to_date: new Date(world.clock.now()).toISOString() });
  noa.profile.VerifiedLevel = 7;
  world.clock.move(1000);
  const pay = (amount: number) =>
    world.ledger.post({ customerID: noa.ID, asset: 'USD', account: 'available', kind: 'interest', amount });
  const shared = async () => {
    await friends();
    const entries = world.ledger.of(grace().ID, { kind: 'referralInterest' });
    return entries.map(({ amount }) => Number(amount));
  };
  // A tenth of 0.09 is less than a cent, so nothing is paid yet. With 0.02 more, 0.011 is owed:
  // one cent is paid and 0.001 stays. The tenth of 5.4 then makes 0.541, of which 0.54 is paid.
  pay(0.09);
  expect(await shared()).toEqual([]);
  pay(0.02);
  expect(await shared()).toEqual([0.01]);
  pay(5.4);
  expect(await shared()).toEqual([0.01, 0.54]);
  expect(friendRewards(world, grace()).share).toBe(0.1);
});

test('a friend is reminded once a day', async () => {
  const { world } = backend;
  const email = 'noa@example.com';
  await ask('sdk-api/account/referral-invitation', { email, custom_subject: 'Join', custom_content: 'Here' });
  const remind = () => ask('saving-api/saving/referral-invitation/remind/', { email, status: 'pending' });
  // The first reminder goes out right after the invitation, so the invitation itself doesn't count
  // as one. The second finds mailedAt just set and reminds nobody.
  expect([await remind(), await remind()]).toEqual([[email], []]);
  expect(await ask('saving-api/saving/referral-invitation/remind-2/', {})).toEqual([]);
  world.clock.move(day);
  expect(await ask('saving-api/saving/referral-invitation/remind-2/', {})).toEqual([{ status: 'pending' }]);
});

test('messages to phones have an end for the day, and one number never gets any', async () => {
  const send = (...phones: string[]) =>
    ask('saving-api/saving/referral-invitation-sms/', { contact_data: phones.map((phone) => ({ phone, name: '' })) });
  // The index adds one digit, from +16195550300 to +16195550309.
  const numbers = Array.from({ length: daily }, (_, index) => `+1619555030${index}`);
  // Sent first on purpose: if a failed message used up a place, only nine of the ten below would
  // go out.
  expect(await send(deadNumber)).toMatchObject([{ status: 'failed', code: 'failure' }]);
  await send(...numbers);
  expect(log.filter((line) => line.startsWith('SMS to'))).toHaveLength(daily);
  expect(await ask('saving-api/saving/referral-invitation-sms/limit/')).toEqual({ limit: 0 });
  expect(await send('+16195550400')).toMatchObject([{ status: 'failed', code: 'limit_user_24h' }]);
});

test('a code belongs to one customer, however it is written', async () => {
  const change = (ReferralCode: string) => ask('api/auth/update-referralcode', { ReferralCode });
  // The first belongs to another customer and the second has a space, so both are refused.
  expect([await change('ada88'), await change('no code'), await change('Grace.Saves')]).toEqual([
    undefined,
    undefined,
    true,
  ]);
  expect(await ask('api/auth/check-referral-code?referralCode=GRACE.SAVES')).toBe(true);
  // Her former code is free again once the new one has replaced it.
  expect(await ask('api/auth/check-referral-code?referralCode=GRACE91')).toBe(false);
});

test('ten referees within thirty days bring an affiliate a milestone, and the count begins anew', async () => {
  const { world } = backend;
  // The undefined body skips a parameter, to ask with the affiliate's key instead of Grace's.
  const period = () => ask('saving-api/reward/affiliate-period-reward-summaries/?reward_type=count', undefined, 1130);
  const { qualifying_value } = await period();
  // Starts from however many friends count already, so the loop adds just those needed to reach
  // ten.
  for (let one = qualifying_value; one < 10; one += 1) {
    const friend = await signUp(`reader.${one}@example.com`, 'DELPHINE30');
    friend.profile.VerifiedLevel = 6;
    world.ledger.post({ customerID: friend.ID, asset: 'USD', account: 'available', kind: 'deposit', amount: 10 });
  }
  expect(await period()).toMatchObject({ qualifying_value: 0 });
  // The count is back at 0 at once, but the 100 isn't paid yet. It takes a minute, the patience of
  // reviews.ts, and one more request.
  expect(world.ledger.of(1130, { kind: 'referralMilestone' })).toEqual([]);
  world.clock.move(minute);
  await period();
  expect(world.ledger.of(1130, { kind: 'referralMilestone' })).toMatchObject([{ amount: '100' }]);
});
