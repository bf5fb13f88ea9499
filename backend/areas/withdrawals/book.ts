import { randomUUID } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Refusal, refuse } from '../../api.ts';
import type { Entry } from '../../ledger.ts';
import { minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { statementsOf } from '../bank.ts';
import { withdrawable } from './holds.ts';
import { canCancel, isCustodians, needsLink, type Order, referenceOf, type State, type Withdrawal } from './order.ts';
import { fromEntry } from './past.ts';

interface Book {
  all: Withdrawal[];
  /** How many of the ledger's entries have been looked at. */
  read: number;
}

/** How long a state lasts: minutes stand for the days of real banks. */
const lasts: Partial<Record<State, number>> = {
  confirming: 15 * minute,
  signing: 15 * minute,
  approving: minute,
  sending: minute,
};

function bookOf(world: World): Withdrawal[] {
  const book = world.keep<Book>('withdrawals', () => ({ all: [], read: 0 }));
  const { entries } = world.ledger;
  for (; book.read < entries.length; book.read += 1) {
    const entry = entries[book.read] as Entry;
    const leaves = ['withdrawal', 'transfer'].includes(entry.kind) && entry.account === 'available';
    if (!leaves || entry.amount[0] !== '-' || entry.reference?.startsWith('withdrawal-')) continue;
    book.all.push(fromEntry(world, 810_000 + book.all.length, entry));
  }
  return book.all;
}

const oldestFirst = (one: Withdrawal, other: Withdrawal) => one.createdAt - other.createdAt;

/** Everything that this customer ordered to leave, transfers among it: the oldest first. */
export const withdrawalsOf = (world: World, { ID }: Customer): Withdrawal[] =>
  bookOf(world)
    .filter(({ customerID }) => customerID === ID)
    .sort(oldestFirst);

/** The transfers that have arrived at this customer. */
export const transfersTo = (world: World, { ID }: Customer): Withdrawal[] =>
  bookOf(world)
    .filter(({ toID, state }) => toID === ID && state === 'done')
    .sort(oldestFirst);

/** Moves its money from one of the customer's accounts to another, or away. */
function move(world: World, order: Withdrawal, kind: string, from: string, to: string | undefined, at: number) {
  const { customerID, asset, amount, fee, note } = order;
  const entry = { customerID, asset, reference: referenceOf(order), note, at };
  const parts: [kind: string, amount: string][] = [[kind, amount]];
  if (order.kind === 'dollars' && Number(fee)) parts.push([`${kind}Fee`, fee]);
  for (const [name, sum] of parts) {
    world.ledger.post({ ...entry, kind: name, account: from, amount: new BigNumber(sum).negated() });
    if (to) world.ledger.post({ ...entry, kind: name, account: to, amount: sum });
  }
}

function become(world: World, order: Withdrawal, state: State, at: number) {
  const kind = order.kind === 'transfer' ? 'transfer' : 'withdrawal';
  Object.assign(order, { state, movesAt: lasts[state] && at + lasts[state] });
  if (order.payment?.isShared && state === 'approving') order.movesAt = undefined;
  if (needsLink(state)) {
    order.key = randomUUID();
    const sender = state === 'signing' ? 'custodian' : 'platform';
    const address = `/outside/confirm-withdrawal?key=${order.key}`;
    world.log(`E-mail of the ${sender} to ${world.customer(order.customerID)?.Email}: ${address}`);
  }
  if (state in lasts) return;
  if (state !== 'done') {
    move(world, order, `${kind}Return`, 'holding', 'available', at);
    return;
  }
  move(world, order, kind, 'holding', undefined, at);
  if (order.toID === undefined) return;
  const { asset, amount, note, toID: customerID } = order;
  const entry = { customerID, asset, amount, note, at, kind, account: 'available' };
  world.ledger.post({ ...entry, reference: referenceOf(order) });
}

/** Everything that an order goes through. */
function stepsOf({ kind, payment, needsApproval }: Order, { profile }: Customer): State[] {
  const isTransfer = kind === 'transfer';
  const steps: [State, boolean][] = [
    ['confirming', profile.WithdrawConfirmedEmailOn === true],
    ['signing', isCustodians(payment)],
    ['approving', !isTransfer || Boolean(needsApproval)],
    ['sending', !isTransfer],
    ['done', true],
  ];
  return steps.filter(([, isTaken]) => isTaken).map(([state]) => state);
}

const goOn = (world: World, order: Withdrawal, at: number) => become(world, order, order.steps.shift() ?? 'done', at);

/** Everything that has happened to the orders by now, whoever's they are. */
export function moveOn(world: World) {
  const now = world.clock.now();
  for (const order of bookOf(world)) {
    const { payment, state } = order;
    if (payment?.isShared && state === 'approving' && statementsOf(world).has(`${order.customerID} ${order.id}`)) {
      payment.isShared = false;
      order.movesAt = now + minute;
    }
    while (order.movesAt !== undefined && order.movesAt <= now) {
      if (needsLink(order.state)) become(world, order, 'timeout', order.movesAt);
      else goOn(world, order, order.movesAt);
    }
  }
}

/** Sends on its way what waited for this link; gives nothing when the link has been used, or is too old. */
export function confirm(world: World, key: string | undefined): Withdrawal | undefined {
  moveOn(world);
  const order = bookOf(world).find((one) => key && one.key === key && needsLink(one.state));
  if (order) goOn(world, order, world.clock.now());
  return order;
}

const notEnough = refuse(-2003, 'Please make sure your balance is sufficient.');

/**
 * Takes the money off the balance and sends it on its way; refuses what the balance doesn't hold. Customers who want it
 * so get an e-mail first. Groups whose refusals look different give their own.
 */
export function withdraw(world: World, customer: Customer, given: Order, refusal: Refusal = notEnough): Withdrawal {
  const { at = world.clock.now(), state, ...order } = given;
  const asset = order.asset ?? 'USD';
  const [amount, fee] = [new BigNumber(order.amount), new BigNumber(order.fee ?? 0)];
  const total = order.kind === 'dollars' ? amount.plus(fee) : amount;
  const most = state ? world.ledger.balance(customer.ID, 'available', asset) : withdrawable(world, customer, asset);
  if (!amount.gt(0) || !fee.gte(0) || !total.lte(most)) throw refusal;

  const all = bookOf(world);
  const steps = stepsOf(order, customer);
  const withdrawal: Withdrawal = {
    ...order,
    id: 810_000 + all.length,
    customerID: customer.ID,
    asset,
    amount: amount.toFixed(),
    fee: fee.toFixed(),
    state: 'approving',
    createdAt: at,
    steps: state ? steps.slice(steps.indexOf(state) + 1) : steps,
  };
  all.push(withdrawal);
  move(world, withdrawal, order.kind === 'transfer' ? 'transfer' : 'withdrawal', 'available', 'holding', at);
  if (state) become(world, withdrawal, state, at);
  else goOn(world, withdrawal, at);
  return withdrawal;
}

/** Stops an order and gives its money back. */
export function cancelWithdrawal(
  world: World,
  customer: Customer,
  id: string | undefined,
  refusal: Refusal = refuse(-9000, 'This order can’t be cancelled any more.'),
): Withdrawal {
  const order = withdrawalsOf(world, customer).find((one) => String(one.id) === id);
  if (!order || !canCancel(order)) throw refusal;
  become(world, order, 'cancelled', world.clock.now());
  return order;
}
