/*
 * Makes up a history for two customers the first time either of them turns up. Finished business
 * is written with moments counted back from the world's clock, and then the open orders are added
 * without one, so that they start now. The orders go through the books of the other areas, and
 * incoming money is posted straight to the ledger. Amounts follow from the turn number rather than
 * from chance, so each run makes the same ones.
 */
import BigNumber from 'bignumber.js';
import { day, iso, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { addOrder } from '../buyOrders.ts';
import { announce } from '../coinDeposits.ts';
import { coinBySymbol } from '../coins.ts';
import { place, terms } from '../invest/book.ts';
import { withdraw } from '../withdrawals/book.ts';

/** Turns of nine days: fourteen months. */
const count = 50;

const wallet = { address: '0x52908400098527886e0f7030069857d2e4169ee7' };
const bank = { bank_account_name: 'Vera Lindqvist', bank_account_number: '000123456789', routing_number: '125008547' };
const payments = [
  { payment_type: 'fiat', ...bank },
  { payment_type: 'email' },
  { payment_type: 'plaid', ...bank },
  { payment_type: 'primetrust', ...bank },
] as const;
const methods = ['Bank transfer', 'Zelle', 'Wire transfer'] as const;
const coins = [
  ['BTC', 0.05],
  ['ETH', 1],
  ['USDT', 900],
  ['ADA', 1200],
] as const;
const ends = ['cancelled', 'timeout', 'failed'] as const;

/**
 * Wraps around when the turn passes the end: turn 5 of four choices takes index 1, the second.
 */
const pick = <Choices extends readonly unknown[]>(choices: Choices, turn: number) =>
  choices[turn % choices.length] as Choices[number];

/**
 * The later spreads win, so `more` can replace the fiat amount and currency. That is how an order
 * of 540 dollars is paid out as 500 euros.
 */
const toBank = (amount: number, turn = 0, more: { fiat_amount?: string; fiat_currency?: string } = {}) => ({
  kind: 'dollars' as const,
  amount,
  payment: { fiat_amount: String(amount), fiat_currency: 'USD', ...pick(payments, turn), ...more },
});
const toWallet = (asset: string, amount: number, fee: number) => ({
  kind: 'coin' as const,
  asset,
  amount,
  fee,
  address: wallet,
});
const inTether = { kind: 'stablecoin', amount: 250, address: { ...wallet, symbol: 'USDT' } } as const;
const toFriend = ({ ID: toID }: Customer, amount: number, note = '') => ({
  kind: 'transfer' as const,
  amount,
  toID,
  note,
});

/** Fourteen months in which everything that an account can do was done again and again. */
function addPast(world: World, customer: Customer, friend: Customer) {
  const now = world.clock.now();
  const receive = ({ ID: customerID }: Customer, asset: string, amount: number, at: number, note?: string) =>
    world.ledger.post({ customerID, asset, account: 'available', kind: 'deposit', amount, note, at });

  // Both accounts are filled five days before the first turn, which starts 450 days ago, so there
  // is money for the orders that follow.
  receive(customer, 'USD', 60_000, now - 455 * day, 'Wire transfer');
  receive(friend, 'USD', 25_000, now - 455 * day, 'Wire transfer');
  for (let turn = 0; turn < count; turn += 1) {
    // Turn 0 starts 450 days back and turn 49 nine days back, so even the last turn's steps, at
    // most six hours in, lie in the past.
    const start = now - (count - turn) * 9 * day;
    // Spreads the amounts from 0 to 899 while keeping them repeatable: turn 1 gives 719, turn 2
    // gives 538.
    const some = (turn * 7919) % 900;
    const [coin, least] = pick(coins, turn);
    // Orders made here are finished from the start and dated some hours into the turn. `who` is
    // the sender, which lets the friend send money back.
    const done = (order: Parameters<typeof withdraw>[2], hour: number, who = customer) =>
      withdraw(world, who, { ...order, state: 'done', at: start + hour * 60 * minute });

    receive(customer, 'USD', 700 + some + (turn % 4) * 0.25, start, pick(methods, turn));
    // Between the least amount and just under twice as much, cut to eight decimals. Turn 1 brings
    // 1 × (1 + 719 / 900) = 1.79888889 ETH. The coins arrive before the withdrawal three hours in,
    // which takes about a quarter of the least amount.
    receive(customer, coin, Number((least * (1 + some / 900)).toFixed(8)), start + 7 * minute);
    done(toBank(100 + some / 2, turn), 2);
    done(toWallet(coin, least / 4, least / 1000), 3);
    done(toFriend(friend, 10.5 + (some % 90), turn % 3 ? '' : 'Dinner'), 4);
    done(toFriend(customer, 13.5 + (some % 90)), 5, friend);
    // Only the first of the terms is used; with no terms at all, nothing is invested.
    const [month] = terms;
    if (month) place(world, customer, { amount: new BigNumber(100 + some), ...month, at: start + 6 * 60 * minute });
  }

  const ago = (days: number) => ({ at: now - days * day - 11 * minute });
  for (const [index, state] of ends.entries()) {
    // One day for each ending: cancelled six days ago, timeout five, failed four. Spreading `end`
    // last adds the moment and the state to each order.
    const end = { ...ago(6 - index), state };
    withdraw(world, customer, { ...toBank(220), ...end });
    withdraw(world, customer, { ...toWallet('ETH', 0.25, 0.003), ...end });
    withdraw(world, customer, { ...toFriend(friend, 15), ...end });
  }
  const euros = { fiat_amount: '500', fiat_currency: 'EUR' };
  withdraw(world, customer, { ...toBank(540, 0, euros), ...ago(5), state: 'done' });
  withdraw(world, customer, { ...inTether, ...ago(5), state: 'done' });

  const ordered = (days: number) => ({ created_at: iso(ago(days).at) });
  const paid = { ...euros, received_amount: '500', status: 'transferred' };
  const { id } = addOrder(world, customer, 'primetrust', 540, { ...paid, ...ordered(4) });
  // `receive` takes no reference, so it is set on the entry that the posting returned. It ties the
  // 540 dollars to the order, whose ID is known only after `addOrder`.
  Object.assign(receive(customer, 'USD', 540, ago(4).at, 'Wire transfer'), { reference: `deposit-${id}` });
  addOrder(world, customer, 'email', 300, { status: 'cancelled', ...ordered(3) });
  addOrder(world, customer, 'plaid', 300, { status: 'system_cancelled', ...ordered(2) });
}

/** What is still open: it moves on from now. */
function addOpenOrders(world: World, customer: Customer, friend: Customer) {
  for (const order of [toBank(125.5), inTether, toWallet('ETH', 0.5, 0.003), toFriend(friend, 42)]) {
    withdraw(world, customer, order);
  }
  // The payment is taken out so that `isShared` can be added to it, while the other fields pass
  // unchanged. Turn 3 picks the primetrust payment.
  const { payment, ...shared } = toBank(310, 3);
  withdraw(world, customer, { ...shared, payment: { ...payment, isShared: true }, state: 'approving' });
  withdraw(world, customer, { ...toBank(75, 2), state: 'sending' });
  addOrder(world, customer, 'email', 250, { note: 'Vera Lindqvist' });
  addOrder(world, customer, 'primetrust', 1200);
  addOrder(world, customer, 'plaid', 400, { status: 'approving' });
  const coin = coinBySymbol('BCH');
  if (coin) announce(world, customer, coin, coin.networks[0], new BigNumber(0.75));
}

/** Two friends have a past: it is made when the first of them comes, so that their open orders are still open. */
export function livePast(world: World, { ID }: Customer) {
  const [vera, theodora] = [world.customer(1007), world.customer(1008)];
  // Nothing is made for other customers, nor when either friend is missing, since each half of the
  // history needs both.
  if (!vera || !theodora || ![vera.ID, theodora.ID].includes(ID)) return;
  // One key serves both friends, so the second to come finds the past that the first one's visit
  // made.
  world.keep('past', () => {
    addPast(world, vera, theodora);
    addOpenOrders(world, vera, theodora);
    return true;
  });
}
