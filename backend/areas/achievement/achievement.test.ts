/*
 * Tests badges and their rewards through the backend's own routes, reading the ledger and the
 * lottery directly where a payment must be proved. Before each test a fresh verified customer is
 * added and signed in, and the clock is stopped, so time passes only where a test moves it.
 * Rewards are often paid as a side effect of asking, which is why the order of requests matters in
 * many of these tests.
 */
import { askBackend, backendForEachTest, giveKey } from '../../forTests';
import { day, minute } from '../../time';
import type { Customer } from '../../world';
import { lotteryOf } from '../lottery/book';
import { endReview } from '../reviews';
import { solutions } from './course';

const backend = backendForEachTest();
let customer: Customer;

beforeEach(() => {
  const { world } = backend;
  world.clock.stop();
  customer = { ID: 8101, Email: 'new@badges.example', password: '', profile: { VerifiedLevel: 7, TaxCountry: 'SE' } };
  world.customers.push(customer);
  signIn(customer);
});

const signIn = (one: Customer) => giveKey(backend.world, one);
/**
 * Gives the whole answer when it is a counted list, otherwise its result, or the error code if
 * there is none. A refusal therefore reads as -9000 in the expectations.
 */
async function ask(path: string, body?: object) {
  const { told } = await askBackend(backend.url + path, { body });
  return told.Count === undefined ? (told.Result ?? told.Error?.Code) : told;
}
const badge = async (type: string) =>
  (await ask('api/auth/badges')).find(({ Type }: { Type: string }) => Type === type) as Record<string, unknown>;
const points = async () => (await ask('saving-api/reward/membership/')).data.amount;
const deposit = (amount: number) =>
  backend.world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', kind: 'deposit', amount });
const balance = () => backend.world.ledger.balance(customer.ID).toNumber();

test('a badge follows what its customer does, and its reward is told alike everywhere', async () => {
  expect(await badge('getting_started_first_deposit')).toMatchObject({ Status: 0, Quantity: 0 });
  deposit(50);
  expect(await badge('getting_started_first_deposit')).toMatchObject({ Status: 2, RewardAmount: 100 });
  // However often it is asked for.
  await ask('api/auth/badges');
  // The reward of 100 is in cents, so 50 dollars become 51. A second payment would make it 52.
  expect(balance()).toBe(51);

  const { RewardAmount, RewardMembershipPoint, BadgeRewardNumber } = await ask('api/auth/badge-summary');
  const { Result: rows, Count } = await ask('api/auth/badge-history?page=1&limit=50');
  // Reward type 1 is dollars, counted in cents, and type 2 is points. The two must be added up
  // apart.
  const sum = (type: number) =>
    rows.reduce(
      (total: number, row: Record<string, number>) => total + (row.RewardType === type ? row.RewardAmount! : 0),
      0,
    );
  expect([RewardAmount, RewardMembershipPoint, BadgeRewardNumber]).toEqual([sum(1), sum(2), Count]);
  expect([sum(1), sum(2)]).toEqual([100, await points()]);
});

test('a reward is there whatever its owner asks for first, and once they are verified', async () => {
  customer.profile.VerifiedLevel = 2;
  deposit(50);
  const told = async () => (await ask('api/auth/profile-interest')).BrenmoorBalance;
  expect(await told()).toBe(5000);
  // Settling an unverified customer records nothing as earned before. The deposit thus still
  // counts as new once the level rises, and brings its 100 cents.
  customer.profile.VerifiedLevel = 7;
  expect(await told()).toBe(5100);
});

