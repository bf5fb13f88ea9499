/*
 * Runs the wheel through its HTTP routes and compares the answers with the ledger, the lottery and
 * the customer's book. Each test gets a verified customer and a clock that stands still, so days
 * pass only where a test moves it. The draw is steered through `coming`, and reviews are ended by
 * hand, which leaves nothing to chance or waiting.
 */
import BigNumber from 'bignumber.js';
import { askBackend, backendForEachTest, giveKey, withoutBadges } from '../../forTests';
import { day } from '../../time';
import type { Customer } from '../../world';
import { cancel, lend, lotteryOf } from '../lottery/book';
import { addPoints } from '../membership/book';
import { endReview } from '../reviews';
import { bookOf, wheelOf } from './book';
import { prizes } from './prizes';

const backend = backendForEachTest();
let customer: Customer;

beforeEach(() => {
  const { world } = backend;
  withoutBadges(world);
  world.clock.stop();
  const profile = { VerifiedLevel: 7, TaxCountry: 'SE', UserName: 'spinner' };
  customer = { ID: 8102, Email: 'spinner@wheel.example', password: '', profile };
  world.customers.push(customer);
  giveKey(world, customer);
  // The wheel counts only entries later than its own beginning, so without this step a deposit
  // posted at once would earn nothing.
  world.clock.move(1);
});

async function ask(path: string, body?: object) {
  // Gives the result or, for a refusal, its code, so that both can be compared in one list.
  const { told } = await askBackend(`${backend.url}api/gift/${path}`, { body });
  return told.Result ?? told.Error?.Code ?? told.error?.code;
}
/**
 * Asking for the number also settles, so this is what turns deposits and loans into spins. `held`
 * reads the book without settling.
 */
const spins = async () => (await ask('ticket')).NumTicket;
const held = () => {
  const { world } = backend;
  return {
    dollars: world.ledger.balance(customer.ID).toNumber(),
    spins: bookOf(world, customer).spins,
    tickets: lotteryOf(world).tickets.filter(({ customerID }) => customerID === customer.ID).length,
  };
};
const points = async () => {
  const { told } = await askBackend(`${backend.url}saving-api/reward/membership/`);
  return told.Result.data.amount;
};

test('each spin takes one, and gives exactly what it tells', async () => {
  const { world } = backend;
  // Gives the prize that doubles points something to double. The clock stands still, so at its
  // turn the day has brought 30 + 50 = 80 points.
  addPoints(world, customer, 30, 'gift_reward');
  for (const { id, kind, reward } of prizes) {
    bookOf(world, customer).spins = 1;
    wheelOf(world).coming = [id];
    const before = { ...held(), points: await points() };
    expect(await ask('redeem-ticket', {})).toMatchObject({ RuleID: id, Reward: reward });
    // The spin that was used is taken off everywhere: a prize of one spin leaves the number as it
    // was, 1 - 1 = 0.
    const gains = {
      dollars: kind.startsWith('CASH') ? reward : 0,
      spins: (kind === 'TICKET' ? reward : 0) - 1,
      tickets: kind === 'LOTTERY' ? reward : 0,
      // What the day has brought comes once more.
      points: kind === 'POINT' ? reward : kind === 'POINT_X2' ? before.points : 0,
    };
    const after = { ...held(), points: await points() };
    expect([kind, after]).toEqual([
      kind,
      Object.fromEntries(
        Object.entries(gains).map(([name, gain]) => [name, Number(before[name as keyof typeof before]) + Number(gain)]),
      ),
    ]);
  }
  bookOf(world, customer).spins = 0;
  expect(await ask('redeem-ticket', {})).toBe(-9000);
  expect(await ask('reward-history')).toHaveLength(prizes.length);
});

test('spins come from a wish a day, points, a review, and what was deposited', async () => {
  const { world } = backend;
  const wish = () => ask('chats', { Message: 'Happy birthday!' });
  expect([await wish(), await wish(), await spins()]).toEqual([true, -1093, 1]);
  // The spin earned by the wish is written after it and stands at 0, so the wish itself is at 1.
  expect((await ask('chats'))[1]).toMatchObject({ UserName: 'spinner', Message: 'Happy birthday!' });
  world.clock.move(day);
  expect([await wish(), await spins()]).toEqual([true, 2]);

  const buy = (NumTicket: number) => ask('exchange-membership-point-to-ticket', { NumTicket });
  addPoints(world, customer, 250, 'gift_reward');
  // Three spins cost 300 of the 250 points and are refused, and none can't be bought. Two cost 200
  // and bring the 2 spins to 4.
  expect([await buy(3), await buy(0), await buy(2), await spins()]).toEqual(['not_enough_points', -9000, true, 4]);

  await ask('review-app', { Attachment: { FileName: 'a.png', Base64Data: 'AAAA' } });
  // An image that was handed in brings nothing until its review has ended.
  expect(await spins()).toBe(4);
  endReview(world, `appReview-${customer.ID}`);
  const deposit = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'deposit' };
  world.ledger.post({ ...deposit, amount: 5001 });
  // The review adds 3 to the 4 spins and the deposit 6, as 5001 is rounded up. Asking again must
  // not add them once more.
  expect([await spins(), await spins()]).toEqual([13, 13]);
});

test('who lends in the lottery and takes it back earns a spin once, however often they do it', async () => {
  const { world } = backend;
  // Money of the kind `transfer` can be lent without earning a spin as a deposit.
  const gift = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'transfer' };
  world.ledger.post({ ...gift, amount: 100 });
  for (const _again of [1, 2, 3]) {
    const term = lend(world, customer, new BigNumber(100));
    expect(await spins()).toBe(1);
    cancel(world, term);
  }
  lend(world, customer, new BigNumber(50));
  lend(world, customer, new BigNumber(50));
  // Two loans stand now and one spin was given for loans before, so just one more comes.
  expect(await spins()).toBe(2);
});

test('the feed goes back row by row, without a gap', async () => {
  const first = await ask('chats?limit=10&page=1');
  const next = await ask(`chats?limit=10&page=1&lastChatID=${first.at(-1).ID}`);
  const ids = [...first, ...next].map(({ ID }: { ID: number }) => ID);
  // Twenty ids that fall by one show that the second page neither repeats nor skips a row.
  expect(ids).toEqual(Array.from({ length: 20 }, (_, index) => Number(ids[0]) - index));
});
