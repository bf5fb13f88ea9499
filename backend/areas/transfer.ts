/*
 * Sends dollars from one customer to another, found by e-mail, as a withdrawal of the kind
 * transfer. The send function checks receiver, amount, bonus and permission before it books the
 * order through withdraw. The day's total and the recent receivers are both worked out from the
 * customer's withdrawals, so there is no separate count to keep in step. Requests and the total
 * use cents, while orders hold dollars.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse } from '../api.ts';
import { startOfDay } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { withdraw, withdrawalsOf } from './withdrawals/book.ts';
import type { Withdrawal } from './withdrawals/order.ts';
import { reserveRecord } from './withdrawals/records.ts';
import { needPermission, withdrawStablecoin } from './withdrawCoin.ts';
import { takesBonus } from './withdrawFiat.ts';

/** Dollars. */
const least = 0.5;
/** From this much a day somebody looks at them first. */
const watched = 1000;
const stablecoinType = 7;

/** What went out this way since midnight, and has not come back. */
function sentToday(world: World, customer: Customer, kind: Withdrawal['kind']): BigNumber {
  const today = withdrawalsOf(world, customer).filter(
    (order) =>
      order.kind === kind &&
      order.createdAt >= startOfDay(world.clock.now()) &&
      !['cancelled', 'timeout', 'failed'].includes(order.state),
  );
  // The leading 0 makes a day without orders add up to 0.
  return BigNumber.sum(0, ...today.map(({ amount }) => amount));
}

/** The latest people that somebody sent money to, each once. */
function recentOf(world: World, customer: Customer) {
  const sent = withdrawalsOf(world, customer).filter(({ toID }) => toID !== undefined);
  // A later entry overwrites an earlier one for the same person: orders 5 to A, 6 to B and 8 to A
  // leave A with 8 and B with 6, so A is listed first.
  const latest = new Map(sent.map((order) => [order.toID, order.id]));
  return [...latest]
    .sort(([, one], [, other]) => other - one)
    .flatMap(([toID, ID]) => {
      const friend = world.customer(toID ?? 0);
      if (!friend) return [];
      const { FullName = '', FirstName = '', MiddleName = '', LastName = '', UserName = '' } = friend.profile;
      return { ID, ToUser: { FullName, FirstName, MiddleName, LastName, UserName, Email: friend.Email } };
    });
}

/**
 * The amount arrives in cents: 1234.7 is cut to 1234 and becomes 12.34 dollars.
 */
function send(world: World, call: Call) {
  const { customer, body } = call;
  // What somebody has typed may have parts of a cent; they were shown none.
  const amount = new BigNumber(body.Amount).dp(0, BigNumber.ROUND_DOWN).div(100);
  const friend = world.customerByEmail(body.To);
  if (!friend) throw refuse(-2007, 'user not found');
  if (friend.ID === customer.ID) throw refuse(-9000, 'You can’t send money to yourself.');
  if (typeof body.Amount !== 'number') throw refuse(-9000, 'invalid argument');
  // Asking for “not at least” also refuses an amount that is no number, because every comparison
  // with NaN is false.
  if (!amount.gte(least)) throw refuse(-9000, `The least you can send is $${least}.`);
  if (takesBonus(world, customer, amount)) throw refuse(-2015, 'Your bonus can’t be sent yet.');
  needPermission(world, call);
  // The total is read before this order is booked, so the amount has to be added here. After 600
  // dollars, another 400 reaches 1,000 and needs approval; 399.99 doesn't.
  const needsApproval = sentToday(world, customer, 'transfer').plus(amount).gte(watched);
  const order = { kind: 'transfer', amount, note: body.Note, toID: friend.ID, needsApproval } as const;
  return reserveRecord(world, withdraw(world, customer, order));
}

/** Dollars from one customer to another. */
export const transfer: Area = (api, world) => {
  api.get('api/reserve/total-transfer-today', ({ customer, query }) => {
    const kind = Number(query.reserveTypeTransfer) === stablecoinType ? 'stablecoin' : 'transfer';
    return { Amount: sentToday(world, customer, kind).times(100).toNumber() };
  });
  api.get('api/reserve/get-recent-transfer-reserve-user', ({ customer, query }) =>
    recentOf(world, customer).slice(0, Number(query.limit) || 5),
  );
  api.post('api/reserve/transfer', (call) =>
    call.body.Type === stablecoinType ? withdrawStablecoin(world, call) : send(world, call),
  );
};