test('what somebody had done before brings them the badge alone', async () => {
  const { world } = backend;
  const ada = world.customerByEmail('ada@example.com')!;
  signIn(ada);
  // The points are awaited before the balance is read, so a reward paid by that request would show
  // in the balance too.
  const held = async () => {
    const number = await points();
    return [number, world.ledger.balance(ada.ID).toFixed(2)];
  };
  const before = await held();
  const records: { Type: string; Status: number; RewardAmount: number }[] = await ask('api/auth/badges');
  expect(records.filter(({ Status }) => Status === 2).length).toBeGreaterThan(5);
  // Badges for earlier deeds are won with an amount of 0, so they change neither points nor
  // balance.
  expect(await held()).toEqual(before);
  // This deed comes after the look back, so it isn't among the honorary ones and brings its full
  // 500.
  ada.profile.TwoFAOn = true;
  expect(await badge('getting_started_on_2fa')).toMatchObject({ Status: 2, RewardAmount: 500 });
});

test('a proof waits for its judge: one that is refused can be sent again, and an approved one pays once', async () => {
  const { world } = backend;
  const type = 'warming_up_review_trustpilot';
  const send = () => ask('api/auth/badge', { BadgeType: type, Proof: 'https://example.com/review', ApplyNumber: 1 });
  // The review is found by subject, customer and badge type. Calling this without a note approves
  // the proof.
  const judge = (note?: string) => endReview(world, `badge-${customer.ID}-${type}`, note);
  // The second proof is refused because the first is still waiting.
  expect([await send(), await send()]).toEqual([true, -9000]);
  judge('We can’t open your link.');
  expect(await badge(type)).toMatchObject({ Status: 3 });
  await send();
  expect(await badge(type)).toMatchObject({ Status: 1, Proof: 'https://example.com/review' });
  judge();
  expect(await badge(type)).toMatchObject({ Status: 2, RewardAmount: 100, RewardLotteryTicketsNum: 5 });
  // The balance is read before the last attempt is sent. One dollar is the 100 cents of a single
  // approval, and a badge that is won takes no further proof.
  expect([balance(), await send()]).toEqual([1, -9000]);
  expect(lotteryOf(world).tickets.filter(({ customerID }) => customerID === customer.ID)).toHaveLength(5);
});

test('each question of the course counts once, in its order', async () => {
  const answer = (ApplyNumber: number, Proof: string) =>
    ask('api/auth/badge', { BadgeType: 'activity_take_mini_course', Proof, ApplyNumber });
  // Asking for the badges first pays whatever is already due, so the difference measured later
  // comes from the course alone.
  await ask('api/auth/badges');
  const before = await points();
  // No question has been answered yet, so only number 1 is open.
  expect(await answer(2, 'a')).toBe(-9000);
  expect(await answer(1, solutions[0]!.Answer)).toMatchObject({ Answer: 'b' });
  // Answering again returns the solution but adds neither to the count nor to the points.
  await answer(1, solutions[0]!.Answer);
  for (const number of [2, 3, 4, 5]) await answer(number, 'c');
  // All five are answered and two are right: the first, and one of the four answered with "c". At
  // 20 points each that makes 40.
  const record = { Status: 2, ApplyNumber: 5, RewardNumber: 2, RewardAmount: 40 };
  expect(await badge('activity_take_mini_course')).toMatchObject(record);
  expect(await points()).toBe(before + 40);
});

test('every day brings its points once', async () => {
  const claim = () => ask('api/auth/badge', { BadgeType: 'activity_daily_login', Proof: '' });
  const canClaim = () => ask('api/auth/check-badge?badgeType=activity_daily_login');
  // The requests run one after another in the order of the list, so the second check sees the
  // claim that came before it.
  expect([await canClaim(), await claim(), await canClaim(), await claim()]).toEqual([true, true, false, -9000]);
  backend.world.clock.move(day);
  expect(await canClaim()).toBe(true);
});

test('home hears once of a badge that has just been won, and not at once', async () => {
  const asked = async () => (await ask('api/auth/badges?badgeType=activity_install_app&program=true'))[0].IsPopup;
  // This first request also settles the badge, and its news dates from now. With the clock
  // stopped, it stays younger than a minute until the clock is moved.
  expect(await asked()).toBe(false);
  backend.world.clock.move(minute);
  expect([await asked(), await asked()]).toEqual([true, false]);
});
